using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The guild's pages are there soon after the tap and cost nothing at rest. Needs the made world.</summary>
sealed class GuildSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var (engine, player) = (game.Engine, game.Journey.Player);
        player.Tap("Guild");
        player.Wait(3);
        yield return new("guild: bytes in a second at rest", StartSpeed.BytesAtRest(engine), 0);
        var members = double.MaxValue;
        for (var visit = 0; visit < 3; visit++)
        {
            var watch = Stopwatch.StartNew();
            engine.Root.AllBelow<GuildTopView>().First().ExecuteChangeGuildContent(typeof(GuildMemberViewModel));
            player.Await(() => engine.Root.AllBelow<GuildMemberCell>().Any(), "see the members");
            members = Math.Min(members, watch.Elapsed.TotalMilliseconds);
            player.Wait(2);
            player.Tap("Back");
            player.Wait(2);
        }
        yield return new("guild: from the tap to its members, ms", members, 150);
    }
}
