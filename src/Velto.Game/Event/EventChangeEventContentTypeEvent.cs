namespace Velto;

/// <summary>Where the map opens after a quest of an event.</summary>
public class EventChangeEventContentTypeEvent
{
    public ITargetMapData? TargetMapData { get; set; }
}
