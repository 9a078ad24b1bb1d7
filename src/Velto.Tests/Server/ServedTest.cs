using Velto.Server;

namespace Velto.Tests;

/// <summary>Players without a game, on services of their own, which must not have failed in the end.</summary>
public abstract class ServedTest(GameServerSettings settings) : IDisposable
{
    protected readonly GameServer _server = GameServer.Start(settings);
    readonly List<ApiClient> _clients = [];

    public void Dispose()
    {
        foreach (var client in _clients)
            client.Dispose();
        _server.Dispose();
        Assert.Null(_server.LastFault);
    }

    private protected ApiClient Enter(string name)
    {
        var client = new ApiClient(_server, name).Login();
        _clients.Add(client);
        client.Batch(new ProfileSetNameRequestDto(name, 0));
        return client;
    }
}
