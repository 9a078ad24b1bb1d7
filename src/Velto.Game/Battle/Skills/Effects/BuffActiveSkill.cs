/*
 * Shapes a timed buff before it is given: Shape first raises the values of the status, then asks
 * the target's Buff whether the raised status may replace the active one. The comparison has to
 * come last, or a buff would be judged by less than it will be worth.
 */
namespace Velto;

/// <summary>Strengthens for a while. A weaker buff doesn't take the place of a stronger one.</summary>
public class BuffActiveSkill : StatusSkill
{
    protected override bool LooksAtTarget => false;

    protected override bool Shape(in Attempt attempt, BuffStatus status)
    {
        if (status.Effect == SkillEffectType.REFLECT_DAMAGE)
            Strengthen(status, attempt.ExecuterBuff.SkillPassiveBuff);
        if (attempt.Attribute == attempt.Target.Attribute)
        {
            Strengthen(status, VeltoConfig.INGAME_ATTRIBUTE_STRONG_RATE);
            attempt.Result.AttributeEffectResult = AttributeEffectResult.WIN;
        }
        return IsUpdateActiveBuff(attempt.Target, attempt.Effect, status);
    }

    static void Strengthen(BuffStatus status, double rate)
    {
        // BaseValueX and BaseIntValueX stay as they were. Two calls multiply: rates 0.2 and 0.1
        // give 1.32 times ValueX, not 1.3. IntValueX is rounded up in each call.
        status.ValueX *= 1 + rate;
        status.IntValueX = Up(status.IntValueX * (1 + rate));
    }

    /// <summary>
    /// The rival is the active buff with the same effect and the same range.
    /// </summary>
    public bool IsUpdateActiveBuff(BattleCharacter targetCharacter, ISkillEffectData execSkillEffect, BuffStatus buffStatus) =>
        targetCharacter.Buff.IsUpdateActiveBuff(
            targetCharacter.Buff.GetActiveBuffStatus(execSkillEffect.Effect, execSkillEffect.Range),
            buffStatus
        );
}
