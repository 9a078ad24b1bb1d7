using System.Globalization;
using System.Text;

namespace Velto;

/// <summary>Dates, ages and remaining times as the screens show them.</summary>
public static class DateTimeStringUtils
{
    const long dayMillSecond = 86_400_000,
        hourMillSecond = 3_600_000,
        minutesMillSecont = 60_000,
        secondMillSecond = 1_000;

    public static string GetDateString(long time) => GetDateString(Local(time));

    public static string GetDateString(DateTime time) => time.ToString("d", VeltoConfig.Culture);

    public static string GetDateTimeString(long time) => GetDateTimeString(Local(time));

    public static string GetDateTimeString(DateTime time) => time.ToString("yyyy/MM/dd HH:mm", VeltoConfig.Culture);

    public static string GetDateTimeWithSecondsString(long time) => GetDateTimeWithSecondsString(Local(time));

    public static string GetDateTimeWithSecondsString(DateTime time) => time.ToString("yyyy/MM/dd HH:mm:ss", VeltoConfig.Culture);

    public static string GetDateTimeStringWithoutYear(long time) => GetDateTimeStringWithoutYear(Local(time));

    public static string GetDateTimeStringWithoutYear(DateTime time) => time.ToString("MM/dd HH:mm", VeltoConfig.Culture);

    public static string GetShortTimeString(long time) => GetShortTimeString(Local(time));

    public static string GetShortTimeString(DateTime time) => time.ToString("t", DeviceCulture.Own);

    public static string GetHHMMSSTimeString(long time) => GetHHMMSSTimeString(Local(time));

    public static string GetHHMMSSTimeString(DateTime time) => time.ToString("HH:mm:ss", VeltoConfig.Culture);

    public static string GetMMSSTimeString(long time) => GetMMSSTimeString(Local(time));

    public static string GetMMSSTimeString(DateTime time) => time.ToString("mm:ss", VeltoConfig.Culture);

    /// <summary>An end that lies more than a year ahead only stands for "never", and is not told as a date.</summary>
    public static bool IsFarOff(DateTime end) => DateUtils.ToUnixTime(end) - DateUtils.Now() > 366 * dayMillSecond;

    /// <summary>How long ago: "3d ago".</summary>
    public static string GetFeedingDate(long fromUnixTime, long toUnixTime) =>
        GetFeedingDateWithDef(toUnixTime - fromUnixTime).Append(' ').Append(I18nHelper.Get("BEFORE")).ToString();

    public static string GetFeedingDate(TimeSpan span) => GetFeedingDate(0, DateUtils.ToUnixTime(span));

    public static string GetFeedingDate(long unixTime) => GetFeedingDate(unixTime, DateUtils.Now());

    public static string GetFeedingDate(DateTime dateTime) => GetFeedingDate(DateUtils.ToUnixTime(dateTime));

    /// <summary>In its largest unit alone; at least a minute.</summary>
    public static string GetRemainingTime(long diff) => GetFeedingDateWithDef(diff).ToString();

    public static StringBuilder GetFeedingDateWithDef(long unixTimeDiff) =>
        new(
            unixTimeDiff switch
            {
                >= dayMillSecond => Unit("DAY", unixTimeDiff / dayMillSecond),
                >= hourMillSecond => Unit("HOUR", unixTimeDiff / hourMillSecond),
                _ => Unit("MINUTE", Math.Max(1, unixTimeDiff / minutesMillSecont)),
            }
        );

    /// <summary>"1d 5m": units of which there are none are left out.</summary>
    public static string GetRemainingTime(long fromUnixTime, long toUnixTime, RemaingingTimeParticle particle)
    {
        var rest = toUnixTime - fromUnixTime;
        var units = new List<string>();
        Take("DAY", dayMillSecond, RemaingingTimeParticle.DAY);
        Take("HOUR", hourMillSecond, RemaingingTimeParticle.HOUR);
        Take("MINUTE", minutesMillSecont, RemaingingTimeParticle.MINUTE);
        Take("SECOND", secondMillSecond, RemaingingTimeParticle.SECOND);
        return string.Join(' ', units);

        void Take(string key, long length, RemaingingTimeParticle finest)
        {
            if (particle < finest || rest < length)
                return;
            units.Add(Unit(key, rest / length));
            rest %= length;
        }
    }

    /// <summary>"1:2:03:04": days and hours only when there are any.</summary>
    public static string GetRemainingTimeDigital(long fromUnixTime, long toUnixTime, RemaingingTimeParticle particle)
    {
        var rest = Math.Max(0, toUnixTime - fromUnixTime);
        var text = "";
        Take(dayMillSecond, RemaingingTimeParticle.DAY);
        Take(hourMillSecond, RemaingingTimeParticle.HOUR);
        return $"{text}{rest / minutesMillSecont:D2}:{rest % minutesMillSecont / secondMillSecond:D2}";

        void Take(long length, RemaingingTimeParticle finest)
        {
            if (particle < finest || rest < length)
                return;
            text += $"{rest / length}:";
            rest %= length;
        }
    }

    public static string GetRemainingMinutes(long fromUnixTime, long toUnixTime) =>
        (toUnixTime - fromUnixTime) / minutesMillSecont is > 0 and var minutes ? Unit("MINUTE", minutes) : "";

    static DateTime Local(long time) => DateUtils.ToDateTime(time, true);

    static string Unit(string key, long count) => I18nHelper.Get(key, count.ToString(VeltoConfig.Culture)) ?? "";
}
