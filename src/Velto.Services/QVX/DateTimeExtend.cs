namespace QVX;

/// <summary>Dates as the SDK counts them.</summary>
public static class DateTimeExtend
{
    public static readonly DateTime UNIX_EPOCH = DateTime.UnixEpoch;

    /// <summary>Milliseconds since 1970; a date without a zone counts as local.</summary>
    public static long ToUnixTime(this DateTime date) => (date.ToUniversalTime().Ticks - UNIX_EPOCH.Ticks) / TimeSpan.TicksPerMillisecond;
}
