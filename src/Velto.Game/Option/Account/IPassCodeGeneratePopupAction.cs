namespace Velto;

/// <summary>What comes of the popup that gives out a pass code.</summary>
public interface IPassCodeGeneratePopupAction
{
    void OnClose();
    void OnApplyAccount(string userId, string password);
}
