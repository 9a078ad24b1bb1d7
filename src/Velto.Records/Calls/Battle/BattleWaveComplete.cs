namespace Velto;

[ApiRecord]
public sealed partial class BattleWaveCompleteResponseDto
{
    public int current_wave_index;
    public string status;
}
