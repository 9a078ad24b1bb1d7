namespace Velto;

[ApiRecord]
public sealed partial class WeaponDissolveResponseDto
{
    public int gold;
}
