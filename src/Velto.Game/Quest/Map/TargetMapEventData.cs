namespace Velto;

/// <summary>An event's page on the map.</summary>
public class TargetMapEventData : TargetMapData
{
    public string? EventScheduleId { get; set; }
    public MapEventContentType MapEventContentType { get; set; }

    public TargetMapEventData() => MapContentType = MapContentType.EVENT;

    public TargetMapEventData(ITargetMapData? targetMapdata)
        : this() =>
        (TargetWorld, TargetRegion, TargetCity) = (targetMapdata?.TargetWorld, targetMapdata?.TargetRegion, targetMapdata?.TargetCity);
}
