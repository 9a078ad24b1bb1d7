using static Velto.GameState;

namespace Velto;

/// <summary>Takes weapons apart for gold and things.</summary>
public class WeaponDissolveWork : BaseWork
{
    const VeltoUserDataStorageKey KEY = VeltoUserDataStorageKey.SORT_WEAPON_DISSOLVE;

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

    /// <summary>Equal rewards as one.</summary>
    public List<IReward> GetRewardForSelectWeapons(List<IUserWeaponData> weaponList) =>
        [
            .. weaponList
                .SelectMany(static weapon =>
                    (GameState.Rows.WeaponMasterMap.GetValueOrDefault(weapon.WeaponId)?.dissolve?.rewards ?? []).Select(row =>
                        Works.RewardDataManager.Converter.ConvertDissolveRewardsResponse(row, weapon)
                    )
                )
                .OfType<Reward>()
                .GroupBy(static reward => (reward.RewardType, reward.PointType, reward.Item?.ItemId, reward.Weapon?.WeaponId))
                .Select(static same => new Reward(same.First()) { Quantity = same.Sum(static reward => reward.Quantity) }),
        ];

    public void ExecuteDissolveContents(
        List<string>? userWeaponIds,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        if (userWeaponIds is not { Count: > 0 })
        {
            Refuse("userWeaponIds is null", onFail);
            return;
        }
        var (succeeded, failed) = Execute(null, onSuccess, onFail);
        Calls.WeaponUserApiConnection.ExecuteDissolve(userWeaponIds, succeeded, failed, onMissionComplete);
    }
}
