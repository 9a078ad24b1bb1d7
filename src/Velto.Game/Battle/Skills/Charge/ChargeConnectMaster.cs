namespace Velto;

/// <summary>Kinds of charge skills that join, and what they become.</summary>
public class ChargeConnectMaster
{
    public SkillCategory baseSkillCategory;
    public HashSet<SkillCategory> skillCategorys = [];
    public SkillData? executeSkill;

    /// <summary>The first call names the leading kind and the skill.</summary>
    public void Add(SkillCategory category, SkillData? execSkill)
    {
        if (skillCategorys.Count == 0)
            baseSkillCategory = category;
        skillCategorys.Add(category);
        executeSkill ??= execSkill;
    }
}
