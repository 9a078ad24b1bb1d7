using static Velto.GameState;

namespace Velto;

/// <summary>How well the player does in each hunt.</summary>
public class UserHuntOutGameDataManager : AbsCachedDictionaryDataManager<string, IUserHuntOutGameData>
{
    /// <summary>Who hasn't hunted yet begins with the lowest grade.</summary>
    public IUserHuntOutGameData? GetUserHuntOutGameData(string? huntId, string? eventID)
    {
        if (string.IsNullOrEmpty(huntId))
            return null;
        if (GetData(huntId) is { } standing)
            return standing;
        if (Works.HuntOutGameDataManager.GetData(huntId) is { } hunt && Works.EventScheduleDataManager.GetData(eventID) is { } schedule)
            return Make(hunt, schedule, 0);
        Log.Error($"The hunt '{huntId}' of the event '{eventID}' is unknown.");
        return null;
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetHuntMatchingRateResponseDtoChanged += ClearCachedData;
        master.OnHuntMatchingRateRewardMasterChanged += ClearCachedData;
        master.OnHuntScheduleMasterChanged += ClearCachedData;
        master.OnEventScheduleMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserHuntOutGameData> LoadData()
    {
        var now = DateUtils.Now();
        return ById<UserGetHuntMatchingRateListResponseData, IUserHuntOutGameData>(
            User.userGetHuntMatchingRate?.list,
            row =>
            {
                if (Works.EventScheduleDataManager.GetData(row.event_schedule_id) is not { HuntScheduleData: { } hunt } schedule)
                {
                    Log.Error($"The event '{row.event_schedule_id}' has no hunt.");
                    return null;
                }
                var standing = Make(hunt, schedule, row.matching_rate);
                standing.LastBattleRank = row.last_battle_rank;
                standing.IsRewardProvided = row.reward_provided;
                standing.FixedGrade = row.fixed_grade;
                standing.HuntRewardMap = Rewards(schedule.HuntRewardId);
                // The server counts anew with the first hunt of a day.
                standing.DailyCount =
                    row.time is { update: not 0 } time && !DateUtils.IsServerDateEquals(time.update, now) ? 0 : row.daily_count;
                return standing;
            },
            static standing => standing.HuntScheduleId
        );
    }

    static UserHuntOutGameData Make(IHuntOutGameData hunt, IEventScheduleData schedule, int rate) =>
        new(hunt)
        {
            EventScheduleId = schedule.EventScheduleId,
            MatchingRate = rate,
            HuntGrade = Words.GetHuntGrade(schedule.HuntRewardId, rate),
            HuntRateThresholds = Words.GetBattleHuntRateThresholds(schedule.HuntRewardId),
        };

    static Dictionary<HuntGrade, List<IReward>>? Rewards(string? huntRewardId)
    {
        if (
            huntRewardId is null
            || GameState.Rows.HuntMatchingRateRewardMasterMap.GetValueOrDefault(huntRewardId)?.thresholds is not { Length: > 0 } thresholds
        )
            return null;
        var rewards = new Dictionary<HuntGrade, List<IReward>>();
        foreach (var row in thresholds)
            rewards[Words.HuntGradeStringToEnum(row.grade)] =
            [
                .. (row.display_rewards ?? []).Select(Works.RewardDataManager.Converter.ConvertHuntRewardResponse).OfType<IReward>(),
            ];
        return rewards;
    }
}
