using System.Text.RegularExpressions;

namespace Velto.Server;

/// <summary>
/// The game's data says when people sit down to play, by their own clock. What travels are hours of Japan, so that game and
/// services mean the same ones; here alone one becomes the other.
/// </summary>
static partial class LocalHours
{
    const long Hour = 3_600_000,
        Day = 24 * Hour;
    static readonly DateTime ASunday = new(2026, 1, 4);

    /// <summary>Turns them, and once more when the player's clock has been changed since.</summary>
    /// <returns>Whether anything is another hour now.</returns>
    public static bool Follow(GameData data, TimeProvider clock)
    {
        TimeZoneInfo.ClearCachedData(); // the machine's zone may have been put right
        data.Zone = clock.LocalTimeZone;
        var offset = Ahead(data, clock.GetUtcNow().ToUnixTimeMilliseconds());
        var by = data.Offset - offset;
        if (by == 0)
            return false;
        data.Offset = offset;
        foreach (
            var hours in data.All<HuntScheduleMasterResponseData>().SelectMany(hunt => hunt.schedules).SelectMany(each => each.day_of_times)
        )
            (hours.start, hours.end) = Move(hours.start, hours.end);
        foreach (
            var hours in data.All<ConditionSetMasterResponseData>()
                .SelectMany(set => set.conditions ?? [])
                .Where(condition => condition.condition_type == "day_of_time")
        )
            (hours.start, hours.end) = Move(hours.start, hours.end);
        var breadBin = data.Master.common_setting.data.happy_box;
        breadBin.push_time = (int)OfDay(breadBin.push_time + by);
        return true;

        (long, long) Move(long start, long end)
        {
            var begin = OfDay(start + by);
            return (begin, begin + end - start);
        }
    }

    /// <summary>From an hour of the player's clock to what clients take for its first moment in 1970.</summary>
    public static long Start(GameData data, int hour) => OfDay(hour * Hour - data.Offset);

    /// <summary>The hour of the player's clock that begins within an hour of Japan's.</summary>
    public static int Own(GameData data, int japan) => Own(japan, data.Offset);

    /// <summary>The same for an hour that was set long ago, when his clock may have been another hour ahead.</summary>
    public static int OwnAt(GameData data, int japan, long moment) => Own(japan, Ahead(data, moment));

    static int Own(int japan, long offset) => (int)((OfDay(japan * Hour - DateUtils.JAPAN + offset) + Hour - 1) / Hour % 24);

    static long Ahead(GameData data, long moment) =>
        (long)data.Zone.GetUtcOffset(DateTimeOffset.FromUnixTimeMilliseconds(moment)).TotalMilliseconds;

    /// <summary>
    /// The game's days begin everywhere at once, at another hour of each player's clock. In a text, {new-day} becomes that hour,
    /// and {new-monday} the day and hour at which the game's Monday begins for him.
    /// </summary>
    public static string Tell(GameData data, string text) =>
        NewDay()
            .Replace(
                text,
                word =>
                {
                    var isWeekday = Enum.TryParse<DayOfWeek>(word.Groups[1].Value, ignoreCase: true, out var weekday);
                    var start = DateUtils.GetDayStart(ASunday.AddDays((int)weekday));
                    var own = DateUtils.ToDateTime(start + data.Offset, isLocalize: false);
                    var hour = DateTimeStringUtils.GetShortTimeString(own);
                    return isWeekday ? $"{own.DayOfWeek}, {hour}" : hour;
                }
            );

    [GeneratedRegex("{new-([a-z]*day)}")]
    private static partial Regex NewDay();

    static long OfDay(long time) => (time % Day + Day) % Day;
}
