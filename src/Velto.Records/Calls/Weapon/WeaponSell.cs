namespace Velto;

[ApiRecord]
public sealed partial class WeaponSellResponseDto
{
    public int gold;
}
