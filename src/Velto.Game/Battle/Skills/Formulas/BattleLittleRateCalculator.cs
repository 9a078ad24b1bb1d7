namespace Velto;

/// <summary>For those who are stronger the less health they have left.</summary>
public static class BattleLittleRateCalculator
{
    public static double Calculate(int current, int max, double skillRate)
    {
        var health = current / (double)max;
        return (1 - health) * (1 - health) / (100 / ((skillRate - 1) * 100));
    }
}
