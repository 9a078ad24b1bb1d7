using System.Diagnostics;
using R3;
using Velto.Content;

namespace Velto.Workshop;

/// <summary>The real battle with four members, a boss and all its panels, from a process that has shown none before. Needs the made world.</summary>
/// <remarks>The picture is tiny, so that a machine without a graphics card measures our work rather than its own painting.</remarks>
sealed class BattleSceneSpeed : Benchmark
{
    public static readonly string[] Battle = ["quest-main-1-9", "auto", "helpers"];

    readonly record struct Frame(double Time, int Calls, long Bytes, bool IsQuiet);

    public override IEnumerable<Figure> Measure()
    {
        using var engine = BattleOnScreen.Open(Screen.Size / 20);
        using var battle = new BattleOnScreen(engine);
        battle.Player.FrameTurned = engine.Draw;
        var first = Fight(engine, battle, out var firstLoading);
        var second = Fight(engine, battle, out var secondLoading);
        yield return new("battle scene: loading the first, s", firstLoading, 1.5);
        yield return new("battle scene: loading the second, s", secondLoading, 1.5);
        yield return new("battle scene: slowest frame of the first, ms", first.Max(static frame => frame.Time), 16);
        yield return new("battle scene: slowest frame of the second, ms", second.Max(static frame => frame.Time), 16);
        yield return new("battle scene: 99 of 100 frames, ms", Share(second.Select(static frame => frame.Time), 0.99), 4);
        yield return new("battle scene: 99 of 100 frames, draw calls", Share(second.Select(static frame => (double)frame.Calls), 0.99), 200);
        // In the others a blow that was decided earlier lands, or a number or an effect begins.
        yield return new(
            "battle scene: 2 of 3 frames that send no command, bytes",
            Share(second.Where(static frame => frame.IsQuiet).Select(static frame => (double)frame.Bytes), 2 / 3.0),
            0
        );
    }

    static double Share(IEnumerable<double> values, double share)
    {
        var ordered = values.Order().ToArray();
        return ordered[(int)(ordered.Length * share)];
    }

    static List<Frame> Fight(Engine engine, BattleOnScreen battle, out double loading)
    {
        battle.Begin(Battle);
        var watch = Stopwatch.StartNew();
        battle.WaitForLoading();
        loading = watch.Elapsed.TotalSeconds;

        var frames = new List<Frame>();
        var commands = 0;
        using var counting = ((BaseBattleWork)battle.Controller.BattleWork).OnEnqueueCommandDataObservable.Subscribe(_ => commands++);
        while (!battle.IsDecided)
        {
            engine.WaitForTasks(1000 / Clock.Rate);
            var (start, calls, bytes, sent) = (Stopwatch.GetTimestamp(), engine.DrawCalls, GC.GetAllocatedBytesForCurrentThread(), commands);
            engine.Turn();
            engine.Draw();
            frames.Add(
                new(
                    Stopwatch.GetElapsedTime(start).TotalMilliseconds,
                    engine.DrawCalls - calls,
                    GC.GetAllocatedBytesForCurrentThread() - bytes,
                    sent == commands
                )
            );
        }
        battle.Leave();
        return frames;
    }
}
