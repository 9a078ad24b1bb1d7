namespace Velto;

/// <summary>Leads to the code with which the account moves to another device.</summary>
public class PassCodeSettingView : Component
{
    [Scene]
    VeltoButtonBase _generatorButton;

    public void Init(IPassCodeSettingAction action) => _generatorButton.OnClickHandler = action.ShowGeneratePopup;
}
