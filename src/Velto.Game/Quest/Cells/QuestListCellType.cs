namespace Velto;

/// <summary>Rows of a quest list.</summary>
public enum QuestListCellType
{
    Battle,
    ADV,
    Group,
    EventDescription,
    EventKeyItem,
    Recommend,
}
