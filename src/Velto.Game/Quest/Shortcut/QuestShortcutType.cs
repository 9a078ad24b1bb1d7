namespace Velto;

/// <summary>Buttons of the quest shortcut.</summary>
public enum QuestShortcutType
{
    MAIN,
    EVENT,
    EXTRA,
    SPECIAL,
    MULTI,
    DAY_OF_WEEK,
    CHARACTER,
    HUNT,
    LABYRINTH,
    OTHER,
}
