using static Velto.GameState;

namespace Velto;

/// <summary>Breaks a weapon's limit with further copies of it.</summary>
public class WeaponLimitbreakWork : WeaponGrowthWork<IUserWeaponData>
{
    static int Highest => VeltoCommonSetting.weapon.MAX_LIMIT_BREAK;

    protected override VeltoMachineStorageKey FilterKey => VeltoMachineStorageKey.SORT_WEAPON_LIMITBREAK;

    public IUserWeaponData? TargetWeapon { get; private set; }

    /// <summary>The weapon as it would be.</summary>
    public IUserWeaponData? ExpectedWeaponData { get; private set; }
    public List<IUserWeaponData> MaterialWeaponList { get; } = [];
    public List<IUserWeaponData> MaterialCandidateWeaponList { get; private set; } = [];
    public int UseGold { get; private set; }
    public WeaponFilter MaterialWeaponFilter { get; set; } = null!;

    protected override IEnumerable<IUserWeaponData> Candidates(List<IUserWeaponData> weapons) => GetEnableLimitBreakWeaponList(weapons);

    /// <summary>Only those of which there are two.</summary>
    public List<IUserWeaponData> GetEnableLimitBreakWeaponList(List<IUserWeaponData> weaponList)
    {
        var open = weaponList.FindAll(static weapon => weapon.LimitBreak < Highest);
        var copies = open.ToLookup(static weapon => weapon.WeaponId);
        return open.FindAll(weapon => copies[weapon.WeaponId].Skip(1).Any());
    }

    public void Init(string? targetUserWeaponId)
    {
        MaterialWeaponFilter = Works.WeaponCommonWork.LoadFilter(VeltoMachineStorageKey.SORT_WEAPON_LIMITBREAK_MATERIAL);
        StartVisit();
        SetTargetWeapon(targetUserWeaponId);
    }

    public void SetTargetWeapon(string? targetUserWeaponId)
    {
        TargetWeapon = Owned(targetUserWeaponId);
        MaterialWeaponList.Clear();
        MaterialCandidateWeaponList = CreateMaterialCandidateWeaponList();
        Recalculate();
    }

    public List<IUserWeaponData> CreateMaterialCandidateWeaponList() =>
        TargetWeapon is not { } target
            ? []
            : Utility.SortWeaponList(
                GetSameWeaponList(_allWeaponList, target),
                MaterialWeaponFilter.Attributes,
                MaterialWeaponFilter.SortKey,
                MaterialWeaponFilter.SortType,
                SkillCategory.NONE
            );

    public List<UserWeaponData> GetSameWeaponList(List<UserWeaponData> weaponList, IUserWeaponData limitbreakTargetWeapon) =>
        weaponList.FindAll(weapon => IsCopy(weapon, limitbreakTargetWeapon));

    static bool IsCopy(IUserWeaponData weapon, IUserWeaponData target) =>
        weapon.WeaponId == target.WeaponId && weapon.UserWeaponId != target.UserWeaponId;

    public void ExecuteMaterialCandidateSort(List<Attribute> attrList, Sortkey sortKey, SortType sortType)
    {
        MaterialWeaponFilter = new()
        {
            Attributes = [.. attrList],
            SortKey = sortKey,
            SortType = sortType,
        };
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_WEAPON_LIMITBREAK_MATERIAL, MaterialWeaponFilter);
        MaterialCandidateWeaponList = CreateMaterialCandidateWeaponList();
    }

    /// <summary>Locked copies stay out, and more than can be used.</summary>
    public void AddMaterialWeaponList(string userWeaponId)
    {
        if (
            TargetWeapon is { } target
            && Owned(userWeaponId) is { IsLock: false } weapon
            && IsCopy(weapon, target)
            && target.LimitBreak + MaterialWeaponList.Count < Highest
            && !MaterialWeaponList.Exists(material => material.UserWeaponId == userWeaponId)
        )
            MaterialWeaponList.Add(weapon);
        Recalculate();
    }

    public void DelMaterialWeaponList(string userWeaponId)
    {
        MaterialWeaponList.RemoveAll(material => material.UserWeaponId == userWeaponId);
        Recalculate();
    }

    void Recalculate()
    {
        ExpectedWeaponData = GetExpectedWeaponData();
        UseGold = CalcUseGold();
        CheckMaterialWarning();
    }

    public void CheckMaterialWarning() =>
        _warningList = Works.WeaponCommonWork.FindWarnings(
            MaterialWeaponList,
            Warning.MATERIAL_SKILL_LEVEL_IS_HIGH,
            Warning.MATERIAL_CONTAINS_LIMIT_BREAK,
            Warning.MATERIAL_CONTAINS_INSTALLED
        );

    public IUserWeaponData? GetExpectedWeaponData()
    {
        if (TargetWeapon is not { } target)
            return null;
        var limitBreak = target.LimitBreak + MaterialWeaponList.Count;
        return new UserWeaponData(target)
        {
            LimitBreak = limitBreak,
            MaxLevel = ExpTableUtils.GetWeaponMaxLevel(target.Rarity, limitBreak, target.Liberation),
        };
    }

    public int CalcUseGold() =>
        TargetWeapon is not { } target
            ? 0
            : (
                target.Rarity switch
                {
                    Rarity.N => VeltoCommonSetting.weapon.LIMIT_BREAK_GOLD_COST_N,
                    Rarity.R => VeltoCommonSetting.weapon.LIMIT_BREAK_GOLD_COST_R,
                    Rarity.SR => VeltoCommonSetting.weapon.LIMIT_BREAK_GOLD_COST_SR,
                    Rarity.SSR => VeltoCommonSetting.weapon.LIMIT_BREAK_GOLD_COST_SSR,
                    _ => [],
                }
            )
                .Skip(target.LimitBreak)
                .Take(MaterialWeaponList.Count)
                .Sum();

    public void Execute(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        if (TargetWeapon is null)
        {
            Refuse("target weapon is null", onFail);
            return;
        }
        Calls.WeaponUserApiConnection.ExecuteLimitBreak(
            TargetWeapon,
            MaterialWeaponList,
            () => ExecuteAfterTask(onSuccess),
            Begin(onFail),
            onMissionComplete
        );
    }

    public void ExecuteAfterTask(Action? onSuccess) =>
        Finish(
            () =>
            {
                var after = GetBaseWeaponDataAfterAPI();
                AnimationData = new()
                {
                    baseWeapon = TargetWeapon!,
                    beforeWeaponData = TargetWeapon!,
                    afterWeaponData = after,
                    materialWeapons = [.. MaterialWeaponList],
                    materialItems = [],
                };
                var canGoOn = after is not null && after.LimitBreak < Highest && GetSameWeaponList(_allWeaponList, after).Count > 0;
                SetTargetWeapon(canGoOn ? after!.UserWeaponId : null);
            },
            onSuccess
        );

    public IUserWeaponData? GetBaseWeaponDataAfterAPI() => Reloaded(TargetWeapon);
}
