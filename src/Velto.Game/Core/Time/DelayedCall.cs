namespace Velto;

/// <summary>Runs something a little later, unless it is cancelled or its owner is gone.</summary>
public static class DelayedCall
{
    [ThreadStatic]
    static Dictionary<int, Routine>? _pending;

    [ThreadStatic]
    static int _delayedId;
    static Dictionary<int, Routine> Pending => _pending ??= [];

    /// <summary>The number to cancel it by; -1 when nothing waits: the delay is 0 and it ran at once, or the owner isn't running.</summary>
    public static int Execute(float delay, Action? action, Component? invoker)
    {
        if (invoker.Live is not { IsRunning: true } running)
            return -1;
        if (delay > 0)
            return Start(running, Wait.Seconds(delay), action);
        action?.Invoke();
        return -1;
    }

    /// <summary>Frames counted at 60 a second.</summary>
    public static int ExecuteFrameDelay(int delayFrame, Action? action, Component? invoker) =>
        invoker.Live is { IsRunning: true } running ? Start(running, TimerUtils.WaitForFrameCount(delayFrame), action) : -1;

    public static void Cancel(int id)
    {
        if (Pending.Remove(id, out var routine))
            routine.Stop();
    }

    static int Start(Component invoker, Wait wait, Action? action)
    {
        var id = _delayedId++;
        var routine = Call(id, wait, action);
        Pending[id] = routine;
        invoker.Run(routine);
        return id;
    }

    static async Routine Call(int id, Wait wait, Action? action)
    {
        try
        {
            await wait;
            action?.Invoke();
        }
        finally
        {
            Pending.Remove(id);
        }
    }
}
