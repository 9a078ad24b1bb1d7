namespace Velto;

/// <summary>Ends a tween that may never have been started.</summary>
public static class TweenExtensions
{
    public static void SafeComplete(this Tween? tween) => tween?.Finish();

    public static void SafeKill(this Tween? tween, bool withComplete = false)
    {
        if (withComplete)
            tween?.Finish();
        else
            tween?.Stop();
    }
}
