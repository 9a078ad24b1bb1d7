namespace Velto;

/// <summary>Friends who can be asked into a chat group.</summary>
public class ChatGroupInviteData : ChatGroupSelectData
{
    public List<ChatGroupInviteFriendData> FriendList { get; set; } = [];

    public ChatGroupInviteData(ChatGroupSelectData source) => (GroupId, Name, UserCount) = (source.GroupId, source.Name, source.UserCount);
}
