using static Velto.GameState;

namespace Velto;

/// <summary>Takes weapons apart for gold and things.</summary>
public class WeaponDissolveWork : BaseWork
{
    const VeltoMachineStorageKey KEY = VeltoMachineStorageKey.SORT_WEAPON_DISSOLVE;

    public List<UserWeaponData> GetUserWeaponList() => Works.UserWeaponDataManager.GetAllDataList();

    public WeaponFilter CreateSortFilter() => Works.WeaponCommonWork.LoadFilter(KEY);

    public Dictionary<WeaponPosition, List<IUserWeaponData>> SortWeaponList(List<UserWeaponData> allUserWeaponList, WeaponFilter filter)
    {
        VeltoUserDataStorageUtility.SaveStorage(KEY, filter);
        return Works.WeaponCommonWork.SortByPosition(allUserWeaponList, filter);
    }

    public int GetSellPriceTotal(List<IUserWeaponData> weaponList) => weaponList.Sum(weapon => GetSellPrice(weapon.Rarity));

    public int GetSellPrice(Rarity rarity) =>
        rarity switch
        {
            Rarity.N => VeltoCommonSetting.weapon.DISSOLVE_GOLD_PRICE_N,
            Rarity.R => VeltoCommonSetting.weapon.DISSOLVE_GOLD_PRICE_R,
            Rarity.SR => VeltoCommonSetting.weapon.DISSOLVE_GOLD_PRICE_SR,
            Rarity.SSR => VeltoCommonSetting.weapon.DISSOLVE_GOLD_PRICE_SSR,
            _ => 0,
        };

    public void CheckWarningForDissolveWeapon(List<IUserWeaponData> weaponList) =>
        _warningList = Works.WeaponCommonWork.FindWarnings(weaponList, Warning.SELL_CONTAINS_OVER_SR, Warning.SELL_CONTAINS_INSTALLED);

    public List<IReward> GetRewardForSelectWeapons(List<IUserWeaponData> weaponList) =>
        OrganizeRewardList([
            .. weaponList
                .SelectMany(static weapon =>
                    (GameState.Rows.WeaponMasterMap.GetValueOrDefault(weapon.WeaponId)?.dissolve?.rewards ?? []).Select(row =>
                        Works.RewardDataManager.Converter.ConvertDissolveRewardsResponse(row, weapon)
                    )
                )
                .OfType<Reward>(),
        ]);

    /// <summary>Equal rewards as one.</summary>
    public List<IReward> OrganizeRewardList(List<IReward> rewardList)
    {
        var result = new List<IReward>();
        foreach (var reward in rewardList)
            if (!CheckOverlapReward(result, reward))
                result.Add(
                    new Reward(reward) { Quantity = rewardList.Where(each => IsSame(each, reward)).Sum(static each => each.Quantity) }
                );
        return result;
    }

    public bool CheckOverlapReward(List<IReward> resultList, IReward? targetReward) =>
        targetReward is not null && resultList.Exists(reward => IsSame(reward, targetReward));

    static bool IsSame(IReward a, IReward b) =>
        a.RewardType == b.RewardType
        && a.PointType == b.PointType
        && a.Item?.ItemId == b.Item?.ItemId
        && a.Weapon?.WeaponId == b.Weapon?.WeaponId;

    public void ExecuteDissolveContents(
        List<string>? userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (userWeaponIds is not { Count: > 0 })
        {
            Refuse("[WeaponDissolveWork] ExecuteDissolveContents(): userWeaponIds is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteDissolve(userWeaponIds, () => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);
    }
}
