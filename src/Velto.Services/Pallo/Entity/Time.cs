namespace Pallo.Entity;

public sealed partial class Time
{
    public static Time Now => new(DateTime.UtcNow.Ticks - DateTime.UnixEpoch.Ticks);

    /// <param name="unix">Ticks of 100 nanoseconds since 1970.</param>
    public Time(long unix)
        : this() => (S, Ns) = (unix / TimeSpan.TicksPerSecond, (int)(unix % TimeSpan.TicksPerSecond) * 100);
}
