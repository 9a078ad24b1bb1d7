namespace Velto;

/// <summary>Where the player's day stands among a hunt's hours: which are open or come next, and for how long that holds.</summary>
/// <param name="Number">Counted from 1; 0 when none is left today.</param>
/// <param name="Left">Milliseconds until they close, or else until they open.</param>
public readonly record struct HuntHours(int Number, bool IsOpen, long Left)
{
    const long Day = 86_400_000;

    /// <summary>Null on days without a hunt.</summary>
    public static HuntHours? Now(IHuntOutGameData hunt)
    {
        var now = DateUtils.Now();
        if (hunt.Schedules.Find(schedule => DateUtils.WithIn(now, schedule.HuntTerm))?.HuntDayOfTimeList is not { Count: > 0 } windows)
            return null;
        var own = DateUtils.ToUnixTime(DateUtils.ToDateTime(now, isLocalize: true).TimeOfDay);
        var japan = DateUtils.ToUnixTime(DateUtils.ToJstDateTime(now).TimeOfDay);
        return At(
            windows.Select(static window => (DateUtils.ToUnixTime(window.Start), DateUtils.ToUnixTime(window.End))),
            own - japan,
            own
        );
    }

    /// <param name="windows">After midnight in Japan, where hours that run over it are cut in two.</param>
    /// <param name="shift">From there to the player's clock.</param>
    public static HuntHours At(IEnumerable<(long Start, long End)> windows, long shift, long timeOfDay)
    {
        var today = new List<(long Start, long End)>();
        foreach (
            var (start, length) in windows.Select(window => (((window.Start + shift) % Day + Day) % Day, window.End - window.Start)).Order()
        )
            if (today is [.., var last] && last.End == start)
                today[^1] = (last.Start, start + length);
            else
                today.Add((start, start + length));

        if (today is [.., var (_, lastEnd)] && timeOfDay + Day < lastEnd)
            return new(today.Count, true, lastEnd - Day - timeOfDay);
        var next = today.FindIndex(window => timeOfDay < window.End);
        return next < 0 ? default
            : timeOfDay < today[next].Start ? new(next + 1, false, today[next].Start - timeOfDay)
            : new(next + 1, true, today[next].End - timeOfDay);
    }
}
