using System.Diagnostics;

namespace Velto.Tests;

static class Frames
{
    /// <summary>Turns frames until something outside the engine has happened. The limit only ends a test that would hang.</summary>
    public static void TurnUntil(this Engine engine, Func<bool> condition, string what = "it")
    {
        for (var clock = Stopwatch.StartNew(); !condition(); Thread.Sleep(1))
        {
            if (clock.Elapsed.TotalMinutes > 5)
                throw new TimeoutException($"Waited five minutes for {what}.");
            engine.Turn();
        }
    }
}
