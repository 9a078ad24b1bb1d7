namespace Velto.Workshop;

/// <summary>Blows, of which a battle has thousands: the number alone, and a whole skill with all that its buffs add.</summary>
sealed class DamageSpeed : Benchmark
{
    const int Times = 10_000;

    public override IEnumerable<Figure> Measure()
    {
        using var engine = new Engine();
        new SceneObject("Clock").Add<BattleDateTime>();
        var arena = new Arena();
        foreach (var fighter in new[] { arena.Hero, arena.Foe })
        {
            Arena.Give(fighter, SkillEffectType.PHYSICAL_ATTACK_UP, 0.2, seconds: 0);
            Arena.Give(fighter, SkillEffectType.PHYSICAL_DEFENSE_DOWN, 0.2, seconds: 0);
        }
        var blow = Arena.Effect(SkillEffectType.DAMAGE, x: 1);
        var skill = Arena.Skill(SkillType.CHAIN, blow);
        var strike = arena.Skills.BattleSkillManager.DamageSkill;
        var buffs = new BuffResult();
        var random = new BattleRandom(1);
        var times = Milliseconds(
            () =>
            {
                for (var i = 0; i < Times; i++)
                    strike.GetDamage(
                        arena.Hero,
                        arena.Foe,
                        buffs,
                        buffs,
                        SkillCategory.PHYSICAL_ATTACK,
                        SkillDependence.PHYSICAL_ATTACK,
                        blow,
                        Attribute.FIRE,
                        0,
                        false,
                        false,
                        true,
                        false,
                        false,
                        random
                    );
            },
            () =>
            {
                for (var i = 0; i < Times; i++)
                    arena.Skills.ExecuteActiveSkill(arena.Hero, skill, Attribute.FIRE, 0, random);
            }
        );
        yield return new("battle: a million damage calculations, s", times[0] / 1000 * 1_000_000 / Times, 1);
        yield return new("battle: a whole chain skill, µs", times[1] * 1000 / Times, 20);
    }
}
