namespace Velto.Server;

/// <summary>What a player has behind him who does not begin at the beginning: for journeys through what a new one can't see yet.</summary>
static class HeadStart
{
    const int Plenty = 200,
        PartyLevel = 15,
        SeasonedLevel = 15,
        SecondSkillNode = 4;
    const string SpareWeapon = "weapon-sword-high-water-mark",
        SeasonedWeapon = "weapon-shield-front-door";
    const string TaughtByStory = "character-hepsa";

    public static void Give(Call call, PlayerStart start)
    {
        if (start == PlayerStart.Rank5)
            ReachGuildRank(call);
        else if (start == PlayerStart.Veteran)
            Season(call);
    }

    static void ReachGuildRank(Call call)
    {
        Clear(call, "quest-main-1", 6);
        call.Player.AddRankExp(call, Levels.Row(call.Data, "rank", 5).exp);
        call.Player.AddPoints(call, "gold", call.Setting.guild.create_cost_gold);
    }

    // The first chapter and some event quests are done; there is a daily box, and a guild with a rope out.
    static void Season(Call call)
    {
        Clear(call, "quest-main-1", 10);
        Clear(call, "quest-violet", 4);
        Clear(call, "quest-bells", 1);
        Clear(call, "quest-payday", 1);
        call.Player.AddRankExp(call, 900);
        FillBag(call);
        FillRacks(call);
        HappyBoxCalls.Begin(call, "box-bread-bin");
        FoundGuild(call);
    }

    static void FoundGuild(Call call)
    {
        var guild = GuildCalls
            .Found(
                call,
                "Long Table",
                "Soup at eight. Bring a spoon and somebody hungry.",
                "emblem-biscuit-tin",
                autoApprove: true,
                taxRate: 5
            )
            .Now;
        guild.Gold = guild.TotalGold = 2000;
        guild.Level = 3;
        guild.Materials["warp-rope"] = call.Now;
    }

    static void Clear(Call call, string series, int count)
    {
        for (var number = 1; number <= count; number++)
            QuestBook.Clear(call, call.Data.Get<QuestRow>($"{series}-{number}"));
    }

    static void FillBag(Call call)
    {
        var player = call.Player;
        player.AddPoints(call, "gold", 2_000_000);
        player.AddPoints(call, "gacha_ticket", 25);
        player.AddPoints(call, "stamina", 20);
        player.AddStones(3000, paid: false);
        player.AddStones(1000, paid: true);
        // Of the events' tokens he has only some, so that their dearest offers are still out of reach.
        player.AddItem(call, "item-violet-spark", 46);
        player.AddItem(call, "item-small-bell", 35);
        foreach (var item in call.Data.All<ItemRow>().Where(static item => item.item_id is not ("item-violet-spark" or "item-small-bell")))
            player.AddItem(call, item.item_id, Plenty);
    }

    // Every second person and weapon, which leaves some to be drawn, and copies enough to break all limits of one weapon.
    static void FillRacks(Call call)
    {
        var player = call.Player;
        var strangers = call
            .Data.All<CharacterRow>()
            .Select(static row => row.character_id)
            .Except(player.Characters.Select(static own => own.character_id));
        foreach (var characterId in EverySecond(strangers).Union([TaughtByStory]))
            player.AddCharacter(call, characterId);
        foreach (var character in player.Characters)
            player.RaiseCharacter(call, character, PartyLevel);
        var kinds = call.Data.All<WeaponRow>().Select(static row => row.weapon_id).Where(static id => id != SpareWeapon);
        foreach (var weaponId in EverySecond(kinds).Concat(Enumerable.Repeat(SpareWeapon, 5)))
            player.AddWeapon(call, weaponId);
        // Charge skills come only from a tree.
        WeaponCalls.LearnNode(call, player.AddWeapon(call, SeasonedWeapon, SeasonedLevel).user_weapon_id, SecondSkillNode);
    }

    static List<string> EverySecond(IEnumerable<string> ids) => [.. ids.Where(static (_, index) => index % 2 == 0)];
}
