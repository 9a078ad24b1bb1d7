using Velto.Server;

namespace Velto.Desktop;

/// <summary>The party that a player has when a quest becomes his next: as strong as the first enemies are, with weapons that he could have found by then.</summary>
static class Parties
{
    const int LabyrinthLessons = 3;

    /// <summary>What each of them carries.</summary>
    public readonly record struct Arms(string Rarity, int Level, params string[] Positions)
    {
        /// <summary>Whether the first node of their trees is learnt.</summary>
        public bool AreTrained { get; init; } = true;

        // Better ones come with the chapters.
        public static Arms FoundBy(int level) =>
            new(
                level < 5 ? "N"
                    : level < 20 ? "R"
                    : level < 40 ? "SR"
                    : "SSR",
                level,
                level < 3 ? ["attack"] : ["attack", "defense", "accessory"]
            );
    }

    public static int LevelFor(QuestRow quest) => quest.wave[0].enemy_sets[0].enemy_level;

    public static void Prepare(Player player, Call call, QuestRow quest) => Prepare(player, call, quest, LevelFor(quest));

    public static void Prepare(Player player, Call call, QuestRow quest, int level) =>
        Prepare(player, call, quest, level, Arms.FoundBy(level));

    public static void Prepare(Player player, Call call, QuestRow quest, int level, Arms arms)
    {
        foreach (var row in call.Data.All<QuestRow>())
            if (row != quest && !player.IsCleared(row.quest_id))
                QuestBook.Clear(call, row);
        player.Point("rank").current = 50;
        player.Point("exp").current = Levels.Row(call.Data, "rank", player.Rank).exp;
        player.Point("stamina").current = 100_000;
        if (quest.key_item is { item_id: not (null or "") } key)
            player.AddItem(call, key.item_id, 1000);

        var seats = player.CurrentDeck.characters;
        for (var seat = 0; seat < seats.Length; seat++)
        {
            var character = player.Characters[seat];
            player.AddCharacterExp(call, character, Math.Max(0, Levels.Row(call.Data, "character", level).exp - character.exp));
            var row = call.Data.Get<CharacterRow>(character.character_id);
            seats[seat] = player.Chair(
                call,
                character.character_id,
                [.. Weapons(call, row, arms).Select(weapon => Carried(call, weapon, arms))]
            );
        }
        player.Base.labyrinth_battle_count = LabyrinthLessons;
        player.MarkInstalled();
    }

    /// <summary>Anybody in any seat, with any weapon, companion and node of a tree that the game has.</summary>
    public static void Mix(Player player, Call call, int level, Random chance)
    {
        CharacterRow[] people = [.. call.Data.All<CharacterRow>()];
        WeaponRow[] weapons = [.. call.Data.All<WeaponRow>()];
        chance.Shuffle(people);
        var seats = player.CurrentDeck.characters;
        // Nobody sits beside himself in other clothes.
        foreach (var (seat, row) in people.DistinctBy(static row => row.character_group).Take(seats.Length).Index())
        {
            player.AddCharacter(call, row.character_id, level);
            chance.Shuffle(weapons);
            var arms = weapons.DistinctBy(static weapon => weapon.position).Select(weapon => Grown(call, weapon, level, chance));
            seats[seat] = player.Chair(call, row.character_id, [.. arms]);
        }
        player.CurrentDeck.leader_character_id = seats[0].character_id;
        player.Base.leader_character_id = seats[0].character_id;
        player.MarkInstalled();
    }

    static UserGetWeaponListResponseData Grown(Call call, WeaponRow row, int level, Random chance)
    {
        var weapon = call.Player.AddWeapon(call, row.weapon_id, Math.Max(1, level));
        var rarity = Enum.Parse<Rarity>(row.rarity);
        foreach (var node in (row.skill_tree ?? []).Select(static node => node.tree_node_id).Order())
        {
            var parent = SkillTreeNodeUtils.GetParentId(node);
            if (
                (parent == 0 || weapon.skill_tree.Contains(parent))
                && chance.Next(3) > 0
                && SkillTreeNodeUtils.GetOwnSkillTreePoint(rarity, weapon.level, [.. weapon.skill_tree, node]) >= 0
            )
                WeaponCalls.LearnNode(call, weapon.user_weapon_id, node);
        }
        return weapon;
    }

    /// <summary>The others stay at home, and their places are free.</summary>
    public static void LeaveOnly(Player player, Call call, int size)
    {
        var seats = player.CurrentDeck.characters;
        for (var seat = size; seat < seats.Length; seat++)
            seats[seat] = Player.EmptyChair(call);
    }

    // Everybody begins a tree with its first node, which is a charge skill.
    static UserGetWeaponListResponseData Carried(Call call, WeaponRow row, Arms arms)
    {
        var weapon = call.Player.AddWeapon(call, row.weapon_id, Math.Max(1, arms.Level));
        if (
            arms.AreTrained
            && row.skill_tree is { Length: > 0 }
            && SkillTreeNodeUtils.GetOwnSkillTreePoint(Enum.Parse<Rarity>(row.rarity), weapon.level, [1]) >= 0
        )
            WeaponCalls.LearnNode(call, weapon.user_weapon_id, 1);
        return weapon;
    }

    static IEnumerable<WeaponRow> Weapons(Call call, CharacterRow character, Arms arms)
    {
        foreach (var position in arms.Positions)
            if (
                call
                    .Data.All<WeaponRow>()
                    .Where(weapon => weapon.position == position && weapon.rarity == arms.Rarity)
                    .OrderByDescending(weapon =>
                        weapon.category == character.specialty_weapon.attack || weapon.category == character.specialty_weapon.defense
                    )
                    .ThenByDescending(weapon => weapon.attribute == character.attribute)
                    .FirstOrDefault() is
                { } weapon
            )
                yield return weapon;
    }
}
