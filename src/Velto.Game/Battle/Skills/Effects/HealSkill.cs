/*
 * Heals the targets chosen by GetHealTargetBattleCharacters, with its own loop because that choice
 * differs from the one in ForEachTarget. The executer's buffs are gathered once and serve all
 * targets. For each target the critical draw, the trigger, the hit draw and the amount follow in
 * that order, each building on what came before.
 */
namespace Velto;

/// <summary>Gives health back. The cursed can't be healed.</summary>
public class HealSkill : PlainSkill
{
    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        var results = new List<SkillResult>();
        var targets = BattleSkillUtils.GetHealTargetBattleCharacters(execSkillEffect, executeBattleCharacter, random);
        if (targets is not { Count: > 0 })
            return results;
        var executerBuff = BuffsOf(executeBattleCharacter, skillType, category, execSkillEffect, attribute, gear, random);
        foreach (var target in targets)
        {
            // Skipped before any draw for this target, but still reported as a miss.
            if (target.IsCurse)
            {
                results.Add(GetMissSkillResult(target.Id));
                continue;
            }
            var result = NewResult(execSkillEffect, skillType, target);
            // Has to be known before the trigger check, which takes it as an argument.
            result.IsCritical = IsCriticalDamage(executeBattleCharacter, executerBuff, skillType == SkillType.SPECIAL, random);
            var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, executeBattleCharacter, null, result.IsCritical);
            // The result isn't in the list yet, so a target without a value leaves no trace.
            if (ValueOf(execSkillEffect, trigger) is not { } value)
                continue;
            results.Add(result);
            result.IsMiss = !BattleUtility.IsOccurred(HitOf(execSkillEffect, value, gear), random);
            if (result.IsMiss)
                continue;
            // The passive buff raises the limit too: a MaxValue of 1000 with a buff of 0.5 allows
            // 1500. A MaxValue of 0 stays 0 and means that the heal isn't capped.
            var limit = Up(value.MaxValue * (1 + executerBuff.SkillPassiveBuff));
            var heal = GetHealResult(
                executeBattleCharacter,
                target,
                executerBuff,
                category,
                execSkillEffect,
                attribute,
                gear,
                trigger,
                random
            );
            result.ConversionHp = limit == 0 ? heal : Math.Min(heal, limit);
        }
        return results;
    }
}
