namespace Velto;

/// <summary>The seed from which the tree grows; it teaches nothing.</summary>
public class SkillTreeStartNode : SkillTreeNode;
