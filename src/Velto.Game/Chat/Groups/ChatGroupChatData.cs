namespace Velto;

/// <summary>A chat group's conversation.</summary>
public class ChatGroupChatData : UserChatGroupData
{
    public ChatGroupChatData(UserChatGroupData source) =>
        (GroupId, Name, MemberIdList, UserCount, latestMessage) = (
            source.GroupId,
            source.Name,
            source.MemberIdList,
            source.UserCount,
            source.latestMessage
        );
}
