/*
 * Multiplies the damage of the base attack by a rate from BattleCrisisRateCalculator, fed with the
 * number of dead in the executer's party.
 */
namespace Velto;

/// <summary>Hits harder the more comrades have fallen.</summary>
public class CrisisAttackSkill : AttackSkill
{
    protected override bool ReadsBuffsWithoutTarget => true;

    protected override int DamageOf(in Blow blow)
    {
        var damage = base.DamageOf(blow);
        var dead = blow.Executer.BattleUser.BattleParty.GetDeadCharacters().Count();
        // Needed because the calculator doesn't give 1 for zero dead: its root term vanishes, but
        // the skill rate still multiplies.
        if (dead == 0)
            return damage;
        return Up(
            damage
                * BattleCrisisRateCalculator.Calculate(
                    dead,
                    blow.Value.ValueY * Scale(blow.Gear, blow.Effect.ValueYSkillScalePattern),
                    VeltoConfig.INGAME_CRISIS_ATTACK_VALUE
                )
        );
    }
}
