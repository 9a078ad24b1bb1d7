namespace Velto;

/// <summary>For those who are stronger the healthier they are.</summary>
public static class BattleManyRateCalculator
{
    public static double Calculate(int current, int max, double skillRate)
    {
        var health = current / (double)max;
        return health * health / (100 / ((skillRate - 1) * 100));
    }
}
