/*
 * Tries to strip active buffs from one target, giving null when the effect has no values for this
 * case, a miss when the hit fails or nothing is there to take, and otherwise the effects to
 * remove.
 */
namespace Velto;

/// <summary>Takes the newest buffs away from the other side.</summary>
public class BuffCleanseSkill : NegativeSkill
{
    public override SkillResult? GetSkillResult(
        BattleTargetType targetType,
        SkillType skillType,
        BuffResult executerBuff,
        BattleCharacter targetBattleCharacter,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        bool trigger,
        BattleRandom random
    )
    {
        if (ValueOf(execSkillEffect, trigger) is not { } value)
            return null;
        var result = NewResult(execSkillEffect, skillType, targetBattleCharacter);
        result.TargetType = targetType;
        var rate = BattleSkillUtils.GetHitRateForNegativeSkill(
            HitOf(execSkillEffect, value, gear),
            0,
            targetBattleCharacter.BuffClenseResist,
            targetBattleCharacter
        );
        // The draw comes first, so it is used up even when the target has no buffs. Swapping the
        // two tests would shift later draws.
        if (!BattleUtility.IsOccurred(rate, random) || targetBattleCharacter.Buff.GetActiveSkillBuffStatus() is not { Length: > 0 } buffs)
        {
            result.IsMiss = true;
            return result;
        }
        // The cast cuts off decimals, and 0 becomes 1: 2.7 takes two buffs, 0.5 takes one.
        var count = (int)value.ValueX is not 0 and var some ? some : 1;
        result.MinusBuffStatus = [.. buffs.Take(count).Select(static buff => buff.Effect)];
        // Set only after a hit; a miss returns earlier without break points.
        result.AddBreakPoint = GetAddBreakPoint(execSkillEffect, executerBuff);
        return result;
    }
}
