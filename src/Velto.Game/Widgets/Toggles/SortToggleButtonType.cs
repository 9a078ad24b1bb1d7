namespace Velto;

/// <summary>What the buttons of a group choose between.</summary>
public enum SortToggleButtonType
{
    ORDER,
    PRESENT_CATEGORY,
    FRIEND,
    WEAPON_OR_CHARA,
}
