using static Velto.GameState;

namespace Velto;

/// <summary>All draws that exist: price, discounts, limits and extra rewards.</summary>
public class GachaDataManager : AbsCachedDictionaryDataManager<string, IGachaData>
{
    public GachaDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnGachaMasterChanged += ClearCachedData;
        master.OnGachaSetMasterChanged += ClearCachedData;
        master.OnConsumptionSetMasterChanged += ClearCachedData;
        master.OnConditionSetMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IGachaData> LoadData() => GetGachaMap();

    public Dictionary<string, IGachaData> GetGachaMap() =>
        ById<GachaMasterResponseData, IGachaData>(Master.gacha?.data, Converter.ConvertGachaMasterResponse, static gacha => gacha.GachaId);
}
