namespace Velto;

/// <summary>How the number of a result is coloured.</summary>
public enum DamageState
{
    NONE,
    NORMAL_DAMAGE,
    CRITICAL,
    WEAK,
    RESIST_DAMAGE,
    RECOVER,
    MISS,
    BURN,
}
