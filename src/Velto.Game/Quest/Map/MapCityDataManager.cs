using static Velto.GameState;

namespace Velto;

/// <summary>The cities of the map, where quests wait.</summary>
public class MapCityDataManager : AbsCachedDictionaryDataManager<string, IMapCityData>
{
    ILookup<string, IMapCityData>? _ofRegion;

    public MapDtoConverter Converter { get; } = new();

    /// <summary>Null when there are none.</summary>
    public List<IMapCityData>? GetCitiesByRegionId(string? regionId)
    {
        LoadCachedData();
        return regionId is not null && _ofRegion!.Contains(regionId) ? [.. _ofRegion[regionId]] : null;
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMapCityMasterChanged += ClearCachedData;

    protected override Dictionary<string, IMapCityData> LoadData() => GetMapCityDataMap();

    public Dictionary<string, IMapCityData> GetMapCityDataMap()
    {
        var cities = ById<MapCityMasterResponseData, IMapCityData>(
            Master.map_city?.data,
            Converter.ConvertMapCityMasterResponse,
            static city => city.MapCityId
        );
        _ofRegion = cities.Values.Where(static city => !string.IsNullOrEmpty(city.MapRegionId)).ToLookup(static city => city.MapRegionId);
        return cities;
    }
}
