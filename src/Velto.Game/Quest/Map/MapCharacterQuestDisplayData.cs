namespace Velto;

/// <summary>The map's button for the characters' own quests.</summary>
public class MapCharacterQuestDisplayData
{
    public bool IsLock { get; set; }
    public int UnLockChapter { get; set; }
    public int QuestCount { get; set; }
}
