namespace Velto.Content;

using static Numbers;

/// <summary>Patterns over a plane for painted grounds.</summary>
static class Grain
{
    /// <summary>One number for each cell.</summary>
    public static float Cell(Vector2 p)
    {
        p = Fract(p * new Vector2(0.1031f, 0.1030f) + new Vector2(0.071f));
        p += new Vector2(p.X * (p.Y + 33.33f) + p.Y * (p.X + 33.33f));
        return Fract((p.X + p.Y) * p.X * 7.31f + p.Y * 3.17f);
    }

    public static Vector2 Cell2(Vector2 p) => new(Cell(p), Cell(p + new Vector2(37.7f)));

    public static float Soft(Vector2 p)
    {
        var i = Floor(p);
        var f = p - i;
        f *= f * (new Vector2(3) - 2 * f);
        return Mix(Mix(Cell(i), Cell(i + Vector2.UnitX), f.X), Mix(Cell(i + Vector2.UnitY), Cell(i + Vector2.One), f.X), f.Y);
    }

    public static float Cloudy(Vector2 p) => Soft(p) * 0.55f + Soft(p * 2.1f + new Vector2(9)) * 0.28f + Soft(p * 4.3f + new Vector2(5)) * 0.17f;

    /// <summary>Uneven plates: distance to the nearest joint, and the plate.</summary>
    public static (float Edge, Vector2 Plate) Plates(Vector2 p)
    {
        var cell = Floor(p);
        var f = p - cell;
        var nearest = 9f;
        var toNearest = Vector2.Zero;
        var plate = Vector2.Zero;
        for (var y = -1; y <= 1; y++)
            for (var x = -1; x <= 1; x++)
            {
                var to = Middle(new(x, y));
                if (to.LengthSquared() < nearest)
                {
                    nearest = to.LengthSquared();
                    toNearest = to;
                    plate = new(x, y);
                }
            }
        var edge = 9f;
        for (var y = -2; y <= 2; y++)
            for (var x = -2; x <= 2; x++)
            {
                var to = Middle(plate + new Vector2(x, y));
                if ((toNearest - to).LengthSquared() > 1e-5f) edge = MathF.Min(edge, Vector2.Dot((toNearest + to) / 2, Vector2.Normalize(to - toNearest)));
            }
        return (edge, cell + plate);

        Vector2 Middle(Vector2 at) => at + Cell2(cell + at) * 0.8f + new Vector2(0.1f) - f;
    }

    public static Vector2 Floor(Vector2 p) => new(MathF.Floor(p.X), MathF.Floor(p.Y));
    public static Vector2 Fract(Vector2 p) => p - Floor(p);
    public static float Fract(float x) => x - MathF.Floor(x);
}
