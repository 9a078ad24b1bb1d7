namespace Velto;

/// <summary>Where the player's day stands among a hunt's hours: which are open or come next, and for how long that holds.</summary>
/// <param name="Number">Counted from 1; 0 when none is left today.</param>
/// <param name="Left">Milliseconds until they close, or else until they open.</param>
public readonly record struct HuntHours(int Number, bool IsOpen, long Left)
{
    /// <summary>Null on days without a hunt.</summary>
    public static HuntHours? Now(IHuntOutGameData hunt)
    {
        var now = DateUtils.Now();
        if (hunt.Schedules.Find(schedule => DateUtils.WithIn(now, schedule.HuntTerm))?.HuntDayOfTimeList is not { Count: > 0 } windows)
            return null;
        return At(windows.Select(static window => new DayHours(DateUtils.ToUnixTime(window.Start), DateUtils.ToUnixTime(window.End))), now);
    }

    public static HuntHours At(IEnumerable<DayHours> windows, long now)
    {
        var today = windows.Select(hours => hours.At(now)).OrderBy(static hours => Own(hours.Start).TimeOfDay).ToList();
        var open = today.FindIndex(hours => hours.Start <= now);
        if (open >= 0)
            return new(open + 1, true, today[open].End - now);
        var next = today.FindIndex(hours => Own(hours.Start).Date == Own(now).Date);
        return next < 0 ? default : new(next + 1, false, today[next].Start - now);
    }

    static DateTime Own(long moment) => DateUtils.ToDateTime(moment, isLocalize: true);
}
