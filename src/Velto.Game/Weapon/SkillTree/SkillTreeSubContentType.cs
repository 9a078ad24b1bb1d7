namespace Velto;

/// <summary>The two halves of the skill tree's screen: the choice of a weapon, and its tree.</summary>
public enum SkillTreeSubContentType
{
    NONE,
    SELECT_BASE,
    WORLD_CONTENT,
}
