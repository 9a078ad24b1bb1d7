namespace Velto;

/// <summary>Hits harder the less health the attacker has left.</summary>
public class AdversityAttackSkill : AttackSkill
{
    protected override int DamageOf(in Blow blow) =>
        Up(base.DamageOf(blow) * (BattleLittleRateCalculator.Calculate(blow.Executer.Hp, blow.Executer.Param.Hp, blow.Value.ValueY) + 1));
}
