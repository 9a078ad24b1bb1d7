using static Velto.GameState;

namespace Velto;

/// <summary>Makes what was reached in an event of the server's record.</summary>
public class UserEventAchievementDtoConverter
{
    /// <summary>Null for an event in which nothing is counted.</summary>
    public UserEventAchievementData? ConvertGetEventAchievementsListResponse(EventAchievementGetEventAchievementsListResponseData? row) =>
        row is not { event_schedule_id.Length: > 0, event_achievements: { Length: > 0 } reached }
            ? null
            : new()
            {
                EventScheduleId = row.event_schedule_id,
                TotalEventPoint = Quantity(reached, EventAchievementType.GUILD_EVENT_SCHEDULE_POINT),
                TotalKillCount = Quantity(reached, EventAchievementType.GUILD_ENEMY_SUBJUGATION),
            };

    static int Quantity(EventAchievementGetEventAchievementsEventAchievementsResponseData[] reached, EventAchievementType type) =>
        reached.LastOrDefault(each => Utility.EventAchievementTypeStringToEnum(each.achievement_type) == type)?.quantity ?? 0;
}
