namespace Velto;

[ApiRecord]
public sealed partial class GuildMemberDismissResponseDto
{
    public bool success;
}
