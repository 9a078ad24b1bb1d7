namespace Velto;

[ApiRecord]
public sealed partial class BlacklistRemoveResponseDto
{
    public bool success;
}
