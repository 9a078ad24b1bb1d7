namespace Velto;

/// <summary>How strongly, how surely and how long an effect works at one level.</summary>
public interface ISKillEffectValue
{
    double ValueX { get; }
    double ValueY { get; }
    int IntValueX { get; }
    int IntValueY { get; }
    int Hit { get; }
    int Duration { get; }
    int MaxValue { get; }
}
