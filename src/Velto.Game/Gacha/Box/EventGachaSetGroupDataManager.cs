using static Velto.GameState;

namespace Velto;

/// <summary>The event gachas that belong to one event.</summary>
public class EventGachaSetGroupDataManager : AbsCachedDictionaryDataManager<string, IEventGachaSetGroupData>
{
    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        EventGachaPrizeDataManager.OnBoxesChanged(master, ClearCachedData);
        master.OnEventScheduleMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IEventGachaSetGroupData> LoadData() =>
        ById<EventGachaSetGroupMasterResponseData, IEventGachaSetGroupData>(
            Master.event_gacha_set_group?.data,
            row =>
            {
                var schedule = Works.EventScheduleDataManager.GetData(row.event_schedule_id);
                if (schedule is null)
                    Log.Error("ガチャに対応したイベントがありません。EventScheduleId: " + row.event_schedule_id);
                return new EventGachaSetGroupData
                {
                    EventGachaSetGroupId = row.event_gacha_set_group_id,
                    NewsUrl = row.news_url,
                    Description = row.description,
                    Priority = row.order,
                    FeaturedList = [.. (row.features ?? []).Select(ConvertFeaturedResponse).OfType<IGachaSetFeatureData>()],
                    EventScheduleId = row.event_schedule_id,
                    Term = schedule?.ReceiptTerm,
                    EventGachaSets = Sets(row),
                };
            },
            static group => group.EventGachaSetGroupId
        );

    public IGachaSetFeatureData? ConvertFeaturedResponse(EventGachaSetGroupFeaturesMasterResponseData? feature) =>
        Works.GachaSetDataManager.Converter.ConvertGachaSetFeaturedIdsResponse(feature?.As<GachaSetFeaturesMasterResponseData>());

    // A set that can't be drawn has no place in the list.
    static List<IEventGachaSetData> Sets(EventGachaSetGroupMasterResponseData row)
    {
        var sets = new List<IEventGachaSetData>();
        foreach (var entry in row.event_gacha_sets ?? [])
            if (Works.EventGachaSetDataManager.GetData(entry.id) is { GachaSetData: not null } set)
                sets.Add(set);
            else
                Log.Error("eventGachaSetが設定されていません。 gachaSetMaster.id: " + entry.id);
        if (sets.Count == 0)
            Log.Error("gachaSetsが設定されていません。 event_gacha_set_group_id: " + row.event_gacha_set_group_id);
        return [.. sets.OrderByDescending(static set => set.GachaSetData.Priority)];
    }
}
