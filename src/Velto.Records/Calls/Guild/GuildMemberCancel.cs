namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberCancelResponseDto
{
    public bool success;
}
