namespace Velto.Server;

/// <summary>What a player has tried and what has been cleared.</summary>
static class QuestBook
{
    public static UserGetQuestListResponseData Of(Call call, string questId)
    {
        var quest = call.Player.Quests.Find(each => each.quest_id == questId);
        if (quest == null)
            call.Player.Quests.Add(
                quest = new()
                {
                    quest_id = questId,
                    clear_count = new(),
                    time = new() { create = call.Now },
                }
            );
        return quest;
    }

    public static bool IsCleared(this Player player, string questId) =>
        player.Quests.Exists(quest => quest.quest_id == questId && quest.time.clear != 0);

    /// <summary>Refuses a quest that is closed, finished for today, or for another time.</summary>
    /// <param name="isCounted">False for who only helps others, which uses up no try of his own.</param>
    public static void DemandOpen(Call call, QuestRow row, bool isCounted = true)
    {
        if (WhyClosed(call, row, isCounted) is { } reason)
            throw reason;
    }

    /// <summary>Null when it is open to him.</summary>
    /// <param name="isCounted"><inheritdoc cref="DemandOpen"/></param>
    public static Refusal? WhyClosed(Call call, QuestRow row, bool isCounted = true)
    {
        if (!Conditions.Met(call, row.condition_set_id))
            return new("condition.time.after_end", $"{row.title} is not open");
        if (
            isCounted
            && row.count_restriction is { } limit
            && call.Player.Quests.Find(each => each.quest_id == row.quest_id)?.clear_count is { } clears
            && (limit.daily > 0 && clears.daily >= limit.daily || limit.total > 0 && clears.total >= limit.total)
        )
            return new("condition.time.after_end", $"{row.title} is done for now");
        if (row.is_xboost && !Boosted(call))
            return new("quest.is_not_xboost", "Spring Tide is over");
        if (
            ScheduleOf(call, row.quest_id) is { } schedule
            && !(Conditions.Open(call, schedule.term.start, schedule.term.end) && Conditions.Met(call, schedule.condition_set_id))
        )
            return new("condition.time.after_end", $"{schedule.title} is over");
        return null;
    }

    /// <summary>Marks a quest as cleared and remembers how far the story has come.</summary>
    /// <param name="isCounted"><inheritdoc cref="DemandOpen"/></param>
    /// <returns>Whether this was the first time.</returns>
    public static bool Clear(Call call, QuestRow row, bool isCounted = true)
    {
        var quest = Of(call, row.quest_id);
        var first = quest.time.clear == 0;
        // The game takes the day's clears for those of the day of the start, which may have been yesterday.
        quest.time.clear = quest.time.start = call.Now;
        if (isCounted)
        {
            quest.clear_count.daily++;
            quest.clear_count.total++;
        }
        var known = call.Player.Base;
        if (row.type == "adv")
            known.last_adv_quest_id = row.quest_id;
        else
            known.last_quest_id = row.quest_id;
        if (first && row.category == "main")
            known.latest_main_quest_id = row.quest_id;
        call.Count("clear", row.quest_id, row.category);
        return first;
    }

    /// <summary>The event that a quest belongs to, if any.</summary>
    public static EventScheduleMasterResponseData? ScheduleOf(Call call, string questId) =>
        call.Data.All<EventScheduleMasterResponseData>().FirstOrDefault(schedule => In(call, schedule.quest_group_id, questId));

    public static bool In(Call call, string? groupId, string questId) =>
        call.Data.Find<QuestGroupMasterResponseData>(groupId) is { } group
        && group.quests.Any(child => child.category == "quest_group" ? In(call, child.id, questId) : child.id == questId);

    /// <summary>Whether it is Spring Tide for the player's guild.</summary>
    public static bool Boosted(Call call) =>
        GuildCalls.Own(call) is { } guild
        && GuildCalls.BoostStarts(call, guild).Exists(start => (call.Now - start) % 86_400_000 < call.Setting.guild.xboost_term);
}
