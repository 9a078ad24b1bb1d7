namespace Velto;

/// <summary>Takes a share of the health that the target has left.</summary>
public class CurrentHpAttackSkill : AttackSkill
{
    protected override bool IsMeasured => false;

    protected override int DamageOf(in Blow blow) =>
        Up(blow.Value.ValueX * Scale(blow.Gear, blow.Effect.ValueXSkillScalePattern) * blow.Target.Hp);
}
