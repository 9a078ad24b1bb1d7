/*
 * Runs the common course of effects that put a status on their targets. Execute finds the targets,
 * gathers the executer's buffs once, and for each target checks the trigger, bundles everything
 * into an Attempt and asks Reaches whether it lands. Only then is a status created and handed to
 * Shape, which sets its strength or refuses it. Subclasses change these two steps and leave the
 * loop alone.
 */
namespace Velto;

/// <summary>What all effects have in common that stay on their target for a while.</summary>
public abstract class StatusSkill : BaseSkill
{
    /// <summary>One attempt on one target.</summary>
    protected readonly record struct Attempt(
        SkillType SkillType,
        SkillCategory Category,
        ISkillEffectData Effect,
        Attribute Attribute,
        int Gear,
        BattleRandom Random,
        BattleCharacter Executer,
        BuffResult ExecuterBuff,
        BattleCharacter Target,
        bool Trigger,
        SkillResult Result
    );

    /// <summary>Help doesn't ask what the target is like.</summary>
    protected virtual bool LooksAtTarget => true;

    /// <summary>Draws whether it reaches the target.</summary>
    /// <param name="hit">In percent, before the target resists.</param>
    protected virtual bool Reaches(in Attempt attempt, int hit) => BattleUtility.IsOccurred(hit, attempt.Random);

    /// <summary>Gives the status its strength.</summary>
    /// <returns>False when the target has something better already.</returns>
    protected abstract bool Shape(in Attempt attempt, BuffStatus status);

    public List<SkillResult> Execute(
        SkillCategory category,
        SkillType skillType,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        Attribute attribute,
        int gear,
        BattleRandom random
    )
    {
        var results = new List<SkillResult>();
        var targets = BattleSkillUtils.GetTargetBattleCharacters(execSkillEffect, executeBattleCharacter, random);
        // Without targets it ends before the executer's buffs are gathered, so that call doesn't
        // touch the random source.
        if (targets is not { Count: > 0 })
            return results;
        // One set of buffs serves all targets, so it is drawn up once, ahead of every hit draw.
        var executerBuff = GetBuffResult(
            executeBattleCharacter.Buff,
            executeBattleCharacter,
            skillType,
            category,
            execSkillEffect.Dependence,
            attribute,
            gear,
            random
        );
        foreach (var target in targets)
        {
            // Checked anew for each target, because its state can decide the trigger. Where
            // LooksAtTarget is false, null is passed and the target plays no part.
            var trigger = BattleUtility.CheckTrigger(
                execSkillEffect.Triggers,
                category,
                executeBattleCharacter,
                LooksAtTarget ? target : null,
                false
            );
            // No value for this trigger state: the target is passed over without a result, not
            // even a miss.
            if (ValueOf(execSkillEffect, trigger) is not { } value)
                continue;
            var result = new SkillResult
            {
                TargetType = BattleTargetType.BATTLE_CHARACTR,
                TargetId = target.Id,
                SkillEffectType = execSkillEffect.Effect,
                EffectRange = execSkillEffect.Range,
                BattleBuffSource = BattleBuffSource.CHARACTER_ACTIVE,
                SkillType = skillType,
            };
            // Added before the outcome is known. The list and the Attempt hold the same object, so
            // what Reaches, Shape and the lines below write to it still arrives.
            results.Add(result);
            var attempt = new Attempt(
                skillType,
                category,
                execSkillEffect,
                attribute,
                gear,
                random,
                executeBattleCharacter,
                executerBuff,
                target,
                trigger,
                result
            );
            result.IsMiss = !Reaches(attempt, HitOf(execSkillEffect, value, gear));
            if (result.IsMiss)
                continue;
            var status = CreateBuffStatus(execSkillEffect, trigger, executeBattleCharacter);
            // A refusal by Shape counts as a miss, just like a failed draw, and the status is
            // discarded.
            if (Shape(attempt, status))
                result.AddActiveSkillBuffStatus = [status];
            else
                result.IsMiss = true;
        }
        return results;
    }
}
