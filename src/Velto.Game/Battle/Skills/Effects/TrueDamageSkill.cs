namespace Velto;

/// <summary>Always the same damage, whoever strikes whom.</summary>
public class TrueDamageSkill : AttackSkill
{
    protected override bool IsMeasured => false;
    protected override bool IsElemental => false;

    protected override int LimitOf(ISKillEffectValue value) => 0;

    protected override int DamageOf(in Blow blow) => blow.Value.IntValueX;
}
