namespace Velto;

[ApiRecord]
public sealed partial class WeaponLiberateResponseDto
{
    public int liberation;
}
