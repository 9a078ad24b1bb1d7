namespace Velto;

/// <summary>An event of the game.</summary>
public interface IEventScheduleData
{
    string EventScheduleId { get; }
    string Title { get; }
    string Description { get; }
    string QuestGroupId { get; }
    ITermData? Term { get; }
    ITermData? ReceiptTerm { get; }
    IConditionSetData? ConditionSet { get; }
    List<IEventScheduleFeatureData> FeaturedList { get; }
    List<IExchangeGroupData> EventExchangeGroups { get; }
    List<ITrophyGroupData> EventTrophyGroups { get; }
    string EventCityId { get; }
    string AssetId { get; }
    string FeatureHomeAssetId { get; }
    EventType Type { get; }
    EventTopAnimationType EventTopAnimationType { get; }
    string HuntRewardId { get; }
    IHuntOutGameData? HuntScheduleData { get; }
    EventHuntViewData? EventHuntViewData { get; set; }
}
