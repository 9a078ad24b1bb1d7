using static Velto.GameState;

namespace Velto;

/// <summary>Sells weapons for gold.</summary>
public class WeaponSellWork : WeaponGrowthWork<IUserWeaponData>
{
    WeaponPosition _targetPosition;

    protected override VeltoMachineStorageKey FilterKey => VeltoMachineStorageKey.SORT_WEAPON_SELL;

    public List<IUserWeaponData> SellWeaponList { get; } = [];
    public List<IUserWeaponData> TargetCandidateWeaponList => At(_targetPosition);
    public int VirtualSellingPrice => GetSellPriceTotal(SellWeaponList);

    protected override IEnumerable<IUserWeaponData> Candidates(List<IUserWeaponData> weapons) => weapons;

    public void Init()
    {
        _targetPosition = WeaponPosition.ALL;
        SellWeaponList.Clear();
        StartVisit();
    }

    public void ExecuteTargetCandidateWeaponSort(List<Attribute> attrList, Sortkey sortKey, SortType sortType) =>
        ExecuteTargetCandidateSort(attrList, sortKey, sortType);

    public void SetTargetWeaponPositionTag(WeaponPosition position) => _targetPosition = position;

    /// <summary>Locked weapons stay out.</summary>
    public void SetSellWeaponList(string userWeaponId)
    {
        if (Owned(userWeaponId) is { IsLock: false } weapon && !SellWeaponList.Exists(sold => sold.UserWeaponId == userWeaponId))
            SellWeaponList.Add(weapon);
        CheckMaterialWarning();
    }

    public void RemoveSellWeaponList(string userWeaponId)
    {
        SellWeaponList.RemoveAll(weapon => weapon.UserWeaponId == userWeaponId);
        CheckMaterialWarning();
    }

    public void ClearSellWeaponList()
    {
        SellWeaponList.Clear();
        CheckMaterialWarning();
    }

    public void CheckMaterialWarning() =>
        _warningList = Works.WeaponCommonWork.FindWarnings(SellWeaponList, Warning.SELL_CONTAINS_OVER_SR, Warning.SELL_CONTAINS_INSTALLED);

    public int GetSellPriceTotal(List<IUserWeaponData> weaponList) => weaponList.Sum(weapon => GetSellPrice(weapon.Rarity));

    public int GetSellPrice(Rarity rarity) =>
        rarity switch
        {
            Rarity.N => 50,
            Rarity.R => 500,
            Rarity.SR => 1500,
            Rarity.SSR => 5000,
            _ => 0,
        };

    public void Execute(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (SellWeaponList.Count == 0)
        {
            Refuse("nothing to sell", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteSell(SellWeaponList, () => ExecuteAfterTask(onSuccess), Begin(onFail), onMissionComplete);
    }

    public void ExecuteAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                ReloadWeaponPositionMap();
                ClearSellWeaponList();
            },
            onSuccess
        );
}
