namespace Velto;

[ApiRecord]
public sealed partial class ChatJoinResponseDto
{
    public ChatJoinListResponseData[] list;
    public string joined_chat_id;
    public string joined_chat_name;
}

[ApiRecord]
public sealed partial class ChatJoinListResponseData
{
    public string member_user_id;
}
