using static Velto.GameState;

namespace Velto;

/// <summary>Feeds weapons and items to a weapon, so that it and its skills rise.</summary>
/// <remarks>What a choice would bring is in a further file.</remarks>
public partial class WeaponEnhanceWork : WeaponGrowthWork<WeaponEnhanceBaseWeaponData>
{
    readonly Dictionary<string, IUserItemData> _materialItemListMap = [];
    List<IUserItemData> _materialCandidateItemList = [];

    protected override VeltoUserDataStorageKey FilterKey => VeltoUserDataStorageKey.SORT_WEAPON_ENHANCE;

    public WeaponEnhanceBaseWeaponData? TargetWeapon { get; private set; }
    public WeaponMaterialFilter MaterialWeaponFilter { get; set; } = null!;
    IUserWeaponData? Target => TargetWeapon?.WeaponData;

    /// <summary>Chosen, in the order of the choice.</summary>
    public List<WeaponEnhanceMaterialWeaponData> MaterialWeaponList { get; } = [];
    public List<IUserItemData> MaterialItemList => [.. _materialItemListMap.Values];
    public List<IUserItemData> MaterialCandidateItemList => [.. _materialCandidateItemList.OrderByDescending(static item => item.Order)];
    public List<WeaponEnhanceMaterialWeaponData> MaterialCandidateWeaponList { get; private set; } = [];
    public List<IUserWeaponData> AllMaterialWeaponList => [.. _allWeaponList.Where(weapon => weapon.UserWeaponId != Target?.UserWeaponId)];

    /// <summary>Items that raise a skill of the weapon.</summary>
    public List<IUserItemData> SkillUpMaterialCandidate =>
        Target is null
            ? []
            :
            [
                .. Works
                    .UserItemDataManager.GetSkillUpMaterialList()
                    .Where(IsVisibleSkillUpMaterial)
                    .OrderBy(static item => item.Order)
                    .ThenBy(static item => item.SkillUpType),
            ];

    /// <summary>The weapon as it would be.</summary>
    public AddParamWeaponData AddVirtualParamWeaponData { get; private set; } = new();

    /// <summary>Percent.</summary>
    public int AutoSkillUpProbability => GetSkillUpProbability();

    protected override IEnumerable<WeaponEnhanceBaseWeaponData> Candidates(List<IUserWeaponData> weapons) =>
        weapons.Where(weapon => !IsUpperLimitOfEnhance(weapon)).Select(static weapon => new WeaponEnhanceBaseWeaponData(weapon));

    public void Init(string? targetUserWeaponId)
    {
        MaterialWeaponFilter =
            VeltoUserDataStorageUtility.GetStorage<WeaponMaterialFilter>(VeltoUserDataStorageKey.SORT_WEAPON_ENHANCE_MATERIAL)
            ?? new()
            {
                Attributes = [Attribute.FIRE, Attribute.WIND, Attribute.WATER, Attribute.EARTH, Attribute.LIGHT, Attribute.DARK],
                SameSkills = [],
                SortKey = Sortkey.LEVEL,
                SortType = SortType.DESC,
            };
        StartVisit();
        SetTargetWeapon(targetUserWeaponId);
    }

    // ---- choice

    public void SetTargetWeapon(string? targetUserWeaponId)
    {
        TargetWeapon = Owned(targetUserWeaponId) is { } weapon ? new(weapon) : null;
        ClearMaterials();
        if (Target is null)
            return;
        Recalculate();
        BuildMaterialCandidates();
        _materialCandidateItemList = Target.Level == Target.MaxLevel ? [] : Works.UserItemDataManager.GetEnhanceItemList();
    }

    void ClearMaterials()
    {
        MaterialWeaponList.Clear();
        _materialItemListMap.Clear();
        // The popup that chooses an amount writes it on the player's own records.
        foreach (var item in Works.UserItemDataManager.GetEnhanceItemList().OfType<UserItemData>())
            item.UseQuantity = 0;
        _warningList = [];
        AddVirtualParamWeaponData = new();
    }

    public void ExecuteMaterialCandidateWeaponSort(
        List<Attribute> attrList,
        List<WeaponMaterialSkillRefineType> sameSkillRefineList,
        Sortkey sortKey,
        SortType sortType
    )
    {
        MaterialWeaponFilter = new()
        {
            Attributes = attrList,
            SameSkills = sameSkillRefineList,
            SortKey = sortKey,
            SortType = sortType,
        };
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.SORT_WEAPON_ENHANCE_MATERIAL, MaterialWeaponFilter);
        BuildMaterialCandidates();
    }

    void BuildMaterialCandidates()
    {
        var weapons = Words
            .NarrowingAttribute(_allWeaponList, MaterialWeaponFilter.Attributes)
            .FindAll(weapon => weapon.UserWeaponId != Target?.UserWeaponId);
        if (MaterialWeaponFilter.SameSkills is { Count: > 0 })
            weapons.RemoveAll(weapon => !HasPassiveSkillOfTarget(weapon));
        // A weapon at its highest level only gains by its skills.
        if (Target is { } target && target.Level == target.MaxLevel)
            weapons.RemoveAll(weapon => !IsEnableSkillUP(weapon));
        MaterialCandidateWeaponList = Words.Sort(weapons, MaterialWeaponFilter.SortKey, MaterialWeaponFilter.SortType).ConvertAll(Material);
    }

    bool HasPassiveSkillOfTarget(IUserWeaponData weapon) =>
        Target?.PassiveSkill is { SkillId: var id }
        && (
            weapon.PassiveSkill?.SkillId == id
            || (weapon.ChainSkillList ?? []).Concat(weapon.ChargeSkillList ?? []).Any(skill => skill.SkillId == id)
        );

    WeaponEnhanceMaterialWeaponData Material(IUserWeaponData weapon) => new(weapon, IsEnableSkillUP(weapon));

    /// <summary>Locked weapons stay out.</summary>
    public void AddMaterialWeaponList(string userWeaponId)
    {
        if (
            Owned(userWeaponId) is { IsLock: false } weapon
            && userWeaponId != Target?.UserWeaponId
            && !MaterialWeaponList.Exists(material => material.WeaponData.UserWeaponId == userWeaponId)
        )
            MaterialWeaponList.Add(Material(weapon));
        Recalculate();
    }

    public void DelMaterialWeaponList(string userWeaponId)
    {
        MaterialWeaponList.RemoveAll(material => material.WeaponData.UserWeaponId == userWeaponId);
        Recalculate();
    }

    /// <param name="count">0 takes the item out again.</param>
    public void UpdateMaterialItemList(string itemId, int count)
    {
        if (count == 0)
            _materialItemListMap.Remove(itemId);
        else if (Works.UserItemDataManager.GetData(itemId) is { } item && item.Quantity >= count)
            _materialItemListMap[itemId] = new UserItemData(item) { UseQuantity = count };
        Recalculate();
    }

    void Recalculate()
    {
        AddVirtualParamWeaponData = Target is { } target
            ? CalcExpWeaponData(target, GetEnhanseExpTotal(target, MaterialWeaponList, _materialItemListMap))
            : new();
        _warningList = Works.WeaponCommonWork.FindWarnings(
            MaterialWeaponList.Select(static material => material.WeaponData),
            Warning.MATERIAL_SKILL_LEVEL_IS_HIGH,
            Warning.MATERIAL_CONTAINS_OVER_SR,
            Warning.MATERIAL_CONTAINS_LIMIT_BREAK,
            Warning.MATERIAL_CONTAINS_INSTALLED
        );
    }

    // ---- the call

    public void Execute(
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    )
    {
        if (Target is not { } before || MaterialWeaponList.Count == 0 && _materialItemListMap.Count == 0)
        {
            Refuse("target weapon or material is missing", onFail);
            return;
        }
        var items = MaterialItemList;
        var (succeeded, failed) = Execute(null, onSuccess, onFail);
        Calls.WeaponUserApiConnection.ExecuteEnhance(
            before,
            MaterialWeaponList,
            items.FindAll(static item => item.Type == ItemType.ENHANCE),
            items.FindAll(static item => item.Type == ItemType.SKILLUP),
            (isGreatSuccess, upActiveSkills, upAutoSkill) =>
            {
                ReloadWeaponPositionMap();
                var after = Owned(before.UserWeaponId);
                AnimationData = new()
                {
                    baseWeapon = before,
                    beforeWeaponData = before,
                    afterWeaponData = after,
                    materialItems = items,
                    materialWeapons = [.. MaterialWeaponList.Select(static material => material.WeaponData)],
                    bigSuccess = isGreatSuccess,
                    skillUp = upActiveSkills.Count > 0 || upAutoSkill is not null,
                    skillUpEnable = AddVirtualParamWeaponData.ChangeSkillList is { Count: > 0 },
                    upActiveSkills = upActiveSkills,
                    upAutoSkill = upAutoSkill,
                    beforeEvolvePoint = SkillTreeNodeUtils.GetOwnSkillTreePoint(before.Rarity, before.Level, before.SkillTreeIds),
                    afterEvolvePoint = after is null
                        ? 0
                        : SkillTreeNodeUtils.GetOwnSkillTreePoint(after.Rarity, after.Level, after.SkillTreeIds),
                };
                TargetWeapon = after is null || IsUpperLimitOfEnhance(after) ? null : new(after);
                ClearMaterials();
                succeeded();
            },
            failed,
            onMissionComplete,
            progress
        );
    }
}
