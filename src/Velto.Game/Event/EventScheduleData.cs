namespace Velto;

/// <inheritdoc cref="IEventScheduleData"/>
public class EventScheduleData : IEventScheduleData
{
    public string EventScheduleId { get; set; } = "";
    public string Title { get; set; } = "";
    public string Description { get; set; } = "";
    public string QuestGroupId { get; set; } = "";
    public ITermData? Term { get; set; }
    public ITermData? ReceiptTerm { get; set; }
    public IConditionSetData? ConditionSet { get; set; }
    public List<IEventScheduleFeatureData> FeaturedList { get; set; } = [];
    public List<IExchangeGroupData> EventExchangeGroups { get; set; } = [];
    public List<ITrophyGroupData> EventTrophyGroups { get; set; } = [];
    public string EventCityId { get; set; } = "";
    public string AssetId { get; set; } = "";
    public string FeatureHomeAssetId { get; set; } = "";
    public EventType Type { get; set; }
    public EventTopAnimationType EventTopAnimationType { get; set; }
    public string HuntRewardId { get; set; } = "";
    public IHuntOutGameData? HuntScheduleData { get; set; }
    public EventHuntViewData? EventHuntViewData { get; set; }

    public EventScheduleData() { }

    public EventScheduleData(IEventScheduleData? source)
    {
        if (source is null)
            return;
        EventScheduleId = source.EventScheduleId;
        Title = source.Title;
        Description = source.Description;
        QuestGroupId = source.QuestGroupId;
        ConditionSet = new ConditionSetData(source.ConditionSet);
        FeaturedList = source.FeaturedList;
        EventExchangeGroups = source.EventExchangeGroups;
        EventTrophyGroups = source.EventTrophyGroups;
        EventCityId = source.EventCityId;
        AssetId = source.AssetId;
        FeatureHomeAssetId = source.FeatureHomeAssetId;
        Type = source.Type;
        EventTopAnimationType = source.EventTopAnimationType;
        HuntRewardId = source.HuntRewardId;
        HuntScheduleData = source.HuntScheduleData;
        EventHuntViewData = source.EventHuntViewData;
    }
}
