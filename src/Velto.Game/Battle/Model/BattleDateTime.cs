namespace Velto;

/// <summary>The time of a battle: it stands still in pauses and between waves, and all timers of the battle go by it.</summary>
public class BattleDateTime : Singleton<BattleDateTime>
{
    const long TicksPerSecond = 10_000_000,
        TicksPerMilliSecond = 10_000;

    // Single precision on purpose: all members of a battle must come to the same time.
    float _elapsedTime;
    bool _timeStart;

    protected override void OnFrame()
    {
        if (_timeStart)
            _elapsedTime += Clock.Delta;
    }

    public static void Init() => Instance._elapsedTime = 0;

    public static void StartTime() => Instance._timeStart = true;

    public static void StopTime() => Instance._timeStart = false;

    /// <summary>In ticks of 100 ns.</summary>
    public static long GetNow() => (long)(Instance._elapsedTime * TicksPerSecond);

    public static float GetElapsedTime() => Instance._elapsedTime;

    /// <summary>The time that many seconds ago.</summary>
    public static long CompareSec(float sec) => GetNow() - (long)(sec * TicksPerSecond);

    public static long AddSeconds(int addSeconds) => AddSeconds(GetNow(), addSeconds);

    public static long AddMilliSeconds(int addMilliSeconds) => AddMilliSeconds(GetNow(), addMilliSeconds);

    public static long AddSeconds(long baseTime, int addSeconds) => baseTime + addSeconds * TicksPerSecond;

    public static long AddMilliSeconds(long baseTime, int addMilliSeconds) => baseTime + addMilliSeconds * TicksPerMilliSecond;

    public static void SetElapsedTime(float elapsedTime) => Instance._elapsedTime = elapsedTime;
}
