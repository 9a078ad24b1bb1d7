using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The real battle with four members, a boss and all its panels, from a process that has shown none before. Needs the made world.</summary>
/// <remarks>The picture is tiny, so that a machine without a graphics card measures our work rather than its own painting.</remarks>
sealed class BattleSceneSpeed : Benchmark
{
    public static readonly string[] Battle = ["quest-main-1-9", "auto", "helpers"];
    static readonly string[] Labyrinth = ["quest-store-4", "auto"];
    static readonly string[] Hunt = ["quest-hunt-1", "auto"];

    readonly record struct Frame(double Time, int Calls, long Bytes, bool IsFighting);

    public override IEnumerable<Figure> Measure()
    {
        var warmup = Desktop.CodeWarmup.Start(); // as in the game, where it is done before the title is left
        using var engine = BattleOnScreen.Open(Screen.Size / 20);
        using var battle = new BattleOnScreen(engine);
        warmup.Join();
        battle.Player.FrameTurned = engine.Draw;
        var first = Fight(engine, battle, Battle, out var firstLoading);
        var second = Fight(engine, battle, Battle, out var secondLoading);
        yield return new("battle scene: loading the first, s", firstLoading, 1.5);
        yield return new("battle scene: loading the second, s", secondLoading, 1.5);
        yield return new("battle scene: slowest frame of the first, ms", first.Max(static frame => frame.Time), 16);
        yield return new("battle scene: slowest frame of the second, ms", second.Max(static frame => frame.Time), 16);
        foreach (var figure in Steady("battle scene", second))
            yield return figure;
        // All four strike at once there, and their charge skills connect.
        var labyrinth = Fight(engine, battle, Labyrinth, out _);
        yield return new("labyrinth: slowest frame, ms", labyrinth.Max(static frame => frame.Time), 16);
        foreach (var figure in Steady("labyrinth", labyrinth))
            yield return figure;
        // From the lobby on.
        var hunt = Fight(engine, battle, Hunt, out _);
        yield return new("hunt: slowest frame, ms", hunt.Max(static frame => frame.Time), 16);
        foreach (var figure in Steady("hunt", hunt))
            yield return figure;
    }

    static IEnumerable<Figure> Steady(string name, List<Frame> frames)
    {
        yield return new(name + ": 99 of 100 frames, ms", Share(frames.Select(static frame => frame.Time), 0.99), 4);
        yield return new(name + ": 99 of 100 frames, draw calls", Share(frames.Select(static frame => (double)frame.Calls), 0.99), 200);
        // Something begins in most frames; what is spent in every one would show here.
        yield return new(
            name + ": bytes in the calmest ten frames of a fight",
            frames
                .Where(static frame => frame.IsFighting)
                .Chunk(10)
                .SkipLast(1)
                .Min(static chunk => chunk.Sum(static frame => frame.Bytes)),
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

    static List<Frame> Fight(Engine engine, BattleOnScreen battle, string[] words, out double loading)
    {
        battle.Begin(words);
        loading = Load(engine, battle);

        var frames = new List<Frame>();
        var wave = battle.Controller.VMHelper.WaveVM;
        while (!battle.IsDecided)
        {
            engine.WaitForTasks(1000 / Clock.Rate);
            var start = Stopwatch.GetTimestamp();
            var calls = engine.DrawCalls;
            var bytes = GC.GetAllocatedBytesForCurrentThread();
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
