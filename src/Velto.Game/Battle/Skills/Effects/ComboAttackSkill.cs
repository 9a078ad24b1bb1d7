/*
 * Multiplies the already rounded damage of AttackSkill by a rate from the party's combo count and
 * rounds up again; ValueY grows with gear, so 0.2 with a pattern entry of 0.5 becomes 0.3.
 */
namespace Velto;

/// <summary>Hits harder the longer the combo has become.</summary>
public class ComboAttackSkill : AttackSkill
{
    protected override int DamageOf(in Blow blow) =>
        Up(
            base.DamageOf(blow)
                * BattleComboRateCalculator.Calculate(
                    blow.Executer.BattleUser.BattleParty.GetComboCount(),
                    blow.Value.ValueY * Scale(blow.Gear, blow.Effect.ValueYSkillScalePattern),
                    blow.ExecuterBuff.ComboRateUp
                )
        );
}
