namespace Velto.Server;

/// <summary>The game's data says when people sit down to play; clients read such hours as those of UTC+9, wherever they are.</summary>
static class LocalHours
{
    const long Hour = 3_600_000,
        Day = 24 * Hour;

    public static void Keep(GameData data, TimeSpan offset)
    {
        var by = 9 * Hour - (long)offset.TotalMilliseconds;
        var guild = data.Master.common_setting.data.guild;
        guild.xboost_init_starts = guild.xboost_init_starts.ConvertAll(start => OfDay(start + by));
        foreach (var schedule in data.All<HuntScheduleMasterResponseData>().SelectMany(hunt => hunt.schedules))
            schedule.day_of_times =
            [
                .. schedule
                    .day_of_times.SelectMany(window => Shifted(window.start, window.end, by))
                    .OrderBy(window => window.Start)
                    .Select(window => new HuntScheduleDayOfTimesMasterResponseData { start = window.Start, end = window.End }),
            ];
        // Only where one of several hours is enough can an hour be cut in two.
        foreach (var set in data.All<ConditionSetMasterResponseData>().Where(set => set.operand == "or"))
            set.conditions = [.. set.conditions.SelectMany(condition => Shifted(condition, by))];
    }

    static long OfDay(long time) => (time % Day + Day) % Day;

    static IEnumerable<ConditionSetConditionsMasterResponseData> Shifted(ConditionSetConditionsMasterResponseData condition, long by) =>
        condition.condition_type != "day_of_time"
            ? [condition]
            : Shifted(condition.start, condition.end, by)
                .Select(window => new ConditionSetConditionsMasterResponseData
                {
                    condition_type = condition.condition_type,
                    start = window.Start,
                    end = window.End,
                });

    // What runs over midnight becomes two.
    static IEnumerable<(long Start, long End)> Shifted(long from, long to, long by)
    {
        var start = OfDay(from + by);
        var length = to - from;
        yield return (start, Math.Min(start + length, Day));
        if (start + length > Day)
            yield return (0, start + length - Day);
    }
}
