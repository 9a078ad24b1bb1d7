namespace Velto.Server;

/// <summary>The doors of the quest shortcut: which are open, and what waits behind them.</summary>
static class QuestTopCalls
{
    [Endpoint("quest.top")]
    static QuestTopResponseDto Top(Call call)
    {
        var chapter = OpenQuests(call, "main").Select(quest => quest.chapter).DefaultIfEmpty(1).Max();
        var answer = new QuestTopResponseDto
        {
            main = Door<QuestTopMainResponseData>("main"),
            extra = Door<QuestTopExtraResponseData>("extra"),
            special = Door<QuestTopSpecialResponseData>("special"),
            hunt = Door<QuestTopHuntResponseData>("hunt"),
            // The two share one button, and the labyrinth would always have it.
            labyrinth = IsHuntOn(call) ? null : Door<QuestTopLabyrinthResponseData>("labyrinth"),
            multi = Door<QuestTopMultiResponseData>("multi"),
            character = Door<QuestTopCharacterResponseData>("character"),
            day_of_week = Door<QuestTopDayOfWeekResponseData>("day_of_week"),
            event_schedule =
            [
                .. call
                    .Data.All<QuestTopRow>()
                    .Where(door => door.id.StartsWith("event-") && OpenEvent(call, door) != null)
                    .Select(Unlocked)
                    .AllAs<QuestTopEventScheduleResponseData>(),
            ],
        };
        answer.main?.count = NewQuests(call, "main");
        answer.character?.count = NewQuests(call, "character");
        if (OpenEvent(call, call.Data.Find<QuestTopRow>("special")) is { } special && PresentHours(call, special) is { } hours)
        {
            answer.special?.time = hours;
            answer.special?.message = special.title; // whose hours these are
        }
        return answer;

        T? Door<T>(string id)
            where T : class => call.Data.Find<QuestTopRow>(id) is { } door ? Unlocked(door).As<T>() : null;

        // The game takes any chapter for a lock.
        QuestTopRow Unlocked(QuestTopRow door) =>
            door.unlock_chapter > chapter ? door : door.As<QuestTopRow>().With(open => open.unlock_chapter = 0);
    }

    static EventScheduleMasterResponseData? OpenEvent(Call call, QuestTopRow? door) =>
        call.Data.Find<EventScheduleMasterResponseData>(door?.event_schedule_id) is { } schedule
        && Conditions.Open(call, schedule.term.start, schedule.term.end)
        && Conditions.Met(call, schedule.condition_set_id)
            ? schedule
            : null;

    static bool IsHuntOn(Call call) => OpenEvent(call, call.Data.Find<QuestTopRow>("hunt")) is { } hunt && Hunts.IsOn(call, hunt);

    /// <summary>From when to when the quests of an event can be played, if that is now.</summary>
    static QuestTopTimeResponseData? PresentHours(Call call, EventScheduleMasterResponseData schedule)
    {
        var hours = call
            .Data.All<QuestRow>()
            .Where(quest => QuestBook.In(call, schedule.quest_group_id, quest.quest_id))
            .SelectMany(quest => call.Data.Find<ConditionSetMasterResponseData>(quest.condition_set_id)?.conditions ?? [])
            .FirstOrDefault(condition => condition.condition_type == "day_of_time" && Conditions.Meets(call, condition));
        if (hours == null)
            return null;
        var (start, end) = new DayHours(hours.start, hours.end).At(call.Now);
        return new() { start = start, end = end };
    }

    static IEnumerable<QuestRow> OpenQuests(Call call, string category) =>
        call.Data.All<QuestRow>().Where(quest => quest.category == category && Conditions.Met(call, quest.condition_set_id));

    static int NewQuests(Call call, string category) => OpenQuests(call, category).Count(quest => !call.Player.IsCleared(quest.quest_id));
}
