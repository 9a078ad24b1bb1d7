using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>A draw of ten from its first picture to the list of prizes, twice, by a player who looks at everything. Needs the made world.</summary>
/// <remarks>The picture is tiny, so that a machine without a graphics card measures our work rather than its own painting.</remarks>
sealed class GachaSpeed : Benchmark
{
    // Shorter than a second, so that some have no new time in the header.
    const int CALM = 40;

    readonly record struct Frame(double Time, long Bytes);

    public override IEnumerable<Figure> Measure()
    {
        var warmup = Desktop.CodeWarmup.Start(); // as in the game, where it is done before the title is left
        using var game = VeteranAtHome.Start();
        warmup.Join();
        foreach (var draw in (string[])["first", "second"])
        {
            var frames = Watch(game.Engine, game.Journey.Player);
            yield return new($"a draw of ten, the {draw}: slowest frame after loading, ms", frames.Max(static frame => frame.Time), 16);
            yield return new(
                $"a draw of ten, the {draw}: bytes in its calmest {CALM} frames",
                frames.Chunk(CALM).SkipLast(1).Min(static calm => calm.Sum(static frame => frame.Bytes)),
                0
            );
        }
    }

    static List<Frame> Watch(Engine engine, ScriptedPlayer player)
    {
        var shell = engine.Kernel.Container.Manager<OutGameViewModel>().First!;
        var draw = new GachaResultContentData { drawResult = new GachaDrawResultData { Rewards = [.. GachaHall.Prizes(GachaHall.Ten)] } };
        engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.GachaAnim, nextSubContentData = draw });
        // Drawn as well, like behind the game's own curtain: pictures take their memory then.
        player.FrameTurned = engine.Draw;
        player.Await(() => shell.CurrentContent is GachaAnimViewModel { OnStartContentView: true }, "see the hall");
        var frames = new List<Frame>();
        while (shell.CurrentContentsType == OutGameContentsType.GachaAnim)
        {
            var start = Stopwatch.GetTimestamp();
            var bytes = GC.GetAllocatedBytesForCurrentThread();
            engine.Turn();
            engine.Draw();
            frames.Add(new(Stopwatch.GetElapsedTime(start).TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread() - bytes));
            // Now and then he taps, wherever the film is.
            if (frames.Count % 200 == 0)
                Pointer.Press(Vector2.Zero);
            else if (frames.Count % 200 == 4)
                Pointer.Release(Vector2.Zero);
        }
        player.Wait(3);
        player.FrameTurned = null;
        return frames;
    }
}
