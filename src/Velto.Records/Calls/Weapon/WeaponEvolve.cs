namespace Velto;

[ApiRecord]
public sealed partial class WeaponEvolveResponseDto
{
    public int evolution;
}
