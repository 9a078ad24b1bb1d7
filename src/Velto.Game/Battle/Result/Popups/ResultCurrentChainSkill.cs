namespace Velto;

/// <summary>A chain skill of the weapon that had a skill flash.</summary>
public class ResultCurrentChainSkill : ResultCurrentSkillBase
{
    protected override SkillIcon CreateIcon(IUserWeaponSkillData skill) =>
        CommonUIFactory.Instance.CreateChainSkillIcon(skill.Category, skill.Attribute, ChainSkillIcon.Size.SIZE_72, _iconAnchor);
}
