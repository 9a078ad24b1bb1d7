using static Velto.GameState;

namespace Velto;

/// <summary>Draws that are offered on one page, with what can be won there.</summary>
public class GachaSetDataManager : AbsCachedDictionaryDataManager<string, IGachaSetData>
{
    public GachaSetDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnGachaSetMasterChanged += ClearCachedData;
        master.OnGachaMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IGachaSetData> LoadData() => GetGachaSetMap();

    public Dictionary<string, IGachaSetData> GetGachaSetMap() =>
        ById<GachaSetMasterResponseData, IGachaSetData>(
            Master.gacha_set?.data,
            Converter.ConvertGachaSetMasterResponse,
            static set => set.GachaSetId
        );
}
