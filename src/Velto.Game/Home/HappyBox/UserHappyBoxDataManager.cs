using System.Text.Json;
using static Velto.GameState;

namespace Velto;

/// <summary>The happy box that the player has bought.</summary>
public class UserHappyBoxDataManager : AbsCachedDictionaryDataManager<string, IUserHappyBoxData>
{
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
        ById<UserGetHappyBoxListResponseData, IUserHappyBoxData>(User.userGetHappyBox?.list, Convert, static box => box.HappyBoxId);

    static UserHappyBoxData? Convert(UserGetHappyBoxListResponseData row)
    {
        if (Works.HappyBoxDataManager.GetData(row.happy_box_id) is not { } box)
            return null;
        var start = DateUtils.ToDateTime(row.time?.start ?? 0, isLocalize: false);
        return new(box)
        {
            LastReceivedDate = DateUtils.ToDateTime(row.time?.update ?? 0, isLocalize: false),
            CurrentDay = row.day,
            TermDate = new TermData(start, HappyBoxUtils.GetNextSwitchTime(start).AddDays(box.ReceiptLimitDay.Days - 1)),
            Count = row.count,
            Seed = Works.UserProfileDataManager.GetMyProfile()?.SearchUserId ?? 0,
        };
    }
}
