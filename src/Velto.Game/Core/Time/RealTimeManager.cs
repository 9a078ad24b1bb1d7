namespace Velto;

/// <summary>Time that runs on while the game is paused or slowed down.</summary>
[Spare(typeof(Clock))]
public static class RealTimeManager
{
    public static float realTime => (float)Clock.RealNow;
    public static float realTimeDelta => Clock.RealDelta;

    /// <summary>Also true for a time that lies ahead.</summary>
    public static bool HasExceededTimeSpan(float time, float span) => realTime - time is var elapsed && (elapsed < 0 || elapsed >= span);
}
