using Velto.Server;

namespace Velto.Workshop;

/// <summary>The map finds the first main quest by its having no conditions, and the way on by what follows each. On that way nobody meets easier enemies than before.</summary>
sealed class MainStoryIsOneChain : ICheck
{
    public IEnumerable<Finding> Run(GameData data)
    {
        var main = data.All<QuestMasterResponseData>().Where(quest => quest.category == "main").ToDictionary(quest => quest.quest_id);
        var first = main.Values.Where(quest => string.IsNullOrEmpty(quest.condition_set_id)).ToList();
        foreach (var other in first.Skip(1))
            yield return new(data.PlaceOf("quest", other.quest_id), $"only '{first[0].quest_id}' may have no conditions");
        if (first.Count == 0)
            yield return new(data.LineOf("master/quests.rows", 1), "one main quest must have no conditions: the first");
        var reached = new HashSet<string>();
        var hardest = 0;
        for (var at = first.FirstOrDefault(); at != null; )
        {
            if (!reached.Add(at.quest_id))
                break;
            if (data.Find<MapCityMasterResponseData>(at.map_city_id) == null)
                yield return new(data.PlaceOf("quest", at.quest_id), "a main quest needs a town");
            if (at.wave is { Length: > 0 } waves)
            {
                var level = waves.Max(wave => wave.enemy_sets.Max(set => set.enemy_level));
                if (level < hardest)
                    yield return new(data.PlaceOf("quest", at.quest_id), $"its enemies reach level {level}, those before it {hardest}");
                hardest = Math.Max(hardest, level);
            }
            var next = (at.inverse?.quest_ids ?? []).Where(main.ContainsKey).ToList();
            if (next.Count > 1)
                yield return new(data.PlaceOf("quest", at.quest_id), $"two main quests follow it: {string.Join(", ", next)}");
            at = next.Count > 0 ? main[next[0]] : null;
        }
        foreach (var lost in main.Keys.Where(id => !reached.Contains(id)))
            yield return new(data.PlaceOf("quest", lost), "the main story never gets here");
    }
}
