namespace Velto;

/// <summary>A node that teaches a skill: a flower among the buds.</summary>
public class SkillTreeSkillNode : SkillTreeNode;
