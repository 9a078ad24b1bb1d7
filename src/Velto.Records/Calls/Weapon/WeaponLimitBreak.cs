namespace Velto;

[ApiRecord]
public sealed partial class WeaponLimitBreakResponseDto
{
    public int limit_break;
}
