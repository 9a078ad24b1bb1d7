namespace Velto.Content;

/// <summary>Random numbers as sounds need them.</summary>
static class Noise
{
    extension(Chance chance)
    {
        /// <summary>From -1 to 1.</summary>
        public double White => chance.Next() * 2.0 - 1;

        /// <summary>Mostly near 0, hardly ever beyond 3.</summary>
        public double Normal => (chance.Next() + chance.Next() + chance.Next() + chance.Next() + chance.Next() + chance.Next() - 3) * 1.414;
    }

    /// <summary>The same number for the same words at every run.</summary>
    public static uint Seed(params ReadOnlySpan<object> words)
    {
        var seed = 2166136261;
        foreach (var word in words)
            foreach (var letter in string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{word}|")) seed = (seed ^ letter) * 16777619;
        return seed;
    }

    public static double Smooth(double from, double to, double x)
    {
        var t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    public static double Pitch(double key) => 440 * Math.Pow(2, (key - 69) / 12);
}
