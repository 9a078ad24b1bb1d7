/*
 * Turns the rows of the NPC master table into a dictionary by Id, which LoadData hands to the
 * cache of the base class and a change of that table clears.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Everybody who appears in stories without ever fighting.</summary>
public class NpcDataManager : AbsCachedDictionaryDataManager<string, INpcData>
{
    public NpcDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnNpcMasterChanged += ClearCachedData;

    protected override Dictionary<string, INpcData> LoadData() => GetNPCMap();

    /// <summary>
    /// Converts the rows again at each call, past the cache.
    /// </summary>
    public Dictionary<string, INpcData> GetNPCMap() =>
        ById<NpcMasterResponseData, INpcData>(Master.npc?.data, Converter.ConvertNpcMasterResponse, static npc => npc.Id);
}
