namespace Velto.Tools;

/// <summary>Shows what went wrong in the check scene, for a moment each.</summary>
public class InGameCheckErrorMessageManager : Component
{
    [ThreadStatic]
    static InGameCheckErrorMessageManager? _instance;

    [Scene]
    Template<InGameCheckErrorPanel> _panelTemplate;

    [Scene]
    SceneObject _uiRoot;

    public static InGameCheckErrorMessageManager? Instance
    {
        get
        {
            if (_instance.Live is null)
                Log.Error(nameof(InGameCheckErrorMessageManager) + " Instance don't exist in Hierarchy Browser.");
            return _instance.Live;
        }
    }

    protected override void OnWake()
    {
        if (_instance.Live is null)
            _instance = this;
        else
            Object.Destroy();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
    }

    public void ShowError(string msg) => _panelTemplate.Create(_uiRoot).ShowError(msg);
}
