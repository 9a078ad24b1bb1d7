namespace Velto;

/// <summary>What this machine remembers of the map.</summary>
public class MapStorageData
{
    public long LastAccessDate { get; set; }
    public LastMapData LastMapData { get; set; } = null!;
    public List<string> NewOpenCities { get; set; } = [];
    public List<string> NewOpenRegions { get; set; } = [];
    public List<string> NewOpenWorlds { get; set; } = [];
    public long LastLastestRegionAccessDate { get; set; }
}
