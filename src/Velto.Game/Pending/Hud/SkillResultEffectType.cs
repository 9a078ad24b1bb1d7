namespace Velto;

// Comes with the floating titles.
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
