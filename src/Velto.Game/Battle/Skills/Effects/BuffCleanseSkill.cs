#nullable disable
namespace Velto;

/// <summary>Takes the newest buffs away from the other side.</summary>
public class BuffCleanseSkill : PlainSkill
{
    public List<SkillResult> Execute(SkillType skillType, SkillCategory category, ISkillEffectData execSkillEffect, Attribute attribute, int gear, BattleCharacter executeBattleCharacter, BattleRandom random)
    {
        BuffResult executerBuff = null;
        return ForEachTarget(execSkillEffect, executeBattleCharacter, random, target =>
        {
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
        var rate = BattleSkillUtils.GetHitRateForNegativeSkill(HitOf(execSkillEffect, value, gear), 0, targetBattleCharacter.BuffClenseResist, targetBattleCharacter);
        if (!BattleUtility.IsOccurred(rate, random) || targetBattleCharacter.Buff.GetActiveSkillBuffStatus() is not { Length: > 0 } buffs)
        {
            result.IsMiss = true;
            return result;
        }
        var count = (int)value.ValueX is not 0 and var some ? some : 1;
        result.MinusBuffStatus = [.. buffs.Take(count).Select(static buff => buff.Effect)];
        result.AddBreakPoint = GetAddBreakPoint(execSkillEffect, executerBuff);
        return result;
    }
}
