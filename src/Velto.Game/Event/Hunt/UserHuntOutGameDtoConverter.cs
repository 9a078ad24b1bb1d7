using static Velto.GameState;

namespace Velto;

/// <summary>Joins the player's hunts with their events.</summary>
public class UserHuntOutGameDtoConverter
{
    /// <summary>Null for an event without a hunt.</summary>
    public IUserHuntOutGameData? ConvertUserGetHuntMatchingRateListResponse(UserGetHuntMatchingRateListResponseData? row)
    {
        if (string.IsNullOrEmpty(row?.event_schedule_id))
        {
            Log.Error("[UserHuntOutGameDtoConverter] response data is null");
            return null;
        }
        if (Works.EventScheduleDataManager.GetData(row.event_schedule_id) is not { HuntScheduleData: { } hunt } schedule)
        {
            Log.Error("[UserHuntOutGameDtoConverter] eventData is null");
            return null;
        }
        var standing = Standing(hunt, schedule, row.matching_rate);
        standing.LastBattleRank = row.last_battle_rank;
        standing.IsRewardProvided = row.reward_provided;
        standing.FixedGrade = row.fixed_grade;
        standing.HuntRewardMap = ConvertHuntMatchingRateRewardResponse(
            GameState.Rows.HuntMatchingRateRewardMasterMap.GetValueOrDefault(schedule.HuntRewardId ?? "")
        );
        // The server counts anew with the first hunt of a day.
        standing.DailyCount =
            row.time is { update: not 0 } time && !DateUtils.IsServerDateEquals(time.update, DateUtils.Now()) ? 0 : row.daily_count;
        return standing;
    }

    public Dictionary<HuntGrade, List<IReward>>? ConvertHuntMatchingRateRewardResponse(HuntMatchingRateRewardMasterResponseData? res)
    {
        if (res?.thresholds is not { Length: > 0 } thresholds)
            return null;
        var rewards = new Dictionary<HuntGrade, List<IReward>>();
        foreach (var row in thresholds)
            rewards[Utility.HuntGradeStringToEnum(row.grade)] =
            [
                .. (row.display_rewards ?? []).Select(Works.RewardDataManager.Converter.ConvertHuntRewardResponse).OfType<IReward>(),
            ];
        return rewards;
    }

    /// <summary>How somebody with this rate stands in the hunt of an event.</summary>
    public static UserHuntOutGameData Standing(IHuntOutGameData hunt, IEventScheduleData schedule, int rate) =>
        new(hunt)
        {
            EventScheduleId = schedule.EventScheduleId,
            MatchingRate = rate,
            HuntGrade = Utility.GetHuntGrade(schedule.HuntRewardId, rate),
            HuntRateThresholds = Utility.GetBattleHuntRateThresholds(schedule.HuntRewardId),
        };
}
