namespace Velto;

/// <summary>Links the account to another service, or undoes it.</summary>
public class AccountLinkSettingView : Component
{
    [Scene]
    VeltoButtonBase _accountLinkButton;

    public void Init(IAccountLinkSettingAction action) => _accountLinkButton.OnClickHandler = action.ShowAccountLink;
}
