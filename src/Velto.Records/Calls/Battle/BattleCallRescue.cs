namespace Velto;

[ApiRecord]
public sealed partial class BattleCallRescueResponseDto
{
    public bool success;
}
