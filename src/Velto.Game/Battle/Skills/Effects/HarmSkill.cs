/*
 * Supplies the steps shared by DebuffSkill and JammingSkill. Their Reaches overrides use
 * WithElement and BuffOfTarget to find the chance; once a target is reached, StatusSkill.Execute
 * calls Shape to scale the new status.
 */
namespace Velto;

/// <summary>What ailments and weakenings have in common: the target resists them, and passive skills of the attacker make them stronger.</summary>
public abstract class HarmSkill : StatusSkill
{
    /// <summary>
    /// Only a winning attribute changes the hit; a losing one isn't punished here.
    /// </summary>
    protected static int WithElement(int hit, Attribute attribute, BattleCharacter executer, BattleCharacter target) =>
        BattleUtility.GetAttributeEffectResult(attribute, target.Attribute, executer) == AttributeEffectResult.WIN
            ? Up(hit * (1 + VeltoConfig.INGAME_ATTRIBUTE_STRONG_RATE))
            : hit;

    protected BuffResult BuffOfTarget(in Attempt attempt) =>
        GetBuffResult(
            attempt.Target.Buff,
            attempt.Target,
            attempt.SkillType,
            attempt.Category,
            attempt.Effect.Dependence,
            attempt.Attribute,
            attempt.Gear,
            attempt.Random
        );

    /// <summary>
    /// Scales all four values alike: with a passive buff of 0.5, a ValueX of 10 becomes 15. It
    /// returns true in every case, so a status that has reached its target isn't turned into a miss
    /// afterwards.
    /// </summary>
    protected override bool Shape(in Attempt attempt, BuffStatus status)
    {
        var factor = 1 + attempt.ExecuterBuff.SkillPassiveBuff;
        status.ValueX *= factor;
        status.ValueY *= factor;
        status.IntValueX = Up(status.IntValueX * factor);
        status.IntValueY = Up(status.IntValueY * factor);
        attempt.Result.AddBreakPoint = GetAddBreakPoint(attempt.Effect, attempt.ExecuterBuff);
        return true;
    }
}
