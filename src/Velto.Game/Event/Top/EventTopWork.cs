using static Velto.GameState;

namespace Velto;

/// <summary>The player's view of each event: its quests, until when, his points, and what can be had there.</summary>
/// <remarks>Exchange, missions and features are in a further file.</remarks>
public partial class EventTopWork : BaseWork
{
    /// <summary>Events that count everybody's efforts have more to fetch.</summary>
    public void Init(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        _isInit = false;
        List<string> collective =
        [
            .. Works
                .EventScheduleDataManager.GetOpenEventListWithReceiptTerm()
                .Where(static each => each.Type == EventType.COLLECTIVE)
                .Select(static each => each.EventScheduleId),
        ];
        Calls.EventUserApiConnection.ExecuteGet(
            collective,
            () =>
            {
                UserDataGetAfterTask();
                onSuccess?.Invoke();
            },
            Begin(onFail),
            onMissionComplete
        );
    }

    public void UserDataGetAfterTask() => Finish(() => _isInit = true);

    public void ReceiveHuntRewards(string eventId, Action<HuntGrade>? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Calls.EventUserApiConnection.ExecuteReceiveHuntReward(
            eventId,
            () => onSuccess?.Invoke(Utility.HuntGradeStringToEnum(User.eventScheduleProvideReward?.fixed_grade)),
            onFail,
            onMissionComplete
        );

    public void ReceiveCollectiveRewards(
        string eventId,
        Action<List<IReward>>? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Calls.EventUserApiConnection.ExecuteReceiveCollectiveReward(
            eventId,
            () => onSuccess?.Invoke(Works.RewardDataManager.GetRewardList(User.eventAchievementProvideReward?.rewards)),
            onFail,
            onMissionComplete
        );

    // ---- lists

    public List<EventTopData> GetEventTopDataList() =>
        [.. Works.EventScheduleDataManager.GetOpenEventListWithReceiptTerm().Select(GetEventTopData)];

    public List<EventTopData> GetEventTopDataList(MapContentType type) => [.. GetOpenEvents(type).Select(GetEventTopData)];

    /// <summary>What that list of events shows.</summary>
    public List<IEventScheduleData> GetOpenEvents(MapContentType type) =>
        Works.EventScheduleDataManager.GetOpenEventListWithReceiptTerm().FindAll(each => IsListed(each, type));

    // Two kinds have places of their own: the quests of the day, and the Storerooms' map.
    static bool IsListed(IEventScheduleData schedule, MapContentType type) =>
        schedule.Type is not (EventType.DAY_OF_WEEK or EventType.LABYRINTH)
        && QuestUtils.GetMapContentTypeWithEventType(schedule.Type) == type;

    /// <summary>What comes next in a list that is empty now, and when.</summary>
    public string GetNextEventText(MapContentType type)
    {
        var (next, openness) = Works
            .EventScheduleDataManager.GetAllDataList()
            .Where(each => IsListed(each, type))
            .Select(static each => (each, openness: Openness.Of(each, each.ReceiptTerm)))
            .Where(static each => each.openness is { State: OpenState.NOT_YET } or { State: OpenState.CLOSED, Wait: > 0 })
            .OrderBy(static each => each.openness.Wait)
            .FirstOrDefault();
        return next is null ? "" : I18nHelper.Get("EVENT_LIST_NEXT", next.Title, openness.Reason);
    }

    public IEventScheduleData? GetEventScheduleData(string? eventScheduleId) => Works.EventScheduleDataManager.GetData(eventScheduleId);

    public int GetEventSchedulePoint(string? eventScheduleId) =>
        Works.UserEventSchedulePointDataManager.GetEventSchedulePoint(eventScheduleId);

    public EventTopData GetEventTopData(string? eventScheduleId) => GetEventTopData(GetEventScheduleData(eventScheduleId));

    public EventTopData GetEventTopData(IEventScheduleData? schedule)
    {
        if (schedule is null)
            return new();
        var hasEventTop = Works.EventScheduleDataManager.HasEventTop(schedule.Type);
        var gachaGroup = hasEventTop ? GetEventGachaSetGroupId(schedule.EventScheduleId) : null;
        return new()
        {
            EventScheduleData = schedule,
            QuestCellDataList = Works.QuestWork.GetEventQuestsFromGroup(schedule.QuestGroupId),
            QuestGroupData = Works.QuestGroupDataManager.GetData(schedule.QuestGroupId),
            Term = GetTermData(schedule),
            HasEventTop = hasEventTop,
            IsVisibleTerm = Works.EventScheduleDataManager.IsVisibleTerm(schedule.Type),
            FeaturedDataList = GetEventTopFeaturedList(schedule),
            TrophyData = GetEventTopTrophyData(schedule),
            EventPoint = GetEventSchedulePoint(schedule.EventScheduleId),
            IsFirstOpened = GetEventTopFirstOpenFlag(schedule.EventScheduleId),
            EventGachaSetGroupId = gachaGroup,
            ExchangeData = string.IsNullOrEmpty(gachaGroup) ? GetEventTopExchangeData(schedule) : GetEventTopGachaExchangeData(schedule),
            UserHuntData = schedule.HuntScheduleData is { } hunt
                ? Works.UserHuntOutGameDataManager.GetUserHuntOutGameData(hunt.HuntScheduleId, schedule.EventScheduleId)
                : null,
            UserAchievementData = Works.UserEventAchievementDataManager.GetData(schedule.EventScheduleId),
            CurrentXBoostTerm = Works.UserGuildDataManager.GetCurrentXBoostTerm(),
        };
    }

    /// <param name="contentType">The screen that should open.</param>
    public bool CanOpenEvent(IEventScheduleData? schedule, MapEventContentType contentType) =>
        contentType switch
        {
            MapEventContentType.EVENT_QUEST_LIST => Works.EventScheduleDataManager.IsOpenEventWithTerm(schedule),
            MapEventContentType.EVENT_TOP => Works.EventScheduleDataManager.IsOpenEventWithReceiptTerm(schedule),
            _ => false,
        };

    // ---- until when

    public ITermData? GetTermData(IEventScheduleData? schedule) =>
        schedule?.Type switch
        {
            EventType.GUERRILLA or EventType.DAY_OF_WEEK => GetTermDataWithQuestGroup(schedule.QuestGroupId),
            EventType.XBOOST => Works.UserGuildDataManager.GetCurrentXBoostTerm(),
            _ => FirstToEnd(GetTermOfDays(schedule?.ConditionSet), schedule?.Term),
        };

    // The days come again each week, also when the event is over.
    static ITermData? FirstToEnd(ITermData? days, ITermData? whole) => days is null || whole?.End < days.End ? whole : days;

    /// <summary>What is open on some days of the week runs from the first of them to the last. Null for all else.</summary>
    static ITermData? GetTermOfDays(IConditionSetData? conditions)
    {
        var named = Works.ConditionDataManager.FindTargetConditionTypeFromSet(conditions, ConditionType.DAY_OF_WEEK) ?? [];
        var days = named.SelectMany(static each => each.DayOfWeeks ?? []).ToHashSet();
        if (days.Count is 0 or 7)
            return null;
        var first = DateUtils.ToServerDateTime(DateUtils.Now());
        var end = first;
        while (days.Contains(first.AddDays(-1).DayOfWeek))
            first = first.AddDays(-1);
        while (days.Contains(end.DayOfWeek))
            end = end.AddDays(1);
        return Term(DateUtils.GetDayStart(first), DateUtils.GetDayStart(end));
    }

    /// <summary>The hours of today, or the days, for which the group's quests can be played.</summary>
    public ITermData? GetTermDataWithQuestGroup(string? questGroupId)
    {
        var conditions = Works
            .QuestGroupDataManager.GetQuestsFromGroup(questGroupId, true)
            .Find(Works.UserQuestDataManager.IsOpenByItself)
            ?.ConditionSet;
        var hours = Of(ConditionType.DAY_OF_TIME);
        if (Array.Find(hours, Works.ConditionDataManager.CheckConditionSatisfied) is { } open)
        {
            var (start, end) = new DayHours(open.Start, open.End).At(Now);
            return Term(start, end);
        }
        if (Of(ConditionType.DAY_OF_WEEK) is not [{ DayOfWeeks: { } days }, ..])
            return hours.Length == 0 ? null : new TermData(); // over for today
        var today = DateUtils.ToServerDateTime(Now);
        return Term(DateUtils.GetDayStart(today), DateUtils.GetDayStart(today.AddDays(DaysOnEnd(today.DayOfWeek, days))));

        IConditionData[] Of(ConditionType type) => Works.ConditionDataManager.FindTargetConditionTypeFromSet(conditions, type) ?? [];
    }

    /// <summary>How long the days last without a break, from today on. A list of the whole week ends with the week.</summary>
    public static int DaysOnEnd(DayOfWeek today, IEnumerable<DayOfWeek> days)
    {
        var count = 0;
        foreach (var day in days)
            if ((int)day == ((int)today + count) % 7)
                count++;
        return count;
    }
}
