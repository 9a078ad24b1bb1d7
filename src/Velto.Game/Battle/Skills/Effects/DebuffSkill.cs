/*
 * Decides whether a debuff takes hold. StatusSkill.Execute calls Reaches for each target, which
 * rules out impossible targets, gets a percentage from GetHitRate, lowers it by the resistance
 * from the target's buffs and draws. The strength of a debuff that lands is set by
 * HarmSkill.Shape.
 */
namespace Velto;

/// <summary>Weakens. The weaker a target already is, the harder it gets to weaken him further.</summary>
public class DebuffSkill : HarmSkill
{
    protected override bool Reaches(in Attempt attempt, int hit)
    {
        var target = attempt.Target;
        var effect = attempt.Effect;
        // Leaves before the buffs are gathered and before the draw, so an impossible target uses
        // neither.
        if (NotHitConditions(target, effect))
            return false;
        var targetBuff = BuffOfTarget(attempt);
        var rate = GetHitRate(effect.Effect, hit, attempt.Attribute, attempt.Executer, target);
        // The baseline resistance from buffs takes its share of the finished rate instead of being
        // subtracted: a rate of 80 against 25 leaves 60.
        return BattleUtility.IsOccurred(Up(rate * (100 - (targetBuff.DebuffResist?.Baseline ?? 0)) / 100.0), attempt.Random);
    }

    public bool NotHitConditions(BattleCharacter targetCharacter, ISkillEffectData execSkillEffect) =>
        execSkillEffect.Effect == SkillEffectType.SCORE_BONUS_UP && !targetCharacter.IsEnemyBoss();

    public int GetHitRate(
        SkillEffectType skillEffectType,
        int defaultHit,
        Attribute attribute,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter
    )
    {
        defaultHit = WithElement(defaultHit, attribute, executeCharacter, targetCharacter);
        var own = targetCharacter.DebuffResist;
        var resist = skillEffectType switch
        {
            SkillEffectType.PHYSICAL_ATTACK_DOWN => own.PhysicalAttackDown,
            SkillEffectType.MAGIC_ATTACK_DOWN => own.MagicAttackDown,
            SkillEffectType.PHYSICAL_DEFENSE_DOWN => own.PhysicalDefenseDown,
            SkillEffectType.MAGIC_DEFENSE_DOWN => own.MagicDefenseDown,
            SkillEffectType.SPEED_DOWN => own.SpeedDown,
            SkillEffectType.PARAMETER_DOWN => own.ParameterDown,
            SkillEffectType.JAMMING_RESIST_DOWN => own.JammingResistDown,
            SkillEffectType.DEBUFF_RESIST_DOWN => own.DebuffResistDown,
            SkillEffectType.SPECIAL_DELAY => own.SpecialDelay,
            SkillEffectType.SCORE_BONUS_UP => own.ScoreBonusUp,
            _ => 0,
        };
        // What the target already suffers of the same effect, merged into one status; none means
        // no reduction.
        var held = targetCharacter.Buff.GetMergedActiveDebuffStatusDic()?.GetValueOrDefault(skillEffectType);
        var become = held is null
            ? 0
            : skillEffectType switch
            {
                SkillEffectType.JAMMING_RESIST_DOWN or SkillEffectType.DEBUFF_RESIST_DOWN => held.IntValueX / 100.0,
                SkillEffectType.SPEED_DOWN => held.ValueX / 100,
                _ => held.ValueX,
            };
        // Doubled here and squared below, so the chance drops ever faster. With a hit of 100 and
        // 0.25 already held, become is 0.5 and landing 75; with 0.5 held, landing is 0. A total
        // resistance of 20 would turn the 75 into 60.
        become = become * 100 / 50;
        var landing = defaultHit - defaultHit * become * become;
        return Math.Min(100, Up((100 - resist - own.Baseline) * landing / 100));
    }
}
