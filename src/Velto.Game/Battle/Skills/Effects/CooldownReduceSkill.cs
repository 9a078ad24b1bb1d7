namespace Velto;

/// <summary>Charge skills come back sooner.</summary>
public class CooldownReduceSkill : CooldownSkill
{
    protected override void Set(SkillResult result, ISkillCooldownChangeResult[] changes) => result.SkillCooldownReduceResultList = changes;
}
