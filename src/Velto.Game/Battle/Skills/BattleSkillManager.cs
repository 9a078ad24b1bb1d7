/*
 * Builds the handlers that BattleSkill.Execute chooses from, one per property, when the manager is
 * created. They all receive the same IBattleSkillUtils, so a battle's special rules reach every
 * one of them through that single object. A new handler needs a property here and a case in
 * Execute.
 */
namespace Velto;

/// <summary>One object for each thing that a skill can do.</summary>
public sealed class BattleSkillManager(IBattleSkillUtils battleSkillUtils)
{
    /// <summary>
    /// From here to PenetrateAttackSkill the handlers are passed to Execute's local Attack as
    /// AttackSkill, so each has to remain one.
    /// </summary>
    public DamageSkill DamageSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public AdversityAttackSkill AdversityAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public CrisisAttackSkill CrisisAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public ComboAttackSkill ComboAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public PiercingSkill PiercingSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public DrainSkill DrainSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public MaximHpAttackSkill MaximHpAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public CurrentHpAttackSkill CurrentHpAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public TrueDamageSkill TrueDamageSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public NonReflectAttackSkill NonReflectAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public PenetrateAttackSkill PenetrateAttackSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    /// <summary>
    /// Jamming, debuff and active buff are chosen by the category of an effect, the others by its
    /// exact type.
    /// </summary>
    public JammingSkill JammingSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public DebuffSkill DebuffSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public BuffActiveSkill BuffActiveSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    /// <summary>
    /// Execute has no case for this one; its buffs go through BuffActiveSkill.
    /// </summary>
    public BuffPassiveSkill BuffPassiveSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public HealSkill HealSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public CleanseSkill CleanseSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public DebuffCleanseSkill DebuffCleanseSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public ReviveSkill ReviveSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public BuffRegenerationSkill BuffRegenerationSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    /// <summary>
    /// Serves two ranges of effects, one aimed at a skill category and one at an attribute.
    /// </summary>
    public CooldownReduceSkill CooldownReduceSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public GainSpSkill GainSpSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public BuffCleanseSkill BuffCleanseSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    public DebuffIncreaseSkill DebuffIncreaseSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
    /// <summary>
    /// Like the reducing one, but it also has an overload without a category or attribute, for
    /// COOLDOWN_INCREASE.
    /// </summary>
    public CooldownIncreaseSkill CooldownIncreaseSkill { get; } = new() { BattleSkillUtils = battleSkillUtils };
}
