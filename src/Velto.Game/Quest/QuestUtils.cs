namespace Velto;

/// <summary>Which list of the map an event belongs to.</summary>
public static class QuestUtils
{
    public static bool IsTypeForEventList(MapContentType type) =>
        type is MapContentType.EVENT or MapContentType.EXTRA or MapContentType.SPECIAL or MapContentType.HUNT;

    public static MapContentType GetMapContentTypeWithEventType(EventType type) =>
        type switch
        {
            EventType.STORY
            or EventType.BOSS
            or EventType.CHARACTER
            or EventType.SIMPLE
            or EventType.OTHER
            or EventType.XBOOST
            or EventType.COLLECTIVE => MapContentType.EVENT,
            EventType.GUERRILLA or EventType.SPECIAL => MapContentType.SPECIAL,
            EventType.HUNT => MapContentType.HUNT,
            EventType.EXTRA or EventType.EXTRA_EVENT => MapContentType.EXTRA,
            EventType.DAY_OF_WEEK => MapContentType.DAY_OF_WEEK,
            EventType.LABYRINTH => MapContentType.QUEST, // it has a map of its own
        };
}
