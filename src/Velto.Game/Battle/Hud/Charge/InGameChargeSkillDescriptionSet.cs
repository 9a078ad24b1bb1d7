namespace Velto;

/// <summary>The balloons over the four charge skills.</summary>
public class InGameChargeSkillDescriptionSet : InGameViewModuleBase
{
    [Scene(4)]
    InGameChargeSkillDescription[] _descriptions;

    public void Setup(string text, int index) => _descriptions.GetSafeValue(index)?.Setup(text);

    public void Show(int index) => _descriptions.GetSafeValue(index)?.Show();

    public void Hide(int index) => _descriptions.GetSafeValue(index)?.Hide();

    public void HideAll()
    {
        foreach (var description in _descriptions)
            description.Hide();
    }
}
