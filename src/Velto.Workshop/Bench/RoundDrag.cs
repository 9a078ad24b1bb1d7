using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>What it costs to drag a world round in circles.</summary>
static class RoundDrag
{
    // A round is shorter than a second, so that some pass without a new time in the header.
    const int Rounds = 15,
        FramesOfARound = 40;

    public static IEnumerable<Figure> Measure(Engine engine, float reach)
    {
        var slowest = double.MaxValue;
        var bytes = long.MaxValue;
        Pointer.Press(Vector2.Zero);
        for (var round = 0; round < Rounds; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            slowest = Math.Min(slowest, SlowestFrame(engine, reach));
            bytes = Math.Min(bytes, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Pointer.Release(Vector2.Zero);
        yield return new("the same dragged: slowest frame, ms", slowest, 8);
        yield return new($"the same: bytes allocated in {FramesOfARound} frames", bytes, 0);
        var calls = engine.DrawCalls;
        engine.Draw();
        yield return new("the same: draw calls a frame", engine.DrawCalls - calls, 150);
    }

    /// <summary>In milliseconds, without its drawing.</summary>
    static double SlowestFrame(Engine engine, float reach)
    {
        var slowest = 0.0;
        for (var frame = 0; frame < FramesOfARound; frame++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * frame / FramesOfARound);
            var start = Stopwatch.GetTimestamp();
            Pointer.MoveTo(new Vector2(cos, sin) * reach);
            engine.Turn();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            engine.Draw();
        }
        return slowest;
    }
}
