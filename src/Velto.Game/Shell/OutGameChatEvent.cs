namespace Velto;

/// <summary>Opens or closes the chat panel from its button, or closes it from elsewhere.</summary>
public class OutGameChatEvent
{
    public bool IsChatButton;
    public ChatTabType TabType;
}
