#nullable disable

namespace Velto;

/// <summary>Unread messages by tab.</summary>
public class FooterChatIconNotiEvent
{
    public Dictionary<ChatTabType, int> Notification;
}
