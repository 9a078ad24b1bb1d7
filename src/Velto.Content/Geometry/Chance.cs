namespace Velto.Content;

/// <summary>Numbers that look random and are the same at every run.</summary>
sealed class Chance(uint seed)
{
    uint _seed = seed;

    public float Next() => (_seed = _seed * 1664525 + 1013904223) / 4294967296f;

    public float Between(float low, float high) => low + (high - low) * Next();

    public T Of<T>(T[] choices) => choices[(int)(Next() * choices.Length * 0.9999f)];

    /// <summary>Soft hills over a plane, 0 to 1.</summary>
    public static float Hills(float x, float z) =>
        Value(x, z) * 0.6f + Value(x * 2.1f + 9, z * 2.1f) * 0.27f + Value(x * 4.3f, z * 4.3f + 5) * 0.13f;

    static float Value(float x, float z)
    {
        float i = MathF.Floor(x),
            j = MathF.Floor(z),
            u = x - i,
            v = z - j;
        u *= u * (3 - 2 * u);
        v *= v * (3 - 2 * v);
        return Numbers.Mix(Numbers.Mix(Spot(i, j), Spot(i + 1, j), u), Numbers.Mix(Spot(i, j + 1), Spot(i + 1, j + 1), u), v);
    }

    /// <summary>One number for each place, without any pattern.</summary>
    public static float Spot(float a, float b)
    {
        var s = MathF.Sin(a * 127.1f + b * 311.7f) * 43758.547f;
        return s - MathF.Floor(s);
    }
}
