namespace Velto;

/// <summary>A region as the map shows it.</summary>
public class MapRegionDisplayData
{
    public IMapRegionData RegionData { get; set; } = null!;
    public List<MapConditionalCityData> RegionCities { get; set; } = [];
    public MapConditionalCityData? LastRegionCity { get; set; }
    public MapConditionalCityData? NextRegionCity { get; set; }
    public bool HasNewOpenCity { get; set; }
}
