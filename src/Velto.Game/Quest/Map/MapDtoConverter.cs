namespace Velto;

/// <summary>Makes the places of the map of the server's records.</summary>
public class MapDtoConverter
{
    public MapCityData? ConvertMapCityMasterResponse(MapCityMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                MapCityId = row.map_city_id,
                MapRegionId = row.map_region_id,
                AssetId = row.asset_id,
                Name = row.name,
                Description = row.description,
                ConditionSetId = row.condition_set_id,
                Order = row.order,
                IconId = row.icon_id,
                Position = row.position is { } position ? new(position.x, position.y) : default,
                IconSize = row.icon_size is { } size ? new(size.width, size.height) : default,
            };

    public MapRegionData? ConvertMapRegionMasterResponse(MapRegionMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                MapRegionId = row.map_region_id,
                MapWorldId = row.map_world_id,
                AssetId = row.asset_id,
                Name = row.name,
                Description = row.description,
                ConditionSetId = row.condition_set_id,
                Order = row.order,
                Position = row.position is { } position ? new(position.x, position.y) : default,
            };

    public MapWorldData? ConvertMapWorldMasterResponse(MapWorldMasterResponseData? row) =>
        row is null
            ? null
            : new()
            {
                MapWorldId = row.map_world_id,
                AssetId = row.asset_id,
                Name = row.name,
                Description = row.description,
                ConditionSetId = row.condition_set_id,
            };
}
