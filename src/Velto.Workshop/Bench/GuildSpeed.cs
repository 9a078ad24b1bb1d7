using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The guild's members are there soon after the tap and cost nothing at rest. Needs the made world.</summary>
sealed class GuildSpeed : Benchmark
{
    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        player.Tap("Guild");
        AwaitPage<GuildTopViewModel>();
        var soonest = double.MaxValue;
        var atRest = long.MaxValue;
        for (var visit = 0; visit < 3; visit++)
        {
            var watch = Stopwatch.StartNew();
            engine.Root.AllBelow<GuildTopView>().First().ExecuteChangeGuildContent(typeof(GuildMemberViewModel));
            AwaitPage<GuildMemberViewModel>();
            soonest = Math.Min(soonest, watch.Elapsed.TotalMilliseconds);
            player.Wait(2);
            atRest = Math.Min(atRest, StartSpeed.BytesAtRest(engine));
            player.Tap("Back");
            AwaitPage<GuildTopViewModel>();
        }
        yield return new("guild: from the tap to its members, ms", soonest, 150);
        yield return new("guild: bytes in a second with its members at rest", atRest, 0);

        void AwaitPage<T>()
            where T : GuildContentViewModel =>
            player.Await(() => GuildContentManager.Instance.Live?.CurrentContent is T { StartContent: true }, $"see {typeof(T).Name}");
    }
}
