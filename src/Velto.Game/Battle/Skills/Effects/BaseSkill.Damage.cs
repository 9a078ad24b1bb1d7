/*
 * Calculates the damage of a blow and then works out what becomes of it. GetDamage gathers powers,
 * rates and buffs, hands them to one of two calculators and applies the last increases. The result
 * methods take the SkillResult made from that number through the attacker's bonus, the target's
 * resistance, reflection and absorption, in that order. They change the object in place and pass
 * it on, so each step starts from what the previous one left. Three entry points differ in the
 * steps they include: all of them, none for reflection, or none for resistance.
 */
namespace Velto;

public abstract partial class BaseSkill
{
    /// <summary>
    /// Returns a positive number of at least 1; turning it into a loss of health is left to the
    /// caller. Critical hit, defence and trigger are decided beforehand and only passed in, so the
    /// damage agrees with what the result reports.
    /// </summary>
    public virtual int GetDamage(
        BattleCharacter executeBattleCharacter,
        BattleCharacter targetBattleCharacter,
        BuffResult executerBuff,
        BuffResult targetBuff,
        SkillCategory category,
        SkillDependence dependence,
        ISkillEffectData execSkillEffect,
        Attribute attribute,
        int gear,
        bool isCritical,
        bool isBreak,
        bool trigger,
        bool isDefense,
        bool isPiercing,
        BattleRandom random
    )
    {
        // The dependence picks a matching pair, physical against physical or magic against magic.
        // Another dependence brings 0 for both, which leaves the calculators without any power to
        // work with.
        var (attack, defense) = dependence switch
        {
            SkillDependence.PHYSICAL_ATTACK => (
                executeBattleCharacter.GetPhysicalAttackPower(),
                targetBattleCharacter.GetPhysicalDefensePower()
            ),
            SkillDependence.MAGIC_ATTACK => (executeBattleCharacter.GetMagicAttackPower(), targetBattleCharacter.GetMagicDefensePower()),
            _ => (0, 0),
        };
        // The defender's material bonus is subtracted from the rate: 0.5 with a bonus of 0.125
        // gives 0.375. Without a defence action the rate is 1.
        var defenseRate = isDefense
            ? VeltoConfig.INGAME_DEFENSE_ACTION_RATE
                - BattleUtility.GetWarpMaterialBonus(targetBattleCharacter.BattleUser, WarpMaterialEffectType.DEFENSE_UP)
            : 1;
        var gearRate = BattleUtility.GetPatternToIndex(gear, execSkillEffect.ValueXSkillScalePattern);
        // A neutral pairing is passed on as 0, not as 1, so a new case has to keep to that scale.
        var attributeRate = BattleUtility.GetAttributeEffectResult(
            attribute,
            targetBattleCharacter.Attribute,
            executeBattleCharacter
        ) switch
        {
            AttributeEffectResult.WIN => VeltoConfig.INGAME_ATTRIBUTE_STRONG_RATE,
            AttributeEffectResult.LOSE => VeltoConfig.INGAME_ATTRIBUTE_WEAK_RATE,
            _ => 0,
        };
        // Joins the attacker's passive attribute buff with the bonus of the matching material, as
        // the calculators take a single number for both. An attribute without a material adds 0.
        var attributePassive =
            executerBuff.AttributeAttackPassvieBuff
            + (
                WarpMaterialFor(attribute) is { } material
                    ? BattleUtility.GetWarpMaterialBonus(executeBattleCharacter.BattleUser, material)
                    : 0
            );
        // The trigger outcome selects which of the effect's values counts, so it must be the
        // outcome that Execute tested for this target.
        var skillRate = KnownValueOf(execSkillEffect, trigger).ValueX;
        // The piercing calculator receives neither the target's defence power nor its defence
        // buffs, debuffs and passive buffs. Attribute defence and the rate for a defence action
        // are passed in both cases, so piercing does not cancel them.
        var damage = isPiercing
            ? BattlePiercingCalculator.Calculate(
                gearRate: gearRate,
                attributeRate: attributeRate,
                attackPower: attack,
                attackBuff: executerBuff.AttackBuff,
                attackDebuff: executerBuff.AttackDebuff,
                attackPassiveBuff: executerBuff.AttackPassiveBuff,
                skillRate: skillRate,
                attackSkillBuff: executerBuff.SkillBuff,
                attackSkillDebuff: executerBuff.SkillDebuff,
                attackSkillPassiveBuff: executerBuff.SkillPassiveBuff,
                attackDamageSkillPassiveBuff: executerBuff.DamageSkillPassiveBuff,
                attributeAttackBuff: executerBuff.AttributeAttackBuff,
                attributeAttackDeBuff: executerBuff.AttributeAttackDeBuff,
                attributeAttackPassiveBuff: attributePassive,
                targetAttributeDefenseBuff: targetBuff.AttributeDefenseBuff,
                targetAttributeDefenseDeBuff: targetBuff.AttributeDefenseDeBuff,
                isCritical: isCritical,
                isBreak: isBreak,
                random: random,
                targetDefenseDamageRate: defenseRate
            )
            : BattleDamageCalculator.Calculate(
                gearRate: gearRate,
                attributeRate: attributeRate,
                attackPower: attack,
                attackBuff: executerBuff.AttackBuff,
                attackDebuff: executerBuff.AttackDebuff,
                attackPassiveBuff: executerBuff.AttackPassiveBuff,
                skillRate: skillRate,
                attackSkillBuff: executerBuff.SkillBuff,
                attackSkillDebuff: executerBuff.SkillDebuff,
                attackSkillPassiveBuff: executerBuff.SkillPassiveBuff,
                attackDamageSkillPassiveBuff: executerBuff.DamageSkillPassiveBuff,
                attributeAttackBuff: executerBuff.AttributeAttackBuff,
                attributeAttackDeBuff: executerBuff.AttributeAttackDeBuff,
                attributeAttackPassiveBuff: attributePassive,
                targetDefensePower: defense,
                targetDefenseBuff: targetBuff.DefenseBuff,
                targetDefenseDebuff: targetBuff.DefenseDebuff,
                targetDefensePassiveBuff: targetBuff.DefensePassiveBuff,
                targetAttributeDefenseBuff: targetBuff.AttributeDefenseBuff,
                targetAttributeDefenseDeBuff: targetBuff.AttributeDefenseDeBuff,
                isCritical: isCritical,
                isBreak: isBreak,
                random: random,
                targetDefenseDamageRate: defenseRate
            );

        // The faint are open to magic, the frozen to blows.
        var opening = dependence switch
        {
            SkillDependence.MAGIC_ATTACK => SkillEffectType.FAINT,
            SkillDependence.PHYSICAL_ATTACK => SkillEffectType.FROZEN,
            _ => SkillEffectType.NONE,
        };
        // Applies only if the target carries the ailment that matches the kind of attack; a
        // missing dictionary or entry leaves the damage alone. With a ValueX of 0.5, 200 damage
        // becomes 300.
        if (targetBattleCharacter.Buff.GetActiveJammingsDic()?.GetValueOrDefault(opening) is { } helpless)
            damage = Up(damage * (1 + helpless.ValueX));
        // The attacker's general increase comes last and so multiplies everything before it: 300
        // with 0.25 gives 375. The lower bound means that a blow that hits costs at least 1, even
        // if the calculation ends at 0 or below.
        return Math.Max(1, Up(damage * (1 + executerBuff.DamageUpBuff)));
    }

    /// <summary>
    /// Null means that no material strengthens the attribute; GetDamage then asks for no bonus.
    /// </summary>
    static WarpMaterialEffectType? WarpMaterialFor(Attribute attribute) =>
        attribute switch
        {
            Attribute.DARK => WarpMaterialEffectType.DARK_ATTRIBUTE_UP,
            Attribute.EARTH => WarpMaterialEffectType.EARTH_ATTRIBUTE_UP,
            Attribute.FIRE => WarpMaterialEffectType.FIRE_ATTRIBUTE_UP,
            Attribute.LIGHT => WarpMaterialEffectType.LIGHT_ATTRIBUTE_UP,
            Attribute.WATER => WarpMaterialEffectType.WATER_ATTRIBUTE_UP,
            Attribute.WIND => WarpMaterialEffectType.WIND_ATTRIBUTE_UP,
            _ => null,
        };

    // ---- what becomes of a blow: the attacker's temper, then what the target holds against it

    public SkillResult GetDamageBonusResult(SkillResult baseSkillResult, BattleCharacter executeCharacter)
    {
        // Enemies get no such bonus. The value is already negative, so the factor enlarges the
        // loss: -200 with a rate of 0.25 becomes -250.
        if (!executeCharacter.IsEnemy() && executeCharacter.AiTypeAttackBonusRate != 0)
            baseSkillResult.ConversionHp = Up(baseSkillResult.ConversionHp * (1 + executeCharacter.AiTypeAttackBonusRate));
        return baseSkillResult;
    }

    /// <summary>
    /// Net rate for gaining SP; it turns negative when the delay outweighs the regeneration, and is
    /// 0 without buffs.
    /// </summary>
    static double SpRate(BuffResult? buff) => buff is null ? 0 : buff.SpecialRegeneration - buff.SpecialDelay;

    /// <summary>
    /// Resistance from buffs and the target's own defence bonus multiply instead of adding up. Of
    /// 200 damage, a resistance of 0.25 leaves 150 and a bonus of 0.5 then 75, stored as -75. If
    /// both are 0, the result is returned untouched.
    /// </summary>
    public SkillResult GetDamageResistResult(BuffResult? targetBuff, SkillResult baseSkillResult, BattleCharacter targetCharacter)
    {
        var resist = targetBuff?.DamageResist ?? 0;
        var bonus = targetCharacter.AiTypeDefenseBonusRate;
        if (resist == 0 && bonus == 0)
            return baseSkillResult;
        double damage = -baseSkillResult.ConversionHp;
        if (resist != 0)
            damage *= 1 - resist;
        if (bonus != 0)
            damage *= 1 - bonus;
        baseSkillResult.ConversionHp = Up(-damage);
        // The SP were worked out from the damage before the reduction, so they are calculated
        // again from what is left.
        baseSkillResult.ConversionSp = GetAddSp(targetCharacter, -baseSkillResult.ConversionHp, SpRate(targetBuff));
        return baseSkillResult;
    }

    /// <summary>None when nothing comes back.</summary>
    public List<SkillResult>? GetDamageReflectResult(
        BuffResult executerBuff,
        BuffResult targetBuff,
        SkillResult skillResult,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter
    )
    {
        // Members of the same party never get a blow thrown back at them; a target without
        // reflection ends here too, before the result is marked.
        if (targetBuff is not { DamageReflect: not 0 } || executeCharacter.BattleUser.IsSameParty(targetCharacter.BattleUser))
            return null;
        skillResult.IsReflection = true;
        // Only a copy of the damage goes back and the blow itself is not weakened: at a rate of
        // 0.25, a blow of 200 returns 50 and still costs the target 200 at this point.
        var reflected = Up(-skillResult.ConversionHp * targetBuff.DamageReflect);
        List<SkillResult> results =
        [
            new()
            {
                TargetType = BattleTargetType.BATTLE_CHARACTR,
                TargetId = executeCharacter.Id,
                SkillEffectType = skillResult.SkillEffectType,
                AttackUserId = targetCharacter.BattleUser.Id,
                ConversionHp = -reflected,
                ConversionSp = GetAddSp(executeCharacter, reflected, SpRate(targetBuff)),
                ConversionKp = executerBuff.KpUpValue,
            },
        ];
        // A reflection that holds only once is used up by this blow. The extra entry goes to the
        // target, which carries the buff, and not to the attacker.
        if (targetBuff.OnceSkillEffectSet?.Contains(SkillEffectType.REFLECT_DAMAGE) == true)
            results.Add(
                new()
                {
                    TargetType = BattleTargetType.BATTLE_CHARACTR,
                    TargetId = targetCharacter.Id,
                    MinusOnceBuffStatus = SkillEffectType.REFLECT_DAMAGE,
                }
            );
        return results;
    }

    /// <summary>A part of the blow heals. The cursed can't be healed, so they take it whole.</summary>
    public List<SkillResult> GetDamageAbsorptionResult(BuffResult targetBuff, SkillResult baseSkillResult, BattleCharacter targetCharacter)
    {
        // Without absorption the list holds just the blow, so callers need not treat that case
        // separately.
        if (targetBuff is not { DamageAbsorption: not 0 })
            return [baseSkillResult];
        double damage = -baseSkillResult.ConversionHp;
        // With 200 damage and an absorption of 0.25, 150 are lost and 50 are healed. For a cursed
        // target the share is 0, so the full 200 are lost and the healing entry is still returned,
        // with 0.
        var absorption = targetCharacter.IsCurse ? 0 : targetBuff.DamageAbsorption;
        var left = Up(damage * (1 - absorption));
        var absorbed = new SkillResult
        {
            TargetType = BattleTargetType.BATTLE_CHARACTR,
            SkillEffectType = baseSkillResult.SkillEffectType,
            TargetId = baseSkillResult.TargetId,
            ConversionHp = Up(absorption * damage),
            IsAbsorption = true,
        };
        baseSkillResult.ConversionHp = -left;
        // Only the part that still hurts counts for SP, so the earlier number is replaced.
        baseSkillResult.ConversionSp = GetAddSp(targetCharacter, left, SpRate(targetBuff));
        baseSkillResult.ConversionKp = targetBuff.KpUpValue;
        // The healing entry stands before the blow; code that works through the list in order
        // meets it first.
        return [absorbed, baseSkillResult];
    }

    /// <summary>
    /// The full course of a blow, used by AttackSkill.Land. A null result gives null, not an empty
    /// list.
    /// </summary>
    public List<SkillResult>? GetDamageSkillResult(
        BuffResult executerBuff,
        BuffResult targetBuff,
        SkillResult? baseSkillResult,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter
    )
    {
        if (baseSkillResult is null)
            return null;
        // The returned value can be dropped because both calls change and hand back the same
        // object, which the next line goes on using.
        GetDamageResistResult(targetBuff, GetDamageBonusResult(baseSkillResult, executeCharacter), targetCharacter);
        return ReflectAndAbsorb(executerBuff, targetBuff, baseSkillResult, executeCharacter, targetCharacter);
    }

    /// <summary>
    /// Leaves out reflection, so the attacker takes nothing back and the blow is not marked as
    /// reflected; bonus, resistance and absorption work as usual.
    /// </summary>
    public List<SkillResult>? GetNonReflectDamageSkillResult(
        BuffResult executerBuff,
        BuffResult targetBuff,
        SkillResult? baseSkillResult,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter
    ) =>
        baseSkillResult is null
            ? null
            : GetDamageAbsorptionResult(
                targetBuff,
                GetDamageResistResult(targetBuff, GetDamageBonusResult(baseSkillResult, executeCharacter), targetCharacter),
                targetCharacter
            );

    /// <summary>
    /// Leaves out the whole resistance step, and with it the target's own defence bonus as well as
    /// the resistance from buffs. Reflection and absorption are then measured against the unreduced
    /// damage.
    /// </summary>
    public List<SkillResult>? GetNonResistDamageSkillResult(
        BuffResult executerBuff,
        BuffResult targetBuff,
        SkillResult? baseSkillResult,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter
    ) =>
        baseSkillResult is null
            ? null
            : ReflectAndAbsorb(
                executerBuff,
                targetBuff,
                GetDamageBonusResult(baseSkillResult, executeCharacter),
                executeCharacter,
                targetCharacter
            );

    // What comes back is counted before a part of it is absorbed.
    protected List<SkillResult> ReflectAndAbsorb(
        BuffResult executerBuff,
        BuffResult targetBuff,
        SkillResult result,
        BattleCharacter executeCharacter,
        BattleCharacter targetCharacter
    )
    {
        // Has to run before the absorption, which overwrites ConversionHp. With 200 damage, a
        // reflection of 0.25 and an absorption of 0.5, 50 go back; the other way round it would be
        // 25.
        var reflected = GetDamageReflectResult(executerBuff, targetBuff, result, executeCharacter, targetCharacter);
        // The target's entries come first and the reflected ones after them; a null from the
        // reflection simply adds none.
        return [.. GetDamageAbsorptionResult(targetBuff, result, targetCharacter), .. reflected ?? []];
    }
}
