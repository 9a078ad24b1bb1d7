namespace Velto;

[ApiRecord]
public sealed partial class ChatGenerateTokenResponseDto
{
    public string chat_token;
}
