namespace Velto;

/// <summary>The list of chat groups.</summary>
public class ChatGroupMainData
{
    public List<UserChatGroupData> groupDataList = [];
}
