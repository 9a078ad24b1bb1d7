using static Velto.GameState;

namespace Velto;

/// <summary>How well the player does in each hunt.</summary>
public class UserHuntOutGameDataManager : AbsCachedDictionaryDataManager<string, IUserHuntOutGameData>
{
    public UserHuntOutGameDtoConverter Converter { get; } = new();

    /// <summary>Who hasn't hunted yet begins with the lowest grade.</summary>
    public IUserHuntOutGameData? GetUserHuntOutGameData(string? huntId, string? eventID)
    {
        if (string.IsNullOrEmpty(huntId))
            return null;
        if (GetData(huntId) is { } standing)
            return standing;
        if (Works.HuntOutGameDataManager.GetData(huntId) is not { } hunt)
            Log.Error("[UserHuntOutGameDataManager] HuntOutGameData is null");
        else if (Works.EventScheduleDataManager.GetData(eventID) is not { } schedule)
            Log.Error("[UserHuntOutGameDataManager] eventData is null");
        else
            return UserHuntOutGameDtoConverter.Standing(hunt, schedule, rate: 0);
        return null;
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        master.OnHuntMatchingRateRewardMasterChanged += ClearCachedData;
        master.OnHuntScheduleMasterChanged += ClearCachedData;
        master.OnEventScheduleMasterChanged += ClearCachedData;
        user.OnUserGetHuntMatchingRateResponseDtoChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserHuntOutGameData> LoadData() => GetUserHuntOutGameDataMap();

    public Dictionary<string, IUserHuntOutGameData> GetUserHuntOutGameDataMap() =>
        ById(
            User.userGetHuntMatchingRate?.list,
            Converter.ConvertUserGetHuntMatchingRateListResponse,
            static standing => standing.HuntScheduleId
        );
}
