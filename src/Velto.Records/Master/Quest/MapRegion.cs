namespace Velto;

[ApiRecord]
public sealed partial class MapRegionMasterResponseDto
{
    public MapRegionMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class MapRegionMasterResponseData
{
    public string map_region_id;
    public string map_world_id;
    public string asset_id;
    public string name;
    public string description;
    public string condition_set_id;
    public MapRegionPositionMasterResponseData position;
    public int order;
}

[ApiRecord]
public sealed partial class MapRegionPositionMasterResponseData
{
    public int x;
    public int y;
}
