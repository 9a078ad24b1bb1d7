using static Velto.GameState;

namespace Velto;

/// <summary>When hunts take place, and how often a day.</summary>
public class HuntOutGameDataManager : AbsCachedDictionaryDataManager<string, IHuntOutGameData>
{
    public HuntOutGameDtoConverter Converter { get; } = new();

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnHuntMatchingRateRewardMasterChanged += ClearCachedData;
        master.OnHuntScheduleMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IHuntOutGameData> LoadData() => GetHuntScheduleMap();

    public Dictionary<string, IHuntOutGameData> GetHuntScheduleMap() =>
        ById(Master.hunt_schedule?.data, Converter.ConvertHuntScheduleMasterResponse, static hunt => hunt.HuntScheduleId);
}
