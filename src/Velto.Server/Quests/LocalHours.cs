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

    public static void Keep(GameData data, TimeSpan offset)
    {
        data.Offset = (long)offset.TotalMilliseconds;
        foreach (
            var hours in data.All<HuntScheduleMasterResponseData>().SelectMany(hunt => hunt.schedules).SelectMany(each => each.day_of_times)
        )
            (hours.start, hours.end) = InJapan(hours.start, hours.end);
        foreach (
            var hours in data.All<ConditionSetMasterResponseData>()
                .SelectMany(set => set.conditions ?? [])
                .Where(condition => condition.condition_type == "day_of_time")
        )
            (hours.start, hours.end) = InJapan(hours.start, hours.end);
        var breadBin = data.Master.common_setting.data.happy_box;
        breadBin.push_time = (int)OfDay(breadBin.push_time + DateUtils.JAPAN - data.Offset);

        (long, long) InJapan(long start, long end)
        {
            var begin = OfDay(start + DateUtils.JAPAN - data.Offset);
            return (begin, begin + end - start);
        }
    }

    /// <summary>From an hour of the player's clock to what clients take for its first moment in 1970.</summary>
    public static long Start(GameData data, int hour) => OfDay(hour * Hour - data.Offset);

    /// <summary>The hour of the player's clock that begins within an hour of Japan's.</summary>
    public static int Own(GameData data, int japan) => (int)((OfDay(japan * Hour - DateUtils.JAPAN + data.Offset) + Hour - 1) / Hour % 24);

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
