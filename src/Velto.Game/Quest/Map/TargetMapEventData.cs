namespace Velto;

/// <summary>An event's page on the map.</summary>
public class TargetMapEventData : TargetMapData
{
    public string? EventScheduleId { get; set; }
    public MapEventContentType MapEventContentType { get; set; }

    public TargetMapEventData() => MapContentType = MapContentType.EVENT;

    public TargetMapEventData(ITargetMapData? targetMapdata)
        : this()
    {
        TargetWorld = targetMapdata?.TargetWorld;
        TargetRegion = targetMapdata?.TargetRegion;
        TargetCity = targetMapdata?.TargetCity;
    }
}
