namespace Velto;

/// <summary>The chat group that is open.</summary>
public class ChatGroupSelectData : UserChatGroupData
{
    public ChatGroupSelectData() { }

    public ChatGroupSelectData(UserChatGroupData source) =>
        (GroupId, Name, MemberIdList, UserCount, latestMessage) = (
            source.GroupId,
            source.Name,
            source.MemberIdList,
            source.UserCount,
            source.latestMessage
        );
}
