namespace Velto;

/// <summary>What presents, friends, characters or weapons are sorted by.</summary>
public class SortToggleGroup : ToggleGroupBase
{
    const string PRESENT_SORT_PREFIX = "PRESENT_REFINE_CATEGORY_",
        FRIEND_SORT_PREFIX = "FRIEND_SORT_",
        WEAPON_CHARA_SORT_PREFIX = "WEAPON_CHARA_SORT_";

    public List<Sortkey> generalSortKeys =
    [
        Sortkey.LEVEL,
        Sortkey.RARITY,
        Sortkey.TOTAL_POWER,
        Sortkey.CREATE,
        Sortkey.ATTACK,
        Sortkey.DEFENSE,
        Sortkey.HP,
        Sortkey.MAGIC_ATTACK,
        Sortkey.MAGIC_DEFENSE,
        Sortkey.LIMIT_BREAK,
    ];

    TButton Create<TButton>(SortToggleButtonType type)
        where TButton : SortToggleButton => SortToggleButtonReference.Default.ResolveSortButton(type)!.Create<TButton>(Object);

    public void InitPresentSortGroup(PresentCategory selectedCategory, Action<bool, PresentCategory>? onTappedToggle)
    {
        foreach (var category in Enum.GetValues<PresentCategory>())
            Add(
                Create<PresentRefineCategoryButton>(SortToggleButtonType.PRESENT_CATEGORY),
                PRESENT_SORT_PREFIX + category,
                category,
                selectedCategory,
                onTappedToggle
            ).SortKey = category;
    }

    // The popups of the others read the choice when the player confirms.
    public void InitFriendSortGroup(FriendSortKey selectedKey, Action<bool, FriendSortKey>? onTappedToggle = null)
    {
        foreach (var key in Enum.GetValues<FriendSortKey>())
            Add(Create<FriendSortButton>(SortToggleButtonType.FRIEND), FRIEND_SORT_PREFIX + key, key, selectedKey, null).SortKey = key;
    }

    public void InitGeneralWeaponSortGroup(Sortkey selectedKey, Action<bool, Sortkey>? onTappedToggle = null) =>
        InitWeapons(selectedKey, Sortkey.EVOLVE_PT);

    public void InitPartyEditWeaponSortGroup(Sortkey selectedKey, Action<bool, Sortkey>? onTappedToggle = null) =>
        InitWeapons(selectedKey, Sortkey.SPECIAL_SKILL);

    public void InitCharacterSortGroup(Sortkey selectedKey, Action<bool, Sortkey>? onTappedToggle = null) =>
        CreateWeaponOrCharaSortButton(selectedKey, generalSortKeys);

    void InitWeapons(Sortkey selectedKey, Sortkey last)
    {
        generalSortKeys.AddRange([Sortkey.AUTO_SKILL, last]);
        CreateWeaponOrCharaSortButton(selectedKey, generalSortKeys);
    }

    public void CreateWeaponOrCharaSortButton(Sortkey selectedKey, List<Sortkey> sortKeys)
    {
        foreach (var key in sortKeys)
            Add(
                Create<WeaponOrCharaSortToggleButton>(SortToggleButtonType.WEAPON_OR_CHARA),
                WEAPON_CHARA_SORT_PREFIX + key,
                key,
                selectedKey,
                null
            ).SortKey = key;
    }
}
