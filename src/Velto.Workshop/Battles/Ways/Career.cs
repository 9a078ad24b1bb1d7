using Velto.Server;

namespace Velto.Workshop;

/// <summary>Somebody who plays the whole main story in its order, with nothing but what the game gives.</summary>
sealed class Career(int seed)
{
    const int MostTries = 5,
        PriceOfTen = 50;

    /// <summary>He draws, polishes and presses "Best set" before each battle. Else he keeps what he had on the first day.</summary>
    public bool Grows { get; init; }
    public bool Polishes { get; init; } = true;

    /// <summary>He holds new weapons, and hasn't pressed "Best set" yet. With the quest that comes next.</summary>
    public Action<Fighter, QuestRow>? OnDrawn { get; init; }
    public bool HasHelpers { get; init; }
    public bool PlaysHimself { get; init; }

    public readonly record struct Fight(QuestRow Quest, double Seconds, float Health, int Defeats, bool HasBoss);

    public List<Fight> Live()
    {
        using var server = Ways.Open(seed);
        using var fighter = new Fighter(server) { Hands = PlaysHimself ? OwnHands.Act : null };
        var fights = new List<Fight>();
        foreach (var quest in server.Api.Data.All<QuestRow>().Where(static quest => quest.category == "main"))
            if (quest.wave is { Length: > 0 })
                fights.Add(Win(fighter, quest));
            else
                fighter.Ask(new AdvReadRequestDto(quest.quest_id, false, 0));
        return fights;
    }

    Fight Win(Fighter fighter, QuestRow quest)
    {
        fighter.Change(static (player, _) => player.Point("stamina").current = 100_000);
        if (Grows)
            Grow(fighter, quest);
        var data = fighter.Server.Api.Data;
        var hasBoss = quest.wave.Any(wave => Foes.HasBoss(data, wave));
        var seconds = 0.0;
        for (var defeats = 0; ; defeats++)
        {
            // The room's line breaks when this machine is busy. Nobody has lost then.
            do fighter.Begin(quest, alone: !HasHelpers);
            while (fighter.FightToItsEnd() == Fighter.CutOff);
            seconds += fighter.Frames / 60.0;
            if (fighter.IsWon)
                return new(quest, seconds, fighter.Health, defeats, hasBoss);
            // He has tried often enough; the story goes on without what this one would have brought.
            if (defeats + 1 == MostTries)
            {
                fighter.Change((_, call) => QuestBook.Clear(call, quest));
                return new(quest, seconds, 0, MostTries, hasBoss);
            }
        }
    }

    void Grow(Fighter fighter, QuestRow next)
    {
        var hasDrawn = false;
        while (fighter.Ask(new UserGetStoneRequestDto(0)).userGetStone.current >= PriceOfTen)
        {
            var token = fighter.Ask(new GachaCreateTokenRequestDto(0)).gachaCreateToken.token;
            fighter.Ask(new GachaDrawRequestDto("gacha-tide-ten", token, 1, 0, 0));
            hasDrawn = true;
        }
        if (Polishes)
            fighter.Change(Polish);
        if (hasDrawn)
            OnDrawn?.Invoke(fighter, next);
        fighter.TakeBestSet();
    }

    /// <summary>All polish goes into the rarest weapons that his people can strike with, the lowest first; then into what they wear.</summary>
    static void Polish(Player player, Call call)
    {
        var tins = player.Items.Where(item => call.Data.Get<ItemRow>(item.item_id).type == "enhance").ToList();
        var swords = Swords(player, call);
        foreach (var itemId in tins.SelectMany(static item => Enumerable.Repeat(item.item_id, item.quantity)).ToList())
            if ((Lowest(call, swords) ?? Lowest(call, Worn(player))) is { } weapon)
                WeaponCalls.Enhance(call, weapon.user_weapon_id, null, [new() { item_id = itemId, quantity = 1 }], null);
    }

    static UserGetWeaponListResponseData? Lowest(Call call, IEnumerable<UserGetWeaponListResponseData> weapons) =>
        weapons.Where(weapon => weapon.level < HighestOf(call, weapon)).MinBy(static weapon => weapon.exp);

    static List<UserGetWeaponListResponseData> Swords(Player player, Call call)
    {
        var swords = new List<UserGetWeaponListResponseData>();
        foreach (var chair in player.CurrentDeck.characters)
            if (
                player
                    .Weapons.Except(swords)
                    .Select(weapon => (weapon, row: call.Data.Get<WeaponRow>(weapon.weapon_id)))
                    .Where(each => each.row.category == call.Data.Get<CharacterRow>(chair.character_id).specialty_weapon.attack)
                    .OrderByDescending(static each => Enum.Parse<Rarity>(each.row.rarity))
                    .ThenByDescending(static each => each.weapon.exp)
                    .Select(static each => each.weapon)
                    .FirstOrDefault() is
                { } best
            )
                swords.Add(best);
        return swords;
    }

    static IEnumerable<UserGetWeaponListResponseData> Worn(Player player) =>
        player
            .CurrentDeck.characters.SelectMany(static chair => new[] { chair.weapon.defense, chair.weapon.accessory, chair.weapon.bio })
            .Where(static id => id != "")
            .Select(player.Weapon);

    static int HighestOf(Call call, UserGetWeaponListResponseData weapon) =>
        Levels.HighestOf(call.Setting, call.Data.Get<WeaponRow>(weapon.weapon_id), weapon.limit_break, weapon.liberation);
}
