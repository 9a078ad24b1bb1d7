/*
 * Lands its damage through GetNonReflectDamageSkillResult instead of the base attack's way, and
 * appends what that returns.
 */
namespace Velto;

/// <summary>Nothing of it comes back.</summary>
public class NonReflectAttackSkill : AttackSkill
{
    protected override void Land(in Blow blow, List<SkillResult> results) =>
        results.AddRange(GetNonReflectDamageSkillResult(blow.ExecuterBuff, blow.TargetBuff, blow.Result, blow.Executer, blow.Target)!);
}
