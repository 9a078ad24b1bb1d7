#nullable disable

namespace Velto;

/// <summary>A friend who can be asked into a chat group.</summary>
public class ChatGroupInviteFriendData
{
    public IFriendData FriendData { get; set; }
    public TimeSpan AccessTimeSpan { get; set; }
    public bool IsSelected { get; set; }
}
