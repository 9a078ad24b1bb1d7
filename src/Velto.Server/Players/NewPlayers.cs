namespace Velto.Server;

/// <summary>What somebody has on the first day of work.</summary>
static class NewPlayers
{
    public static Player Create(GameData data, Store store, long now, Random random)
    {
        int search;
        do search = random.Next(100_000_000, 1_000_000_000);
        while (store.IdOf("search", search.ToString()) != null);
        var player = new Player
        {
            Id = Call.NewId(),
        };
        player.Base = new()
        {
            user_id = player.Id, search_user_id = search, name = "", comment = "", current_deck_id = "deck_0", leader_character_id = "",
            last_quest_id = "", latest_main_quest_id = "", last_adv_quest_id = "", birthday = "",
            time = new() { created = now, access = now },
        };
        store.Add(player);
        store.Name("search", search.ToString(), player.Id);
        return player;
    }
}
