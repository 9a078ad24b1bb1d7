namespace Velto.Server;

/// <summary>Who waits in each wave of a quest, and what they carry.</summary>
static class Waves
{
    static readonly string[] Grades = ["normal", "rare", "danger", "boss", "exboss"];
    const int HighestLevel = 100;

    public static void Fill(Call call, Battle.State battle, QuestRow quest)
    {
        foreach (var wave in quest.wave)
        {
            var set = GachaCalls.Pick(call, wave.enemy_sets, each => Math.Max(1, (int)(each.probability * 1000)));
            battle.CharacterExp += set.reward_character_exp.normal;
            battle.Gold += set.reward_gold.normal;
            var enemies = call
                .Data.Get<EnemySetMasterResponseData>(set.enemy_set_id)
                .enemy_ids.ConvertAll(call.Data.Get<EnemyMasterResponseData>);
            battle.Waves.Add(
                new()
                {
                    grade = Grades[enemies.Max(enemy => Math.Max(0, Array.IndexOf(Grades, enemy.grade)))],
                    enemies =
                    [
                        .. enemies.Select(
                            (enemy, index) =>
                                new BattleGetInfoEnemiesResponseData
                                {
                                    enemy_id = enemy.enemy_id,
                                    level = Level(battle, quest, set.enemy_level),
                                    rewards = Purse(set.reward_gold.normal, index, enemies.Count),
                                }
                        ),
                    ],
                }
            );
        }
        Drop(call, battle, quest);
    }

    /// <summary>One enemy's share of his wave's solka; the first has what is left over.</summary>
    static List<RewardDto> Purse(int gold, int index, int enemies) => Solka(gold / enemies + (index == 0 ? gold % enemies : 0));

    public static List<RewardDto> Solka(int amount) =>
        amount == 0
            ? []
            :
            [
                new()
                {
                    reward_type = "point",
                    type = "gold",
                    quantity = amount,
                },
            ];

    /// <summary>All that the enemies drop but solka, which is lifted and taxed as one sum.</summary>
    public static List<RewardDto> Finds(Battle.State battle) =>
        [.. battle.Waves.SelectMany(wave => wave.enemies).SelectMany(enemy => enemy.rewards).Where(reward => reward.type != "gold")];

    /// <summary>A quest's levels are meant for one fighter in front. More of them need more to do.</summary>
    static int Level(Battle.State battle, QuestRow quest, int level) =>
        Math.Min(
            HighestLevel,
                // In the Storerooms all four strike at once, and their skills connect.
                quest.battle_type == "labyrinth"
                    ? level + 2
                : battle.RoomType is "open" or "closed" ? 6 + level * 5 / 3
                : level
        );

    /// <summary>Each thing of a quest's loot is found with its own chance, in the hands of some enemy or other.</summary>
    static void Drop(Call call, Battle.State battle, QuestRow quest)
    {
        var enemies = battle.Waves.SelectMany(wave => wave.enemies).ToList();
        var luck = 1 + GuildCalls.Lift(call, "drop_up");
        foreach (var loot in (quest.loot ?? []).AllAs<RewardDto>())
            if (call.Random.NextDouble() < (loot.probability == 0 ? 1 : loot.probability * luck))
            {
                enemies[call.Random.Next(enemies.Count)].rewards.Add(loot);
                if (loot.type == "gold")
                    battle.Gold += loot.quantity;
            }
    }
}
