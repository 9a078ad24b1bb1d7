namespace Velto.Server;

/// <summary>
/// A quest's row says which quests and places open after it. That is what their conditions say too, read the other way
/// round, so it is worked out here and never written by hand.
/// </summary>
static class Followers
{
    public static void Fill(GameData data)
    {
        var quests = data.All<QuestRow>().ToList();
        foreach (var quest in quests)
            quest.inverse = new()
            {
                quest_ids = [],
                map_region_ids = [],
                map_city_ids = [],
                map_world_ids = [],
                quest_score_ids = [],
            };
        void Follow(string? setId, Func<QuestInverseMasterResponseData, List<string>> list, string follower)
        {
            foreach (var before in Before(data, setId))
                list(before.inverse).Add(follower);
        }
        foreach (var quest in quests)
            Follow(quest.condition_set_id, inverse => inverse.quest_ids, quest.quest_id);
        foreach (var city in data.All<MapCityMasterResponseData>())
            Follow(city.condition_set_id, inverse => inverse.map_city_ids, city.map_city_id);
        foreach (var region in data.All<MapRegionMasterResponseData>())
            Follow(region.condition_set_id, inverse => inverse.map_region_ids, region.map_region_id);
        foreach (var world in data.All<MapWorldMasterResponseData>())
            Follow(world.condition_set_id, inverse => inverse.map_world_ids, world.map_world_id);
    }

    /// <summary>The quests that a condition set wants cleared.</summary>
    static IEnumerable<QuestRow> Before(GameData data, string? setId) =>
        (data.Find<ConditionSetMasterResponseData>(setId)?.conditions ?? [])
            .Where(condition => condition.condition_type == "quest")
            .Select(condition => data.Find<QuestRow>(condition.quest_id))
            .OfType<QuestRow>();
}
