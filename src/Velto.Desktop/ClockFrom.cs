using System.Globalization;

namespace Velto.Desktop;

/// <summary>A clock for the services that starts at a certain moment in Japan, or at noon of a day.</summary>
sealed class ClockFrom(string moment = ClockFrom.UsualDay) : TimeProvider
{
    /// <summary>A Monday, on which no bells ring; the last tickets of the year still count.</summary>
    public const string UsualDay = "2026-12-28";

    DateTimeOffset _start = Read(moment) ?? throw new FormatException($"'{moment}' is no moment such as 2027-02-28T23:58");
    readonly long _began = System.GetTimestamp();

    /// <summary>What has passed since then; by itself, the time on the wall.</summary>
    public Func<TimeSpan>? Passed { get; set; }

    // The hours of the hunt follow it, and during them the home screen praises another event.
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    /// <returns>None for what is no moment.</returns>
    public static DateTimeOffset? Read(string moment) =>
        DateTimeOffset.TryParse(
            (moment.Contains('T') ? moment : moment + "T12:00") + "+09:00",
            CultureInfo.InvariantCulture,
            DateTimeStyles.AdjustToUniversal,
            out var read
        )
            ? read
            : null;

    public void Skip(TimeSpan time) => _start += time;

    public override DateTimeOffset GetUtcNow() => _start + (Passed?.Invoke() ?? System.GetElapsedTime(_began));
}
