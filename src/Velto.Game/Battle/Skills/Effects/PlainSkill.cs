/*
 * Holds the building blocks for effects that leave no status behind. Subclasses start from
 * NewResult, fill in the outcome and, where the usual choice of targets fits, let ForEachTarget
 * run the loop. BuffsOf gathers the executer's buffs for those that need them.
 */
namespace Velto;

/// <summary>What all effects have in common that are over at once and do the same to each target.</summary>
public abstract class PlainSkill : BaseSkill
{
    protected static SkillResult NewResult(ISkillEffectData effect, SkillType skillType, BattleCharacter target) =>
        new()
        {
            TargetType = BattleTargetType.BATTLE_CHARACTR,
            TargetId = target.Id,
            SkillEffectType = effect.Effect,
            SkillType = skillType,
        };

    /// <summary>
    /// Carries neither effect nor skill type, only whom it missed.
    /// </summary>
    public SkillResult GetMissSkillResult(string targetId) =>
        new()
        {
            IsMiss = true,
            TargetType = BattleTargetType.BATTLE_CHARACTR,
            TargetId = targetId,
        };

    /// <summary>
    /// Takes the battle's random source, so when and how often it is called can matter for later
    /// draws.
    /// </summary>
    protected BuffResult BuffsOf(
        BattleCharacter executer,
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData effect,
        Attribute attribute,
        int gear,
        BattleRandom random
    ) => GetBuffResult(executer.Buff, executer, skillType, category, effect.Dependence, attribute, gear, random);

    /// <param name="resultFor">None for a target that the effect passes by.</param>
    protected List<SkillResult> ForEachTarget(
        ISkillEffectData effect,
        BattleCharacter executer,
        BattleRandom random,
        Func<BattleCharacter, SkillResult?> resultFor
    )
    {
        var results = new List<SkillResult>();
        // No targets at all gives an empty list, not null. The callback runs in target order,
        // which also fixes the order of its draws.
        foreach (var target in BattleSkillUtils.GetTargetBattleCharacters(effect, executer, random) ?? [])
            if (resultFor(target) is { } result)
                results.Add(result);
        return results;
    }
}
