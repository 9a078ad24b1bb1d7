namespace Velto;

/// <summary>The damage of a hit that no defense softens.</summary>
public static class BattlePiercingCalculator
{
    const double NO_DEFENSE = -2.3978952727983707; // ln (1 / 11)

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
        double targetAttributeDefenseBuff,
        double targetAttributeDefenseDeBuff,
        bool isCritical,
        bool isBreak,
        BattleRandom random,
        double targetDefenseDamageRate
    ) =>
        BattleDamageCalculator.Calculate(
            defense: NO_DEFENSE,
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
