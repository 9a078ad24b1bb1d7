namespace Velto;

/// <summary>Friends who can be asked into a chat group.</summary>
public class ChatGroupInviteData : ChatGroupSelectData
{
    public List<ChatGroupInviteFriendData> FriendList { get; set; } = [];

    public ChatGroupInviteData(ChatGroupSelectData source)
    {
        GroupId = source.GroupId;
        Name = source.Name;
        UserCount = source.UserCount;
    }
}
