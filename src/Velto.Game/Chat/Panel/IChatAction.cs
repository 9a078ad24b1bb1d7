namespace Velto;

/// <summary>Hears what the player picks in a chat's panels.</summary>
public interface IChatAction
{
    void OnSelectPhrase(string phrase);
    void OnSelectStamp(string stampId);
    void OnInviteGroup(string gruopId);
    void OnTextSend(string text);
    void OnBack();
}
