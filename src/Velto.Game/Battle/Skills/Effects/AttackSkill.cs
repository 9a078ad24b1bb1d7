/*
 * Runs an attack from the choice of targets to the list of results, and leaves the variable parts
 * to overridable members. Execute reads the attacker's buffs once, then decides for each target on
 * critical hit, trigger and miss. For a hit it packs everything into a Blow, which DamageOf turns
 * into a number. The number is limited and written into the SkillResult that the Blow shares, and
 * Land adds that result together with its consequences. The random source is passed along
 * throughout, so the order of these steps affects what a given sequence of random numbers leads
 * to.
 */
namespace Velto;

/// <summary>What all attacks have in common: each target may be missed, and each hit counts for the combo.</summary>
public abstract class AttackSkill : BaseSkill
{
    /// <summary>One blow at one target.</summary>
    protected readonly record struct Blow(
        SkillType SkillType,
        SkillCategory Category,
        ISkillEffectData Effect,
        Attribute Attribute,
        int Gear,
        BattleRandom Random,
        BattleCharacter Executer,
        BuffResult ExecuterBuff,
        BattleCharacter Target,
        BuffResult TargetBuff,
        bool Trigger,
        SkillResult Result
    )
    {
        /// <summary>
        /// Looks the value up by the trigger outcome; Execute has already skipped targets for which
        /// there is none.
        /// </summary>
        public ISKillEffectValue Value => KnownValueOf(Effect, Trigger);
    }

    /// <summary>Whether strength decides: only then a blow can be critical or be warded off.</summary>
    protected virtual bool IsMeasured => true;
    /// <summary>
    /// Governs only the attribute outcome written into the result. GetDamage looks up the
    /// attributes itself, so an attack that must ignore them also has to override DamageOf.
    /// </summary>
    protected virtual bool IsElemental => true;
    protected virtual bool MissesBlindly => true;
    /// <summary>
    /// True makes each blow piercing; otherwise the attacker's buffs can still do so, as DamageOf
    /// joins the two with "or".
    /// </summary>
    protected virtual bool IsPiercing => false;

    /// <summary>
    /// A limit of 0 means that the damage is not capped.
    /// </summary>
    protected virtual int LimitOf(ISKillEffectValue value) => value.MaxValue;

    /// <summary>
    /// True lets Execute read the attacker's buffs even if the target list is empty; the loop then
    /// has nothing to do and the result is an empty list.
    /// </summary>
    protected virtual bool ReadsBuffsWithoutTarget => false;

    /// <summary>
    /// An override can scale the base result, as AdversityAttackSkill does; the limit is applied
    /// afterwards and covers the scaled number too.
    /// </summary>
    protected virtual int DamageOf(in Blow blow) =>
        GetDamage(
            blow.Executer,
            blow.Target,
            blow.ExecuterBuff,
            blow.TargetBuff,
            blow.Category,
            blow.Effect.Dependence,
            blow.Effect,
            blow.Attribute,
            blow.Gear,
            blow.Result.IsCritical,
            blow.Target.IsBreak,
            blow.Trigger,
            blow.Result.IsDefense,
            IsPiercing || blow.ExecuterBuff.IsPiercing,
            blow.Random
        );

    /// <summary>Adds the blow's own result and what follows from it.</summary>
    protected virtual void Land(in Blow blow, List<SkillResult> results) =>
        results.AddRange(GetDamageSkillResult(blow.ExecuterBuff, blow.TargetBuff, blow.Result, blow.Executer, blow.Target)!);

    public List<SkillResult> Execute(
        SkillType skillType,
        SkillCategory category,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        BattleCharacter executeBattleCharacter,
        BattleRandom random
    )
    {
        var results = new List<SkillResult>();
        var targets = BattleSkillUtils.GetTargetBattleCharacters(execSkillEffect, executeBattleCharacter, random);
        // "And" binds more tightly than "or" here: a null list ends the attack in each case, an
        // empty one only if ReadsBuffsWithoutTarget is false.
        if (targets is null || targets.Count == 0 && !ReadsBuffsWithoutTarget)
            return results;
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
            // Created before it is known whether the blow hits, because the trigger check needs
            // IsCritical and a miss is reported with the same object. For unmeasured attacks the
            // critical check is not called at all, so it takes nothing from the random source.
            var result = new SkillResult
            {
                IsCritical = IsMeasured && IsCriticalDamage(executeBattleCharacter, executerBuff, skillType == SkillType.SPECIAL, random),
                TargetType = BattleTargetType.BATTLE_CHARACTR,
                TargetId = target.Id,
                SkillEffectType = execSkillEffect.Effect,
                AttributeEffectResult = IsElemental
                    ? BattleUtility.GetAttributeEffectResult(attribute, target.Attribute, executeBattleCharacter)
                    : AttributeEffectResult.NONE,
                IsDefense = IsMeasured && IsDefenseState(target),
                SkillType = skillType,
            };
            var trigger = BattleUtility.CheckTrigger(execSkillEffect.Triggers, category, executeBattleCharacter, target, result.IsCritical);
            // Without a value for this trigger outcome the target is passed over entirely, and not
            // even a miss is reported.
            if (ValueOf(execSkillEffect, trigger) is not { } value)
                continue;
            if (
                !BattleUtility.IsOccurred(
                    GetDamageHitRate(HitOf(execSkillEffect, value, gear), MissesBlindly && executeBattleCharacter.IsBlind),
                    random
                )
            )
            {
                // A miss is reported without damage and adds nothing to the combo.
                result.IsMiss = true;
                results.Add(result);
                continue;
            }
            var targetBuff = GetBuffResult(target.Buff, target, skillType, category, execSkillEffect.Dependence, attribute, gear, random);
            // Each target hit adds its own entry for the attacker's party: with a ComboCountUp of
            // 2, three targets hit give three entries of 3.
            results.Add(
                new()
                {
                    TargetType = BattleTargetType.BATTLE_PARTY,
                    TargetId = executeBattleCharacter.BattleUser.BattleParty.Id,
                    AddComboCount = executerBuff.ComboCountUp + 1,
                }
            );
            var blow = new Blow(
                skillType,
                category,
                execSkillEffect,
                attribute,
                gear,
                random,
                executeBattleCharacter,
                executerBuff,
                target,
                targetBuff,
                trigger,
                result
            );
            var damage = DamageOf(blow);
            // Caps the damage before Land applies the attacker's bonus and the target's
            // resistance, so the limit does not refer to the final number.
            if (LimitOf(value) is not 0 and var limit)
                damage = Math.Min(damage, limit);
            // Lost health is negative: 250 damage is stored as -250. The later steps rely on this
            // sign and turn it round when they need the damage.
            result.ConversionHp = -damage;
            result.ConversionSp = GetAddSp(target, damage, targetBuff.SpecialRegeneration - targetBuff.SpecialDelay);
            result.ConversionKp = targetBuff.KpUpValue;
            result.AddBreakPoint = GetAddBreakPoint(execSkillEffect, executerBuff);
            result.AttackUserId = executeBattleCharacter.BattleUser.Id;
            // The result is not added here, so an override of Land has to add it or the blow
            // vanishes from the list. Its fields must be filled in before, since Land goes on
            // calculating with them.
            Land(blow, results);
        }
        return results;
    }
}
