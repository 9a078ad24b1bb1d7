namespace Velto;

/// <summary>A chat group's members.</summary>
public class ChatGroupMemberData : UserChatGroupData
{
    public ChatGroupMemberData(UserChatGroupData source) =>
        (GroupId, Name, MemberDetailList, UserCount, latestMessage) = (
            source.GroupId,
            source.Name,
            source.MemberDetailList,
            source.UserCount,
            source.latestMessage
        );
}
