namespace Velto;

[ApiRecord]
public sealed partial class EventScheduleProvideRewardResponseDto
{
    public string fixed_grade;
    public List<RewardDto> rewards;
}
