namespace Velto.Server;

/// <summary>An item's row says in which quests it can be found. That is their loot read the other way round, so it is never written by hand.</summary>
static class DropPlaces
{
    public static void Fill(GameData data)
    {
        var told = data.All<TutorialBattleRow>().Select(static battle => battle.quest_id).ToHashSet();
        // The battles of the first day are only told: nobody can go back to them.
        foreach (var quest in data.All<QuestRow>().Where(quest => !told.Contains(quest.quest_id)))
        foreach (var itemId in (quest.loot ?? []).Select(static loot => loot.item_id).Distinct())
            if (data.Find<ItemRow>(itemId) is { } item)
                (item.quest_ids ??= []).Add(quest.quest_id);
    }
}
