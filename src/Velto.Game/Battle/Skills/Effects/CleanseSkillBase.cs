/*
 * Removes a whole category of effects from friendly targets, with a chance to miss. Execute runs
 * GetSkillResult for each target; a subclass only names the category through Cleansed.
 */
namespace Velto;

/// <summary>Frees the own side of one kind of trouble.</summary>
public abstract class CleanseSkillBase : PlainSkill
{
    /// <summary>
    /// Read after a successful hit, when BattleUtility turns it into the list of effect types to
    /// remove. That list doesn't depend on what the target suffers from, so a target with no such
    /// effect still counts as hit.
    /// </summary>
    protected abstract SkillEffectCategory Cleansed { get; }

    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        Attribute attribute,
        int gear,
        BattleRandom random
    ) =>
        ForEachTarget(
            execSkillEffect,
            executeBattleCharacter,
            random,
            target =>
                GetSkillResult(BattleTargetType.BATTLE_CHARACTR, skillType, target, execSkillEffect, category, attribute, gear, random)
        );

    public SkillResult? GetSkillResult(
        BattleTargetType targetType,
        SkillType skillType,
        BattleCharacter character,
        ISkillEffectData execSkillEffect,
        SkillCategory category,
        Attribute attribute,
        int gear,
        BattleRandom random
    )
    {
        // The conditions look at the one who is to be freed.
        var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, character, null, false);
        // Leaves before the draw, so an unmet condition without values uses up no random number.
        if (ValueOf(execSkillEffect, trigger) is not { } value)
            return null;
        var result = NewResult(execSkillEffect, skillType, character);
        result.TargetType = targetType;
        result.EffectRange = execSkillEffect.Range;
        var rate = HitOf(execSkillEffect, value, gear);
        // Rounded up a second time after HitOf: a rate of 35 with a bonus of 0.1 gives 38.5 and so
        // 39.
        if (attribute == character.Attribute)
            rate = Up(rate * (1 + VeltoConfig.INGAME_ATTRIBUTE_STRONG_RATE));
        if (BattleUtility.IsOccurred(rate, random))
            result.MinusBuffStatus = [.. BattleUtility.GetSkillEffectTypeList(Cleansed)];
        else
            result.IsMiss = true;
        return result;
    }
}
