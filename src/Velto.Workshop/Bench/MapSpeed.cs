using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The map is there soon after the tap, and is dragged without allocating. Needs the made world.</summary>
sealed class MapSpeed : Benchmark
{
    // A round is shorter than a second, so that some pass without a new time in the header.
    const int Visits = 3,
        Rounds = 8,
        DraggedFrames = 48;
    const float Reach = 400;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        foreach (var (level, path) in ((string, string)[])[("world", "world-isles"), ("region", "world-isles/region-lysse")])
        {
            var ready = Enumerable.Range(0, Visits).Min(_ => Visit(engine, player, path));
            yield return new($"map of a {level}: from the tap to the screen, ms", ready, 150);

            var slowest = double.MaxValue;
            var bytes = long.MaxValue;
            Pointer.Press(Vector2.Zero);
            for (var round = 0; round < Rounds; round++)
            {
                var before = GC.GetAllocatedBytesForCurrentThread();
                slowest = Math.Min(slowest, Drag(engine));
                bytes = Math.Min(bytes, GC.GetAllocatedBytesForCurrentThread() - before);
            }
            Pointer.Release(Vector2.Zero);
            yield return new("the same dragged: slowest frame, ms", slowest, 8);
            yield return new($"the same: bytes allocated in {DraggedFrames} frames", bytes, 0);
            var calls = engine.DrawCalls;
            engine.Draw();
            yield return new("the same: draw calls a frame", engine.DrawCalls - calls, 150);
        }
    }

    // Frames follow each other at once, so that the curtain takes no time.
    static double Visit(Engine engine, ScriptedPlayer player, string path)
    {
        var maps = engine.Kernel.Container.Manager<MapViewModel>();
        engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Home });
        player.Wait(3);
        var watch = Stopwatch.StartNew();
        var target = new TargetMapData(path, MapContentType.QUEST);
        engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Map, nextSubContentData = target });
        player.Await(() => maps.First is { OnStartContentView: true }, "see the map");
        var taken = watch.Elapsed.TotalMilliseconds;
        player.Await(() => !maps.First!.IsMapAnimationPlaying, "see the map at rest");
        player.Wait(2);
        return taken;
    }

    /// <summary>Once round in a circle; the slowest frame in milliseconds, without its drawing.</summary>
    static double Drag(Engine engine)
    {
        var slowest = 0.0;
        for (var frame = 0; frame < DraggedFrames; frame++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * frame / DraggedFrames);
            var start = Stopwatch.GetTimestamp();
            Pointer.MoveTo(new Vector2(cos, sin) * Reach);
            engine.Turn();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            engine.Draw();
        }
        return slowest;
    }
}
