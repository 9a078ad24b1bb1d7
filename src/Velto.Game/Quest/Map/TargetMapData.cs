namespace Velto;

/// <summary>Where the map goes when it opens.</summary>
public class TargetMapData : ITargetMapData, ISubContentChangeData
{
    public string? TargetWorld { get; set; }
    public string? TargetRegion { get; set; }
    public string? TargetCity { get; set; }

    /// <summary>Opens the list of the target as soon as the map has come to rest.</summary>
    public bool OpenQuestList { get; set; }
    public MapContentType MapContentType { get; set; }

    public TargetMapData() { }

    /// <summary>World, region and city with slashes between them; later ones may be missing.</summary>
    public TargetMapData(string path, MapContentType type)
    {
        var parts = path.Split('/');
        TargetWorld = parts[0];
        TargetRegion = parts.GetSafeValue(1);
        TargetCity = parts.GetSafeValue(2);
        MapContentType = type;
    }

    public TargetMapData(string world, string? region, string? city, MapContentType type)
    {
        TargetWorld = world;
        TargetRegion = region;
        TargetCity = city;
        MapContentType = type;
    }
}
