namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberApproveResponseDto
{
    public bool success;
}
