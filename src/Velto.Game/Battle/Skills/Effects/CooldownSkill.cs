/*
 * Builds results that tell by how much the charge skills of each target shift; it doesn't shift
 * them itself. The public Execute overloads differ only in their filter and meet in the protected
 * one, which calls GetSkillResult for targets that have fitting skills. Subclasses steer that
 * method through LooksAtTarget, Resist and Set.
 */
namespace Velto;

/// <summary>Changes how soon charge skills come back: all, or those of one kind or element.</summary>
public abstract class CooldownSkill : PlainSkill
{
    /// <summary>Whether the conditions look at the target.</summary>
    protected virtual bool LooksAtTarget => false;

    /// <summary>
    /// Gets the hit rate after gear scaling and returns the one to draw with; here it passes
    /// unchanged.
    /// </summary>
    protected virtual int Resist(int hit, BattleCharacter target) => hit;

    /// <summary>
    /// Called only after a hit. The list it fills tells the direction, as ChangeTime is built the
    /// same way for longer and shorter cooldowns.
    /// </summary>
    protected abstract void Set(SkillResult result, ISkillCooldownChangeResult[] changes);

    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        Attribute targetAttribute,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleRandom random
    ) =>
        Execute(
            skillType,
            category,
            execSkillEffect,
            executeBattleCharacter,
            gear,
            random,
            skill => skill.SkillData.Attribute == targetAttribute
        );

    /// <summary>
    /// The first category belongs to the skill in use and feeds the conditions, the second picks
    /// the charge skills. Both have the same type, so swapping them still compiles.
    /// </summary>
    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        SkillCategory targetCategory,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleRandom random
    ) =>
        Execute(
            skillType,
            category,
            execSkillEffect,
            executeBattleCharacter,
            gear,
            random,
            skill => skill.SkillData.Category == targetCategory
        );

    /// <summary>
    /// A null ChargeSkill counts as empty. A target with no fitting skill gets a miss at once,
    /// without a check of conditions or a hit draw.
    /// </summary>
    protected List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleRandom random,
        Predicate<ChargeSkillData> filter
    ) =>
        ForEachTarget(
            execSkillEffect,
            executeBattleCharacter,
            random,
            target =>
                Array.FindAll(target.ChargeSkill ?? [], filter) is { Length: > 0 } kept
                    ? GetSkillResult(skillType, category, execSkillEffect, executeBattleCharacter, gear, target, kept, random)
                    : GetMissSkillResult(target.Id)
        );

    public SkillResult? GetSkillResult(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleCharacter targetCharacter,
        IEnumerable<ChargeSkillData> targetSkillList,
        BattleRandom random
    )
    {
        var trigger = BattleUtility.CheckTrigger(
            execSkillEffect.Triggers,
            category,
            executeBattleCharacter,
            LooksAtTarget ? targetCharacter : null,
            false
        );
        if (ValueOf(execSkillEffect, trigger) is not { } value)
            return null;
        var result = NewResult(execSkillEffect, skillType, targetCharacter);
        result.IsMiss = !BattleUtility.IsOccurred(Resist(HitOf(execSkillEffect, value, gear), targetCharacter), random);
        if (result.IsMiss)
            return result;
        // Cut towards zero, while HitOf rounds up: 5 scaled by 1.5 is 7.5 and becomes 7. All kept
        // skills get this same change.
        var change = (int)(value.ValueX * Scale(gear, execSkillEffect.ValueXSkillScalePattern));
        Set(
            result,
            [
                .. targetSkillList.Select(skill => new SkillCooldownChangeResult
                {
                    TargetSkillId = skill.SkillData.SkillId,
                    ChangeTime = change,
                }),
            ]
        );
        return result;
    }
}
