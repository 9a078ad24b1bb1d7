using Velto.Server;

namespace Velto.Workshop;

/// <summary>How battles have gone, a line for each quest.</summary>
static class BattleTable
{
    /// <summary>The battle of that name, or all whose names begin so.</summary>
    public static List<QuestRow> Quests(GameData data, string name)
    {
        var quests = data.All<QuestRow>()
            .Where(quest =>
                quest.type != "adv" && quest.wave is { Length: > 0 } && quest.quest_id.StartsWith(name, StringComparison.Ordinal)
            )
            .ToList();
        return quests.Find(quest => quest.quest_id == name) is { } exactly ? [exactly] : quests;
    }

    public static string Head => $"{"quest", -24} {"level", 5} {"won", 9} {"seconds", 8} {"health", 7}";

    public static string Line(QuestRow quest, List<Skirmish.Fought> fights) =>
        $"{quest.quest_id, -24} {Parties.LevelFor(quest), 5} {$"{fights.Count(static fight => fight.Outcome == "won")} of {fights.Count}", 9} {fights.Average(static fight => fight.Seconds), 8:0} {fights.Average(static fight => fight.Health), 7:0%}";
}
