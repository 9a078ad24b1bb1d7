namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>A round plaza of worn slabs with a golden compass, in a meadow.</summary>
sealed class GardenGround : GroundPainter
{
    const float PLAZA = 5.9f;
    static readonly Vector3 Gold = new(0.96f, 0.78f, 0.40f), Teal = new(0.36f, 0.74f, 0.78f), Ink = new(0.52f, 0.42f, 0.40f);

    public override Vector3 At(Vector2 p)
    {
        var radius = p.Length();
        var border = radius - PLAZA - (Soft(p * 2.2f) - 0.5f) * 0.5f;
        if (border < -0.01f) return Plaza(p, radius);
        var meadow = Mix(new Vector3(0.30f, 0.55f, 0.42f), Meadow(p), Step(0.07f, border));
        return Mix(Plaza(p, radius), meadow, Step(0, border));
    }

    public static Vector3 Meadow(Vector2 p)
    {
        var color = Tufts(p, Grass(p, new(0.36f, 0.66f, 0.45f), new(0.46f, 0.75f, 0.45f), new(0.60f, 0.83f, 0.47f)), new(0.74f, 0.90f, 0.52f), new(0.27f, 0.55f, 0.42f), 0.42f);
        var cell = Floor(p / 0.37f);
        var chance = Cell(cell + new Vector2(2.2f));
        if (chance >= 0.35f * Smooth(0.40f, 0.62f, Cloudy(p * 0.6f + new Vector2(21)))) return color;
        var distance = ((Fract(p / 0.37f) - new Vector2(0.5f)) * 0.37f - (Cell2(cell + new Vector2(9)) - new Vector2(0.5f)) * 0.22f).Length();
        var petals = chance < 0.05f ? new Vector3(1, 0.98f, 0.90f) : chance < 0.10f ? new(1, 0.73f, 0.80f) : new(1, 0.88f, 0.45f);
        return distance < 0.012f ? new(0.98f, 0.75f, 0.25f) : distance < 0.035f ? petals : color;
    }

    static Vector3 Plaza(Vector2 p, float radius)
    {
        const float RING = 1.02f;
        float ring = MathF.Floor(radius / RING), slabs = MathF.Max(6, MathF.Floor(Whole * (ring + 0.5f) * RING / 1.35f)), angle = MathF.Atan2(p.Y, p.X) + Pi;
        float along = angle / Whole * slabs + Cell(new(ring, 1)) * 0.9f, x = Fract(along), y = Fract(radius / RING);
        var edge = MathF.Min(MathF.Min(y, 1 - y) * RING, MathF.Min(x, 1 - x) * Whole * radius / slabs);
        var side = new Vector2((x - 0.5f) * (p.Y > 0 ? -1 : 1), (0.5f - y) * MathF.Sign(p.Y));
        var color = Slab(p, new(ring, MathF.Floor(along) % slabs), edge, side, new(0.90f, 0.86f, 0.79f), new(0.77f, 0.755f, 0.77f), new(0.60f, 0.58f, 0.61f), 0.020f);
        color = Mix(color, new(0.52f, 0.70f, 0.47f), (1 - Step(0.028f + 0.10f * Smooth(4.6f, 6.2f, radius) * Soft(p * 3.1f), edge)) * Step(0.60f, Cloudy(p * 0.9f + new Vector2(4)) + 0.14f * Smooth(3, 6, radius)));
        color = Inlaid(color, MathF.Abs(radius - 4.08f) - 0.085f, new(0.55f, 0.47f, 0.42f), Gold * (1 + 0.10f * side.Y + 0.06f * Sin(angle * 24)));
        color = Inlaid(color, MathF.Abs(radius - 2.56f) - 0.05f, Teal * 0.62f, Teal);
        return radius > 2.4f ? color : Compass(p, radius, color);
    }

    // A thin dark seam around, the metal inside.
    static Vector3 Inlaid(Vector3 color, float outside, Vector3 seam, Vector3 metal) => Mix(Mix(color, seam, 1 - Step(0.020f, outside)), metal, 1 - Step(0, outside));

    static Vector3 Compass(Vector2 p, float radius, Vector3 color)
    {
        var turned = new Vector2(p.X * 0.9239f + p.Y * 0.3827f, p.Y * 0.9239f - p.X * 0.3827f);
        float slate = Star(turned, 8, 1.85f, 0.95f), gold = Star(p, 4, 2.30f, 0.46f);
        color = Mix(color, new Vector3(0.50f, 0.64f, 0.76f) * (0.97f + 0.06f * Soft(p * 5)), Step(0, slate));
        color = Mix(color, new(0.43f, 0.50f, 0.62f), 1 - Step(0.022f, MathF.Abs(slate)));
        color = Mix(color, Sin(4 * MathF.Atan2(p.X, p.Y)) > 0 ? new(0.95f, 0.81f, 0.52f) : new(0.84f, 0.67f, 0.42f), Step(0, gold));             // each tip has a light and a dark side
        color = Mix(color, Ink, 1 - Step(0.020f, MathF.Abs(gold)));
        return radius < 0.13f ? new(0.80f, 0.96f, 0.95f) : radius < 0.27f ? Teal : radius < 0.30f ? Ink : color;
    }
}
