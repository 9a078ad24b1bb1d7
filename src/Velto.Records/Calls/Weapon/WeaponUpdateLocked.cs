namespace Velto;

[ApiRecord]
public sealed partial class WeaponUpdateLockedResponseDto
{
    public bool locked;
}
