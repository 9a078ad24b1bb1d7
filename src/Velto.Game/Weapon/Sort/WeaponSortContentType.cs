namespace Velto;

/// <summary>The list whose order the sort popup changes.</summary>
public enum WeaponSortContentType
{
    DEFAULT,
    WEAPON_ENHANCE_SELECT_BASE,
    WEAPON_LIMITBREAK_SELECT_BASE,
    WEAPON_LIMITBREAK_SELECT_MATERIAL,
    WEAPON_EVOLUTION,
    WEAPON_DISSOLVE,
    WEAPON_SKILL_TREE,
    WEAPON_LIBERATE,
    INVENTORY,
    PARTY_EDIT,
    WAREHOUSE_DEPOSIT,
    WAREHOUSE_INVENTORY,
}
