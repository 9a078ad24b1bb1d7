namespace Velto;

/// <summary>How a skill is set off.</summary>
public enum SkillType
{
    NONE,
    CHAIN,
    CHARGE,
    PASSIVE,
    SPECIAL,
}
