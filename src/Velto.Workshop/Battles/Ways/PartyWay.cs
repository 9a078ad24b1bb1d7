/*
 * Times the quests of the days of the week while one thing about the party rises: the rarity of
 * its weapons, their level, or the level of its people. Steps measures a whole series through
 * Seconds and then demands that each step be shorter than the last by a given share. Every call of
 * Seconds opens its own server, because it rewrites the enemies' levels there.
 */
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Better weapons and higher levels must be felt: in the quests of the six days, against enemies of one level.</summary>
sealed class PartyWay : IWay
{
    /// <summary>
    /// The enemies' level, and also that of whatever a series does not vary.
    /// </summary>
    const int Level = 18,
        Seeds = 8;
    const double LeastByRarity = 0.03,
        LeastByLevels = 0.05;

    public string Name => "party";

    public IEnumerable<Measured> Measure(int seed) =>
        [
            .. Steps(
                "weapons ",
                ["N", "R", "SR", "SSR"],
                rarity => Seconds(seed, Level, new(rarity, Level, "attack") { AreTrained = false }),
                LeastByRarity
            ),
            .. Steps(
                "weapons of level ",
                [1, 10, 20, 30, 40, 50],
                level => Seconds(seed, Level, new("R", level, "attack") { AreTrained = false }),
                LeastByLevels
            ),
            .. Steps(
                "people of level ",
                [8, 18, 28, 38],
                level => Seconds(seed, level, new("R", Level, "attack") { AreTrained = false }),
                LeastByLevels
            ),
        ];

    static IEnumerable<Measured> Steps<T>(string what, T[] steps, Func<T, double> measure, double least)
    {
        var seconds = Ways.Each(steps, measure);
        // The first step has nothing to be compared with. Numbers above 36 are shown without a
        // limit, here 40, 50 and 38, while rarities are text and stay limited.
        for (var i = 0; i < steps.Length; i++)
        {
            // Beyond twice the enemies' level nothing needs to grow.
            var isLimited = i > 0 && !(steps[i] is > 2 * Level);
            // With a least share of 0.05, a step after one of 40 s may take 38 s at most.
            yield return new(
                what + steps[i],
                $"{seconds[i]:0.0} s",
                isLimited ? $"at least {least:0%} shorter than before" : null,
                !isLimited || seconds[i] <= (1 - least) * seconds[i - 1]
            );
        }
    }

    static double Seconds(int seed, int level, Parties.Arms arms)
    {
        using var server = Ways.Open(seed);
        var quests = server.Api.Data.All<QuestRow>().Where(static quest => quest.category == "day_of_week").ToList();
        foreach (var set in quests.SelectMany(static quest => quest.wave).SelectMany(static wave => wave.enemy_sets))
            set.enemy_level = Level;
        // Packed after the levels are changed and before any fighter is made from the data.
        server.Api.Data.Pack();
        var seconds = new List<double>();
        for (var time = 0; time < Seeds; time++)
        {
            // Every step gets the same seeds, so that luck differs as little as possible between
            // them.
            GameRandom.Seed(seed + time);
            using var fighter = new Fighter(server);
            foreach (var quest in quests)
            {
                fighter.Change((player, call) => Parties.Prepare(player, call, quest, level, arms));
                fighter.Begin(quest, alone: true);
                fighter.FightToItsEnd();
                seconds.Add(fighter.Frames / 60.0);
            }
        }
        return seconds.Average();
    }
}
