/*
 * Works out a whole heal once through GetHealResult, caps it and spreads it over the duration as
 * the ValueX of the status.
 */
namespace Velto;

/// <summary>Heals a little every few seconds.</summary>
public class BuffRegenerationSkill : StatusSkill
{
    protected override bool LooksAtTarget => false;

    protected override bool Shape(in Attempt attempt, BuffStatus status)
    {
        // KnownValueOf throws if the effect has no values for this case.
        var limit = Up(KnownValueOf(attempt.Effect, attempt.Trigger).MaxValue * (1 + attempt.ExecuterBuff.SkillPassiveBuff));
        var total = GetHealResult(
            attempt.Executer,
            attempt.Target,
            attempt.ExecuterBuff,
            attempt.Category,
            attempt.Effect,
            attempt.Attribute,
            attempt.Gear,
            attempt.Trigger,
            attempt.Random
        );
        // A limit of 0 means no cap.
        if (limit != 0)
            total = Math.Min(total, limit);
        // Only marks the advantage. GetHealResult has already counted the element rate, so adding
        // it here would count it twice.
        if (attempt.Attribute == attempt.Target.Attribute)
            attempt.Result.AttributeEffectResult = AttributeEffectResult.WIN;
        // Without a duration everything comes with the first tick.
        status.ValueX = status.Duration == 0 ? total : (double)total * (VeltoConfig.INGAME_REGENERATION_INTERVAL / 1000) / status.Duration;
        // Accepts the status without comparing it to an active one, unlike BuffActiveSkill.
        return true;
    }
}
