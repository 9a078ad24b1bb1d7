namespace Velto.Server;

/// <summary>What rooms must know of the battles they belong to.</summary>
sealed class BattleRooms(GameApi api) : IRoomRules
{
    public string? UserOf(string authToken) => api.Passes.InRooms(authToken);

    public bool MayJoin(string room, string userId) => api.Between(store => store.Peek<Battle>(room)?.Now.Party.Exists(party => party.user_id == userId) ?? false);

    public void Left(string room, string userId, IReadOnlyList<string> remaining)
    {
        if (remaining.Count > 0 && api.HostOf(room) == userId) api.MakeHost(room, remaining[0]);
    }

    public void TakesHost(string room, string userId) => api.MakeHost(room, userId);
}
