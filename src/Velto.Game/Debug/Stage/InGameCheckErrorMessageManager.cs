namespace Velto.Tools;

/// <summary>Shows what went wrong in the check scene, for a moment each.</summary>
public class InGameCheckErrorMessageManager : Singleton<InGameCheckErrorMessageManager>
{
    [Scene]
    Template<InGameCheckErrorPanel> _panelTemplate;

    [Scene]
    SceneObject _uiRoot;

    public static new InGameCheckErrorMessageManager? Instance => Expected;

    public void ShowError(string msg) => _panelTemplate.Create(_uiRoot).ShowError(msg);
}
