namespace Velto;

/// <summary>Lists that the map can show.</summary>
public enum MapContentType
{
    HISTORY,
    QUEST,
    EVENT,
    RECOMMEND,
    CHARACTER,
    DAY_OF_WEEK,
    EXTRA,
    SPECIAL,
    HUNT,
}
