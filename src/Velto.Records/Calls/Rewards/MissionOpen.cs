namespace Velto;

[ApiRecord]
public sealed partial class MissionOpenResponseDto
{
    public List<RewardDto> rewards;
}
