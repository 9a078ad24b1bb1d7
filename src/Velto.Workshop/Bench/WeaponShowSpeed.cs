using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The show of a weapon that breaks its last limits runs smoothly, and costs no memory while the result is read. Needs the made world.</summary>
sealed class WeaponShowSpeed : Benchmark
{
    const double Frame = 1000 / 60.0;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        var show = engine.SceneRoot.AddChild<EnhanceControler>();
        var isReady = false;
        var isOver = false;
        show.OnReady = success => isReady = success;
        show.OnComplete = () => isOver = true;
        var watch = Stopwatch.StartNew();
        show.Setup(WeaponShows.Grown(WeaponCategory.SWORD, copies: 4, isLiberation: false));
        player.Await(() => isReady, "have the show loaded");
        yield return new("weapon show: loaded, ms", watch.Elapsed.TotalMilliseconds, 1000);

        show.Play();
        engine.Turn();
        engine.Draw(); // black still: the stage goes to the graphics card
        var slowest = 0.0;
        while (!isOver)
        {
            var start = Stopwatch.GetTimestamp();
            engine.Turn();
            engine.Draw();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        yield return new("weapon show: slowest frame, ms", slowest, Frame);
        yield return new("weapon show: bytes in a second at its end", StartSpeed.BytesAtRest(engine), 0);
    }
}
