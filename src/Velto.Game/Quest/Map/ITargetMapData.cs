namespace Velto;

/// <summary>A place on the map.</summary>
public interface ITargetMapData
{
    string? TargetWorld { get; set; }
    string? TargetRegion { get; set; }
    string? TargetCity { get; set; }
    MapContentType MapContentType { get; set; }
    bool OpenQuestList { get; set; }
}
