namespace Velto;

/// <summary>The time of a battle: it stands still in pauses and between waves, and all timers of the battle go by it.</summary>
/// <remarks>The static members are those of the running battle's clock.</remarks>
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

    public static void Init() => Instance._Init();

    public static void StartTime() => Instance._StartTime();

    public static void StopTime() => Instance._StopTime();

    /// <summary>In ticks of 100 ns.</summary>
    public static long GetNow() => Instance._GetNow();

    public static float GetElapsedTime() => Instance._GetElapsedTime();

    /// <summary>The time that many seconds ago.</summary>
    public static long CompareSec(float sec) => Instance._CompareSec(sec);

    public static long AddSeconds(int addSeconds) => Instance._AddSeconds(addSeconds);

    public static long AddMilliSeconds(int addMilliSeconds) => Instance._AddMilliSeconds(addMilliSeconds);

    public static long AddSeconds(long baseTime, int addSeconds) => Instance._AddSeconds(baseTime, addSeconds);

    public static long AddMilliSeconds(long baseTime, int addMilliSeconds) => Instance._AddMilliSeconds(baseTime, addMilliSeconds);

    public static BattleSnapshotTimeTicks GetSnapshot() => Instance._GetSnapshot();

    /// <summary>Goes on from the time of another member.</summary>
    public static void ApplySnapshot(BattleSnapshotTimeTicks snapshot) => Instance._ApplySnapshot(snapshot);

    public void _Init() => _elapsedTime = 0;

    public void _StartTime() => _timeStart = true;

    public void _StopTime() => _timeStart = false;

    public long _GetNow() => (long)(_elapsedTime * TicksPerSecond);

    public float _GetElapsedTime() => _elapsedTime;

    public long _CompareSec(float sec) => _GetNow() - (long)(sec * TicksPerSecond);

    public long _AddSeconds(int addSeconds) => _AddSeconds(_GetNow(), addSeconds);

    public long _AddMilliSeconds(int addMilliSeconds) => _AddMilliSeconds(_GetNow(), addMilliSeconds);

    public long _AddSeconds(long baseTime, int addSeconds) => baseTime + addSeconds * TicksPerSecond;

    public long _AddMilliSeconds(long baseTime, int addMilliSeconds) => baseTime + addMilliSeconds * TicksPerMilliSecond;

    public BattleSnapshotTimeTicks _GetSnapshot() => new() { ElapsedTime = _elapsedTime };

    public void _ApplySnapshot(BattleSnapshotTimeTicks snapshot) => _elapsedTime = snapshot.ElapsedTime;
}
