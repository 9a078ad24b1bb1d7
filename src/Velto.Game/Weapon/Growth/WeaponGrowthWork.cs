using static Velto.GameState;

namespace Velto;

/// <summary>Base of the Works in which the player chooses a weapon and has something done to it.</summary>
public abstract class WeaponGrowthWork<T> : BaseWork
{
    protected List<UserWeaponData> _allWeaponList = [];
    Dictionary<WeaponPosition, List<T>> _weaponPositionMap = [];

    /// <summary>Where the choice of order and elements is kept.</summary>
    protected abstract VeltoMachineStorageKey FilterKey { get; }

    /// <summary>Those of the weapons that can be chosen.</summary>
    protected abstract IEnumerable<T> Candidates(List<IUserWeaponData> weapons);

    public WeaponFilter TargetWeaponFilter { get; set; } = null!;

    /// <summary>What the last success changed, for the animation.</summary>
    public CultivationAnimationData? AnimationData { get; protected set; }

    public List<T> AllWeaponTargetCandidates => At(WeaponPosition.ALL);
    public List<T> AttackWeaponTargetCandidates => At(WeaponPosition.ATTACK);
    public List<T> DefenceWeaponTargetCandidates => At(WeaponPosition.DEFENSE);
    public List<T> AccessoryWeaponTargetCandidates => At(WeaponPosition.ACCESSORY);
    public List<T> BioWeaponTargetCandidates => At(WeaponPosition.BIO);

    protected List<T> At(WeaponPosition position) => _weaponPositionMap.GetValueOrDefault(position) ?? [];

    /// <summary>Whether that list is empty only because the filter hides what could be chosen.</summary>
    public bool IsHidden(WeaponPosition position) =>
        At(position).Count == 0 && Candidates(Works.WeaponCommonWork.GetUserWeaponPositionMap(_allWeaponList)[position]).Any();

    protected void StartVisit()
    {
        TargetWeaponFilter = Works.WeaponCommonWork.LoadFilter(FilterKey);
        _warningList = [];
        ReloadWeaponPositionMap();
        _workStatus = WorkStatus.IDLE;
        _isInit = true;
    }

    public void ReloadWeaponPositionMap()
    {
        _allWeaponList = Works.UserWeaponDataManager.GetAllDataList();
        SortWeaponPositionMap();
    }

    public void SortWeaponPositionMap() =>
        _weaponPositionMap = Works
            .WeaponCommonWork.SortByPosition(_allWeaponList, TargetWeaponFilter)
            .ToDictionary(static place => place.Key, place => Candidates(place.Value).ToList());

    public void ExecuteTargetCandidateSort(List<Attribute> attrList, Sortkey sortKey, SortType sortType)
    {
        TargetWeaponFilter = new()
        {
            Attributes = [.. attrList],
            SortKey = sortKey,
            SortType = sortType,
        };
        VeltoUserDataStorageUtility.SaveStorage(FilterKey, TargetWeaponFilter);
        SortWeaponPositionMap();
    }

    /// <summary>The weapon as the last call has left it.</summary>
    protected UserWeaponData? Reloaded(IUserWeaponData? weapon)
    {
        ReloadWeaponPositionMap();
        return Owned(weapon?.UserWeaponId);
    }

    protected static UserWeaponData? Owned(string? userWeaponId) => Works.UserWeaponDataManager.GetData(userWeaponId);
}
