namespace Velto;

/// <summary>Opens the link to another service.</summary>
public interface IAccountLinkSettingAction
{
    void ShowAccountLink();
}
