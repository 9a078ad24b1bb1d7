namespace Velto;

[ApiRecord]
public sealed partial class ChatCreateResponseDto
{
    public string created_chat_id;
    public string created_chat_name;
    public ChatCreateTimeResponseData time;
}

[ApiRecord]
public sealed partial class ChatCreateTimeResponseData
{
    public long create;
}
