using static Velto.GameState;

namespace Velto;

/// <summary>What lies in the boxes of event gachas.</summary>
public class EventGachaPrizeDataManager : AbsCachedDictionaryDataManager<string, IEventGachaPrizeData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        master.OnEventGachaPrizeMasterChanged += ClearCachedData;

    protected override Dictionary<string, IEventGachaPrizeData> LoadData() =>
        ById<EventGachaPrizeMasterResponseData, IEventGachaPrizeData>(
            Master.event_gacha_prize?.data,
            static row => new EventGachaPrizeData
            {
                id = row.event_gacha_prize_id,
                Reward = Works.RewardDataManager.Converter.ConvertEventGachaRewardsResponse(row.rewards?.FirstOrDefault()),
                IsResetTarget = row.is_reset,
                Total = row.quantity,
            },
            static prize => prize.id
        );
}
