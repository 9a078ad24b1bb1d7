namespace Velto;

/// <summary>A charge skill of the weapon that had a skill flash.</summary>
public class ResultCurrentChargeSkill : ResultCurrentSkillBase
{
    protected override SkillIcon CreateIcon(IUserWeaponSkillData skill) =>
        CommonUIFactory.Instance.CreateChargeSkillIcon(skill.Category, skill.Attribute, ChargeSkillIcon.Size.SIZE_72, _iconAnchor);
}
