/*
 * Lands like an attack, then adds a second result that gives health to the attacker, computed from
 * the damage left in the blow's result.
 */
namespace Velto;

/// <summary>Heals the attacker by a part of the damage.</summary>
public class DrainSkill : AttackSkill
{
    // Its limit is one for the healing.
    protected override int LimitOf(ISKillEffectValue value) => 0;

    protected override void Land(in Blow blow, List<SkillResult> results)
    {
        GetDamageResistResult(blow.TargetBuff, blow.Result, blow.Target);
        results.AddRange(ReflectAndAbsorb(blow.ExecuterBuff, blow.TargetBuff, blow.Result, blow.Executer, blow.Target));
        // Must follow the two calls above, so that it reads ConversionHp after them. Damage is
        // negative there, hence the minus: -200 at a ValueY of 0.25 and scale 1 heals 50, or 40 if
        // MaxValue is 40. A MaxValue of 0 means no limit.
        var heal = blow.Executer.IsCurse
            ? 0
            : Up(blow.Value.ValueY * Scale(blow.Gear, blow.Effect.ValueYSkillScalePattern) * -blow.Result.ConversionHp);
        results.Add(
            new()
            {
                TargetType = BattleTargetType.BATTLE_CHARACTR,
                TargetId = blow.Executer.Id,
                SkillEffectType = blow.Effect.Effect,
                ConversionHp = blow.Value.MaxValue is not 0 and var limit ? Math.Min(heal, limit) : heal,
                IsAbsorption = true,
            }
        );
    }
}
