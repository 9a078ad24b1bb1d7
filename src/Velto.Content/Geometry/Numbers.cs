namespace Velto.Content;

/// <summary>The small functions that all shapes are written with.</summary>
static class Numbers
{
    public const float Pi = MathF.PI,
        Whole = MathF.Tau;

    public static float Mix(float a, float b, float t) => a + (b - a) * t;

    public static Vector3 Mix(Vector3 a, Vector3 b, float t) => Vector3.Lerp(a, b, t);

    public static float Sin(float angle) => MathF.Sin(angle);

    public static float Cos(float angle) => MathF.Cos(angle);

    public static float Radians(float degrees) => degrees * (Pi / 180);

    /// <summary>0 at <paramref name="from"/>, 1 at <paramref name="to"/>, soft at both ends; also downwards.</summary>
    public static float Smooth(float from, float to, float x)
    {
        var t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>A bump of height 1 around 0.</summary>
    public static float Bell(float x, float width) => MathF.Exp(-x * x / (width * width));

    /// <summary>A power that keeps the sign: makes circles square and squares round.</summary>
    public static float Power(float x, float exponent) => MathF.Sign(x) * MathF.Pow(MathF.Abs(x), exponent);

    /// <summary>Turn about y, then x, then z of the thing itself, in degrees.</summary>
    public static Quaternion Turned(float x, float y, float z) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, Radians(y))
        * Quaternion.CreateFromAxisAngle(Vector3.UnitX, Radians(x))
        * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Radians(z));

    /// <summary>The shortest turn from one direction to another.</summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var cos = Vector3.Dot(from, to);
        return cos < -0.9999f
            ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Pi)
            : Quaternion.Normalize(new(Vector3.Cross(from, to), 1 + cos));
    }

    /// <summary>The turn in a matrix; of one that mirrors, the turn that is left when its x is mirrored back.</summary>
    public static Quaternion TurnOf(Matrix4x4 m)
    {
        Matrix4x4.Decompose(m.GetDeterminant() < 0 ? Matrix4x4.CreateScale(-1, 1, 1) * m : m, out _, out var turn, out _);
        return turn;
    }

    /// <summary>The part of <paramref name="v"/> that stands at a right angle to the direction, of length 1.</summary>
    public static Vector3 Across(Vector3 v, Vector3 direction) => Vector3.Normalize(v - direction * Vector3.Dot(v, direction));
}
