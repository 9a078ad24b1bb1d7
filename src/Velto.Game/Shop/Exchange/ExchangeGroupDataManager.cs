using static Velto.GameState;

namespace Velto;

/// <summary>The counters at which things are exchanged.</summary>
public class ExchangeGroupDataManager : AbsCachedDictionaryDataManager<string, IExchangeGroupData>
{
    public ExchangeGroupDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnExchangeGroupMasterChanged += ClearCachedData;

    protected override Dictionary<string, IExchangeGroupData> LoadData() => GetExchangeGroupMap();

    public Dictionary<string, IExchangeGroupData> GetExchangeGroupMap() =>
        ById<ExchangeGroupMasterResponseData, IExchangeGroupData>(
            Master.exchange_group?.data,
            Converter.ConvertExchangeGroupMasterResponse,
            static group => group.ExchangeGroupId
        );
}
