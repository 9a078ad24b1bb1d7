namespace Velto;

/// <summary>What the player says with the panel below a talk.</summary>
public interface IChatAction
{
    void OnSelectPhrase(string phrase);
    void OnSelectStamp(string stampId);
    void OnInviteGroup(string gruopId);
    void OnTextSend(string text);
    void OnBack();
}
