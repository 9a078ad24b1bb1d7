namespace Velto;

/// <summary>For attacks that grow with the combo.</summary>
public static class BattleComboRateCalculator
{
    public static double Calculate(int comboCount, double skillRate, double buffRate) =>
        (skillRate - 1) * (comboCount * (buffRate + 1) / VeltoConfig.INGAME_MAX_COMBO_COUNT) + 1;
}
