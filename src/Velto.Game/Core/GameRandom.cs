namespace Velto;

/// <summary>The shared source of random numbers of the running game.</summary>
public static class GameRandom
{
#pragma warning disable RS0030 // the one place where the game's own random numbers come from
    [ThreadStatic]
    static Random? _random;
    static Random Source => _random ??= new Random();

    /// <summary>Makes the following numbers repeatable.</summary>
    public static void Seed(int seed) => _random = new Random(seed);

    public static int Range(int min, int max) => Source.Next(min, max);

    public static float Range(float min, float max) => min + Source.NextSingle() * (max - min);
#pragma warning restore RS0030
}
