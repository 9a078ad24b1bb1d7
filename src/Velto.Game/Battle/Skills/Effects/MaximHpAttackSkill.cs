namespace Velto;

/// <summary>Takes a share of the target's full health.</summary>
public class MaximHpAttackSkill : AttackSkill
{
    protected override bool IsMeasured => false;
    protected override bool MissesBlindly => false;

    protected override int DamageOf(in Blow blow) =>
        Up(blow.Value.ValueX * Scale(blow.Gear, blow.Effect.ValueXSkillScalePattern) * blow.Target.Param.Hp);
}
