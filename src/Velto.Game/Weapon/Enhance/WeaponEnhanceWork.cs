/*
 * Keeps one weapon that is to rise, the weapons and items chosen to feed it, and a preview of the
 * outcome. Init loads the material filter and sets the target; SetTargetWeapon drops the old
 * choice and builds new candidates. Each change to the choice ends in Recalculate, which renews
 * the preview and the warnings together. Execute sends the choice, and ExecuteAfterTask then
 * records what the animation needs, picks the next target and resets the rest, in that order.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>Feeds weapons and items to a weapon, so that it and its skills rise.</summary>
/// <remarks>What a choice would bring is in a further file.</remarks>
public partial class WeaponEnhanceWork : WeaponGrowthWork<WeaponEnhanceBaseWeaponData>
{
    /// <summary>
    /// Keyed by item id, so choosing an item again replaces its amount. The values are copies that
    /// carry UseQuantity, not the player's own records.
    /// </summary>
    readonly Dictionary<string, IUserItemData> _materialItemListMap = [];
    List<IUserItemData> _materialCandidateItemList = [];
    /// <summary>
    /// Held between Execute and ResetPropertyAfterApi, because the parameters of ExecuteAfterTask
    /// don't carry it.
    /// </summary>
    Action? _onAPISuccess;

    /// <summary>
    /// Differs from the key that Init reads, so the filter for targets and the filter for materials
    /// are stored apart.
    /// </summary>
    protected override VeltoMachineStorageKey FilterKey => VeltoMachineStorageKey.SORT_WEAPON_ENHANCE;

    public WeaponEnhanceBaseWeaponData? TargetWeapon { get; private set; }
    /// <summary>
    /// Null until Init has run. Sorting the candidates reads it, so Init must come before a target
    /// is set.
    /// </summary>
    public WeaponMaterialFilter MaterialWeaponFilter { get; set; } = null!;
    IUserWeaponData? Target => TargetWeapon?.WeaponData;

    /// <summary>Chosen, in the order of the choice.</summary>
    public List<WeaponEnhanceMaterialWeaponData> MaterialWeaponList { get; } = [];
    /// <summary>
    /// A new list on each read: adding to it or removing from it doesn't change the choice.
    /// </summary>
    public List<IUserItemData> MaterialItemList => [.. _materialItemListMap.Values];
    /// <summary>
    /// Sorted on each read, highest Order first; the skill items below run the other way, lowest
    /// first.
    /// </summary>
    public List<IUserItemData> MaterialCandidateItemList => [.. _materialCandidateItemList.OrderByDescending(static item => item.Order)];
    public List<WeaponEnhanceMaterialWeaponData> MaterialCandidateWeaponList { get; private set; } = [];
    public List<IUserWeaponData> AllMaterialWeaponList => [.. _allWeaponList.Where(weapon => weapon.UserWeaponId != Target?.UserWeaponId)];

    public List<IUserItemData> SkillUpMaterialCandidate => GetSkillUpMaterialCandidate();

    /// <summary>The weapon as it would be.</summary>
    public AddParamWeaponData AddVirtualParamWeaponData { get; private set; } = new();

    /// <summary>Percent.</summary>
    public int AutoSkillUpProbability => GetSkillUpProbability();

    protected override IEnumerable<WeaponEnhanceBaseWeaponData> Candidates(List<IUserWeaponData> weapons) =>
        GetWeaponEnhanceBaseDataList(weapons);

    /// <summary>
    /// Weapons that can rise no further are dropped before the rest are wrapped.
    /// </summary>
    public List<WeaponEnhanceBaseWeaponData> GetWeaponEnhanceBaseDataList(List<IUserWeaponData> weapons) =>
        weapons.FindAll(weapon => !IsUpperLimitOfEnhance(weapon)).ConvertAll(ConvertToWeaponEnahnceBaseData);

    public WeaponEnhanceBaseWeaponData ConvertToWeaponEnahnceBaseData(IUserWeaponData weapon) => new(weapon);

    public void Init(string? targetUserWeaponId)
    {
        // With nothing stored, the filter admits the six attributes, doesn't narrow by skill and
        // puts the highest level first. It must be set before SetTargetWeapon, which builds the
        // candidates from it.
        MaterialWeaponFilter =
            VeltoUserDataStorageUtility.GetStorage<WeaponMaterialFilter>(VeltoMachineStorageKey.SORT_WEAPON_ENHANCE_MATERIAL)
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
        TargetWeapon = Owned(targetUserWeaponId) is { } weapon ? ConvertToWeaponEnahnceBaseData(weapon) : null;
        // Comes before the null check, so that materials chosen for the previous weapon don't
        // outlive it when no new one is found.
        ClearMaterials();
        if (Target is null)
            return;
        // The choice is empty here, so this gives the preview of the weapon with nothing fed to
        // it, which later choices replace.
        Recalculate();
        BuildMaterialCandidates();
        _materialCandidateItemList = GetEnhanceItemDataList();
    }

    /// <summary>Experience is of no use to a weapon at its highest level.</summary>
    public List<IUserItemData> GetEnhanceItemDataList() =>
        Target is { } target && target.Level == target.MaxLevel ? [] : Works.UserItemDataManager.GetEnhanceItemList();

    /// <summary>Items that raise a skill of the weapon.</summary>
    public List<IUserItemData> GetSkillUpMaterialCandidate() =>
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

    void ClearMaterials()
    {
        MaterialWeaponList.Clear();
        _materialItemListMap.Clear();
        // The popup that chooses an amount writes it on the player's own records.
        var items = Works.UserItemDataManager;
        // The chosen copies go with the map, but the amounts on the player's records would stay
        // and show up again for the next weapon.
        foreach (var item in items.GetEnhanceItemList().Concat(items.GetSkillUpMaterialList()).OfType<UserItemData>())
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
        // Replaced before the rebuild, which reads it. Only the candidates change: a weapon
        // already chosen stays chosen even if the new filter hides it.
        MaterialWeaponFilter = new()
        {
            Attributes = attrList,
            SameSkills = sameSkillRefineList,
            SortKey = sortKey,
            SortType = sortType,
        };
        VeltoUserDataStorageUtility.SaveStorage(VeltoMachineStorageKey.SORT_WEAPON_ENHANCE_MATERIAL, MaterialWeaponFilter);
        BuildMaterialCandidates();
    }

    void BuildMaterialCandidates() =>
        MaterialCandidateWeaponList = GetWeaponEnhanceMaterialDataList(
            GetSortedMaterialWeapon(_allWeaponList, MaterialWeaponFilter.SameSkills)
        );

    public List<UserWeaponData> GetSortedMaterialWeapon(
        List<UserWeaponData> weapons,
        List<WeaponMaterialSkillRefineType>? sameSkillRefineList
    )
    {
        // An empty or missing attribute list means no narrowing, not an empty result.
        if (MaterialWeaponFilter.Attributes is { Count: > 0 } attributes)
            weapons = Utility.NarrowingAttribute(weapons, attributes);
        // An empty list of skill types leaves the weapons as they are. Once a type is asked for, a
        // target without a passive skill matches nothing, and the result is empty.
        if (sameSkillRefineList is { Count: > 0 })
            weapons = NarrowingSameSkill(weapons, sameSkillRefineList);
        // A weapon at its highest level only gains by its skills.
        if (Target is { } target && target.Level == target.MaxLevel)
            weapons = weapons.FindAll(IsEnableSkillUP);
        return Utility.Sort(weapons, MaterialWeaponFilter.SortKey, MaterialWeaponFilter.SortType);
    }

    /// <summary>Those that know the chosen weapon's automatic skill.</summary>
    public List<UserWeaponData> NarrowingSameSkill(
        List<UserWeaponData> candidateList,
        List<WeaponMaterialSkillRefineType> skillRefineTypeList
    ) =>
        skillRefineTypeList.Contains(WeaponMaterialSkillRefineType.SAME_AUTO_SKILL) && Target?.PassiveSkill is { SkillId: var id }
            ? candidateList.FindAll(weapon => SkillsOf(weapon).Any(skill => skill.SkillId == id))
            : [];

    /// <summary>
    /// Takes the target out of its own candidates, so that it can't be offered as food for itself.
    /// </summary>
    public List<WeaponEnhanceMaterialWeaponData> GetWeaponEnhanceMaterialDataList(List<UserWeaponData> weapons) =>
        weapons.FindAll(weapon => weapon.UserWeaponId != Target?.UserWeaponId).ConvertAll(ConvertToWeaponEnahnceMaterialData);

    /// <summary>
    /// The second argument records whether this weapon could raise a skill of the present target,
    /// so it holds only for that target.
    /// </summary>
    public WeaponEnhanceMaterialWeaponData ConvertToWeaponEnahnceMaterialData(IUserWeaponData weapon) =>
        new(weapon, IsEnableSkillUP(weapon));

    /// <summary>Locked weapons stay out.</summary>
    public void AddMaterialWeaponList(string userWeaponId)
    {
        // An id is taken only if it is owned, unlocked, not the target and not yet chosen. Adding
        // the same id twice therefore leaves one entry, and a refused id leaves the list as it
        // was.
        if (
            Owned(userWeaponId) is { IsLock: false } weapon
            && userWeaponId != Target?.UserWeaponId
            && !MaterialWeaponList.Exists(material => material.WeaponData.UserWeaponId == userWeaponId)
        )
            MaterialWeaponList.Add(ConvertToWeaponEnahnceMaterialData(weapon));
        Recalculate();
    }

    public void DelMaterialWeaponList(string userWeaponId)
    {
        // An id that isn't in the list removes nothing.
        MaterialWeaponList.RemoveAll(material => material.WeaponData.UserWeaponId == userWeaponId);
        Recalculate();
    }

    /// <param name="count">0 takes the item out again.</param>
    public void UpdateMaterialItemList(string itemId, int count)
    {
        // With 5 owned, a count of 3 stores a copy with UseQuantity 3. A later count of 6 fails
        // the quantity test and leaves the 3 in place, while 0 removes the entry.
        if (count == 0)
            _materialItemListMap.Remove(itemId);
        else if (Works.UserItemDataManager.GetData(itemId) is { } item && item.Quantity >= count)
            _materialItemListMap[itemId] = new UserItemData(item) { UseQuantity = count };
        Recalculate();
    }

    void Recalculate()
    {
        // Worked out afresh from the target and the whole choice, never added to the last preview,
        // so taking a material out needs no step of its own.
        AddVirtualParamWeaponData = Target is { } target
            ? CalcExpWeaponData(target, GetEnhanseExpTotal(target, MaterialWeaponList, _materialItemListMap))
            : new();
        CheckMaterialWarning();
    }

    /// <summary>
    /// Looks at the chosen weapons only; chosen items raise none of these warnings.
    /// </summary>
    public void CheckMaterialWarning() =>
        _warningList = Works.WeaponCommonWork.FindWarnings(
            MaterialWeaponList.Select(static material => material.WeaponData),
            Warning.MATERIAL_SKILL_LEVEL_IS_HIGH,
            Warning.MATERIAL_CONTAINS_OVER_SR,
            Warning.MATERIAL_CONTAINS_LIMIT_BREAK,
            Warning.MATERIAL_CONTAINS_INSTALLED
        );

    // ---- the call

    public void Execute(
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete,
        TutorialProgress progress = TutorialProgress.NONE
    )
    {
        // Both refusals come before the callback is stored, so a refused call leaves _onAPISuccess
        // untouched.
        if (Target is null)
        {
            Refuse("target weapon is null", onFail);
            return;
        }
        // Either kind is enough: items without weapons pass, and so do weapons without items.
        if (MaterialWeaponList.Count == 0 && _materialItemListMap.Count == 0)
        {
            Refuse("material is empty", onFail);
            return;
        }
        _onAPISuccess = onSuccess;
        // The map mixes both kinds of item, and the call wants them apart, so each list is picked
        // by Type.
        Calls.WeaponUserApiConnection.ExecuteEnhance(
            Target,
            MaterialWeaponList,
            MaterialItemList.FindAll(static item => item.Type == ItemType.ENHANCE),
            MaterialItemList.FindAll(static item => item.Type == ItemType.SKILLUP),
            ExecuteAfterTask,
            Begin(onFail),
            onMissionComplete,
            progress
        );
    }

    public void ExecuteAfterTask(bool isGreatSuccess, List<SkillData> upActiveSkills, UserWeaponSkillData? upAutoSkill)
    {
        // Taken before TargetWeapon is replaced below. Execute has refused a null target, which is
        // what the null-forgiving mark relies on.
        var before = Target!;
        var after = Reloaded(before);
        // Must be filled before the reset, which empties the choice and the preview read here.
        // Both material lists are new lists, so clearing the choice later doesn't empty them.
        AnimationData = new()
        {
            baseWeapon = before,
            beforeWeaponData = before,
            afterWeaponData = after,
            materialItems = MaterialItemList,
            materialWeapons = [.. MaterialWeaponList.Select(static material => material.WeaponData)],
            bigSuccess = isGreatSuccess,
            skillUp = upActiveSkills.Count > 0 || upAutoSkill is not null,
            skillUpEnable = AddVirtualParamWeaponData.ChangeSkillList is { Count: > 0 },
            upActiveSkills = upActiveSkills,
            upAutoSkill = upAutoSkill,
            beforeEvolvePoint = TreePoints(before),
            afterEvolvePoint = TreePoints(after),
        };
        // A weapon that can still rise stays the target, wrapped anew with its new values. One
        // that is gone or at its limit leaves no target.
        TargetWeapon = after is null || IsUpperLimitOfEnhance(after) ? null : ConvertToWeaponEnahnceBaseData(after);
        ResetPropertyAfterApi();
    }

    /// <summary>
    /// Null counts as 0, which covers a weapon that wasn't found after the call.
    /// </summary>
    static int TreePoints(IUserWeaponData? weapon) =>
        weapon is null ? 0 : SkillTreeNodeUtils.GetOwnSkillTreePoint(weapon.Rarity, weapon.Level, weapon.SkillTreeIds);

    public void ResetPropertyAfterApi() => Finish(ClearMaterials, _onAPISuccess);
}
