namespace Velto;

[ApiRecord]
public sealed partial class UserGetEventAchievementResponseDto
{
    public UserGetEventAchievementListResponseData[] list;
}

[ApiRecord]
public sealed partial class UserGetEventAchievementListResponseData
{
    public string event_schedule_id;
    public bool reward_provided;
    public List<string> event_achievement_reward_ids;
}
