using static Velto.GameState;

namespace Velto;

/// <summary>The worlds of the map, each with its regions.</summary>
public class MapWorldDataManager : AbsCachedDictionaryDataManager<string, IMapWorldData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMapWorldMasterChanged += ClearCachedData;

    protected override Dictionary<string, IMapWorldData> LoadData() =>
        ById<MapWorldMasterResponseData, IMapWorldData>(
            Master.map_world?.data,
            static row => new MapWorldData
            {
                MapWorldId = row.map_world_id,
                AssetId = row.asset_id,
                Name = row.name,
                Description = row.description,
                ConditionSetId = row.condition_set_id,
            },
            static world => world.MapWorldId
        );
}
