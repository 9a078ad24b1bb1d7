namespace Velto;

[ApiRecord]
public sealed partial class ChatRenameResponseDto
{
    public string renamed_chat_id;
    public string renamed_chat_name;
}
