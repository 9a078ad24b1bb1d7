namespace Velto.Server;

// What passes by itself: stamina comes back, and counts of the day begin again at 05:00.
partial class Player
{
    const long Hour = 3_600_000;

    /// <summary>The game's day, which begins at 05:00 in UTC+9.</summary>
    public static long DayOf(long time) => (time + 4 * Hour) / (24 * Hour);

    /// <summary>Brings everything that changes with time up to now; done before each batch.</summary>
    internal void Settle(Call call)
    {
        RecoverStamina(call);
        var today = DayOf(call.Now);
        if (Notes.Day == today) return;
        Notes.Day = today;
        foreach (var quest in Quests) quest.clear_count.daily = 0;
        foreach (var gacha in Gachas) gacha.execute_count.daily = 0;
        foreach (var hunt in HuntRates) hunt.daily_count = 0;
        foreach (var exchange in Exchanges) exchange.count.daily = 0;
    }
}
