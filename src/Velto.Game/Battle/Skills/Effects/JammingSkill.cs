/*
 * Decides whether an ailment takes hold. StatusSkill.Execute calls Reaches for each target; it
 * notes how the attributes compare, gathers the target's buffs, asks GetHitRate for a percentage
 * and draws. GetHitRate weighs the hit against the target's own resistance, that from its buffs
 * and, for enemies, how often it had the ailment counted. HarmSkill.Shape then sets the strength.
 */
namespace Velto;

/// <summary>Ailments, from blindness to the death sentence.</summary>
public class JammingSkill : HarmSkill
{
    /// <summary>
    /// Stands in when the target's buffs bring no jamming resistance, so that the lookup in
    /// GetHitRate needs no null checks.
    /// </summary>
    readonly JammingResist _emptyJammingResist = JammingResist.EmptySet();

    protected override bool Reaches(in Attempt attempt, int hit)
    {
        var target = attempt.Target;
        var effect = attempt.Effect;
        // Written before the draw, so a missed attempt carries it as well.
        attempt.Result.AttributeEffectResult = BattleUtility.GetAttributeEffectResult(
            attempt.Attribute,
            target.Attribute,
            attempt.Executer
        );
        var targetBuff = BuffOfTarget(attempt);
        var rate = GetHitRate(effect.Effect, hit, attempt.Executer, target, targetBuff, attempt.Attribute);
        // A break can only be made longer while it lasts.
        if (effect.Effect == SkillEffectType.BREAK_INCREASE && !target.IsBreak)
            rate = 0;
        // An impossible break increase comes through here too, with a rate of 0, instead of
        // leaving early.
        return BattleUtility.IsOccurred(rate, attempt.Random);
    }

    public int GetHitRate(
        SkillEffectType skillEffectType,
        int defaultHit,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter,
        BuffResult targetBuff,
        Attribute attribute
    )
    {
        defaultHit = WithElement(defaultHit, attribute, executeCharacter, targetCharacter);
        var own = targetCharacter.JammingResist;
        var held = targetCharacter.Buff;
        var by = targetBuff.JammingResist ?? _emptyJammingResist;
        // Picks three numbers per ailment: its count, the target's own resistance and that from
        // buffs. Both seals also add the resistance that covers the two of them together. An
        // effect not listed gets zeros, so only the baselines hold it back.
        var (count, resist, buffResist) = skillEffectType switch
        {
            SkillEffectType.BLIND => (held.BlindCount, own.Blind, by.Blind),
            SkillEffectType.POISON => (held.PoisonCount, own.Poison, by.Poison),
            SkillEffectType.PARALYSIS => (held.ParalysisCount, own.Paralysis, by.Paralysis),
            SkillEffectType.CONFUSION => (held.ConfusionCount, own.Confusion, by.Confusion),
            SkillEffectType.CURSE => (held.CurseCount, own.Curse, by.Curse),
            SkillEffectType.SPECIAL_SEAL => (held.SpecialSealCount, own.SpecialSeal, by.SpecialSeal + by.ChargeAndSpecialSkillSeal),
            SkillEffectType.CHARGE_SKILL_SEAL => (
                held.ChargeSkillSealCount,
                own.ChargeSkillSeal,
                by.ChargeSkillSeal + by.ChargeAndSpecialSkillSeal
            ),
            SkillEffectType.FAINT => (held.FaintCount, own.Faint, by.Faint),
            SkillEffectType.FROZEN => (held.FrozenCount, own.Frozen, by.Frozen),
            SkillEffectType.DIZZY => (held.DizzyCount, own.Dizzy, by.Dizzy),
            SkillEffectType.BURN => (held.BurnCount, own.Burn, by.Burn),
            SkillEffectType.CHARM => (held.CharmCount, own.Charm, by.Charm),
            SkillEffectType.DEATH_SENTENCE => (held.DeathSentenceCount, own.DeathSentence, by.DeathSentence),
            SkillEffectType.BREAK_INCREASE => (held.BreakIncreaseCount, own.BreakIncrease, by.BreakIncrease),
            _ => (0, 0, 0),
        };
        // Only enemies grow used to an ailment.
        if (!BattleUtility.IsEnemyCharacter(targetCharacter.Id))
            count = 0;
        // All resistances are added up before they reduce the hit. With 20 own, 10 from buffs,
        // baselines of 5 and 5 and a count of 0, 60 is left, and a hit of 80 becomes 48. The
        // result is capped at 100, since negative resistances could lift it higher.
        var left = 100 - resist - buffResist - by.Baseline - own.Baseline - count * VeltoConfig.INGAME_RESIST_VALUE;
        return Math.Min(100, Up(defaultHit * left / 100.0));
    }
}
