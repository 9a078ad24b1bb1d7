using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The guild's lobby with as many members as it holds, who walk about and talk. Needs the made world.</summary>
sealed class LobbySpeed : Benchmark
{
    const int Others = 10,
        Rounds = 8,
        Frames = 100;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var engine = game.Engine;
        var player = game.Journey.Player;
        engine.Kernel.Events.Publish(new ContentChangeEvent { content = OutGameContentsType.Guild });
        player.Await(() => engine.Root.AllBelow<GuildLobbyView>().Any(), "see the lobby");
        player.Wait(3);
        var page = engine.Root.AllBelow<GuildTopView>().First();
        var members = GuildLobbyViewSamples.Members(Others);
        var lobby = engine.Root.AllBelow<GuildLobbyView>().First().Object.Parent!.AddChild<GuildLobbyView>();
        lobby.Setup(members[0], members[1..], null);
        var isOpen = false;
        page.Run(Open());
        player.Await(() => isOpen, "see the members");
        player.Wait(5);

        // The best round counts: a busy machine must not be blamed on the lobby.
        var slowest = double.MaxValue;
        var quiet = long.MaxValue;
        for (var round = 0; round < Rounds; round++)
        {
            lobby.ShowMessage(members[1 + round].UserId, "Is there any soup left?");
            var worst = 0.0;
            for (var frame = 0; frame < Frames; frame++)
            {
                var bytes = GC.GetAllocatedBytesForCurrentThread();
                var start = Stopwatch.GetTimestamp();
                engine.Turn();
                engine.Draw();
                worst = Math.Max(worst, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
                quiet = Math.Min(quiet, GC.GetAllocatedBytesForCurrentThread() - bytes);
            }
            slowest = Math.Min(slowest, worst);
        }
        yield return new("lobby with ten members who walk and talk: slowest frame, ms", slowest, 8);
        yield return new("the same: bytes in a frame in which nobody begins anything", quiet, 0);

        async Routine Open()
        {
            await lobby.Load();
            await lobby.StartLobby();
            isOpen = true;
        }
    }
}
