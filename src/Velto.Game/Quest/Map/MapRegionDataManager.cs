using static Velto.GameState;

namespace Velto;

/// <summary>The regions of the map, each with its cities.</summary>
public class MapRegionDataManager : AbsCachedDictionaryDataManager<string, IMapRegionData>
{
    ILookup<string, IMapRegionData>? _ofWorld;

    public MapDtoConverter Converter { get; } = new();

    /// <summary>Null when there are none.</summary>
    public List<IMapRegionData>? GetRegionsByWorldId(string? worldId)
    {
        LoadCachedData();
        return worldId is not null && _ofWorld!.Contains(worldId) ? [.. _ofWorld[worldId]] : null;
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMapRegionMasterChanged += ClearCachedData;

    protected override Dictionary<string, IMapRegionData> LoadData() => GetMapRegionDataMap();

    public Dictionary<string, IMapRegionData> GetMapRegionDataMap()
    {
        var regions = ById<MapRegionMasterResponseData, IMapRegionData>(
            Master.map_region?.data,
            Converter.ConvertMapRegionMasterResponse,
            static region => region.MapRegionId
        );
        _ofWorld = regions
            .Values.Where(static region => !string.IsNullOrEmpty(region.MapWorldId))
            .ToLookup(static region => region.MapWorldId);
        return regions;
    }
}
