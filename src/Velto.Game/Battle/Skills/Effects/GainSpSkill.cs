/*
 * Computes how much SP each target gains. Execute hands the target loop to ForEachTarget, which
 * calls GetSkillResult for each one and collects what it returns. Unlike healing, the amount
 * doesn't depend on the executer's buffs.
 */
namespace Velto;

/// <summary>Fills the gauge for special skills.</summary>
public class GainSpSkill : PlainSkill
{
    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        Attribute attribute,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleRandom random
    ) =>
        ForEachTarget(
            execSkillEffect,
            executeBattleCharacter,
            random,
            target =>
                GetSkillResult(
                    skillType,
                    attribute,
                    BattleTargetType.BATTLE_CHARACTR,
                    target,
                    executeBattleCharacter,
                    execSkillEffect,
                    category,
                    gear,
                    random
                )
        );

    /// <summary>
    /// Gives null when the effect has no value for the trigger state; ForEachTarget then drops the
    /// target, so it doesn't show up as a miss either.
    /// </summary>
    public SkillResult? GetSkillResult(
        SkillType skillType,
        Attribute attribute,
        BattleTargetType targetType,
        BattleCharacter targetCharacter,
        BattleCharacter executeBattleCharacter,
        ISkillEffectData execSkillEffect,
        SkillCategory category,
        int gear,
        BattleRandom random
    )
    {
        // No target is passed to the trigger check, so it can't depend on who receives the SP.
        var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, executeBattleCharacter, null, false);
        if (ValueOf(execSkillEffect, trigger) is not { } value)
            return null;
        var result = NewResult(execSkillEffect, skillType, targetCharacter);
        result.TargetType = targetType;
        // The bonus asks for the same attribute on skill and target, not for an advantage of one
        // over the other. If the strong rate were 0.25, a gain of 100 would become 125 for a
        // matching target. On a miss ConversionSp isn't set.
        if (BattleUtility.IsOccurred(HitOf(execSkillEffect, value, gear), random))
            result.ConversionSp = Up(
                value.IntValueX
                    * Scale(gear, execSkillEffect.ValueXSkillScalePattern)
                    * (attribute == targetCharacter.Attribute ? 1 + VeltoConfig.INGAME_ATTRIBUTE_STRONG_RATE : 1)
            );
        else
            result.IsMiss = true;
        return result;
    }
}
