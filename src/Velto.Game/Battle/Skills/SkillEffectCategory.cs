namespace Velto;

/// <summary>Groups of skill effects; each begins at its own value.</summary>
public enum SkillEffectCategory
{
    NONE = 0,
    DAMAGE = 1,
    JAMMING = 1001,
    DEBUFF = 2001,
    BUFF = 3001,
    HEAL = 4001,
    NEGATIVE = 5001,
}
