namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberRejectResponseDto
{
    public bool success;
}
