using static Velto.GameState;

namespace Velto;

/// <summary>The counters at which things are exchanged.</summary>
public class ExchangeGroupDataManager : AbsCachedDictionaryDataManager<string, IExchangeGroupData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnExchangeGroupMasterChanged += ClearCachedData;

    protected override Dictionary<string, IExchangeGroupData> LoadData() =>
        ById<ExchangeGroupMasterResponseData, IExchangeGroupData>(
            Master.exchange_group?.data,
            static row => new ExchangeGroupData
            {
                ExchangeGroupId = row.exchange_group_id,
                Title = row.title,
                Order = row.order,
                EventScheduleId = row.event_schedule_id,
                AssetId = row.asset_id,
                Exchanges = [.. row.flattened_exchange_ids ?? []],
                Term = row.term is { } term ? Term(term.start, term.end) : null,
            },
            static group => group.ExchangeGroupId
        );
}
