using static Velto.GameState;

namespace Velto;

/// <summary>The happy box that the player has bought.</summary>
public class UserHappyBoxDataManager : AbsCachedDictionaryDataManager<string, IUserHappyBoxData>
{
    public UserHappyBoxDtoConverter Converter { get; } = new();

    public IUserHappyBoxData? GetUserHappyBoxData() => LoadCachedData()?.Values.FirstOrDefault();

    /// <summary>Who presents the box today. The same player sees the same on the same day.</summary>
    public IHappyBoxCharacterGroupData? GetHappyBoxCharacterData()
    {
        if (GetUserHappyBoxData() is not { HappyBoxCharacterGroupDataList: { Count: > 0 } groups } box)
            return null;
        var candidates = groups.Where(group => group.Day == box.CurrentDay).ToArray();
        if (candidates.Length == 0)
            candidates = [.. groups.Where(static group => group.Day == 0)];
        if (candidates.Length == 0)
            candidates = [.. groups];
        return candidates.Shuffle(new BattleRandom(box.Seed))![(box.CurrentDay + box.Count) % candidates.Length];
    }

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user)
    {
        user.OnUserGetHappyBoxResponseDtoChanged += ClearCachedData;
        master.OnHappyBoxMasterChanged += ClearCachedData;
    }

    protected override Dictionary<string, IUserHappyBoxData> LoadData() =>
        ById(User.userGetHappyBox?.list, Converter.ConvertUserHappyBoxResponse, static box => box.HappyBoxId);
}
