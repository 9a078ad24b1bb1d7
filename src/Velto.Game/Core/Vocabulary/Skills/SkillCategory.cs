namespace Velto;

/// <summary>What kind of skill it is, and what its bonuses look at.</summary>
public enum SkillCategory
{
    NONE,
    PHYSICAL_ATTACK,
    MAGIC_ATTACK,
    JAMMING,
    DEBUFF,
    BUFF,
    DEFENSE,
}
