namespace Velto;

/// <summary>A button of the quest shortcut that a chapter of the story unlocks.</summary>
public class QuestShortcutLockData
{
    public int chapter;
    public QuestShortcutType type;
}
