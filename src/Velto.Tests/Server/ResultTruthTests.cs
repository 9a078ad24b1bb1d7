using Velto.Server;

namespace Velto.Tests;

/// <summary>What a battle's result tells has come, and nothing else.</summary>
public class ResultTruthTests() : ServedTest(new() { Seed = 7 })
{
    [Fact]
    public void WhatAResultTellsIsFoundAfterwards()
    {
        var clerk = Enter("Wren");
        var battles = _server
            .Api.Data.All<QuestMasterResponseData>()
            .Where(static row => row is { category: "main", type: "battle" })
            .ToList();
        Change(
            clerk,
            player =>
            {
                Clear(player, "quest-main-1-1");
                // Two who would join after a battle are here already, as the arch may bring them.
                foreach (var id in (string[])["character-rolf", "character-hepsa"])
                    player.Characters.Add(
                        new()
                        {
                            character_id = id,
                            level = 1,
                            time = new(),
                        }
                    );
                player.Point("weapon_box_limit").current = player.Weapons.Count + 1;
            }
        );
        foreach (var quest in battles)
        {
            quest.condition_set_id = null;
            Change(clerk, static player => player.Point("stamina").current = 100);
            var before = Possessions(clerk);
            var result = clerk.Win(quest.quest_id);
            List<RewardDto> rewards =
            [
                .. result.drop_rewards,
                .. result.once_rewards,
                .. result.score_rewards,
                .. result.additional_rewards,
            ];
            var told = rewards.ConvertAll(static reward =>
                (
                    reward.item_id ?? reward.weapon_id ?? reward.character_id ?? reward.type ?? reward.reward_type,
                    Math.Max(1, reward.quantity)
                )
            );
            Assert.Equal(
                Sum([.. before, .. told, ("gold", result.gold), ("exp", result.rank_exp)]),
                Sum(Possessions(clerk)),
                static (expected, found) => expected.SequenceEqual(found)
            );
        }
    }

    /// <summary>The game hears of one number for all of them.</summary>
    [Fact]
    public void OnTheFirstDayEverybodyLearnsTheSame()
    {
        var clerk = Enter("Wren");
        Change(clerk, static player => Clear(player, "quest-main-1-1"));
        var before = Experience();
        clerk.Batch(new TutorialStartBattleRequestDto("BATTLE2", 0));
        var told = clerk.Batch(new TutorialResultBattleRequestDto("BATTLE2", 0)).tutorialResultBattle.character_exp;
        Assert.All(Experience().Zip(before), learnt => Assert.Equal(told, learnt.First - learnt.Second));

        List<int> Experience()
        {
            List<int> all = [];
            Change(clerk, player => all = player.Characters.ConvertAll(static character => character.exp));
            return all;
        }
    }

    static List<(string, int)> Sum(IEnumerable<(string Thing, int Quantity)> things) =>
        [
            .. things
                .GroupBy(static each => each.Thing, static each => each.Quantity)
                .Select(static each => (each.Key, each.Sum()))
                .OrderBy(static each => each.Key, StringComparer.Ordinal),
        ];

    /// <summary>Also what waits among the presents.</summary>
    List<(string, int)> Possessions(ApiClient client)
    {
        List<(string, int)> found = [];
        Change(
            client,
            player =>
                found = [
                    .. player.Items.Select(static item => (item.item_id, item.quantity)),
                    .. player.Weapons.Select(static weapon => (weapon.weapon_id, 1)),
                    .. player.Characters.Select(static character => (character.character_id, 1)),
                    .. player.Notes.Presents.Select(static present =>
                        (present.Reward.Thing ?? present.Reward.Kind, present.Reward.Quantity)
                    ),
                    ("gold", player.Gold),
                    ("stone", player.Stones.current),
                    ("exp", player.Point("exp").current),
                    ("weapon_box_expand", player.WeaponLimit),
                ]
        );
        return found;
    }
}
