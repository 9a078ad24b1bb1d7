/*
 * Turns attack, defense, buffs and rates into a whole number of damage. The public Calculate
 * reduces the target's defense to a logarithm and passes it with everything else to the internal
 * overload, which multiplies the factors step by step. Buffs of one kind are added together first;
 * the kinds then multiply each other. The only chance in it is one draw through Luck, and Amount
 * does the final rounding.
 */
namespace Velto;

/// <summary>The damage of a hit.</summary>
/// <remarks>All members of a battle must come to the same number: order, precision and rounding of every step are part of the rule.</remarks>
public static class BattleDamageCalculator
{
    public static int Calculate(
        double gearRate,
        double attributeRate,
        int attackPower,
        double attackBuff,
        double attackDebuff,
        double attackPassiveBuff,
        double skillRate,
        double attackSkillBuff,
        double attackSkillDebuff,
        double attackSkillPassiveBuff,
        double attackDamageSkillPassiveBuff,
        double attributeAttackBuff,
        double attributeAttackDeBuff,
        double attributeAttackPassiveBuff,
        int targetDefensePower,
        double targetDefenseBuff,
        double targetDefenseDebuff,
        double targetDefensePassiveBuff,
        double targetAttributeDefenseBuff,
        double targetAttributeDefenseDeBuff,
        bool isCritical,
        bool isBreak,
        BattleRandom random,
        double targetDefenseDamageRate
    )
    {
        // Whoever has no defense left is hit as if he had the least, which is as hard as a piercing hit.
        var defense = Math.Max(
            1,
            targetDefensePower * (1 + targetDefenseBuff - targetDefenseDebuff + targetDefensePassiveBuff) * VeltoConfig.INGAME_DEFENSE_RATE
        );
        // Expects at least 1 from above, as the logarithm of 0 would be minus infinity. A defense
        // of 11 gives 0, 1100 gives about 4.6, and 1 gives about -2.4, which adds damage. Keep the
        // argument names: nearly all are doubles, so a swapped pair would compile unnoticed, and
        // the name defense selects the other overload.
        return Calculate(
            defense: Math.Log(defense / 11),
            gearRate: gearRate,
            attributeRate: attributeRate,
            attackPower: attackPower,
            attackBuff: attackBuff,
            attackDebuff: attackDebuff,
            attackPassiveBuff: attackPassiveBuff,
            skillRate: skillRate,
            attackSkillBuff: attackSkillBuff,
            attackSkillDebuff: attackSkillDebuff,
            attackSkillPassiveBuff: attackSkillPassiveBuff,
            attackDamageSkillPassiveBuff: attackDamageSkillPassiveBuff,
            attributeAttackBuff: attributeAttackBuff,
            attributeAttackDeBuff: attributeAttackDeBuff,
            attributeAttackPassiveBuff: attributeAttackPassiveBuff,
            targetAttributeDefenseBuff: targetAttributeDefenseBuff,
            targetAttributeDefenseDeBuff: targetAttributeDefenseDeBuff,
            isCritical: isCritical,
            isBreak: isBreak,
            random: random,
            targetDefenseDamageRate: targetDefenseDamageRate
        );
    }

    /// <summary>
    /// Takes defense as the finished logarithm, not as a defense power, and applies no lower bound
    /// to it.
    /// </summary>
    internal static int Calculate(
        double defense,
        double gearRate,
        double attributeRate,
        int attackPower,
        double attackBuff,
        double attackDebuff,
        double attackPassiveBuff,
        double skillRate,
        double attackSkillBuff,
        double attackSkillDebuff,
        double attackSkillPassiveBuff,
        double attackDamageSkillPassiveBuff,
        double attributeAttackBuff,
        double attributeAttackDeBuff,
        double attributeAttackPassiveBuff,
        double targetAttributeDefenseBuff,
        double targetAttributeDefenseDeBuff,
        bool isCritical,
        bool isBreak,
        BattleRandom random,
        double targetDefenseDamageRate
    )
    {
        // Drawn first and used last. The draw happens whatever the other values are, so each
        // calculation moves the random source on by the same step.
        var luck = Luck(random);
        var attack = (float)attackPower * (1 + attackBuff - attackDebuff + attackPassiveBuff) * VeltoConfig.INGAME_ATTACK_RATE;
        // Defense lowers the factor 9 on the attack: with an attack of 100, a defense of 0 gives
        // 900 and one of 4.6 gives 440. Once the logarithm passes 9, at a defense of about 89,000,
        // the bracket turns negative and only the minimum in Amount is left.
        var value =
            (1 + attackSkillBuff - attackSkillDebuff + attackSkillPassiveBuff + attackDamageSkillPassiveBuff)
            * skillRate
            * (attack * 9 - attack * defense);
        value = (1 + (isCritical ? VeltoConfig.INGAME_CRITICAL_RATE : 0)) * value;
        // The target's attribute defense is subtracted and its debuff added, so both sides meet in
        // one sum. An attack buff of 0.3 against a defense buff of 0.3 cancels out to 1.
        value =
            (1 + attributeRate)
            * (
                1
                + attributeAttackBuff
                - attributeAttackDeBuff
                - targetAttributeDefenseBuff
                + targetAttributeDefenseDeBuff
                + attributeAttackPassiveBuff
            )
            * value;
        value = (1 + gearRate) * value;
        value *= targetDefenseDamageRate;
        value = (isBreak ? VeltoConfig.INGAME_BREAK_RATE : 1) * value;
        // Luck is a float, widened to double here; the value itself isn't narrowed before Amount.
        value = luck * value;
        // The 900 from above, with all other factors at 1, ends as 90. Amount rounds up, so 12.1
        // becomes 13, and lifts zero or negative values to 1.
        return Amount(value / 10);
    }

    /// <summary>A few percent up or down. Always one draw.</summary>
    internal static float Luck(BattleRandom random) =>
        random.Next(100 - VeltoConfig.INGAME_DAMAGE_RANDOM, 100 + VeltoConfig.INGAME_DAMAGE_RANDOM) / 100f;

    /// <summary>Whoever hits or heals does at least a little.</summary>
    internal static int Amount(double value) => Math.Max(1, (int)MathF.Ceiling((float)value));
}
