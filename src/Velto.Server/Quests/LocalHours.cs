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
            schedule.day_of_times = [.. schedule.day_of_times.SelectMany(window => Shifted(window, by)).OrderBy(window => window.start)];
    }

    static long OfDay(long time) => (time % Day + Day) % Day;

    // What runs over midnight becomes two.
    static IEnumerable<HuntScheduleDayOfTimesMasterResponseData> Shifted(HuntScheduleDayOfTimesMasterResponseData window, long by)
    {
        var (start, length) = (OfDay(window.start + by), window.end - window.start);
        yield return new() { start = start, end = Math.Min(start + length, Day) };
        if (start + length > Day)
            yield return new() { start = 0, end = start + length - Day };
    }
}
