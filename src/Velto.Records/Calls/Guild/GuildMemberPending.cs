namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberPendingResponseDto
{
    public bool success;
    public List<string> auto_approved_guild_ids;
}
