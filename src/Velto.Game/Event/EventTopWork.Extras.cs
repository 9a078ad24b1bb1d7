using static Velto.GameState;

namespace Velto;

public partial class EventTopWork
{
    // ---- exchange

    public IExchangeGroupData? GetEventExchangeGroup(IEventScheduleData? schedule) =>
        schedule?.EventExchangeGroups?.Find(static group => Words.CheckTerm(group.Term));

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
            ExchangeCollectionItems = Held(
                prices
                    .SelectMany(static price =>
                        Works.ConsumptionDataManager.FindTargetConsumptionTypeFromSet(price, ConsumptionType.ITEM) ?? []
                    )
                    .Select(static cost => cost.Item)
            ),
        };
    }

    static List<IUserItemData> Held(IEnumerable<IItemData?> items) =>
        [
            .. items
                .OfType<IItemData>()
                .DistinctBy(static item => item.ItemId)
                .Select(static item => Works.UserItemDataManager.GetData(item.ItemId))
                .OfType<IUserItemData>(),
        ];

    static IEventGachaSetGroupData? GachaGroup(string? eventScheduleId) =>
        Works.EventGachaSetGroupDataManager.GetAllDataList().Find(group => group.EventScheduleId == eventScheduleId);

    /// <summary>Empty for an event without a gacha.</summary>
    public string GetEventGachaSetGroupId(string? eventScheduleId) => GachaGroup(eventScheduleId)?.EventGachaSetGroupId ?? "";

    /// <summary>Only the things with which the event's gacha is drawn.</summary>
    public EventTopExchangeData GetEventTopGachaExchangeData(IEventScheduleData schedule) =>
        new()
        {
            ExchangeCollectionItems = Held(
                (GachaGroup(schedule.EventScheduleId)?.EventGachaSets ?? []).Select(static set =>
                    set.GachaSetData?.GachaList?.FirstOrDefault()?.GachaConsumption?.Consumptions?.FirstOrDefault()?.Item
                )
            ),
        };

    // ---- missions and features

    public ITrophyGroupData? GetEventTrophyGroup(IEventScheduleData? schedule) =>
        schedule?.EventTrophyGroups?.Find(static group => Words.CheckTerm(group.Term));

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
