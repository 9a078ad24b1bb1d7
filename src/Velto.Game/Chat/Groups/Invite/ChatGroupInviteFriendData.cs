namespace Velto;

/// <summary>A friend who can be asked into a chat group.</summary>
public class ChatGroupInviteFriendData
{
    public IFriendData FriendData { get; set; } = null!;
    public TimeSpan AccessTimeSpan { get; set; }
    public bool IsSelected { get; set; }
}
