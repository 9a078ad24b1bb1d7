namespace Velto.Server;

/// <summary>What rooms must know of the battles they belong to.</summary>
sealed class BattleRooms(GameApi api) : IRoomRules
{
    public string? UserOf(string authToken) => api.Passes.InRooms(authToken);

    public bool MayJoin(string room, string userId) =>
        api.Between(store => store.Peek<Battle>(room)?.Now.Party.Exists(party => party.user_id == userId) ?? false);

    public void Present(string room, IReadOnlyList<string> userIds)
    {
        if (userIds.Count > 0 && !userIds.Contains(api.HostOf(room)))
            api.MakeHost(room, userIds[0]);
    }
}
