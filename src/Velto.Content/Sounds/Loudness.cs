namespace Velto.Content;

/// <summary>How loud people hear a sound (ITU-R BS.1770), and bringing it to where it belongs.</summary>
static class Loudness
{
    const int HOP = Recording.RATE / 10;

    public static double Factor(double decibels) => Math.Pow(10, decibels / 20);

    /// <summary>Of the whole without its silences, and of its loudest 400 milliseconds.</summary>
    public static (double Whole, double Loudest) Of(Recording sound)
    {
        var blocks = Math.Max(sound.Length / HOP, 4);
        var power = new double[blocks];
        foreach (var channel in (float[][])[sound.Left, sound.Right])
        {
            // The head lifts the highs, and lows count little.
            Filter head = Filter.Of(1.53084, -2.65097, 1.16908, 1, -1.66366, 0.71260), lows = Filter.Of(1, -2, 1, 1, -1.98917, 0.98920);
            for (var i = 0; i < blocks * HOP; i++)
            {
                var heard = i < channel.Length ? lows.Run(head.Run(channel[i])) : 0;
                power[i / HOP] += heard * heard;
            }
        }
        double[] moments = [.. Enumerable.Range(0, blocks - 3).Select(i => (power[i] + power[i + 1] + power[i + 2] + power[i + 3]) / (4 * HOP))];
        var loud = moments.Where(static p => Units(p) > -70).ToArray();
        if (loud.Length == 0) return (-70, -70);
        var gate = Units(loud.Average()) - 10;
        return (Units(loud.Where(p => Units(p) > gate).Average()), Units(moments.Max()));
    }

    static double Units(double power) => -0.691 + 10 * Math.Log10(power + 1e-12);

    /// <summary>No peak above the ceiling: the gain is down before a peak comes, and returns slowly.</summary>
    public static Recording Limited(this Recording sound, double ceiling)
    {
        const int AHEAD = 220;
        var most = Factor(ceiling);
        var length = sound.Length;
        var back = Math.Exp(-1 / (0.06 * Recording.RATE));
        if (sound.Peak <= most) return sound;
        var gains = new double[length + AHEAD];
        Array.Fill(gains, 1);
        var now = 1.0;
        for (var i = 0; i < length; i++)
        {
            var peak = Math.Max(Math.Abs(sound.Left[i]), Math.Abs(sound.Right[i]));
            now = Math.Min(peak > most ? most / peak : 1, 1 - (1 - now) * back);
            gains[i] = now;
        }
        // The least gain of what comes soon, reached in a straight line.
        for (var i = length - 1; i >= 0; i--) gains[i] = Math.Min(gains[i], gains[i + 1] + 1.0 / AHEAD);
        return sound.Each((x, i) => (float)(x * gains[i]));
    }
}
