using System.Diagnostics;

namespace Velto.Workshop;

/// <summary>The guild's lobby with as many members as it holds, who walk about and talk. Needs the made world.</summary>
sealed class LobbySpeed : Benchmark
{
    const int Others = 10,
        Frames = 600;

    public override IEnumerable<Figure> Measure()
    {
        using var game = VeteranAtHome.Start();
        var (engine, player) = (game.Engine, game.Journey.Player);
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

        List<double> times = [];
        List<long> bytes = [];
        for (var frame = 0; frame < Frames; frame++)
        {
            if (frame % 60 == 0)
                lobby.ShowMessage(members[1 + frame / 60 % Others].UserId, "Is there any soup left?");
            var before = GC.GetAllocatedBytesForCurrentThread();
            var watch = Stopwatch.StartNew();
            engine.Turn();
            engine.Draw();
            times.Add(watch.Elapsed.TotalMilliseconds);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - before);
        }
        yield return new("lobby: longest frame of ten seconds with ten members, ms", times.Max(), 8);
        yield return new("lobby: bytes in a frame in which nobody begins anything", bytes.Order().ElementAt(Frames / 2), 0);

        async Routine Open()
        {
            await lobby.Load();
            await lobby.StartLobby();
            isOpen = true;
        }
    }
}
