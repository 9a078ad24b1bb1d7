namespace Velto;

/// <summary>Which table of levels: the player's rank, characters, weapons, or weapons used up as material.</summary>
public enum TableType
{
    NONE,
    RANK,
    CHARACTER,
    WEAPON,
    WEAPON_RESOURCE_N,
    WEAPON_RESOURCE_R,
    WEAPON_RESOURCE_SR,
    WEAPON_RESOURCE_SSR,
}
