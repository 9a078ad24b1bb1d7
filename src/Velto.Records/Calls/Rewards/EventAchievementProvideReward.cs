namespace Velto;

[ApiRecord]
public sealed partial class EventAchievementProvideRewardResponseDto
{
    public List<RewardDto> rewards;
}
