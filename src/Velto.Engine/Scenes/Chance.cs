namespace Velto;

/// <summary>The engine's random numbers, for everything that is seen but never counted: the same seed gives the same run.</summary>
public static class Chance
{
    static Random Source => Engine.Current.Random;

    /// <summary>From 0 up to, not including, 1.</summary>
    public static float Next() => Source.NextSingle();

    public static float Between(float least, float most) => least + (most - least) * Source.NextSingle();

    /// <summary>A whole number from 0 up to, not including, the count.</summary>
    public static int Below(int count) => Source.Next(count);

    public static T Of<T>(IReadOnlyList<T> items) => items[Source.Next(items.Count)];
}
