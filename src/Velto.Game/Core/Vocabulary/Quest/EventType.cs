namespace Velto;

/// <summary>Kind of an event.</summary>
public enum EventType
{
    OTHER,
    STORY,
    BOSS,
    CHARACTER,
    SIMPLE,
    GUERRILLA,
    SPECIAL,
    DAY_OF_WEEK,
    HUNT,
    XBOOST,
    EXTRA,
    EXTRA_EVENT,
    COLLECTIVE,
    LABYRINTH,
}
