namespace Velto;

/// <summary>How much a healing gives: it depends on the healer's defense.</summary>
public static class BattleHealCalculator
{
    public static int Calculate(
        double gearRate,
        int defensePower,
        double defenseBuff,
        double defensePassiveBuff,
        double defenseDebuff,
        double skillRate,
        double skillBuff,
        double skillPassiveBuff,
        double skillDebuff,
        double attributeRate,
        BattleRandom random
    )
    {
        var luck = BattleDamageCalculator.Luck(random);
        var change = 1 + defenseBuff - defenseDebuff + defensePassiveBuff;
        var heal = (float)defensePower * change * (Math.Log(Math.Max(1, defensePower * change)) / -3 + 10);
        var value = (1 + skillBuff + skillPassiveBuff - skillDebuff) * ((1 + attributeRate) * skillRate + 1);
        value *= heal * 0.125;
        value = (1 + gearRate) * value;
        value = luck * value;
        return BattleDamageCalculator.Amount(value * 0.27);
    }
}
