using Velto.Server;

namespace Velto.Tests;

public sealed class ApiClientTests : IDisposable
{
    readonly GameServer _server = GameServer.Start();

    public void Dispose() => _server.Dispose();

    [Fact]
    public void APlayerLogsInAndFindsEverythingHeNeeds()
    {
        using var session = new GameSession(_server).Enter();
        Assert.NotEmpty(GameSession.Works.WeaponDataManager.GetAllDataList());
        Assert.NotEmpty(GameSession.Works.UserWeaponDataManager.GetAllDataList());
        Assert.True(GameSession.Works.UserPointDataManager.GetCurrentRank() > 0);
        Assert.DoesNotContain(session.Lines, line => line.StartsWith("Error"));
    }
}
