namespace Velto;

/// <inheritdoc cref="ISKillEffectValue"/>
public class SKillEffectValue : ISKillEffectValue
{
    public double ValueX { get; set; }
    public double ValueY { get; set; }
    public int IntValueX { get; set; }
    public int IntValueY { get; set; }
    public int Hit { get; set; }
    public int Duration { get; set; }
    public int MaxValue { get; set; }

    public SKillEffectValue() { }

    public SKillEffectValue(ISKillEffectValue? source)
    {
        if (source is null)
            return;
        ValueX = source.ValueX;
        ValueY = source.ValueY;
        IntValueX = source.IntValueX;
        IntValueY = source.IntValueY;
        Hit = source.Hit;
        Duration = source.Duration;
        MaxValue = source.MaxValue;
    }
}
