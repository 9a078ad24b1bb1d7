namespace Velto;

/// <summary>Chance in the battle rules: everything goes through these draws, so that all members come to the same result.</summary>
public static partial class BattleUtility
{
    /// <summary>Draws a place of the list by its weights; -1 without a draw when there are none.</summary>
    public static int GetRouletteChoice(IReadOnlyList<double>? weights, BattleRandom random)
    {
        if (weights is not { Count: > 0 })
            return -1;
        var total = 0;
        for (var i = 0; i < weights.Count; i++)
            total += Scaled(weights[i]);
        var rest = random.Next(0, total);
        for (var i = 0; i < weights.Count; i++)
            if ((rest -= Scaled(weights[i])) < 0)
                return i;
        return random.Next(0, weights.Count);
        static int Scaled(double weight) => (int)(weight * 100000);
    }

    /// <summary>Always one draw, also when the result is certain.</summary>
    public static bool IsOccurred(double rate, BattleRandom random)
    {
        rate = Math.Min(rate, 1.0);
        return GetRouletteChoice([rate, 1 - rate], random) == 0;
    }

    public static bool IsOccurred(int percent, BattleRandom random) => IsOccurred(percent >= 100 ? 1.0 : percent / 100.0, random);
}
