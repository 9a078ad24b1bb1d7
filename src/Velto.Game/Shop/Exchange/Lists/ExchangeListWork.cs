using static Velto.GameState;

namespace Velto;

/// <summary>What can be exchanged, at the usual counter and at those of events.</summary>
public class ExchangeListWork : BaseWork
{
    public List<ExchangeCellData> NormalExchangeList { get; set; } = [];
    public List<ExchangeEventCellData> ExchangeEventList { get; set; } = [];
    public List<ExchangeNewArrivalCellData> ExchangeNewArrivalList { get; set; } = [];

    public void Init()
    {
        SetupExchangeList();
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public void SetupExchangeList()
    {
        var valid = Works.UserExchangeDataManager.GetValidAllDataList();
        var fresh = Works.UserExchangeDataManager.FilterNewExchanges(valid);
        CreateNormalExchangeList(valid, fresh);
        CreateExchangeEventList(Works.ExchangeGroupDataManager.GetAllDataList(), fresh);
        CreateExchangeNewArrivalList();
    }

    public void CreateNormalExchangeList(List<IUserExchangeData> exchangeList, List<IUserExchangeData> newExchangeList) =>
        NormalExchangeList = [
            .. exchangeList
                .Where(exchange => exchange.Category == ExchangeCategory.NORMAL && !IsAcquiredCharacter(exchange))
                .OrderBy(static exchange => exchange.DisplayOrder)
                .Select(exchange => Cell(exchange, newExchangeList)),
        ];

    public void CreateExchangeEventList(IEnumerable<IExchangeGroupData?> exchangeGroupList, List<IUserExchangeData> newExchangeList)
    {
        ExchangeEventList = [];
        foreach (var group in exchangeGroupList)
        {
            if (group is null)
            {
                Log.Error("[ExchangeListWork] ExchangeGroup is null");
                continue;
            }
            if (
                Works.EventScheduleDataManager.GetData(group.EventScheduleId) is not { } schedule
                || !Openness.Of(schedule, schedule.ReceiptTerm).IsKnown
            )
                continue;
            List<ExchangeCellData> cells =
            [
                .. (group.Exchanges ?? [])
                    .Select(Works.UserExchangeDataManager.GetData)
                    .OfType<IUserExchangeData>()
                    .Where(exchange =>
                        exchange.Category != ExchangeCategory.NORMAL
                        && Works.ConditionDataManager.CheckConditionSetSatisfied(exchange.ConditionSet)
                        && !IsAcquiredCharacter(exchange)
                    )
                    .OrderBy(static exchange => exchange.DisplayOrder)
                    .Select(exchange => Cell(exchange, newExchangeList)),
            ];
            ExchangeEventList.Add(
                new()
                {
                    ExchangeGroup = group,
                    EventData = schedule,
                    ExchangeCellList = cells,
                    ExchangeableCount = cells.Count(static cell => cell.IsExchangeable),
                }
            );
        }
    }

    /// <summary>Those of events come first.</summary>
    public void CreateExchangeNewArrivalList() =>
        ExchangeNewArrivalList = [
            .. NormalExchangeList
                .Concat(ExchangeEventList.SelectMany(static group => group.ExchangeCellList))
                .Where(static cell => cell.IsNew)
                .OrderBy(static cell => cell.ExchangeData.Category != ExchangeCategory.EVENT)
                .Select(static cell => new ExchangeNewArrivalCellData { ExchangeData = cell.ExchangeData }),
        ];

    ExchangeCellData Cell(IUserExchangeData exchange, List<IUserExchangeData> newExchangeList)
    {
        var price = Works.UserConsumptionDataManager.GetData(exchange.ConsumptionSetId);
        var stones = Works.UserStoneDataManager.GetUserStone();
        return new()
        {
            ExchangeData = exchange,
            IsNew = newExchangeList.Exists(each => each.ExchangeId == exchange.ExchangeId),
            ConsumptionSet = price,
            IsExchangeable = Works.UserExchangeDataManager.IsExchangeable(exchange, price),
            GoldPossessionNum = GetCurrentGold(),
            StonePossessionNum = stones.Current,
            PaidStoneNum = stones.Paid,
        };
    }

    public ExchangeEventCellData? GetExchangeEventDataByEventScheduleId(string? id) =>
        ExchangeEventList.Find(group => group.EventData.EventScheduleId == id);

    /// <summary>Nobody needs a character twice.</summary>
    public bool IsAcquiredCharacter(IUserExchangeData data) =>
        (data.RewardList ?? []).Exists(static reward => Works.UserCharacterDataManager.GetData(reward.Character?.CharacterId) is not null);

    public void ExecuteExchange(
        IUserExchangeData? exchangeData,
        int count,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (exchangeData is null || !Works.UserExchangeDataManager.IsContainData(exchangeData.ExchangeId))
            Refuse("input error!", onFail);
        else if (!Works.UserConsumptionDataManager.CheckConsumptionSetSatisfied(exchangeData.ConsumptionSetId))
            Refuse("Consumption check error!", onFail);
        else if (!Works.ConditionDataManager.CheckConditionSetSatisfied(exchangeData.ConditionSet))
            Refuse("Condition check error!", onFail);
        else
            Calls.ExchangeUserApiConnection.Execute(
                exchangeData,
                count,
                () => ExecuteApiAfterTask(onSuccess),
                Begin(onFail),
                onMissionComplete
            );
    }

    public void ExecuteApiAfterTask(Action? onSuccess) => Finish(SetupExchangeList, onSuccess);

    /// <summary>The lists still show as new what was new.</summary>
    public void ExecuteExchangeRead(OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.ExchangeUserApiConnection.ExecuteMarkRead(() => Finish(), Begin(onFail), onMissionComplete);

    /// <summary>By id, whether the player can afford it now.</summary>
    public Dictionary<string, bool> GetExchangeableMap()
    {
        Init();
        var map = new Dictionary<string, bool>();
        foreach (var cell in NormalExchangeList.Concat(ExchangeEventList.SelectMany(static group => group.ExchangeCellList)))
            map[cell.ExchangeData.ExchangeId] = cell.IsExchangeable;
        return map;
    }

    /// <summary>Whether the player can afford something that he couldn't before.</summary>
    public bool IsExchangeableNoti(Dictionary<string, bool>? oldExchangeableMap, Dictionary<string, bool>? currentExchangeableMap) =>
        oldExchangeableMap is not null
        && currentExchangeableMap is not null
        && currentExchangeableMap.Any(now => now.Value && !oldExchangeableMap.GetValueOrDefault(now.Key));
}
