namespace Velto;

/// <summary>Kind of a quest.</summary>
public enum QuestCategory
{
    MAIN,
    FREE,
    DAY_OF_WEEK,
    EVENT,
    CHARACTER,
    GUERRILLA,
    EXTRA,
    DAILY,
    EVENT_EXTRA,
    HUNT,
    LABYRINTH,
}
