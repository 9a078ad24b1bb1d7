namespace Velto;

[ApiRecord]
public sealed partial class EventAchievementRewardMasterResponseDto
{
    public EventAchievementRewardMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class EventAchievementRewardMasterResponseData
{
    public string event_achievement_reward_id;
    public string event_schedule_id;
    public string achievement_type;
    public List<string> achievement_type_ids;
    public EventAchievementRewardThresholdsMasterResponseData[] thresholds;
}

[ApiRecord]
public sealed partial class EventAchievementRewardThresholdsMasterResponseData
{
    public int threshold;
    public EventAchievementRewardDisplayRewardsMasterResponseData[] display_rewards;
}

[ApiRecord]
public sealed partial class EventAchievementRewardDisplayRewardsMasterResponseData : RewardDto;
