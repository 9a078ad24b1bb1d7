namespace Velto;

/// <summary>Hours that come every day, in milliseconds after midnight in Japan. They may run past midnight.</summary>
public readonly record struct DayHours(long Start, long End)
{
    const long Day = 86_400_000;

    /// <summary>Both ends included.</summary>
    public bool Hold(long now) => Since(now) <= End - Start;

    /// <summary>The moments at which they begin and end: those of now, or else the next ones.</summary>
    public (long Start, long End) At(long now)
    {
        var start = Hold(now) ? now - Since(now) : now + UntilNext(now);
        return (start, start + End - Start);
    }

    /// <summary>Milliseconds until they begin again, also while they hold.</summary>
    public long UntilNext(long now) => Day - Since(now);

    long Since(long now) => ((now + DateUtils.JAPAN - Start) % Day + Day) % Day;
}
