using static Velto.GameState;

namespace Velto;

/// <summary>What keeps something closed, if anything does.</summary>
public enum OpenState
{
    OPEN,

    /// <summary>The player can't have been there: he has to clear a quest first, or it has yet to begin.</summary>
    NOT_YET,

    /// <summary>It has its hours, its days, or a number of tries.</summary>
    CLOSED,
    OVER,
}

/// <summary>Whether something is open to the player now, and if not, why. Lists, links and buttons all ask here, so none leads to a closed door.</summary>
/// <param name="After">The quest that opens it.</param>
/// <param name="Wait">Milliseconds until it opens by itself; 0 when that isn't what it waits for.</param>
public readonly record struct Openness(OpenState State, IQuestData? After = null, long Wait = 0)
{
    const long Minute = 60_000;

    public bool IsOpen => State == OpenState.OPEN;

    /// <summary>Who knows it may go on with it, also outside its hours: what he has won there waits for him.</summary>
    public bool IsKnown => State is OpenState.OPEN or OpenState.CLOSED;

    /// <summary>One sentence for the player.</summary>
    public string Reason =>
        this switch
        {
            { State: OpenState.OPEN } => "",
            { State: OpenState.OVER } => I18nHelper.Get("CLOSED_FOR_GOOD"),
            { After: { } quest } => I18nHelper.Get("OPENS_AFTER_QUEST", quest.QuestMetaNumber ?? quest.Title),
            { Wait: > 0 } => I18nHelper.Get(
                "OPENS_IN",
                DateTimeStringUtils.GetRemainingTime(0, Math.Max(Wait, Minute), RemaingingTimeParticle.MINUTE)
            ),
            _ => I18nHelper.Get("CLOSED_NOW"),
        };

    /// <summary>An event is open when its time has come and there is something to play.</summary>
    /// <param name="term">Its own, or the longer one in which its rewards can still be fetched.</param>
    public static Openness Of(IEventScheduleData? schedule, ITermData? term)
    {
        if (schedule is null)
            return new(OpenState.OVER);
        if (OfDoor(schedule, term) is { IsOpen: false } closed)
            return closed;
        var quests = Works.QuestGroupDataManager.GetQuestsFromGroup(schedule.QuestGroupId, true);
        return quests.Exists(Works.UserQuestDataManager.IsOpenByItself)
            ? default
            : quests.Select(Of).DefaultIfEmpty(new(OpenState.OVER)).MinBy(static each => each.Wait);
    }

    /// <summary>Whether the quest can be started now: a hunt stands in its event all day, but has its hours and tries.</summary>
    public static Openness Of(IQuestData quest)
    {
        if (!Works.UserQuestDataManager.IsOpenByItself(quest))
            return Of(quest.ConditionSet) is { IsOpen: false } closed
                ? closed
                : new(OpenState.CLOSED, Wait: Works.UserGuildDataManager.GetXBoostWait());
        var schedule = Works.EventScheduleDataManager.GetEventOfQuest(quest);
        var door = OfDoor(schedule, schedule?.Term);
        return door.IsOpen && quest.BattleType == BattleType.HUNT ? OfHunt(schedule) : door;
    }

    /// <summary>A quest of an event is closed with it, wherever else it is listed.</summary>
    public static Openness OfEventAround(IQuestData quest)
    {
        var schedule = Works.EventScheduleDataManager.GetEventOfQuest(quest);
        return OfDoor(schedule, schedule?.Term);
    }

    static Openness OfDoor(IEventScheduleData? schedule, ITermData? term) =>
        Of(term) is { IsOpen: false } outside ? outside : Of(schedule?.ConditionSet);

    /// <summary>Milliseconds until an event that has its hours opens the next time, also while it is open; null without hours.</summary>
    public static long? UntilNextHours(IEventScheduleData schedule) =>
        Of(schedule, schedule.Term).IsKnown
            ? Works
                .QuestGroupDataManager.GetQuestsFromGroup(schedule.QuestGroupId, true)
                .SelectMany(static quest =>
                    Works.ConditionDataManager.FindTargetConditionTypeFromSet(quest.ConditionSet, ConditionType.DAY_OF_TIME) ?? []
                )
                .Min(static hours => (long?)WaitFor(hours))
            : null;

    static Openness OfHunt(IEventScheduleData? schedule)
    {
        if (schedule?.HuntScheduleData is not { } hunt)
            return default;
        var mine = Works.UserHuntOutGameDataManager.GetUserHuntOutGameData(hunt.HuntScheduleId, schedule.EventScheduleId);
        if (hunt.DailyCountLimit > 0 && mine?.DailyCount >= hunt.DailyCountLimit)
            return new(OpenState.CLOSED, Wait: UntilDay(1));
        return HuntHours.Now(hunt) switch
        {
            { IsOpen: true } => default,
            { Number: > 0 } next => new(OpenState.CLOSED, Wait: next.Left),
            _ => new(OpenState.CLOSED),
        };
    }

    static Openness Of(ITermData? term)
    {
        if (Utility.CheckTerm(term))
            return default;
        var wait = DateUtils.ToUnixTime(term!.Start) - DateUtils.Now();
        return wait > 0 ? new(OpenState.NOT_YET, Wait: wait) : new(OpenState.OVER);
    }

    static Openness Of(IConditionSetData? set)
    {
        var conditions = Works.ConditionDataManager;
        if (conditions.CheckConditionSetSatisfied(set))
            return default;
        var missing = conditions.CheckUnsatisfiedCondition(set, out _);
        var wait = WaitFor(set);
        if (missing.Find(static each => each is { ConditionType: ConditionType.QUEST, QuestType: ConditionQuestType.NORMAL }) is { } quest)
            return new(OpenState.NOT_YET, Works.UserQuestDataManager.GetData(quest.QuestId), wait);
        return new(missing.Exists(IsPast) ? OpenState.OVER : OpenState.CLOSED, Wait: wait);
    }

    static bool IsPast(IConditionData condition) =>
        condition is { ConditionType: ConditionType.TIME, TimeType: ConditionTimeType.NOW, End: > 0 } && condition.End < DateUtils.Now();

    static long WaitFor(IConditionSetData? set)
    {
        var waits = (set?.Conditions ?? []).Where(static each => !Works.ConditionDataManager.CheckConditionSatisfied(each)).Select(WaitFor);
        return set?.Operand == OperandType.OR ? waits.DefaultIfEmpty().Min() : waits.DefaultIfEmpty().Max();
    }

    static long WaitFor(IConditionData condition) =>
        condition.ConditionType switch
        {
            ConditionType.SET => WaitFor(Works.ConditionDataManager.GetData(condition.SetId)),
            ConditionType.TIME when condition.TimeType == ConditionTimeType.NOW => Math.Max(0, condition.Start - DateUtils.Now()),
            ConditionType.DAY_OF_TIME => new DayHours(condition.Start, condition.End).UntilNext(DateUtils.Now()),
            ConditionType.DAY_OF_WEEK when condition.DayOfWeeks is { Count: > 0 } days => UntilDay(
                days.Min(static day => (day - DateUtils.ToServerDateTime(DateUtils.Now()).DayOfWeek + 7) % 7)
            ),
            _ => 0,
        };

    static long UntilDay(int days)
    {
        var now = DateUtils.Now();
        return DateUtils.GetDayStart(DateUtils.ToServerDateTime(now).AddDays(days)) - now;
    }
}
