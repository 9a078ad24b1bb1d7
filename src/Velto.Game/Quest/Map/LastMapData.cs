namespace Velto;

/// <summary>Where the map was last, as it is stored.</summary>
public class LastMapData
{
    public string? TargetWorld;
    public string? TargetRegion;
    public string? TargetCity;
    public int MapContentType;
    public int MapEventContentType;
    public string? EventScheduleId;
}
