using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The arch is there soon after the tap, and so is each of its pages. Needs the made world.</summary>
sealed class GachaPageSpeed : Benchmark
{
    const int Visits = 3;

    public override IEnumerable<Figure> Measure()
    {
        var warmup = Desktop.CodeWarmup.Start(); // as in the game, where it is done before the title is left
        using var game = VeteranAtHome.Start();
        warmup.Join();
        var engine = game.Engine;
        var player = game.Journey.Player;
        var ready = double.MaxValue;
        for (var visit = 0; visit < Visits; visit++)
        {
            VeteranAtHome.Go(engine, OutGameContentsType.Home);
            player.Wait(3);
            VeteranAtHome.Go(engine, OutGameContentsType.GachaTop);
            ready = Math.Min(ready, Work(engine, () => Page(engine) is { OnStartContentView: true }));
            player.Wait(3);
        }
        yield return new("arch: our own work from the tap to the screen, ms", ready, 150);

        var slowest = 0.0;
        for (var page = 0; page < Page(engine)!.NumGachas; page++)
        {
            var start = Stopwatch.GetTimestamp();
            Page(engine)!.ExecuteSwitchNext();
            engine.Turn();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            player.Wait(1);
        }
        yield return new("arch: slowest turn to another page, ms", slowest, 16);
        yield return new("arch: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);
    }

    /// <summary>Without the pauses between frames: the hall behind the pages is fetched while the curtain opens.</summary>
    static double Work(Engine engine, Func<bool> isDone)
    {
        var work = 0.0;
        while (!isDone())
        {
            var start = Stopwatch.GetTimestamp();
            engine.Turn();
            work += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Thread.Sleep(1);
        }
        return work;
    }

    static GachaDetailViewModel? Page(Engine engine) => engine.Kernel.Container.Manager<GachaDetailViewModel>().First;
}
