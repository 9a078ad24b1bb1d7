namespace Velto;

[ApiRecord]
public sealed partial class MapWorldMasterResponseDto
{
    public MapWorldMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class MapWorldMasterResponseData
{
    public string map_world_id;
    public string asset_id;
    public string name;
    public string description;
    public string condition_set_id;
}
