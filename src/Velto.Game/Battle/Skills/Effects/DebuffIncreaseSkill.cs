/*
 * Works out for one target by how many seconds its debuffs are prolonged. The inherited Execute
 * picks the targets, checks the trigger and calls GetSkillResult for each; the seconds are only
 * reported in the result.
 */
namespace Velto;

/// <summary>What weakens the other side lasts longer.</summary>
public class DebuffIncreaseSkill : NegativeSkill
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
            targetBattleCharacter.Buff.DebuffIncreaseCount,
            targetBattleCharacter.DebuffResist.Baseline + targetBattleCharacter.DebuffIncreaseResist,
            targetBattleCharacter
        );
        // The draw comes first, so it is made even for a target without debuffs, which then counts
        // as a miss. On a hit the product is cut to whole seconds: a ValueX of 2.5 at scale 2
        // gives 5 with the trigger, 4 without.
        if (!BattleUtility.IsOccurred(rate, random) || targetBattleCharacter.Buff.Debuffs.Count == 0)
            result.IsMiss = true;
        // When the condition isn't met, only whole seconds count.
        else
            result.DebuffIncreaseSec = (int)(
                (trigger ? value.ValueX : (int)value.ValueX) * Scale(gear, execSkillEffect.ValueXSkillScalePattern)
            );
        return result;
    }
}
