using static Velto.GameState;

namespace Velto;

/// <summary>All events: when they are open, what they offer, and which one the home screen praises.</summary>
public class EventScheduleDataManager : AbsCachedDictionaryDataManager<string, IEventScheduleData>
{
    public EventScheduleDtoConverter Converter { get; } = new();

    /// <summary>Events in which something can be done now.</summary>
    public List<IEventScheduleData> GetOpenEventListWithTerm() => GetAllDataList().FindAll(IsOpenEventWithTerm);

    /// <summary>Events in which something can be done or still be fetched now.</summary>
    public List<IEventScheduleData> GetOpenEventListWithReceiptTerm() => GetAllDataList().FindAll(IsOpenEventWithReceiptTerm);

    public bool IsOpenEventWithTerm(IEventScheduleData? eventSchedule) => IsOpenEvent(eventSchedule, eventSchedule?.Term);

    public bool IsOpenEventWithReceiptTerm(IEventScheduleData? eventSchedule) => IsOpenEvent(eventSchedule, eventSchedule?.ReceiptTerm);

    public bool IsOpenEvent(IEventScheduleData? eventSchedule, ITermData? term) => Openness.Of(eventSchedule, term).IsOpen;

    /// <summary>The event in which the quest stands.</summary>
    public IEventScheduleData? GetEventOfQuest(IQuestData quest) =>
        GetAllDataList()
            .Find(each =>
                Works.QuestGroupDataManager.GetQuestsFromGroup(each.QuestGroupId, true).Exists(own => own.QuestId == quest.QuestId)
            );

    public bool IsOpenEventTypeWithReceiptTerm(EventType type) =>
        LoadCachedData()!.Values.Any(each => each.Type == type && IsOpenEventWithReceiptTerm(each));

    /// <summary>Hunts are open only for some hours of the day.</summary>
    public bool IsOpenHuntTerm(IHuntOutGameData? hunt) =>
        hunt?.Schedules?.Find(static schedule => Utility.CheckTerm(schedule.HuntTerm))?.HuntDayOfTimeList is { } hours
        && hours.Exists(static hour =>
            DateUtils.WithInDayOfTime(DateUtils.Now(), DateUtils.ToUnixTime(hour.Start), DateUtils.ToUnixTime(hour.End))
        );

    /// <summary>The hunt while it is open, else the event that began first.</summary>
    public IEventScheduleData? GetFeatureEventScheduleData()
    {
        var events = GetOpenEventListWithTerm()
            .FindAll(each => HasEventTop(each.Type) && !string.IsNullOrEmpty(each.FeatureHomeAssetId) && each.Term is not null);
        return events.Find(static each => each.Type == EventType.HUNT) is { } hunt && IsOpenHuntTerm(hunt.HuntScheduleData)
            ? hunt
            : events.Where(static each => each.Type != EventType.HUNT).MinBy(static each => each.Term!.Start);
    }

    /// <summary>Whether such events have a screen of their own.</summary>
    public bool HasEventTop(EventType type) =>
        type is EventType.STORY or EventType.BOSS or EventType.CHARACTER or EventType.HUNT or EventType.COLLECTIVE;

    public bool IsVisibleTerm(EventType type) =>
        type is not (EventType.OTHER or EventType.SPECIAL or EventType.EXTRA or EventType.LABYRINTH);

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnEventScheduleMasterChanged += ClearCachedData;
        master.OnConditionSetMasterChanged += ClearCachedData;
        master.OnMissionGroupMasterChanged += ClearCachedData;
        master.OnExchangeGroupMasterChanged += ClearCachedData;
        master.OnHuntScheduleMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IEventScheduleData> LoadData() => GetEventScheduleMap();

    public Dictionary<string, IEventScheduleData> GetEventScheduleMap() =>
        ById<EventScheduleMasterResponseData, IEventScheduleData>(
            Master.event_schedule?.data,
            Converter.ConvertEventScheduleMasterResponse,
            static each => each.EventScheduleId
        );
}
