namespace Velto;

/// <summary>Levels of the event pages, from left to right.</summary>
public enum MapEventContentType
{
    NONE,
    EVENT_LIST,
    EVENT_TOP,
    EVENT_QUEST_LIST,
}
