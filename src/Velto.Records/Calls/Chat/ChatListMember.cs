namespace Velto;

[ApiRecord]
public sealed partial class ChatListMemberResponseDto
{
    public string chat_id;
    public string chat_name;
    public ChatListMemberUserListResponseData[] user_list;
}

[ApiRecord]
public sealed partial class ChatListMemberUserListResponseData
{
    public string member_user_id;
}
