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
public sealed partial class EventAchievementRewardDisplayRewardsMasterResponseData
{
    public string reward_type;
    public string set_id;
    public double probability;
    public string type;
    public int min;
    public int max;
    public int quantity;
    public string before_character_id;
    public string after_character_id;
    public string character_id;
    public int level;
    public int limit_break;
    public string passive_skill_id;
    public string special_attack_id;
    public string emblem_id;
    public string item_id;
    public string description;
    public string weapon_id;
    public string additional_character_id;
}
