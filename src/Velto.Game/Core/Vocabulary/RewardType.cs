namespace Velto;

/// <summary>What a reward gives.</summary>
public enum RewardType
{
    NONE,
    POINT,
    CHARACTER,
    ITEM,
    STONE,
    WEAPON,
    WEAPON_BOX_EXPAND,
    CHANGE_CHARACTER,
    EMBLEM,
}
