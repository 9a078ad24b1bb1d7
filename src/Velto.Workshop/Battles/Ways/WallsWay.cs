using Velto.Server;

namespace Velto.Workshop;

/// <summary>No quest may be a wall: a party a little above its first enemies must win on auto, and a harder difficulty must be harder.</summary>
sealed class WallsWay : IWay
{
    const int Times = 5,
        Enough = 4,
        Step = 4,
        Highest = 100;

    public string Name => "walls";

    public IEnumerable<Measured> Measure(int seed)
    {
        var needed = Ways.Each(Quests(seed), questId => Needed(seed, questId));
        foreach (var (quest, first, level, health) in needed.Where(static quest => quest.Level > quest.First))
            yield return new(
                $"{quest.quest_id} \"{quest.title}\"",
                $"level {level} against {first}, {health:0%} left",
                $"at most {Step} above",
                level <= first + Step
            );
        var overtime = needed
            .Where(static quest => quest.Quest.category == "extra")
            .OrderByDescending(static quest => quest.Quest.order)
            .ToList();
        yield return new(
            "levels for each difficulty of Overtime",
            string.Join(", ", overtime.Select(static quest => quest.Level)),
            "rising",
            overtime.Zip(overtime.Skip(1)).All(static pair => pair.First.Level < pair.Second.Level)
        );
    }

    // A lesson isn't played on auto.
    static List<string> Quests(int seed)
    {
        using var server = Ways.Open(seed);
        var lessons = server.Api.Data.All<TutorialBattleRow>().Select(static lesson => lesson.quest_id).ToHashSet();
        return
        [
            .. server
                .Api.Data.All<QuestRow>()
                .Where(static quest => quest.type == "battle" && quest.battle_type != "hunt" && quest.wave is { Length: > 0 })
                .Select(static quest => quest.quest_id)
                .Where(questId => !lessons.Contains(questId)),
        ];
    }

    /// <summary>The lowest party, in steps from that of the first enemies, that wins often enough.</summary>
    static (QuestRow Quest, int First, int Level, float Health) Needed(int seed, string questId)
    {
        using var server = Ways.Open(seed);
        var quest = server.Api.Data.Get<QuestRow>(questId);
        var first = Parties.LevelFor(quest);
        for (var level = first; ; level += Step)
        {
            using var fighter = new Fighter(server);
            fighter.Change((player, call) => Parties.Prepare(player, call, quest, level));
            var won = 0;
            var health = 0f;
            // He stops as soon as it is decided.
            for (var time = 1; won < Enough && won + Times >= Enough + time - 1; time++)
            {
                fighter.Begin(quest, alone: true);
                fighter.FightToItsEnd();
                won += fighter.IsWon ? 1 : 0;
                health += fighter.Health;
            }
            if (won >= Enough || level > Highest)
                return (quest, first, level, health / Math.Max(1, won));
        }
    }
}
