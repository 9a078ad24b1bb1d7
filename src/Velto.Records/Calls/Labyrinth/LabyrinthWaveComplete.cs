namespace Velto;

[ApiRecord]
public sealed partial class LabyrinthWaveCompleteResponseDto
{
    public int current_wave_index;
    public string status;
}
