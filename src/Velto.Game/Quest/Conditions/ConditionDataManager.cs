using static Velto.GameState;

namespace Velto;

/// <summary>Decides whether something is open to the player now: a quest, an event, a gacha, a tip.</summary>
public class ConditionDataManager : AbsCachedDictionaryDataManager<string, IConditionSetData>
{
    public ConditionDtoConverter Converter { get; } = new();

    /// <summary>What names no condition is open.</summary>
    public bool CheckConditionSetSatisfied(string? setId) =>
        string.IsNullOrEmpty(setId) || GetData(setId) is { } set && CheckConditionSetSatisfied(set);

    public bool CheckConditionSetSatisfied(IConditionSetData? set) =>
        set is not { Conditions: { Length: > 0 } conditions }
        || (set.Operand == OperandType.OR ? conditions.Any(CheckConditionSatisfied) : conditions.All(CheckConditionSatisfied));

    public bool CheckConditionSatisfied(IConditionData? condition) =>
        condition is null
        || condition.ConditionType switch
        {
            ConditionType.TIME => CheckTimeConditionSatisfied(condition),
            ConditionType.POINT => CheckPointConditionSatisfied(condition),
            ConditionType.PLAY_DAYS => CheckPlayDaysConditionSatisfied(condition),
            ConditionType.SET => CheckSetConditionSatisfied(condition.SetId),
            ConditionType.DAY_OF_TIME => CheckDayOfTimeConditionSatisfied(condition),
            ConditionType.DAY_OF_WEEK => CheckDayOfWeekConditionSatisfied(condition),
            ConditionType.ITEM => CheckItemConditionSatisfied(condition),
            ConditionType.QUEST => CheckQuestConditionSatisfied(condition),
            ConditionType.CHARACTER_LEVEL => CheckCharacterLevelConditionSatisfied(condition),
            ConditionType.TOTAL_POWER => CheckTotalPowerConditionSatisfied(condition),
            ConditionType.QUEST_COUNT_RESTRICTION => CheckQuestCountRestrictionSatisfied(condition),
            ConditionType.GACHA_COUNT_RESTRICTION => CheckGachaRestrictionSatisfied(condition),
            ConditionType.GACHA_SET_COUNT_RESTRICTION => CheckGachaSetRestrictionSatisfied(condition),
            ConditionType.MISSION => CheckMissionSatisfied(condition),
            _ => false,
        };

    public bool CheckSetConditionSatisfied(string? setId) => CheckConditionSetSatisfied(setId);

    public bool CheckTimeConditionSatisfied(IConditionData condition)
    {
        var times = User.userGetBase?.time;
        return condition.TimeType switch
        {
            ConditionTimeType.NOW => DateUtils.WithIn(DateUtils.Now(), condition.Start, condition.End),
            ConditionTimeType.CREATED => Within(times?.created),
            ConditionTimeType.ACCESS => Within(times?.access),
            ConditionTimeType.NOTICE => Within(times?.notice),
            ConditionTimeType.FREE_KEY_QUEST => User.userGetBase is not null
                && DateUtils.Now() - (times?.free_key_quest ?? 0) > DateUtils.ToUnixTime(VeltoConfig.FreeKeyQuestInterval),
            _ => false,
        };
        bool Within(long? time) => condition.Start <= (time ?? 0) && (time ?? 0) <= condition.End;
    }

    /// <summary>By the number that the server last gave: stamina recovered since then doesn't count.</summary>
    public bool CheckPointConditionSatisfied(IConditionData condition) =>
        Works.UserPointDataManager.GetData(Utility.PointTypeStringToEnum(condition.PointType.ToString())) is { } point
        && InRange(point.Current, condition);

    /// <summary>The day on which the player began is the first.</summary>
    public bool CheckPlayDaysConditionSatisfied(IConditionData condition) =>
        InRange(DateUtils.GetElapsedDays(DateUtils.Now(), User.userGetBase?.time?.created ?? 0), condition);

    public bool CheckDayOfTimeConditionSatisfied(IConditionData condition) =>
        DateUtils.WithInDayOfTime(DateUtils.Now(), condition.Start, condition.End);

    public bool CheckDayOfWeekConditionSatisfied(IConditionData condition) =>
        condition.DayOfWeeks?.Contains(DateUtils.ToServerDateTime(DateUtils.Now()).DayOfWeek) ?? false;

    public bool CheckItemConditionSatisfied(IConditionData condition) =>
        Works.UserItemDataManager.GetData(condition.ItemId) is { } item && item.Quantity >= condition.Quantity;

    public bool CheckQuestConditionSatisfied(IConditionData condition) =>
        Works.UserQuestDataManager.GetData(condition.QuestId) is { QuestId.Length: > 0 } quest
        && quest.IsClear == (condition.QuestType == ConditionQuestType.NORMAL);

    public bool CheckCharacterLevelConditionSatisfied(IConditionData condition) =>
        Works.UserCharacterDataManager.GetData(condition.CharacterId) is { } character && character.Level >= condition.Level;

    /// <summary>One party that is strong enough will do: which of them sets out is chosen later.</summary>
    public bool CheckTotalPowerConditionSatisfied(IConditionData condition) =>
        Works.QuestWork.GetDecks(Works.UserGuildDataManager.IsXBoostTime()).Any(deck => deck.TotalPower >= condition.TotalPower);

    /// <summary>A limit below 1 is none.</summary>
    public bool CheckQuestCountRestrictionSatisfied(IConditionData condition) =>
        Works.UserQuestDataManager.GetData(condition.QuestId) is { } quest
        && (condition.ClearCountLimitData.daily < 1 || quest.DayCount < condition.ClearCountLimitData.daily)
        && (condition.ClearCountLimitData.total < 1 || quest.TotalCount < condition.ClearCountLimitData.total);

    public bool CheckGachaRestrictionSatisfied(IConditionData condition) => CheckDraws(condition, condition.GachaIds ?? []);

    public bool CheckGachaSetRestrictionSatisfied(IConditionData condition)
    {
        if (condition.GachaSetIds is { } sets)
            return CheckDraws(
                condition,
                sets.SelectMany(set => Works.GachaSetDataManager.GetData(set)?.GachaList ?? []).Select(gacha => gacha.GachaId)
            );
        Log.Error("CheckGachaRestrictionSatisfied gachaIDs is null");
        return false;
    }

    public bool CheckMissionSatisfied(IConditionData condition) =>
        !string.IsNullOrEmpty(condition.MissionId)
        && Works.UserTrophyDataManager.GetData(condition.MissionId) is { } mission
        && mission.CurrentPhaseIndex >= condition.MissionPhase;

    /// <summary>What the player still lacks, also in sets within the set. An OR set can be satisfied and lack something.</summary>
    public List<IConditionData> CheckUnsatisfiedCondition(IConditionSetData? set, out bool isConditionSetSatisfied)
    {
        var unsatisfied = new List<IConditionData>();
        var satisfied = 0;
        var conditions = set?.Conditions ?? [];
        foreach (var condition in conditions)
        {
            var missing =
                condition.ConditionType == ConditionType.SET ? CheckUnsatisfiedCondition(GetData(condition.SetId), out var ok)
                : (ok = CheckConditionSatisfied(condition)) ? []
                : [condition];
            if (ok)
                satisfied++;
            else
                unsatisfied.AddRange(missing);
        }
        isConditionSetSatisfied =
            conditions.Length == 0 || (set!.Operand == OperandType.OR ? satisfied > 0 : satisfied == conditions.Length);
        return unsatisfied;
    }

    /// <summary>All conditions of one kind, also in sets within the set.</summary>
    public IConditionData[]? FindTargetConditionTypeFromSet(IConditionSetData? set, ConditionType type) =>
        set is not { Conditions.Length: > 0 } || type == ConditionType.SET
            ? null
            :
            [
                .. set.Conditions.SelectMany(condition =>
                    condition.ConditionType == ConditionType.SET ? FindTargetConditionTypeFromSet(GetData(condition.SetId), type) ?? []
                    : condition.ConditionType == type ? [condition]
                    : Enumerable.Empty<IConditionData>()
                ),
            ];

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnConditionSetMasterChanged += ClearCachedData;

    protected override Dictionary<string, IConditionSetData> LoadData()
    {
        var sets = new Dictionary<string, IConditionSetData>();
        foreach (var row in Master.condition_set?.data ?? [])
            if (row.set_id is not null)
                sets[row.set_id] = Converter.ConvertConditionSetMasterResponse(row)!;
        BreakCircles(sets);
        return sets;
    }

    /// <summary>A set that contains itself would be asked for ever. The condition that closes the circle becomes one that nobody can meet.</summary>
    static void BreakCircles(Dictionary<string, IConditionSetData> sets)
    {
        HashSet<string> above = [],
            done = [];
        foreach (var id in sets.Keys)
            Visit(id);

        void Visit(string id)
        {
            if (sets[id].Conditions is not { } conditions || !done.Add(id))
                return;
            above.Add(id);
            for (var i = 0; i < conditions.Length; i++)
            {
                if (conditions[i] is not { ConditionType: ConditionType.SET, SetId: { } inner } condition || !sets.ContainsKey(inner))
                    continue;
                if (above.Contains(inner))
                {
                    Log.Error($"The condition set '{id}' asks for '{inner}', which contains it.");
                    conditions[i] = new ConditionData(condition) { ConditionType = (ConditionType)(-1) };
                }
                else
                    Visit(inner);
            }
            above.Remove(id);
        }
    }

    static bool InRange(int value, IConditionData condition) => value >= condition.Min && (condition.Max == 0 || value <= condition.Max);

    static bool CheckDraws(IConditionData condition, IEnumerable<string> gachaIds)
    {
        var counts = gachaIds.Select(id => Works.UserGachaDataManager.GetData(id)?.UserGachaCount).OfType<IGachaCount>().ToList();
        int daily = counts.Sum(count => count.Daily),
            total = counts.Sum(count => count.Total);
        return (daily == 0 || daily < condition.ExecuteCountLimitData!.daily)
            && (total == 0 || total < condition.ExecuteCountLimitData!.total);
    }
}
