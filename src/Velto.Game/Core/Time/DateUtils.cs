using System.Globalization;
using System.Text.RegularExpressions;

namespace Velto;

/// <summary>The game's clock, which follows the server's, and its calendar: days begin at 5 in the morning, Japan time.</summary>
/// <remarks>Unix times count milliseconds; those made from a date have whole seconds only.</remarks>
public static partial class DateUtils
{
    public static readonly DateTime UnixEpoch = DateTime.UnixEpoch;
    const long _dayMillSecond = 86_400_000,
        _hourMillSecond = 3_600_000;

    /// <summary>How far Japan's clock is ahead of UTC.</summary>
    public const long JAPAN = 9 * _hourMillSecond;

    // How far the server's clock is ahead of this machine's; each game in the process has its own.
    [ThreadStatic]
    static long _diffUnixTime;

    [ThreadStatic]
    static TimeProvider? _device;

    // To the millisecond, as the server's: with the rest of a second dropped, the game would be ahead of it at times.
    static long DeviceNow => (_device ?? TimeProvider.System).GetUtcNow().ToUnixTimeMilliseconds();

    /// <summary>Takes the time of a scripted game in place of the machine's. How far the last clock was wrong says nothing about this one.</summary>
    public static void Follow(TimeProvider device) => (_device, _diffUnixTime) = (device, 0);

    public static void UpdateDiffUnixTime(long serverUnixTime) => _diffUnixTime = serverUnixTime - DeviceNow;

    public static long Now() => DeviceNow + _diffUnixTime;

    public static DateTime NowDateTime() => ToDateTime(Now(), true);

    /// <summary>The same as a moment, to be kept and compared wherever clocks are put back.</summary>
    public static DateTime UtcNowDateTime() => ToDateTime(Now(), false);

#pragma warning disable RS0030 // the one place where the player's own clock is asked
    /// <summary>A moment on the player's own clock, to be shown.</summary>
    public static DateTime ToLocal(DateTime moment) => moment.ToLocalTime();

    /// <summary>The way back. A date without a time zone counts as this machine's.</summary>
    public static DateTime FromLocal(DateTime time) => time.ToUniversalTime();

    /// <summary>He may have travelled, or put his machine's time zone right.</summary>
    public static void AskForZoneAgain() => TimeZoneInfo.ClearCachedData();
#pragma warning restore RS0030

    public static DateTime JstNowDateTime() => ToJstDateTime(Now());

    /// <summary>A date without a time zone counts as this machine's.</summary>
    public static long ToUnixTime(DateTime dateTime) => (long)(FromLocal(dateTime) - UnixEpoch).TotalSeconds * 1000;

    public static long ToUnixTime(TimeSpan timeSpan) => (long)timeSpan.TotalMilliseconds;

    public static DateTime ToDateTime(long unixTime, bool isLocalize)
    {
        var utc = UnixEpoch.AddMilliseconds(unixTime);
        return isLocalize ? ToLocal(utc) : utc;
    }

    /// <summary>How far the player's own clock is ahead of UTC at a moment.</summary>
    public static TimeSpan GetOffset(long unixTime)
    {
        var utc = ToDateTime(unixTime, isLocalize: false);
        return ToLocal(utc) - utc;
    }

    /// <summary>Its fields read as the time in Japan.</summary>
    public static DateTime ToJstDateTime(long unixTime) => UnixEpoch.AddMilliseconds(unixTime + JAPAN);

    /// <summary>The rest is dropped.</summary>
    public static int ToHours(long milliseconds) => (int)(milliseconds / _hourMillSecond);

    public static TimeSpan ToTimeSpan(long unixTimeDiff) => TimeSpan.FromMilliseconds(unixTimeDiff);

    public static bool IsDefault(DateTime time) => ToUnixTime(time) == 0;

    /// <summary>The game day on which a moment lies.</summary>
    public static DateTime ToServerDateTime(long unixTime) => ToServerDateTime(ToJstDateTime(unixTime));

    public static DateTime ToServerDateTime(DateTime jstDate)
    {
        if (jstDate.TimeOfDay < VeltoConfig.StartTimeOfDay)
            jstDate = jstDate.AddDays(-1);
        return new DateTime(jstDate.Year, jstDate.Month, jstDate.Day);
    }

    /// <summary>The moment at which a game day begins, everywhere at once.</summary>
    public static long GetDayStart(DateTime serverDate) =>
        ToUnixTime(DateTime.SpecifyKind(serverDate + VeltoConfig.StartTimeOfDay, DateTimeKind.Utc)) - JAPAN;

    public static bool IsDateEquals(DateTime dateTime1, DateTime dateTime2) => dateTime1.Date == dateTime2.Date;

    public static bool IsMonthEquals(DateTime dateTime1, DateTime dateTime2) =>
        dateTime1.Year == dateTime2.Year && dateTime1.Month == dateTime2.Month;

    public static bool IsServerDateEquals(long unixTime1, long unixTime2) => ToServerDateTime(unixTime1) == ToServerDateTime(unixTime2);

    public static bool IsServerMonthEquals(long unixTime1, long unixTime2) =>
        IsMonthEquals(ToServerDateTime(unixTime1), ToServerDateTime(unixTime2));

    /// <summary>1 within the same game day.</summary>
    public static int GetElapsedDays(long toUnixTime, long fromUnixTime) =>
        (ToServerDateTime(toUnixTime) - ToServerDateTime(fromUnixTime)).Days + 1;

    public static int GetDiffDays(long toUnixTime, long fromUnixTime) => (int)((toUnixTime - fromUnixTime) / _dayMillSecond);

    public static int GetDiffDays(DateTime toDate, DateTime fromDate) => (toDate - fromDate).Days;

    public static uint GetAfterDays(long time1, long time2) => (uint)(Math.Abs(time1 - time2) / _dayMillSecond);

    /// <summary>Year to minute as one number of twelve digits.</summary>
    public static long ToAD(long unixTime) => ToAD(ToDateTime(unixTime, true));

    public static long ToAD(DateTime dateTime) =>
        long.Parse(dateTime.ToString("yyyyMMddHHmm", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);

    /// <summary>Reads year to second, fourteen digits.</summary>
    public static long ADtoSeconds(string ad) =>
        ToUnixTime(DateTime.ParseExact(FourteenDigits().Match(ad).Value, "yyyyMMddHHmmss", CultureInfo.InvariantCulture));

    /// <summary>An end of 0 means no end.</summary>
    public static bool WithIn(long unixTime, long startUnixTime, long endUnixTime) =>
        startUnixTime <= unixTime && (endUnixTime == 0 || unixTime <= endUnixTime);

    public static bool WithIn(long unixTime, ITermData? term) =>
        term is not null && WithIn(unixTime, ToUnixTime(term.Start), ToUnixTime(term.End));

    /// <summary>Whether the time of day in Japan lies between two offsets from midnight.</summary>
    public static bool WithInDayOfTime(long unixTime, long startUnixTime, long endUnixTime) =>
        new DayHours(startUnixTime, endUnixTime).Hold(unixTime);

    [GeneratedRegex("[0-9]{14}")]
    private static partial Regex FourteenDigits();
}
