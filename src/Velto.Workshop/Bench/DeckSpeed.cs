using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The deck screen is there soon after the tap, and its four people stand without allocating. Needs the made world.</summary>
sealed class DeckSpeed : Benchmark
{
    const int Visits = 3;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        var ready = double.MaxValue;
        var peopled = double.MaxValue;
        var frames = long.MaxValue;
        for (var visit = 0; visit < Visits; visit++)
        {
            VeteranAtHome.Go(engine, OutGameContentsType.Home);
            player.Wait(3);
            var watch = Stopwatch.StartNew();
            VeteranAtHome.Visit(game, OutGameContentsType.Deck);
            ready = Math.Min(ready, watch.Elapsed.TotalMilliseconds);
            watch.Restart();
            var firstFrame = Clock.Frame;
            player.Await(() => People(engine) == VeltoCommonSetting.deck.DECK_CHARACTER_MAX_COUNT, "see the party");
            peopled = Math.Min(peopled, watch.Elapsed.TotalMilliseconds);
            frames = Math.Min(frames, Clock.Frame - firstFrame);
            player.Wait(3);
        }
        yield return new("deck: from the tap to the screen, ms", ready, 150);
        yield return new("deck: from there until its four people run in, ms", peopled, 150);
        yield return new("the same in frames, of which the page itself waits 18", frames, 36);
        yield return new("deck: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);
        var calls = engine.DrawCalls;
        engine.Draw();
        yield return new("deck: draw calls a frame", engine.DrawCalls - calls, 150);
    }

    static int People(Engine engine) => engine.Root.AllBelow<CharacterModelView>().Count(static view => view.CharaController is not null);
}
