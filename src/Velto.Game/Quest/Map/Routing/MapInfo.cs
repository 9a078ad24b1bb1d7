namespace Velto;

/// <summary>A position on the map: above all worlds, in a world, or in a region of it.</summary>
public class MapInfo
{
    public MapWorldDisplayData? world;
    public MapRegionDisplayData? region;

    /// <summary>Carried along; it is no level of its own.</summary>
    public IMapCityData? city;

    public string GetPath() => "Root/" + string.Join('/', GetPathList());

    public List<string> GetPathList() => [.. new[] { world?.WorldData.MapWorldId, region?.RegionData.MapRegionId }.OfType<string>()];

    public MapInfo Clone() => (MapInfo)MemberwiseClone();

    public MapInfo CloneParent() => new() { world = region is null ? null : world };

    public bool HasOpenRegion() => world!.WorldRegions.Exists(static each => each.IsNewOpen);

    public bool HasOpenCity() => region!.RegionCities.Exists(static each => each.IsNewOpen);

    public List<MapConditionalRegionData> GetNewOpenRegionDataList() => world!.WorldRegions.FindAll(static each => each.IsNewOpen);

    public List<MapConditionalCityData> GetNewOpenCityDataList() => region!.RegionCities.FindAll(static each => each.IsNewOpen);
}
