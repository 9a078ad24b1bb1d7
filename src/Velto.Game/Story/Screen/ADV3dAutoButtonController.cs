namespace Velto;

/// <summary>The button that lets a story read on by itself. It is golden while it does.</summary>
public class ADV3dAutoButtonController : Component
{
    static ADV3dUIManager UI => ADV3dUIManager.Instance;

    [Scene]
    VeltoButtonBase _autoButton;

    public void IniAutoButton()
    {
        _autoButton.OnClickHandler = OnClick;
        _autoButton.DisableColor = Color.Named("accent");
        _autoButton.DisableView = UI.IsAutoMode;
    }

    public void OnClick()
    {
        UI.IsAutoMode = !UI.IsAutoMode;
        if (!UI.IsAutoMode)
        {
            HideAutoButton();
            return;
        }
        EnableAutoButton();
        var commands = ADV3dCommandManager.Instance;
        if (commands.IsNowStepCommandsCompleted())
            commands.TryExecuteStep();
        else
            commands.CheckCommandCompleteAgain();
    }

    public void EnableAutoButton() => Show(isAutoMode: true);

    public void HideAutoButton() => Show(isAutoMode: false);

    void Show(bool isAutoMode)
    {
        _autoButton.DisableView = isAutoMode;
        UI.SwitchAutoView(isAutoMode);
    }
}
