namespace Velto;

[ApiRecord]
public sealed partial class BlacklistAddResponseDto
{
    public bool success;
}
