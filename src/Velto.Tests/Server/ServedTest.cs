using Velto.Server;

namespace Velto.Tests;

/// <summary>Players without a game, on services of their own, which must not have failed in the end.</summary>
public abstract class ServedTest(GameServerSettings settings) : IDisposable
{
    protected readonly GameServer _server = SteadyServer.Start(settings);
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

    private protected static int Point(ApiClient client, string type) =>
        client.Batch(new UserGetPointRequestDto(0)).userGetPoint.list.Single(point => point.type == type).current;

    private protected static int Items(ApiClient client, string id) =>
        client.Batch(new UserGetItemRequestDto(0)).userGetItem.list.FirstOrDefault(item => item.item_id == id)?.quantity ?? 0;

    /// <summary>Changes a player behind his back.</summary>
    private protected void Change(ApiClient client, Action<Player> change)
    {
        var id = client.UserId;
        _server.Api.Between(store =>
        {
            change(store.Find<Player>(id)!);
            return true;
        });
    }

    private protected void Give(ApiClient client, int stones = 0, string? item = null, int quantity = 0) =>
        Change(
            client,
            player =>
            {
                if (stones > 0)
                    player.AddStones(stones, paid: false);
                if (item != null)
                    player.Items.Add(
                        new()
                        {
                            item_id = item,
                            quantity = quantity,
                            time = new(),
                        }
                    );
            }
        );

    private protected static void Clear(Player player, string questId) =>
        player.Quests.Add(
            new()
            {
                quest_id = questId,
                clear_count = new(),
                time = new() { clear = 1 },
            }
        );

    private protected static void Befriend(ApiClient one, ApiClient other)
    {
        one.Batch(new FriendPendingRequestDto([other.UserId], 0));
        other.Batch(new FriendApproveRequestDto([one.UserId], 0));
    }
}
