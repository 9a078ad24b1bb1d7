/*
 * Picks a single fallen character and reports the health it returns with, as a share of its full
 * health. Execute gives an empty list without a target or a value, and otherwise exactly one
 * result, hit or miss.
 */
namespace Velto;

/// <summary>Brings one of the fallen back.</summary>
public class ReviveSkill : PlainSkill
{
    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        Attribute attribute,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleRandom random
    )
    {
        if (BattleSkillUtils.GetReviveTargetBattleCharacter(execSkillEffect, executeBattleCharacter, random) is not { } target)
            return [];
        var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, executeBattleCharacter, null, false);
        if (ValueOf(execSkillEffect, trigger) is not { } value)
            return [];
        // Gathered before the hit draw and also when that misses; moving it would change the order
        // in which the random source is used.
        var executerBuff = BuffsOf(executeBattleCharacter, skillType, category, execSkillEffect, attribute, gear, random);
        var result = NewResult(execSkillEffect, skillType, target);
        // A ValueX of 0.5 at scale 1, a full health of 1000 and a passive buff of 0.2 give 600.
        if (BattleUtility.IsOccurred(HitOf(execSkillEffect, value, gear), random))
            result.ConversionHp = Up(
                value.ValueX * Scale(gear, execSkillEffect.ValueXSkillScalePattern) * target.Param.Hp * (1 + executerBuff.SkillPassiveBuff)
            );
        else
            result.IsMiss = true;
        return [result];
    }
}
