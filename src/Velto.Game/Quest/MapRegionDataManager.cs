using static Velto.GameState;

namespace Velto;

/// <summary>The regions of the map, each with its cities.</summary>
public class MapRegionDataManager : AbsCachedDictionaryDataManager<string, IMapRegionData>
{
    ILookup<string, IMapRegionData>? _ofWorld;

    /// <summary>Null when there are none.</summary>
    public List<IMapRegionData>? GetRegionsByWorldId(string? worldId)
    {
        LoadCachedData();
        return worldId is not null && _ofWorld!.Contains(worldId) ? [.. _ofWorld[worldId]] : null;
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMapRegionMasterChanged += ClearCachedData;

    protected override Dictionary<string, IMapRegionData> LoadData()
    {
        var regions = ById<MapRegionMasterResponseData, IMapRegionData>(
            Master.map_region?.data,
            static row => new MapRegionData
            {
                MapRegionId = row.map_region_id,
                MapWorldId = row.map_world_id,
                AssetId = row.asset_id,
                Name = row.name,
                Description = row.description,
                ConditionSetId = row.condition_set_id,
                Order = row.order,
                Position = row.position is { } position ? new(position.x, position.y) : default,
            },
            static region => region.MapRegionId
        );
        _ofWorld = regions
            .Values.Where(static region => !string.IsNullOrEmpty(region.MapWorldId))
            .ToLookup(static region => region.MapWorldId);
        return regions;
    }
}
