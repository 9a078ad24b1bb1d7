namespace Velto.Content;

using static Numbers;

/// <summary>Arm and foot of one side. Directions are seen from the chest, the sole's place from the ground; a heel below 0 lifts the toes.</summary>
/// <param name="Firm">1 turns the wrist until the weapon points as it should, 0 lets the hand follow the arm.</param>
readonly record struct Limbs(Vector3 Arm, Vector3 ForeArm, Vector3 Foot, float Heel, float FootTurn, Vector3 Weapon, float Firm)
{
    public static readonly Limbs AtEase = new(new(0.42f, -0.90f, -0.06f), new(0.26f, -0.92f, 0.26f), new(0.085f, 0, 0), 0, 14, Vector3.UnitZ, 0);

    public Limbs Mirrored() => new(F(Arm), F(ForeArm), F(Foot), Heel, -FootTurn, F(Weapon), Firm);
    static Vector3 F(Vector3 v) => v * new Vector3(-1, 1, 1);

    /// <summary>A foot that has to go elsewhere takes a step.</summary>
    public static Limbs Between(Limbs a, Limbs b, float t)
    {
        var within = Math.Clamp(t, 0, 1);
        var lift = MathF.Min(0.08f, ((b.Foot - a.Foot) with { Y = 0 }).Length() * 0.6f) * Sin(within * Pi);
        return new(D(a.Arm, b.Arm, t), D(a.ForeArm, b.ForeArm, t), Mix(a.Foot, b.Foot, Smooth(0.05f, 0.95f, within)) + new Vector3(0, MathF.Max(0, lift), 0), Mix(a.Heel, b.Heel, within), Mix(a.FootTurn, b.FootTurn, within),
            a.Firm == 0 ? b.Weapon : b.Firm == 0 ? a.Weapon : D(a.Weapon, b.Weapon, t), Mix(a.Firm, b.Firm, within));
    }

    // Directions that are nearly opposite would pass through nothing; they swing round in front.
    static Vector3 D(Vector3 a, Vector3 b, float t)
    {
        a = Vector3.Normalize(a);
        b = Vector3.Normalize(b);
        if (Vector3.Dot(a, b) > -0.3f) return Vector3.Normalize(Mix(a, b, t));
        var over = Vector3.Normalize(a + b + new Vector3(0, 0.3f, 0.6f));
        return t < 0.5f ? Vector3.Normalize(Mix(a, over, t * 2)) : Vector3.Normalize(Mix(over, b, t * 2 - 1));
    }
}
