namespace Velto;

[ApiRecord]
public sealed partial class EventAchievementGetEventAchievementsResponseDto
{
    public EventAchievementGetEventAchievementsListResponseData[] list;
}

[ApiRecord]
public sealed partial class EventAchievementGetEventAchievementsListResponseData
{
    public string event_schedule_id;
    public EventAchievementGetEventAchievementsEventAchievementsResponseData[] event_achievements;
}

[ApiRecord]
public sealed partial class EventAchievementGetEventAchievementsEventAchievementsResponseData
{
    public string achievement_type;
    public List<string> achievement_type_ids;
    public int quantity;
}
