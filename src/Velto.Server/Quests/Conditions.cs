namespace Velto.Server;

/// <summary>Whether what the game's data asks for is so. The client asks the same to show what is open; here it counts.</summary>
static class Conditions
{
    const long Hour = 3_600_000;

    /// <summary>Refuses a call for something that is not open yet, or no longer.</summary>
    public static void Demand(Call call, string? setId, string what)
    {
        if (!Met(call, setId))
            throw new Refusal("condition.time.after_end", $"{what} is not open");
    }

    public static bool Met(Call call, string? setId)
    {
        if (
            string.IsNullOrEmpty(setId)
            || call.Data.Find<ConditionSetMasterResponseData>(setId) is not { conditions: { Length: > 0 } conditions } set
        )
            return true;
        return string.Equals(set.operand, "and", StringComparison.OrdinalIgnoreCase)
            ? conditions.All(condition => Meets(call, condition))
            : conditions.Any(condition => Meets(call, condition));
    }

    public static bool Meets(Call call, ConditionSetConditionsMasterResponseData condition)
    {
        var player = call.Player;
        bool Within(double value) => value >= condition.min && (condition.max == 0 || value <= condition.max);
        return condition.condition_type switch
        {
            "time" => IsTime(call, condition),
            "point" => Within(player.Point(condition.type).current),
            "play_days" => Within(Player.DayOf(call.Now) - Player.DayOf(player.Base.time.created) + 1),
            "set" => Met(call, condition.set_id),
            "day_of_time" => new DayHours(condition.start, condition.end).Hold(call.Now),
            "day_of_week" => IsDay(condition.day_of_week, DateTimeOffset.FromUnixTimeMilliseconds(call.Now + 4 * Hour).DayOfWeek),
            "item" => player.ItemCount(condition.item_id) >= condition.quantity,
            "quest" => player.Quests.Exists(quest =>
                quest.quest_id == condition.quest_id && quest.time.clear != 0 == (condition.type != "hiding")
            ),
            "character_level" => player.Characters.Exists(character =>
                character.character_id == condition.character_id && character.level >= condition.level
            ),
            "total_power" => player.Power(call, QuestBook.Boosted(call)) >= condition.total_power,
            "mission" => player.Missions.Find(mission => mission.mission_id == condition.mission_id)?.phase.Count(phase => phase.accomplish)
                >= condition.phase,
            "gacha_count_restriction" => Below(condition, player.Gachas.Where(gacha => condition.gacha_ids.Contains(gacha.gacha_id))),
            "gacha_set_count_restriction" => Below(
                condition,
                player.Gachas.Where(gacha =>
                    condition.gacha_set_ids.Any(set => call.Data.Get<GachaSetMasterResponseData>(set).gacha_ids.Contains(gacha.gacha_id))
                )
            ),
            "quest_count_restriction" => player.Quests.Find(quest => quest.quest_id == condition.quest_id)?.clear_count is not { } clears
                || !(
                    condition.clear_count_limit is { } limit
                    && (limit.daily > 0 && clears.daily >= limit.daily || limit.total > 0 && clears.total >= limit.total)
                ),
            _ => throw new InvalidDataException($"nobody knows the condition '{condition.condition_type}'"),
        };
    }

    /// <summary>A term without an end has none.</summary>
    public static bool Open(Call call, long start, long end) => call.Now >= start && (end == 0 || call.Now <= end);

    /// <summary>A key quest can be entered without its key once in a while.</summary>
    public static bool IsKeyFree(Call call) =>
        call.Now - call.Player.Base.time.free_key_quest >= call.Setting.quest.free_key_quest_interval;

    static bool IsTime(Call call, ConditionSetConditionsMasterResponseData condition)
    {
        var times = call.Player.Base.time;
        return condition.type switch
        {
            "free_key_quest" => IsKeyFree(call),
            "created" => Within(times.created),
            "access" => Within(times.access),
            "notice" => Within(times.notice),
            _ => Open(call, condition.start, condition.end),
        };

        bool Within(long time) => condition.start <= time && time <= condition.end;
    }

    static bool Below(ConditionSetConditionsMasterResponseData condition, IEnumerable<UserGetGachaListResponseData> gachas)
    {
        var draws = gachas.ToList();
        return draws.Sum(gacha => gacha.execute_count.total) < condition.execute_count_limit.total
            && draws.Sum(gacha => gacha.execute_count.daily) < condition.execute_count_limit.daily;
    }

    static bool IsDay(string? name, DayOfWeek day) =>
        name switch
        {
            "SUN_OR_SAT" => day is DayOfWeek.Saturday or DayOfWeek.Sunday,
            null or "" => true,
            _ => day.ToString().StartsWith(name, StringComparison.OrdinalIgnoreCase),
        };
}
