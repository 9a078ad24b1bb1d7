namespace Velto;

/// <summary>For attacks that grow with every comrade who has fallen.</summary>
public static class BattleCrisisRateCalculator
{
    public static double Calculate(int deadNum, double skillRate, int settingValue) =>
        (Math.Sqrt(deadNum / (double)(VeltoConfig.INGAME_MAX_PARTY_NUM - 1)) * (settingValue / 100.0) + 1) * skillRate;
}
