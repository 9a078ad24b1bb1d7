namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberEditRoleResponseDto
{
    public bool success;
}
