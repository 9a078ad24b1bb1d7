namespace Velto;

[ApiRecord]
public sealed partial class UserSetBirthdayResponseDto
{
    public bool success;
}
