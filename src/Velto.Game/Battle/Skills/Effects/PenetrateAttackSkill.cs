/*
 * Lands one blow on the target and on the living inactive characters of the same user. Each of
 * them gets a result built from the blow's own, and the target's results are added last.
 */
namespace Velto;

/// <summary>Goes through the target and hits those behind him as hard.</summary>
public class PenetrateAttackSkill : AttackSkill
{
    protected override void Land(in Blow blow, List<SkillResult> results)
    {
        // Taken before the resistance call, which works on the same result, so the SP gain below
        // counts from the damage as it was. Damage is negative in ConversionHp, hence the minus.
        var damage = -blow.Result.ConversionHp;
        GetDamageResistResult(blow.TargetBuff, blow.Result, blow.Target);
        foreach (var behind in blow.Target.BattleUser.GetNotActiveCharacters())
        {
            if (behind is null || behind.IsDead())
                continue;
            var buff = GetBuffResult(
                behind.Buff,
                behind,
                blow.SkillType,
                blow.Category,
                blow.Effect.Dependence,
                blow.Attribute,
                blow.Gear,
                blow.Random
            );
            // HP comes from the shared result, while SP and KP depend on the buffs of the one
            // behind.
            results.Add(
                new(blow.Result)
                {
                    TargetId = behind.Id,
                    ConversionSp = GetAddSp(behind, damage, buff.SpecialRegeneration - buff.SpecialDelay),
                    ConversionKp = buff.KpUpValue,
                }
            );
        }
        results.AddRange(GetNonResistDamageSkillResult(blow.ExecuterBuff, blow.TargetBuff, blow.Result, blow.Executer, blow.Target)!);
    }
}
