namespace Velto;

/// <summary>The words that may spring from a fighter.</summary>
public enum SkillResultEffectType
{
    NONE,
    CRITICAL,
    CONFUSION,
    QUICK,
    MISS,
    BREAK,
    SUCCESS_DEFENSE,
    FAIL_DEFENSE,
    DEAD,
}
