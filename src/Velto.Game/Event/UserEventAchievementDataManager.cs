using static Velto.GameState;

namespace Velto;

/// <summary>What the player and his guild have reached in events that count everybody's efforts.</summary>
public class UserEventAchievementDataManager : AbsCachedDictionaryDataManager<string, IUserEventAchievementData>
{
    public bool GetEventAchievementRewardProvided(string? eventScheduleId) => GetData(eventScheduleId)?.RewardProvided ?? false;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnEventAchievementGetEventAchievementsResponseDtoChanged += ClearCachedData;
        user.OnUserGetEventAchievementResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserEventAchievementData> LoadData()
    {
        var provided = (User.userGetEventAchievement?.list ?? [])
            .Where(static row => row.reward_provided)
            .Select(static row => row.event_schedule_id)
            .ToHashSet();
        return ById<EventAchievementGetEventAchievementsListResponseData, IUserEventAchievementData>(
            User.eventAchievementGetEventAchievements?.list,
            row =>
                row.event_achievements is not { Length: > 0 } reached
                    ? null
                    : new UserEventAchievementData
                    {
                        EventScheduleId = row.event_schedule_id,
                        TotalEventPoint = Quantity(reached, EventAchievementType.GUILD_EVENT_SCHEDULE_POINT),
                        TotalKillCount = Quantity(reached, EventAchievementType.GUILD_ENEMY_SUBJUGATION),
                        RewardProvided = provided.Contains(row.event_schedule_id),
                    },
            static each => each.EventScheduleId
        );
    }

    static int Quantity(EventAchievementGetEventAchievementsEventAchievementsResponseData[] reached, EventAchievementType type) =>
        reached.LastOrDefault(each => Words.EventAchievementTypeStringToEnum(each.achievement_type) == type)?.quantity ?? 0;
}
