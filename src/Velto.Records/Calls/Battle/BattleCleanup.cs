namespace Velto;

[ApiRecord]
public sealed partial class BattleCleanupResponseDto
{
    public bool success;
}
