namespace Velto;

/// <summary>A world as the map shows it.</summary>
public class MapWorldDisplayData
{
    public IMapWorldData WorldData { get; set; } = null!;
    public List<MapConditionalRegionData> WorldRegions { get; set; } = [];
    public MapConditionalRegionData? NextWorldRegion { get; set; }
}
