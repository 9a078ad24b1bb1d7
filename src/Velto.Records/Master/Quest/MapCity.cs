namespace Velto;

[ApiRecord]
public sealed partial class MapCityMasterResponseDto
{
    public MapCityMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class MapCityMasterResponseData
{
    public string map_city_id;
    public string map_region_id;
    public string asset_id;
    public string name;
    public string description;
    public string condition_set_id;
    public MapCityPositionMasterResponseData position;
    public int order;
    public string icon_id;
    public MapCityIconSizeMasterResponseData icon_size;
}

[ApiRecord]
public sealed partial class MapCityPositionMasterResponseData
{
    public int x;
    public int y;
}

[ApiRecord]
public sealed partial class MapCityIconSizeMasterResponseData
{
    public int height;
    public int width;
}
