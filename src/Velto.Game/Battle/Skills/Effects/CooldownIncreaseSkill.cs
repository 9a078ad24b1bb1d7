/*
 * Fills the hooks of CooldownSkill for use against opponents: the target takes part in the
 * conditions, its resistance in the hit rate, and the changes go into the increase list.
 */
namespace Velto;

/// <summary>Charge skills of the other side come back later.</summary>
public class CooldownIncreaseSkill : CooldownSkill
{
    protected override bool LooksAtTarget => true;

    protected override int Resist(int hit, BattleCharacter target) =>
        BattleSkillUtils.GetHitRateForNegativeSkill(hit, target.CooldownIncreaseCount, target.CooldownIncreaseResist, target);

    protected override void Set(SkillResult result, ISkillCooldownChangeResult[] changes) =>
        result.SkillCooldownIncreaseResultList = changes;

    /// <summary>
    /// The filter lets every charge skill through, but a target without any still gives a miss.
    /// </summary>
    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        BattleCharacter executeBattleCharacter,
        int gear,
        BattleRandom random
    ) => Execute(skillType, category, execSkillEffect, executeBattleCharacter, gear, random, static _ => true);
}
