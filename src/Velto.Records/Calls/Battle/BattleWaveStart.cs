namespace Velto;

[ApiRecord]
public sealed partial class BattleWaveStartResponseDto
{
    public bool success;
}
