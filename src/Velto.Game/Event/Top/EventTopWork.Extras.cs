using static Velto.GameState;

namespace Velto;

public partial class EventTopWork
{
    // ---- exchange

    public IExchangeGroupData? GetEventExchangeGroup(IEventScheduleData? schedule) =>
        schedule?.EventExchangeGroups?.Find(static group => Utility.CheckTerm(group.Term));

    public EventTopExchangeData GetEventTopExchangeData(IEventScheduleData schedule)
    {
        var group = GetEventExchangeGroup(schedule);
        List<IUserExchangeData> exchanges =
        [
            .. (group?.Exchanges ?? []).Select(Works.UserExchangeDataManager.GetData).OfType<IUserExchangeData>(),
        ];
        var prices = exchanges.ConvertAll(static exchange => Works.ConsumptionDataManager.GetData(exchange.ConsumptionSetId));
        return new()
        {
            EventExchangeGroup = group,
            Exchanges = exchanges,
            HasExchangeable = exchanges.Exists(static exchange =>
                Works.UserExchangeDataManager.IsExchangeable(exchange, Works.UserConsumptionDataManager.GetData(exchange.ConsumptionSetId))
            ),
            ExchangeCollectionItems =
            [
                .. prices
                    .SelectMany(static price =>
                        Works.ConsumptionDataManager.FindTargetConsumptionTypeFromSet(price, ConsumptionType.ITEM) ?? []
                    )
                    .Select(static cost => cost.Item?.ItemId)
                    .Distinct()
                    .Select(Works.UserItemDataManager.GetData)
                    .OfType<IUserItemData>(),
            ],
        };
    }

    static IEventGachaSetGroupData? GachaGroup(string? eventScheduleId) =>
        Works.EventGachaSetGroupDataManager.GetAllDataList().Find(group => group.EventScheduleId == eventScheduleId);

    /// <summary>Empty for an event without a gacha.</summary>
    public string GetEventGachaSetGroupId(string? eventScheduleId) => GachaGroup(eventScheduleId)?.EventGachaSetGroupId ?? "";

    /// <summary>Only the things with which the event's gacha is drawn, one for each of its series of boxes.</summary>
    public EventTopExchangeData GetEventTopGachaExchangeData(IEventScheduleData schedule)
    {
        var group = GachaGroup(schedule.EventScheduleId);
        if (group is null)
            Log.Error("イベントに対応したガチャがありません。EventScheduleId: " + schedule.EventScheduleId);
        return new()
        {
            ExchangeCollectionItems =
            [
                .. (group?.EventGachaSets ?? [])
                    .Select(static set =>
                        set.GachaSetData?.GachaList?.FirstOrDefault()?.GachaConsumption?.Consumptions?.FirstOrDefault()?.Item
                    )
                    .OfType<IItemData>()
                    .Select(item => Held(schedule, item)),
            ],
        };
    }

    static IUserItemData Held(IEventScheduleData schedule, IItemData item)
    {
        if (Works.UserItemDataManager.GetData(item.ItemId) is { } held)
            return held;
        Log.Warn($"ガチャを引くためのアイテムがありません。EventScheduleId: {schedule.EventScheduleId}. ItemId: {item.ItemId}");
        return new UserItemData(item);
    }

    // ---- missions and features

    public ITrophyGroupData? GetEventTrophyGroup(IEventScheduleData? schedule) =>
        schedule?.EventTrophyGroups?.Find(static group => Utility.CheckTerm(group.Term));

    public EventTopTrophyData GetEventTopTrophyData(IEventScheduleData schedule)
    {
        var group = GetEventTrophyGroup(schedule);
        return new() { EventTrophyGroup = group, HasOpenable = Works.TrophyGroupDataManager.CheckHasOpenableTrophy(group) };
    }

    public List<IEventScheduleFeatureData> GetDisplayEventScheduleFeatures(IEventScheduleData? schedule) =>
        schedule?.FeaturedList?.FindAll(static feature => Works.ConditionDataManager.CheckConditionSetSatisfied(feature.DisplayCondition))
        ?? [];

    public List<EventTopFeaturedData> GetEventTopFeaturedList(IEventScheduleData? schedule) =>
        [.. GetDisplayEventScheduleFeatures(schedule).Select(static (feature, order) => new EventTopFeaturedData(feature, order))];

    // ---- whether the player was told how the event works

    public EventTopOpenStorageData GetEventTopFirstOpenFlagData() =>
        VeltoUserDataStorageUtility.GetStorage<EventTopOpenStorageData>(VeltoUserDataStorageKey.EVENT_TOP) ?? new();

    public bool GetEventTopFirstOpenFlag(string eventScheduleId) => GetEventTopFirstOpenFlagData().Get(eventScheduleId);

    public void SaveEventTopFirstOpenFlag(string eventScheduleId, bool flag)
    {
        var flags = GetEventTopFirstOpenFlagData();
        flags.Add(eventScheduleId, flag);
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.EVENT_TOP, flags);
    }
}
