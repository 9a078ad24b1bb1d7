/*
 * Works out the results of a skill without touching the battle. ExecuteActiveSkill walks through
 * the effects, and Execute picks for each one a handler from BattleSkillManager, first by broad
 * category and then by exact effect type. Applying the results is a separate step, and it raises
 * the events declared here. Beside this stand the KP check, the test for confusion attacks and the
 * burn result, which is built as ordinary negative ConversionHp aimed at the executor, so that it
 * can be applied like any other hit.
 */
namespace Velto;

/// <summary>Carries out the skills of a battle. First it works out what a skill does, which changes nothing and is the same for all members; then it applies that.</summary>
/// <remarks>Here: what one skill does, effect by effect. Actions: what fighters can do. Applying: how the battle changes by it.</remarks>
public partial class BattleSkill(IBattleSkillUtils battleSkillUtils)
{
    /// <summary>
    /// The two HP values are the target's real ones around the change, not the worked-out amount.
    /// The last flag is true only when this very result broke an enemy.
    /// </summary>
    public delegate void ApplyCharacterSkillResultDelegate(
        BattleCharacter executeCharacter,
        ISkillResult skillResult,
        int beforeHp,
        int afterHp,
        bool isBreak
    );

    static WeaponDataManager WeaponDataManager => ServiceContainer.WorkManager.WeaponDataManager;

    /// <summary>
    /// Comes ahead of the fighter's own ApplyLearnSkillFlash.
    /// </summary>
    public event Action<BattleCharacter>? OnSkillFlashLearned;
    /// <summary>
    /// Raised before the skill's KP, SP and HP changes are applied.
    /// </summary>
    public event Action<BattleCharacter>? OnQuicked;
    /// <summary>
    /// Raised for each applied skill of type SPECIAL; with a gear of 1 or more the cross event
    /// follows directly after it.
    /// </summary>
    public event Action<BattleCharacter>? OnSpecialSkillExecuted;

    /// <summary>Together with others.</summary>
    public event Action<BattleCharacter>? OnCrossSpecialSkillExecuted;

    /// <summary>How much, and whether it was for a defense.</summary>
    public event Action<BattleCharacter, int, bool>? OnUseKp;

    /// <summary>The greatest damage of a skill.</summary>
    public event Action<BattleCharacter, int>? OnDamaged;
    /// <summary>
    /// Raised once for each character result that found its target, after all its changes. Misses
    /// and party results don't raise it.
    /// </summary>
    public event ApplyCharacterSkillResultDelegate? OnApplyCharacterSkillResult;

    /// <summary>
    /// The same object is handed to the handlers below, so both work with one set of rules.
    /// </summary>
    public IBattleSkillUtils BattleSkillUtils { get; } = battleSkillUtils;
    /// <summary>
    /// The handlers are created once and used again for every skill, so anything stored in them
    /// would carry over from one skill to the next.
    /// </summary>
    public BattleSkillManager BattleSkillManager { get; } = new(battleSkillUtils);

    /// <summary>None for a skill that does nothing.</summary>
    public List<SkillResult>? ExecuteActiveSkill(
        BattleCharacter executeCharacter,
        ISkillData? execSkill,
        Attribute skillAttr,
        int gear,
        BattleRandom random
    )
    {
        // A missing skill or one without effects gives null. A skill whose effects all come to
        // nothing gives an empty list instead.
        if (execSkill?.SkillEffects is not { Length: > 0 } effects)
            return null;
        var results = new List<SkillResult>();
        // Effects run in the order of the skill's data and share one BattleRandom, so whatever the
        // handlers draw comes in that order too; changing it could change the outcome. An effect
        // without a handler gives null and is skipped.
        foreach (var effect in effects)
            if (Execute(executeCharacter, execSkill, effect, skillAttr, gear, random) is { } found)
                results.AddRange(found);
        return results;
    }

    /// <summary>
    /// The handlers don't agree on the order of their arguments: HealSkill takes the fighter after
    /// the gear, CleanseSkill before the attribute. Check the signature when adding a case.
    /// </summary>
    List<SkillResult>? Execute(
        BattleCharacter who,
        ISkillData skill,
        ISkillEffectData effect,
        Attribute attribute,
        int gear,
        BattleRandom random
    )
    {
        var all = BattleSkillManager;
        var type = skill.SkillType;
        var category = skill.Category;
        // This comes first and returns at once, so an effect in one of these three categories
        // never reaches the switch below, even if it is listed there.
        switch (BattleUtility.GetSkillEffectCategory(effect.Effect))
        {
            case SkillEffectCategory.BUFF:
                return all.BuffActiveSkill.Execute(category, type, effect, who, attribute, gear, random);
            case SkillEffectCategory.JAMMING:
                return all.JammingSkill.Execute(category, type, effect, who, attribute, gear, random);
            case SkillEffectCategory.DEBUFF:
                return all.DebuffSkill.Execute(category, type, effect, who, attribute, gear, random);
        }
        // The cooldown ranges find their target by distance from the start of the range: the
        // effect two places after DARK_COOLDOWN_REDUCE works on Attribute.DARK + 2. The effect
        // types must therefore stand in the same order as the attributes and skill categories they
        // mirror. GAIN_SP and DEBUFF_INCREASE take the attribute of the skill itself, not the one
        // passed in. An unlisted type gives null.
        return effect.Effect switch
        {
            SkillEffectType.DAMAGE => Attack(all.DamageSkill),
            SkillEffectType.ADVERSITY_ATTACK => Attack(all.AdversityAttackSkill),
            SkillEffectType.CRISIS_ATTACK => Attack(all.CrisisAttackSkill),
            SkillEffectType.COMBO_ATTACK => Attack(all.ComboAttackSkill),
            SkillEffectType.PIERCING_ATTACK => Attack(all.PiercingSkill),
            SkillEffectType.DRAIN_ATTACK => Attack(all.DrainSkill),
            SkillEffectType.MAXIMUM_HP_ATTACK => Attack(all.MaximHpAttackSkill),
            SkillEffectType.CURRENT_HP_ATTACK => Attack(all.CurrentHpAttackSkill),
            SkillEffectType.TRUE_DAMAGE => Attack(all.TrueDamageSkill),
            SkillEffectType.NON_REFLECT_ATTACK => Attack(all.NonReflectAttackSkill),
            SkillEffectType.PENETRATE_ATTACK => Attack(all.PenetrateAttackSkill),
            SkillEffectType.HEAL => all.HealSkill.Execute(type, category, effect, attribute, gear, who, random),
            SkillEffectType.CLEANSE => all.CleanseSkill.Execute(type, category, effect, who, attribute, gear, random),
            SkillEffectType.DEBUFF_CLEANSE => all.DebuffCleanseSkill.Execute(type, category, effect, who, attribute, gear, random),
            SkillEffectType.REVIVE => all.ReviveSkill.Execute(type, category, attribute, effect, who, gear, random),
            SkillEffectType.REGENERATION => all.BuffRegenerationSkill.Execute(category, type, effect, who, attribute, gear, random),
            >= SkillEffectType.PHYSICAL_ATTACK_COOLDOWN_REDUCE and <= SkillEffectType.DEFENSE_COOLDOWN_REDUCE =>
                all.CooldownReduceSkill.Execute(
                    type,
                    category,
                    SkillCategory.PHYSICAL_ATTACK + (effect.Effect - SkillEffectType.PHYSICAL_ATTACK_COOLDOWN_REDUCE),
                    effect,
                    who,
                    gear,
                    random
                ),
            >= SkillEffectType.DARK_COOLDOWN_REDUCE and <= SkillEffectType.WIND_COOLDOWN_REDUCE => all.CooldownReduceSkill.Execute(
                type,
                category,
                Attribute.DARK + (effect.Effect - SkillEffectType.DARK_COOLDOWN_REDUCE),
                effect,
                who,
                gear,
                random
            ),
            SkillEffectType.GAIN_SP => all.GainSpSkill.Execute(type, category, skill.Attribute, effect, who, gear, random),
            SkillEffectType.BUFF_CLEANSE => all.BuffCleanseSkill.Execute(type, category, effect, attribute, gear, who, random),
            SkillEffectType.DEBUFF_INCREASE => all.DebuffIncreaseSkill.Execute(type, category, effect, skill.Attribute, gear, who, random),
            >= SkillEffectType.PHYSICAL_ATTACK_COOLDOWN_INCREASE and <= SkillEffectType.DEFENSE_COOLDOWN_INCREASE =>
                all.CooldownIncreaseSkill.Execute(
                    type,
                    category,
                    SkillCategory.PHYSICAL_ATTACK + (effect.Effect - SkillEffectType.PHYSICAL_ATTACK_COOLDOWN_INCREASE),
                    effect,
                    who,
                    gear,
                    random
                ),
            >= SkillEffectType.DARK_COOLDOWN_INCREASE and <= SkillEffectType.WIND_COOLDOWN_INCREASE => all.CooldownIncreaseSkill.Execute(
                type,
                category,
                Attribute.DARK + (effect.Effect - SkillEffectType.DARK_COOLDOWN_INCREASE),
                effect,
                who,
                gear,
                random
            ),
            SkillEffectType.COOLDOWN_INCREASE => all.CooldownIncreaseSkill.Execute(type, category, effect, who, gear, random),
            _ => null,
        };

        // All damaging kinds share the AttackSkill signature, so their cases differ only in the
        // handler they name.
        List<SkillResult> Attack(AttackSkill attack) => attack.Execute(type, category, effect, attribute, gear, who, random);
    }

    // ---- what it costs

    public int GetUseKp(ISkillData execSkill, bool isQuick, BattleCharacter executeCharacter) =>
        executeCharacter.GetUseKp(execSkill, isQuick);

    /// <summary>
    /// Having exactly the cost is enough: 50 KP pay for a skill of 50. The cost comes from the
    /// fighter, who takes account of isQuick.
    /// </summary>
    public bool IsEnoughKpChainSkill(ISkillData execSkill, bool isQuick, BattleCharacter executeCharacter) =>
        executeCharacter.Kp >= GetUseKp(execSkill, isQuick, executeCharacter);

    /// <summary>Whoever burns hurts himself with each skill. None for the others.</summary>
    public SkillResult? GetBurnDamageSkillResult(BattleCharacter executeCharacter) =>
        executeCharacter.Buff.GetActiveJammingsDic()?.GetValueOrDefault(SkillEffectType.BURN) is not { } burn
            ? null
            : new()
            {
                ConversionHp = -(burn.IntValueX != 0 ? burn.IntValueX : (int)burn.ValueX),
                TargetType = BattleTargetType.BATTLE_CHARACTR,
                TargetId = executeCharacter.Id,
                EffectRange = EffectRange.ONE,
                SkillEffectType = SkillEffectType.DAMAGE,
                IsBurnDamage = true,
            };

    /// <summary>
    /// Compares with a fixed set of ids: chain or charge, physical or magic, each once for ordinary
    /// fighters and once for enemies. A new confusion skill is recognised only when its id is added
    /// here.
    /// </summary>
    public bool IsConfusionAttack(string skillId) =>
        skillId
            is VeltoConfig.INGAME_CONFUSION_CHAIN_PHYSICAL_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_CHAIN_MAGIC_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_CHARGE_PHYSICAL_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_CHARGE_MAGIC_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_PHYSICAL_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_ENEMY_CHAIN_MAGIC_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_ENEMY_CHARGE_PHYSICAL_SKILL_ID
                or VeltoConfig.INGAME_CONFUSION_ENEMY_CHARGE_MAGIC_SKILL_ID;
}
