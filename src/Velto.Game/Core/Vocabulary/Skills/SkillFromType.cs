namespace Velto;

/// <summary>Whether a skill came with the weapon or by a flash in battle.</summary>
public enum SkillFromType
{
    ACTIVE_SKILL,
    SKILL_FLASH,
}
