using static Velto.GameState;

namespace Velto;

/// <summary>Gachas of events: boxes that become emptier with every draw.</summary>
public class EventGachaSetDataManager : AbsCachedDictionaryDataManager<string, IEventGachaSetData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        EventGachaPrizeDataManager.OnBoxesChanged(master, ClearCachedData);

    protected override Dictionary<string, IEventGachaSetData> LoadData() =>
        ById<EventGachaSetMasterResponseData, IEventGachaSetData>(
            Master.event_gacha_set?.data,
            static row => new EventGachaSetData
            {
                EventGachaSetId = row.event_gacha_set_id,
                GachaSetData = Works.GachaSetDataManager.GetData(row.gacha_set_id)!,
                Boxes =
                [
                    .. (row.prizes ?? []).Select(static box =>
                        (box.event_gacha_prize_ids ?? []).Select(static id => Works.EventGachaPrizeGroupDataManager.GetData(id)!).ToList()
                    ),
                ],
            },
            static set => set.EventGachaSetId
        );
}
