/*
 * Filters, sorts and pages the lists of weapons and characters, and offers small calculations that
 * other code shares, such as totals, rate conversion and term checks. The two list sorters narrow
 * first and then hand what is left to the generic Sort, which picks the comparator. Narrowing
 * builds a new list while Sort works in place, so whether a caller's own list is reordered depends
 * on whether a filter was given. The master tables are reached through MasterMaps, which the
 * battle half of the class uses too.
 */
using static Velto.GameState;

namespace Velto;

public partial class WorkUtility
{
    // ---- lists of weapons and characters

    public List<IUserWeaponData>? SortWeaponList(
        List<IUserWeaponData>? weaponList,
        List<Attribute>? attrList,
        Sortkey sortKey,
        SortType sortType,
        SkillCategory specialtySkill
    )
    {
        // A null or empty list comes back as the same reference, so null in means null out.
        if (weaponList is not { Count: > 0 })
            return weaponList;
        // From here on the list is a new one, so the sort below leaves the caller's order alone.
        // Without a filter the caller's own list is sorted.
        if (attrList is { Count: > 0 })
            weaponList = NarrowingAttribute(weaponList, attrList);
        return Sort(weaponList, sortKey, sortType, specialtySkill);
    }

    /// <summary>Leaves the given list as it is.</summary>
    public List<IUserWeaponData> SortWeaponList(
        List<UserWeaponData>? weaponList,
        List<Attribute>? attrList,
        Sortkey sortKey,
        SortType sortType,
        SkillCategory specialtySkill
    ) =>
        SortWeaponList(
            Works.WeaponCommonWork.ConvertUserWeaponDataToInterface(weaponList ?? []),
            attrList,
            sortKey,
            sortType,
            specialtySkill
        )!;

    /// <summary>
    /// A character has to pass both filters when both are given; a null or empty filter is skipped.
    /// With no filter the given list itself is reordered.
    /// </summary>
    public List<UserCharacterData>? SortCharacterList(
        List<UserCharacterData>? charaList,
        List<Attribute>? attrList,
        List<SkillCategory>? skillList,
        Sortkey sortKey,
        SortType sortType
    )
    {
        if (charaList is not { Count: > 0 })
            return charaList;
        if (attrList is { Count: > 0 })
            charaList = NarrowingAttribute(charaList, attrList);
        // Has to come before the sort only to save work: narrowing keeps the order of what it
        // leaves.
        if (skillList is { Count: > 0 })
            charaList = NarrowingSkillCategory(charaList, skillList);
        return Sort(charaList, sortKey, sortType);
    }

    /// <summary>Sorts the list itself.</summary>
    public List<T> Sort<T>(List<T> list, Sortkey sortKey, SortType sortType, SkillCategory specialtySkill = SkillCategory.NONE)
        where T : IUserSortData
    {
        // Only the first entry decides the comparator, and then each one compared is cast, so a
        // list must not mix weapons with other kinds. specialtySkill counts for weapons only.
        // List.Sort is not stable: entries that compare as equal may swap places.
        if (list is [IUserWeaponData, ..])
            list.Sort(
                (a, b) => SortUtility.UserWeaponDataComparator((IUserWeaponData)a, (IUserWeaponData)b, sortKey, sortType, specialtySkill)
            );
        else
            list.Sort((a, b) => SortUtility.SortDataComparator(a, b, sortKey, sortType));
        return list;
    }

    /// <summary>
    /// Always gives a new list, empty for null, so callers may sort the result freely. An empty
    /// attrs lets nothing pass; skipping an empty filter is up to the caller.
    /// </summary>
    public List<T> NarrowingAttribute<T>(List<T>? list, List<Attribute> attrs)
        where T : IUserNarrowingData
    {
        if (list is null)
            return [];
        // With ALL in the filter even an item whose attribute lies outside DARK to WIND stays;
        // without it such an item is dropped, whatever attrs holds.
        return attrs.Contains(Attribute.ALL)
            ? [.. list]
            : list.FindAll(item => item.Attribute is >= Attribute.DARK and <= Attribute.WIND && attrs.Contains(item.Attribute));
    }

    public List<T> NarrowingRarity<T>(List<T>? list, List<Rarity> rarities)
        where T : IUserNarrowingData
    {
        if (list is null)
            return [];
        // Works as NarrowingAttribute does: ALL copies the whole list, otherwise an item needs a
        // rarity from N to SSR that the filter names.
        return rarities.Contains(Rarity.ALL)
            ? [.. list]
            : list.FindAll(item => item.Rarity is >= Rarity.N and <= Rarity.SSR && rarities.Contains(item.Rarity));
    }

    /// <summary>
    /// There is no value here that lets everything pass. A character without a specialty is dropped
    /// even when the filter contains NONE.
    /// </summary>
    public List<T> NarrowingSkillCategory<T>(List<T>? list, List<SkillCategory> skills)
        where T : ICharacterData =>
        list?.FindAll(item => item.SpecialtySkill != SkillCategory.NONE && skills.Contains(item.SpecialtySkill)) ?? [];

    /// <summary>Pages count from 1; one that doesn't exist is empty.</summary>
    public List<T> PagingList<T>(List<T>? list, int limit, int page) =>
        page < 1 ? [] : [.. list?.Skip(limit * (page - 1)).Take(limit) ?? []];

    /// <summary>
    /// Rounds up: 21 entries at 10 a page give (21 + 9) / 10 = 3, and 20 give 2. An empty list or a
    /// page size of 0 or less still counts as one page.
    /// </summary>
    public int GetMaxPage<T>(List<T>? allList, int show1PageCount) =>
        allList is { Count: > 0 } && show1PageCount > 0 ? (allList.Count + show1PageCount - 1) / show1PageCount : 1;

    // ---- values

    public int GetTotalPower(IParameterData? param) =>
        param is null ? 0 : param.PhysicalAttack + param.PhysicalDefense + param.MagicAttack + param.MagicDefense + param.Hp;

    public int GetTotalAttackRating(IParameterData? param) => param is null ? 0 : param.PhysicalAttack + param.MagicAttack;

    /// <summary>
    /// Counts the entries of that box type, not the amounts inside them.
    /// </summary>
    public int GetRewardBoxNum(IReward[]? rewards, RewardBoxType targetBoxType) =>
        rewards?.Count(reward => reward.RewardBoxType == targetBoxType) ?? 0;

    public IUserItemData[] GetIUserItemDataList(Dictionary<string, UserItemData>? data) =>
        [.. data?.Values.OrderBy(item => item.Order) ?? Enumerable.Empty<UserItemData>()];

    // The server sends fractions as integers.

    public double ConvertRateCommonSettings(int rate) => rate / (double)VeltoCommonSetting.common.DOUBLE_TO_INT_RATE;

    /// <summary>
    /// The cast comes before the division, as dividing two integers would cut the fraction off. If
    /// the common rate were 1000, 250 would become 0.25.
    /// </summary>
    public float ConvertFloatRateCommonSettings(int rate) => rate / (float)VeltoCommonSetting.common.DOUBLE_TO_INT_RATE;

    /// <summary>
    /// Here value is the encoded fraction and rate the plain number it multiplies: with a common
    /// rate of 1000, a value of 1500 and a rate of 20 give 30.
    /// </summary>
    public float CalcMultiRateCommonSettings(int value, int rate) => rate * ConvertFloatRateCommonSettings(value);

    /// <summary>Halves go to the even neighbour.</summary>
    public int ConvertDoubleToInt(double source) => (int)Math.Round(source);

    /// <summary>A weapon of somebody else's, from what the server tells about it; null for an unknown one.</summary>
    public UserWeaponData? GetUserWeaponData(
        string weaponId,
        int level,
        int evolution,
        List<int>? skillTree,
        string? passiveSkillId,
        int passiveSkillLevel,
        int liberation
    )
    {
        if (!MasterMaps.WeaponMasterMap.SafeTryGetValue(weaponId, out var master))
            return null;
        var weapon = new UserWeaponData
        {
            WeaponId = weaponId,
            Attribute = AttributeStringToEnum(master.attribute),
            BookNumber = master.book_number,
            AssetId = master.asset_id,
            Category = WeaponCategoryStringToEnum(master.category),
            BaseName = master.name,
            EvolutionName = master.evolution?.name,
            Evolution = evolution,
            Param = Works.WeaponDataManager.GetWeaponParameter(weaponId, level, evolution, skillTree),
            Level = level,
            Position = WeaponPositionStringToEnum(master.position),
            Rarity = RarityStringToEnum(master.rarity),
        };
        // The id has to be in one of the skill tables: the lookup gives null for an unknown one,
        // and the exclamation mark checks nothing at run time.
        if (passiveSkillId is not null)
            weapon.PassiveSkill = new UserWeaponSkillData(GetSkillDataFromMaster(passiveSkillId, passiveSkillLevel)!);
        // For a weapon whose table row has no liberation the argument is ignored, and both
        // properties keep their defaults.
        if (master.liberation is not null)
        {
            weapon.LiberateName = master.liberation.name;
            weapon.Liberation = liberation;
        }
        return weapon;
    }

    /// <summary>What has no term is always open. An end of 0 does not mean "never" here: it is long past.</summary>
    public bool CheckTerm(ITermData? term)
    {
        // Read once, so that both ends are compared with the same moment.
        var now = DateUtils.Now();
        // Both ends belong to the term: from 100 to 200 it is open at 100 and at 200, and closed
        // at 201.
        return term is null || DateUtils.ToUnixTime(term.Start) <= now && now <= DateUtils.ToUnixTime(term.End);
    }

    static VeltoMasterToDictionaryManager MasterMaps => ServiceContainer.VeltoMasterToDictionaryManager;
}
