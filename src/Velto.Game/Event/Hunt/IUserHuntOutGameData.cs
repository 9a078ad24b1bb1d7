namespace Velto;

/// <summary>The player's league and battles in a hunt.</summary>
public interface IUserHuntOutGameData : IHuntOutGameData
{
    string EventScheduleId { get; }
    int MatchingRate { get; }
    int LastBattleRank { get; }
    int DailyCount { get; }
    bool IsRewardProvided { get; }
    string FixedGrade { get; }
    HuntGrade HuntGrade { get; }
    BattleHuntRateThreshold[]? HuntRateThresholds { get; }
    Dictionary<HuntGrade, List<IReward>>? HuntRewardMap { get; }
}
