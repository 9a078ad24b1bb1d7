namespace Velto;

/// <summary>The skills among some nodes, one below the other, each with what it does.</summary>
static class SkillTreeSkillList
{
    const float GAP = 14,
        EMPTY = 90;

    /// <returns>The height that they take.</returns>
    public static float Fill(SceneObject container, Template<SkillDetailMiniPopupView> template, List<ISkillTree> nodes, Label emptyText)
    {
        var skills = nodes.FindAll(static node => SkillTreeNodeUtils.GetNodeType(node) == SkillTreeDefine.NodeType.SKILL);
        emptyText.SetActive(skills.Count == 0);
        if (skills.Count == 0)
            return EMPTY;
        foreach (var node in skills)
            template.Create(container).UpdataData(node.Skill!, isSpecialtySkill: false);
        return skills.Count * (template.Size.Y + GAP);
    }
}
