namespace Velto;

/// <summary>Hears of taps on a figure of the lobby.</summary>
public interface IGuildCharacterModelViewDelegate
{
    void OnTapCharacter(GuildCharacterModelView view);
    void OnTapRescue(ChatMessageData data);
}
