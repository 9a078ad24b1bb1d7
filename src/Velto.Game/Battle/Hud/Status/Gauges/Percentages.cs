namespace Velto;

/// <summary>Writes the percentages of gauges, which change too often to make a string of each.</summary>
static class Percentages
{
    static readonly Remembered<string, string[]> Around = new(static format => format.Split("{0}"));

    public static void WritePercentage(this Label label, float ratio)
    {
        var around = Around[I18nHelper.Get("PERCENTAGE") ?? ""];
        label.Write((int)(ratio * 100), around[0], around[^1]);
    }
}
