namespace Velto;

/// <summary>Which list of the map an event belongs to.</summary>
public static class QuestUtils
{
    public static bool IsTypeForEventList(MapContentType type) =>
        type is MapContentType.EVENT or MapContentType.EXTRA or MapContentType.SPECIAL or MapContentType.HUNT;

    public static MapContentType GetMapContentTypeWithEventType(EventType type) =>
        type switch
        {
            EventType.GUERRILLA or EventType.SPECIAL => MapContentType.SPECIAL,
            EventType.HUNT => MapContentType.HUNT,
            EventType.EXTRA or EventType.EXTRA_EVENT => MapContentType.EXTRA,
            _ => MapContentType.EVENT,
        };
}
