namespace Velto;

[ApiRecord]
public sealed partial class ChatLeaveResponseDto
{
    public ChatLeaveListResponseData[] list;
    public string left_chat_id;
}

[ApiRecord]
public sealed partial class ChatLeaveListResponseData
{
    public string chat_id;
    public int user_count;
}
