#nullable disable
namespace Velto;

/// <summary>What weakens the other side lasts longer.</summary>
public class DebuffIncreaseSkill : PlainSkill
{
    public List<SkillResult> Execute(SkillType skillType, SkillCategory category, ISkillEffectData execSkillEffect, Attribute attribute, int gear, BattleCharacter executeBattleCharacter, BattleRandom random)
    {
        BuffResult executerBuff = null;
        return ForEachTarget(execSkillEffect, executeBattleCharacter, random, target =>
        {
            // Only for its draws: all members must draw alike.
            executerBuff ??= BuffsOf(executeBattleCharacter, skillType, category, execSkillEffect, attribute, gear, random);
            var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, executeBattleCharacter, target, false);
            return GetSkillResult(BattleTargetType.BATTLE_CHARACTR, skillType, executerBuff, target, execSkillEffect, attribute, gear, trigger, random);
        });
    }

    public SkillResult GetSkillResult(BattleTargetType targetType, SkillType skillType, BuffResult executerBuff, BattleCharacter targetBattleCharacter, ISkillEffectData execSkillEffect,
        Attribute attribute, int gear, bool trigger, BattleRandom random)
    {
        if (ValueOf(execSkillEffect, trigger) is not { } value) return null;
        var result = NewResult(execSkillEffect, skillType, targetBattleCharacter);
        result.TargetType = targetType;
        var rate = BattleSkillUtils.GetHitRateForNegativeSkill(HitOf(execSkillEffect, value, gear), targetBattleCharacter.Buff.DebuffIncreaseCount,
            targetBattleCharacter.DebuffResist.Baseline + targetBattleCharacter.DebuffIncreaseResist, targetBattleCharacter);
        if (!BattleUtility.IsOccurred(rate, random) || targetBattleCharacter.Buff.Debuffs.Count == 0) result.IsMiss = true;
        // When the condition isn't met, only whole seconds count.
        else result.DebuffIncreaseSec = (int)((trigger ? value.ValueX : (int)value.ValueX) * Scale(gear, execSkillEffect.ValueXSkillScalePattern));
        return result;
    }
}
