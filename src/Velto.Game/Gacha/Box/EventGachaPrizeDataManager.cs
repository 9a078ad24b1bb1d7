using static Velto.GameState;

namespace Velto;

/// <summary>What lies in the boxes of event gachas.</summary>
public class EventGachaPrizeDataManager : AbsCachedDictionaryDataManager<string, IEventGachaPrizeData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        OnBoxesChanged(master, ClearCachedData);

    /// <summary>All tables that the boxes of an event are made from.</summary>
    public static void OnBoxesChanged(VeltoMasterDataManager master, Action handler)
    {
        master.OnEventGachaPrizeMasterChanged += handler;
        master.OnEventGachaSetGroupMasterChanged += handler;
        master.OnEventGachaSetMasterChanged += handler;
        master.OnGachaMasterChanged += handler;
        master.OnGachaSetMasterChanged += handler;
    }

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
