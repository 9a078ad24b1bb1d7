namespace Velto;

/// <summary>The list of materials whose order the sort popup changes.</summary>
public enum WeaponMaterialSortContentType
{
    DEFAULT,
    WEAPON_ENHANCE_SELECT_MATERIAL,
}
