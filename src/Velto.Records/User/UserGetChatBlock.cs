namespace Velto;

[ApiRecord]
public sealed partial class UserGetChatBlockResponseDto
{
    public UserGetChatBlockTermResponseData term;
}

[ApiRecord]
public sealed partial class UserGetChatBlockTermResponseData
{
    public long start;
    public long end;
}
