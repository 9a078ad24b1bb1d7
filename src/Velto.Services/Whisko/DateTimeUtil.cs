namespace Whisko.Transport;

/// <summary>The chat's times as this machine's clock shows them.</summary>
[Spare]
public static class DateTimeUtil
{
    public static DateTime GetDateTimeFromUnixMs(long unixMs) => DateTimeOffset.FromUnixTimeMilliseconds(unixMs).LocalDateTime;
}
