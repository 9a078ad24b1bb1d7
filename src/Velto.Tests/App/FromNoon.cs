namespace Velto.Tests;

/// <summary>A clock for the services that starts at noon of a certain day.</summary>
sealed class FromNoon(string day) : TimeProvider
{
    DateTimeOffset _start = DateTimeOffset.Parse(day + "T12:00+09:00").ToUniversalTime();
    readonly long _began = System.GetTimestamp();

    // The hours of the hunt follow it, and during them the home screen praises another event.
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public void Skip(TimeSpan time) => _start += time;

    public override DateTimeOffset GetUtcNow() => _start + System.GetElapsedTime(_began);
}
