namespace Velto;

/// <summary>An event as its page and the list of events show it.</summary>
public class EventTopData
{
    public IEventScheduleData EventScheduleData { get; set; } = null!;
    public IQuestGroupData? QuestGroupData { get; set; }
    public List<IQuestListCellData> QuestCellDataList { get; set; } = [];
    public ITermData? Term { get; set; }
    public bool IsVisibleTerm { get; set; }
    public bool HasEventTop { get; set; }
    public List<EventTopFeaturedData> FeaturedDataList { get; set; } = [];
    public EventTopTrophyData TrophyData { get; set; } = null!;
    public EventTopExchangeData ExchangeData { get; set; } = null!;
    public int EventPoint { get; set; }
    public bool IsFirstOpened { get; set; }
    public string? EventGachaSetGroupId { get; set; }
    public IUserHuntOutGameData? UserHuntData { get; set; }
    public IUserEventAchievementData? UserAchievementData { get; set; }
    public ITermData? CurrentXBoostTerm { get; set; }

    public EventType Type => EventScheduleData?.Type ?? EventType.OTHER;
    public string EventScheduleId => EventScheduleData?.EventScheduleId ?? "";
}
