namespace Velto.Tools;

/// <summary>Shows one tool of the check scene at a time.</summary>
public class InGameCheckModeChanger : Component
{
    public SceneObject[] checkGoArray = [];

    protected override void OnWake()
    {
        foreach (var tool in checkGoArray)
            tool.Active = false;
    }

    /// <param name="tr">Its name is that of a <see cref="CheckMode"/>.</param>
    public void Show(SceneObject? tr)
    {
        if (tr is null)
            return;
        if (!EnumUtils.TryParse(tr.Name, ignoreCase: true, out CheckMode mode))
        {
            Log.Error("Invalid");
            return;
        }
        foreach (var tool in checkGoArray)
            tool.Live?.Active = tool.Name.ToUpperInvariant().Contains(mode.ToString());
    }
}
