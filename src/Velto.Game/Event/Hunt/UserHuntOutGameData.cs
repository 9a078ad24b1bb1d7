namespace Velto;

/// <inheritdoc cref="IUserHuntOutGameData"/>
public class UserHuntOutGameData : HuntOutGameData, IUserHuntOutGameData
{
    CountOfDay _dailyCount;

    public string EventScheduleId { get; set; } = "";
    public int MatchingRate { get; set; }
    public int LastBattleRank { get; set; }
    public int DailyCount
    {
        get => _dailyCount.Now;
        set => _dailyCount = new(value);
    }
    public bool IsRewardProvided { get; set; }
    public string FixedGrade { get; set; } = "";
    public HuntGrade HuntGrade { get; set; }
    public BattleHuntRateThreshold[]? HuntRateThresholds { get; set; }
    public Dictionary<HuntGrade, List<IReward>>? HuntRewardMap { get; set; }

    public UserHuntOutGameData() { }

    public UserHuntOutGameData(IHuntOutGameData source)
        : base(source) { }

    public UserHuntOutGameData(IUserHuntOutGameData? source)
        : base(source)
    {
        if (source is null)
            return;
        EventScheduleId = source.EventScheduleId;
        MatchingRate = source.MatchingRate;
        LastBattleRank = source.LastBattleRank;
        DailyCount = source.DailyCount;
        IsRewardProvided = source.IsRewardProvided;
        FixedGrade = source.FixedGrade;
        HuntGrade = source.HuntGrade;
        HuntRateThresholds = source.HuntRateThresholds;
        HuntRewardMap = source.HuntRewardMap;
    }

    public override string ToString() =>
        $"[UserHuntOutGameData: EventScheduleId={EventScheduleId}, MatchingRate={MatchingRate}, "
        + $"LastBattleRank={LastBattleRank}, DailyCount={DailyCount}, IsRewardProvided={IsRewardProvided}, "
        + $"FixedGrade={FixedGrade}, HuntGrade={HuntGrade}]";
}
