namespace Velto;

/// <summary>What the player can tap on a message.</summary>
public interface IChatBoardAction
{
    void OnShowProfile(ChatMessageData data);
    void OnJoinQuest(ChatMessageData data);
    void OnJoinGroupChat(ChatMessageData data);
}
