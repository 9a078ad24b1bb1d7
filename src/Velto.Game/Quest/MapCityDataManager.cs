using static Velto.GameState;

namespace Velto;

/// <summary>The cities of the map, where quests wait.</summary>
public class MapCityDataManager : AbsCachedDictionaryDataManager<string, IMapCityData>
{
    ILookup<string, IMapCityData>? _ofRegion;

    /// <summary>Null when there are none.</summary>
    public List<IMapCityData>? GetCitiesByRegionId(string? regionId)
    {
        LoadCachedData();
        return regionId is not null && _ofRegion!.Contains(regionId) ? [.. _ofRegion[regionId]] : null;
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMapCityMasterChanged += ClearCachedData;

    protected override Dictionary<string, IMapCityData> LoadData()
    {
        var cities = ById<MapCityMasterResponseData, IMapCityData>(
            Master.map_city?.data,
            static row => new MapCityData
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
            },
            static city => city.MapCityId
        );
        _ofRegion = cities.Values.Where(static city => !string.IsNullOrEmpty(city.MapRegionId)).ToLookup(static city => city.MapRegionId);
        return cities;
    }
}
