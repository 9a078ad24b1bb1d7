namespace Velto;

/// <summary>A chat group's conversation.</summary>
public class ChatGroupChatData : UserChatGroupData
{
    public ChatGroupChatData(UserChatGroupData source)
    {
        GroupId = source.GroupId;
        Name = source.Name;
        MemberIdList = source.MemberIdList;
        UserCount = source.UserCount;
        latestMessage = source.latestMessage;
    }
}
