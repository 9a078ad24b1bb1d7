namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberLeaveResponseDto
{
    public bool success;
}
