namespace Velto;

/// <summary>Unread messages by tab.</summary>
public class FooterChatIconNotiEvent
{
    public required Dictionary<ChatTabType, int> Notification;
}
