using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The map is there soon after the tap, and is dragged without allocating. Needs the made world.</summary>
sealed class MapSpeed : Benchmark
{
    const int Visits = 3;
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
            foreach (var figure in RoundDrag.Measure(engine, Reach))
                yield return figure;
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
}
