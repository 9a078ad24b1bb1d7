using static Velto.GameState;

namespace Velto;

/// <summary>The worlds of the map, each with its regions.</summary>
public class MapWorldDataManager : AbsCachedDictionaryDataManager<string, IMapWorldData>
{
    public MapDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnMapWorldMasterChanged += ClearCachedData;

    protected override Dictionary<string, IMapWorldData> LoadData() => GetMapRegionDataMap();

    /// <summary>The worlds; the name is that of the level below.</summary>
    public Dictionary<string, IMapWorldData> GetMapRegionDataMap() =>
        ById<MapWorldMasterResponseData, IMapWorldData>(
            Master.map_world?.data,
            Converter.ConvertMapWorldMasterResponse,
            static world => world.MapWorldId
        );
}
