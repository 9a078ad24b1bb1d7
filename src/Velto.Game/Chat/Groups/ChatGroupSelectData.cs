namespace Velto;

/// <summary>The chat group that is open.</summary>
public class ChatGroupSelectData : UserChatGroupData
{
    public ChatGroupSelectData() { }

    public ChatGroupSelectData(UserChatGroupData source)
    {
        GroupId = source.GroupId;
        Name = source.Name;
        MemberIdList = source.MemberIdList;
        UserCount = source.UserCount;
        latestMessage = source.latestMessage;
    }
}
