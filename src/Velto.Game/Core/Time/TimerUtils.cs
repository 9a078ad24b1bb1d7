namespace Velto;

/// <summary>Waits that the engine doesn't have: <c>await TimerUtils.WaitForFrameCount(30);</c></summary>
public static class TimerUtils
{
    /// <summary>Frames counted at 60 a second, whatever the game's own rate.</summary>
    public static Wait WaitForFrameCount(int waitFrameCount = 0)
    {
        int elapsed = 0,
            frames = waitFrameCount * Clock.Rate / 60;
        return Wait.Until(() => elapsed++ >= frames);
    }

    public static Wait WaitUntilInternetReachable(float checkIntervalTime)
    {
        var elapsed = checkIntervalTime;
        return Wait.Until(() =>
        {
            if (elapsed < checkIntervalTime)
            {
                elapsed += Clock.Delta;
                return false;
            }
            elapsed = 0;
            return InternetReachability.IsReachable;
        });
    }

    /// <summary>Ends when the condition holds or the time is over.</summary>
    public static Wait WaitUntilWithTimeOut(Func<bool> predicate, float timeOut)
    {
        var elapsed = 0f;
        return Wait.Until(() =>
        {
            elapsed += Clock.Delta;
            return predicate() || elapsed >= timeOut - 1e-4f;
        });
    }

    /// <summary>The same for a condition that may be missing, and with the choice to let this frame end first.</summary>
    public static async Routine WaitUntilWithTimer(float time, Func<bool>? predicate, bool isWaitForEndOfFrame = false)
    {
        if (isWaitForEndOfFrame)
            await Wait.EndOfFrame;
        await WaitUntilWithTimeOut(() => predicate?.Invoke() == true, time);
    }
}
