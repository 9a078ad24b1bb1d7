using System.Diagnostics;

namespace Velto.Tests;

/// <summary>The game as a person starts it, with its services in a process of their own.</summary>
public sealed class LocalKeeperTests : EngineTest
{
    readonly string _folder = Directory.CreateTempSubdirectory("velto-keeper-").FullName;

    protected override bool IsExpected(string error) => ScantWorld.IsLacking(error);

    [Fact]
    public void ServicesThatDoNotStartAreNamedAndThoseThatDieComeBack()
    {
        var keeper = Engine.Root.AddChild<LocalKeeper>();
        var player = new ScriptedPlayer(Engine) { Patience = 120 };
        var database = Path.Combine(_folder, "players.db");
        File.WriteAllText(database, "This is no database, though it is long enough to be taken for one.");
        keeper.Begin(_folder, typeof(Play).Assembly.Location);
        VeltoProjectKernelScene.Start();
        foreach (var way in (string[])["DATA_TAKE_OVER", "TITLE_TAP_TO_START"])
        {
            player.Tap(way);
            player.See("services.log");
            player.Tap("CLOSE");
        }

        File.Delete(database);
        Assert.Null(Trouble());
        var first = keeper.Services!;
        Process.GetProcessById(first.ProcessId).Kill();
        SpinWait.SpinUntil(() => first.Gone.IsCompleted);
        Assert.Null(Trouble());
        Process.GetProcessById(keeper.Services!.ProcessId).Kill();
        SpinWait.SpinUntil(() => keeper.Services.Gone.IsCompleted);
        Assert.NotEqual(first.ProcessId, keeper.Services.ProcessId);

        string? Trouble()
        {
            var asked = ServiceKeeper.Trouble();
            keeper.Run(asked);
            player.Await(() => asked.IsEnded, "hear of the services");
            return asked.Result;
        }
    }

    public override void Dispose()
    {
        try
        {
            base.Dispose();
        }
        finally
        {
            Files.Clear(_folder);
        }
    }
}
