namespace Velto.Server;

/// <summary>What rooms must know of the battles they belong to.</summary>
sealed class BattleRooms(GameApi api) : IRoomRules
{
    public string? UserOf(string authToken) => api.Passes.InRooms(authToken);

    public bool MayJoin(string room, string userId) => api.Between(store => store.Peek<Battle>(room)?.HasMember(userId) ?? false);

    public void Present(string room, IReadOnlyList<string> userIds)
    {
        // Who has given up may still be on his way out.
        if (!userIds.Contains(api.HostOf(room)) && userIds.FirstOrDefault(userId => MayJoin(room, userId)) is { } next)
            api.MakeHost(room, next);
    }
}
