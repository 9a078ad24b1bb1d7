namespace Velto;

/// <summary>A chat group's members.</summary>
public class ChatGroupMemberData : UserChatGroupData
{
    public ChatGroupMemberData(UserChatGroupData source)
    {
        GroupId = source.GroupId;
        Name = source.Name;
        MemberDetailList = source.MemberDetailList;
        UserCount = source.UserCount;
        latestMessage = source.latestMessage;
    }
}
