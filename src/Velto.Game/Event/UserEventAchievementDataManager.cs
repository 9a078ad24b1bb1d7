using static Velto.GameState;

namespace Velto;

/// <summary>What the player and his guild have reached in events that count everybody's efforts.</summary>
public class UserEventAchievementDataManager : AbsCachedDictionaryDataManager<string, IUserEventAchievementData>
{
    public UserEventAchievementDtoConverter Converter { get; } = new();

    public bool GetEventAchievementRewardProvided(string? eventScheduleId) => GetData(eventScheduleId)?.RewardProvided ?? false;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnEventAchievementGetEventAchievementsResponseDtoChanged += ClearCachedData;
        user.OnUserGetEventAchievementResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserEventAchievementData> LoadData() => GetUserEventAchievementMap();

    public Dictionary<string, IUserEventAchievementData> GetUserEventAchievementMap()
    {
        var provided = ById(User.userGetEventAchievement?.list, static row => row, static row => row.event_schedule_id);
        return ById<EventAchievementGetEventAchievementsListResponseData, IUserEventAchievementData>(
            User.eventAchievementGetEventAchievements?.list,
            row =>
            {
                var reached = Converter.ConvertGetEventAchievementsListResponse(row);
                reached?.RewardProvided = provided.GetValueOrDefault(reached.EventScheduleId)?.reward_provided ?? false;
                return reached;
            },
            static each => each.EventScheduleId
        );
    }
}
