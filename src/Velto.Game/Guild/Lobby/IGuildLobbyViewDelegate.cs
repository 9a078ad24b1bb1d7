namespace Velto;

/// <summary>Hears of what is tapped in the lobby.</summary>
public interface IGuildLobbyViewDelegate
{
    void OnJoinQuest(ChatMessageData data);
}
