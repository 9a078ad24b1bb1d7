namespace Velto;

[ApiRecord]
public sealed partial class ProfileSetNameResponseDto
{
    public bool success;
}
