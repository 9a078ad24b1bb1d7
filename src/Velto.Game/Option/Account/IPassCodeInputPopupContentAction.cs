namespace Velto;

/// <summary>What comes of the popup that takes a pass code.</summary>
public interface IPassCodeInputPopupContentAction
{
    void OnEnterPassCode(string userID, string password);
    void OnCancelInputPassCode();
}
