/*
 * Builds a complete player from the "default" row and the settings, puts him into the store and
 * hands him back. Create works from the bottom up: identity and points first, then people and
 * weapons, then the decks that seat them. Whoever starts later than the first day has the forced
 * tutorials marked as done before he is stored, and gets his further progress from HeadStart
 * afterwards.
 */
namespace Velto.Server;

/// <summary>What somebody has on the first day of work.</summary>
static class NewPlayers
{
    /// <summary>
    /// The call comes in without its player; the copy made below carries the new one, and the
    /// helpers must be given that copy. The row needs at least one character, since the first
    /// becomes leader.
    /// </summary>
    public static Player Create(Call empty, Newcomer newcomer)
    {
        var data = empty.Data;
        var store = empty.Store;
        var now = empty.Now;
        int search;
        // Nine digits, as the upper bound is exclusive, drawn again until nobody has the number.
        // It is taken only once store.Name ties it to the player near the end.
        do search = empty.Random.Next(100_000_000, 1_000_000_000);
        while (store.IdOf("search", search.ToString()) != null);
        var player = new Player { Id = Call.NewId() };
        var call = empty with { Player = player };
        var row = data.Get<NewPlayerRow>("default");

        player.Base = new()
        {
            user_id = player.Id,
            search_user_id = search,
            name = "",
            comment = row.comment,
            current_deck_id = "deck_0",
            leader_character_id = row.characters[0],
            last_quest_id = "",
            latest_main_quest_id = "",
            last_adv_quest_id = "",
            birthday = "",
            time = new() { created = now, access = now },
        };
        player.Option = new()
        {
            push_notification = new()
            {
                stamina = true,
                quest_key = true,
                quest_guerrilla = true,
            },
        };
        // The results are dropped on purpose: Point hands out an entry even to a new player, and
        // these kinds get no starting amount here.
        foreach (var type in new[] { "exp", "gacha_ticket", "login", "login_continuous", "special_ticket", "event", "step" })
            player.Point(type);
        player.Point("rank").current = 1;
        player.Point("gold").current = row.gold;
        player.Point("weapon_box_limit").current = row.weapon_box_limit;
        player.Point("pending_limit").current = player.Point("unapproved_limit").current = 30;
        // Comes after the rank is set and before stamina is filled, because the filling copies the
        // max.
        player.SetRankLimits(data);
        var stamina = player.Point("stamina");
        stamina.current = stamina.max;
        stamina.last_recovered = now;
        player.AddStones(row.stones, paid: false);

        foreach (var character in row.characters)
            player.AddCharacter(call, character);
        // ToList adds the weapons once and now. A lazy query would add them again each time a seat
        // below looks one up. The order is the row's, so the weapon at index 1 goes to the
        // character at index 1.
        var weapons = row.weapons.Select(weapon => player.AddWeapon(call, weapon)).ToList();
        foreach (var item in row.items)
            player.Give(call, item, "");
        player.Phrases =
        [
            .. row.phrases.Select(
                (text, index) =>
                    new UserGetPhraseListResponseData
                    {
                        phrase_id = index + 1,
                        text = text,
                        time = new() { create = now },
                    }
            ),
        ];

        var setting = call.Setting;
        // Only deck_0 is manned, the one that Base names as current. With three characters and two
        // weapons, the third sits without a weapon, and seats beyond them stay empty, as do all
        // the other decks.
        for (var i = 0; i < setting.deck.deck_max_count; i++)
            player.Decks.Add(
                new()
                {
                    deck_id = $"deck_{i}",
                    deck_index = i,
                    leader_character_id = i == 0 ? row.characters[0] : "",
                    characters =
                    [
                        .. Enumerable
                            .Range(0, setting.deck.deck_character_max_count)
                            .Select(seat =>
                                i == 0 && seat < row.characters.Length
                                    ? player.Chair(call, row.characters[seat], weapons.ElementAtOrDefault(seat))
                                    : Player.EmptyChair(call)
                            ),
                    ],
                }
            );
        player.MarkInstalled();
        // The free ones come first: with 2 free and 3 to be paid for, warehouse_0 and warehouse_1
        // are open and the other three unavailable.
        for (var i = 0; i < setting.warehouse.free_count + setting.warehouse.pay_count; i++)
            player.Warehouses.Add(
                new()
                {
                    warehouse_id = $"warehouse_{i}",
                    status = i < setting.warehouse.free_count ? "free" : "unavailable",
                    time = new() { create = now },
                    weapons = [],
                }
            );

        // On the first day the newcomer's name is not used, and the player's stays empty.
        if (newcomer.Start != PlayerStart.FirstDay)
            SkipFirstDay(call, newcomer.Name);

        // HeadStart comes last because it builds on what is here: it draws further people from
        // those who have not joined yet, and raises all who have. For FirstDay it does nothing.
        store.Add(player);
        store.Name("search", search.ToString(), player.Id);
        HeadStart.Give(call, newcomer.Start);
        return player;
    }

    /// <summary>
    /// Replaces the whole list with the tutorials of category "force", each created and cleared at
    /// the same moment. Those of other categories get no entry.
    /// </summary>
    static void SkipFirstDay(Call call, string name)
    {
        call.Player.Base.name = name;
        call.Player.Tutorials =
        [
            .. call
                .Data.All<TutorialMasterResponseData>()
                .Where(step => step.category == "force")
                .Select(step => new UserGetTutorialListResponseData
                {
                    tutorial_id = step.tutorial_id,
                    clear = true,
                    time = new() { create = call.Now, clear = call.Now },
                }),
        ];
    }
}
