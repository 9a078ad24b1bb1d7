namespace Velto;

/// <summary>Where a buff comes from.</summary>
public enum BattleBuffSource
{
    NONE,
    WEAPON_PASSIVE,
    CHARACTER_PASSIVE,
    CHARACTER_ACTIVE,
}
