namespace Velto.Server;

/// <summary>An item's row says in which quests it can be found. That is their loot read the other way round, so it is never written by hand.</summary>
static class DropPlaces
{
    public static void Fill(GameData data)
    {
        foreach (var quest in data.All<QuestRow>())
        foreach (var itemId in (quest.loot ?? []).Select(static loot => loot.item_id).Distinct())
            if (data.Find<ItemRow>(itemId) is { } item)
                (item.quest_ids ??= []).Add(quest.quest_id);
    }
}
