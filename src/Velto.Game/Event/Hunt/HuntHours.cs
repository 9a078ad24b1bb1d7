namespace Velto;

/// <summary>Where the day stands among a hunt's hours: which are open or come next, and for how long that holds.</summary>
/// <param name="Number">Counted from 1; 0 when none is left today.</param>
/// <param name="Left">Milliseconds until they close, or else until they open.</param>
public readonly record struct HuntHours(int Number, bool IsOpen, long Left)
{
    /// <summary>Null on days without a hunt.</summary>
    public static HuntHours? Now(IHuntOutGameData hunt) =>
        hunt.Schedules.Find(static schedule => DateUtils.WithIn(DateUtils.Now(), schedule.HuntTerm))?.HuntDayOfTimeList is { Count: > 0 } windows
            ? At(windows, DateUtils.JstNowDateTime().TimeOfDay) : null;

    /// <param name="windows">They lie on the first day of all time, so one that ends at midnight ends on the second.</param>
    public static HuntHours At(List<ITermData> windows, TimeSpan timeOfDay)
    {
        for (var i = 0; i < windows.Count; i++)
        {
            var (start, end) = (windows[i].Start - windows[i].Start.Date, windows[i].End - windows[i].Start.Date);
            if (timeOfDay < end) return new(i + 1, timeOfDay >= start, (long)((timeOfDay >= start ? end : start) - timeOfDay).TotalMilliseconds);
        }
        return default;
    }
}
