using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The real battle with four members, a boss and all its panels, from a process that has shown none before. Needs the made world.</summary>
/// <remarks>The picture is tiny, so that a machine without a graphics card measures our work rather than its own painting.</remarks>
sealed class BattleSceneSpeed : Benchmark
{
    public static readonly string[] Battle = ["quest-main-1-9", "auto", "helpers"];

    readonly record struct Frame(double Time, int Calls, long Bytes, bool IsFighting);

    public override IEnumerable<Figure> Measure()
    {
        var warmup = Desktop.CodeWarmup.Start(); // as in the game, where it is done before the title is left
        using var engine = BattleOnScreen.Open(Screen.Size / 20);
        using var battle = new BattleOnScreen(engine);
        warmup.Join();
        battle.Player.FrameTurned = engine.Draw;
        var first = Fight(engine, battle, out var firstLoading);
        var second = Fight(engine, battle, out var secondLoading);
        yield return new("battle scene: loading the first, s", firstLoading, 1.5);
        yield return new("battle scene: loading the second, s", secondLoading, 1.5);
        yield return new("battle scene: slowest frame of the first, ms", first.Max(static frame => frame.Time), 16);
        yield return new("battle scene: slowest frame of the second, ms", second.Max(static frame => frame.Time), 16);
        yield return new("battle scene: 99 of 100 frames, ms", Share(second.Select(static frame => frame.Time), 0.99), 4);
        yield return new(
            "battle scene: 99 of 100 frames, draw calls",
            Share(second.Select(static frame => (double)frame.Calls), 0.99),
            200
        );
        // Among four members something begins in most frames; what is spent in every one would show here.
        yield return new(
            "battle scene: bytes in the calmest ten frames of a fight",
            second
                .Where(static frame => frame.IsFighting)
                .Chunk(10)
                .SkipLast(1)
                .Min(static frames => frames.Sum(static frame => frame.Bytes)),
            0
        );
    }

    static double Share(IEnumerable<double> values, double share)
    {
        var ordered = values.Order().ToArray();
        return ordered[(int)(ordered.Length * share)];
    }

    // At the pace of a display: much of loading is counted in frames, and a script would turn those faster than a player gets them.
    static double Load(Engine engine, BattleOnScreen battle)
    {
        var first = Clock.Frame;
        var watch = Stopwatch.StartNew();
        battle.Player.FrameTurned = () =>
        {
            engine.Draw();
            var early = TimeSpan.FromSeconds((double)(Clock.Frame - first) / Clock.Rate) - watch.Elapsed;
            if (early > TimeSpan.Zero)
                Thread.Sleep(early);
        };
        battle.WaitForLoading();
        battle.Player.FrameTurned = engine.Draw;
        return watch.Elapsed.TotalSeconds - InGameSceneLoader.OPENING_PAUSE;
    }

    static List<Frame> Fight(Engine engine, BattleOnScreen battle, out double loading)
    {
        battle.Begin(Battle);
        loading = Load(engine, battle);

        var frames = new List<Frame>();
        var wave = battle.Controller.VMHelper.WaveVM;
        while (!battle.IsDecided)
        {
            engine.WaitForTasks(1000 / Clock.Rate);
            var (start, calls, bytes) = (Stopwatch.GetTimestamp(), engine.DrawCalls, GC.GetAllocatedBytesForCurrentThread());
            engine.Turn();
            engine.Draw();
            frames.Add(
                new(
                    Stopwatch.GetElapsedTime(start).TotalMilliseconds,
                    engine.DrawCalls - calls,
                    GC.GetAllocatedBytesForCurrentThread() - bytes,
                    wave.BattleState == BattleState.WAVE_BATTLE
                )
            );
        }
        battle.Leave();
        return frames;
    }
}
