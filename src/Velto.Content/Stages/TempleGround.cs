namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>Cracked paving under moss, with what is left of a ring of signs.</summary>
/// <param name="outside">How far a place lies beyond the paving.</param>
/// <param name="reach">How much further from the middle the moss and the gaps begin.</param>
sealed class TempleGround(Func<Vector2, float> outside, float reach = 1) : GroundPainter
{
    const float ROW = 1.15f, LONG = 1.75f, RING = 3.3f, PARTS = 24;
    static readonly Vector3 Light = new(0.55f, 0.88f, 0.78f);

    public override Vector3 At(Vector2 p)
    {
        var row = MathF.Floor(p.Y / ROW);
        float along = p.X / LONG + Cell(new(row, 7)) * 0.8f + MathF.Abs(row % 2) * 0.5f, x = Fract(along), y = Fract(p.Y / ROW);
        var id = new Vector2(MathF.Floor(along), row);
        var end = outside(p) - (Soft(p * 1.4f) - 0.5f) * 1.5f;
        end = MathF.Max(end, -0.6f + Step(0.80f, Cell(id + new Vector2(1.7f))) * 0.9f * Smooth(3.4f, 5, p.Length() / reach));                     // some slabs are gone
        if (end > 0.09f) return Wood(p);
        var edge = MathF.Min(MathF.Min(x, 1 - x) * LONG, MathF.Min(y, 1 - y) * ROW);
        return Mix(Paving(p, id, edge, new(0.5f - x, 0.5f - y)), Mix(new(0.18f, 0.36f, 0.31f), Wood(p), Step(0.08f, end)), Step(0, end));
    }

    static Vector3 Wood(Vector2 p)
    {
        var color = Tufts(p, Grass(p, new(0.22f, 0.46f, 0.37f), new(0.31f, 0.56f, 0.38f), new(0.47f, 0.68f, 0.38f)), new(0.60f, 0.80f, 0.43f), new(0.16f, 0.38f, 0.33f), 0.5f);
        var cell = Floor(p / 0.42f);
        var chance = Cell(cell + new Vector2(4.2f));
        if (chance >= 0.12f) return color;
        var (sin, cos) = MathF.SinCos(chance * 90);
        var f = (Fract(p / 0.42f) - new Vector2(0.5f)) * 0.42f - (Cell2(cell + new Vector2(9)) - new Vector2(0.5f)) * 0.25f;
        return new Vector2(f.X * cos + f.Y * sin, (f.Y * cos - f.X * sin) * 2.2f).Length() > 0.045f ? color : chance < 0.06f ? new(0.84f, 0.72f, 0.36f) : new(0.66f, 0.78f, 0.40f);
    }

    Vector3 Paving(Vector2 p, Vector2 id, float edge, Vector2 side)
    {
        var color = Slab(p, id, edge, side, new(0.76f, 0.77f, 0.70f), new(0.62f, 0.67f, 0.66f), new(0.30f, 0.38f, 0.36f), 0.028f);
        if (Cell(id + new Vector2(8)) > 0.62f && Plates(p * 0.62f + id * 3.1f).Edge + (Soft(p * 9) - 0.5f) * 0.03f < 0.010f) color = new(0.36f, 0.43f, 0.41f);
        var mossy = Cloudy(p * 0.55f + new Vector2(31)) + 0.28f * Smooth(3.2f, 6.5f, new Vector2(p.X, p.Y * 0.8f).Length() / reach) + 0.14f * (1 - Smooth(0, 0.16f, edge)) + 0.05f * Soft(p * 8);
        color = Mix(color, Mix(new Vector3(0.40f, 0.60f, 0.36f), new(0.53f, 0.71f, 0.40f), Step(0.55f, Soft(p * 3))), Step(0.66f, mossy));
        return Mix(color, Light, Signs(p) * Step(0.36f, Cloudy(p * 1.3f + new Vector2(11))) * 0.85f);
    }

    // Two thin circles, and between them a row of discs, bars and diamonds.
    static float Signs(Vector2 p)
    {
        float radius = p.Length(), angle = MathF.Atan2(p.Y, p.X) * PARTS / Whole;
        if (MathF.Abs(radius - RING - 0.25f) < 0.028f || MathF.Abs(radius - RING + 0.25f) < 0.028f) return 1;
        float x = MathF.Abs((Fract(angle) - 0.5f) * Whole * RING / PARTS), y = MathF.Abs(radius - RING), kind = Cell(new(MathF.Floor(angle), 3));
        return (kind < 0.33f ? MathF.Abs(new Vector2(x, y).Length() - 0.11f) - 0.018f : kind < 0.66f ? MathF.Max(x - 0.016f, y - 0.14f) : MathF.Abs(x + y - 0.13f) - 0.02f) < 0.004f ? 1 : 0;
    }
}
