namespace Velto;

[ApiRecord]
public sealed partial class ChatListAllResponseDto
{
    public ChatListAllListResponseData[] list;
}

[ApiRecord]
public sealed partial class ChatListAllListResponseData
{
    public string chat_id;
    public string chat_name;
    public int user_count;
}
