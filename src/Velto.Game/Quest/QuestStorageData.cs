namespace Velto;

/// <summary>What this machine remembers of quests.</summary>
public class QuestStorageData
{
    public bool isShortcutActive;
    public LastMapData lastMapData = null!;
    public string? lastOpenQuestId;
    public Dictionary<AutoMatchingType, bool>? autoMatchingTypeInfoHidden;

    public bool GetAutoMatchingTypeHidden(AutoMatchingType type) => autoMatchingTypeInfoHidden?.GetValueOrDefault(type) ?? false;

    public void SetAutoMatchingTypeHidden(AutoMatchingType type, bool hidden) => (autoMatchingTypeInfoHidden ??= [])[type] = hidden;
}
