namespace Velto.Content;

using static Numbers;

/// <summary>A function of two numbers (around and along, 0 to 1) that gives a place; all shapes are made of such.</summary>
delegate Vector3 Curved(float u, float v);

/// <summary>Some grids of points with their triangles, on their way into a model.</summary>
/// <remarks>Points at one place shade smoothly within a grid and have an edge between two grids. Outside is where v × u points.</remarks>
sealed class Surface
{
    public List<Vector3> Points { get; } = [];
    public List<Vector2> Uvs { get; } = [];
    public List<Vector2> Places { get; } = [];
    public List<int> Grids { get; } = [];
    public List<int> Triangles { get; } = [];
    int _grid;

    /// <summary>Bends the light towards that of a simpler body, by a share: hair and faces would look crumpled otherwise.</summary>
    public (Func<Vector3, Vector3> Normal, float Share)? Softened { get; init; }

    /// <summary>Thickness of the outline over the surface.</summary>
    public Func<Vector2, float>? Line { get; init; }

    /// <summary>By place: above 0 it shows through what lies just before it, below 0 its outline hides behind what lies just below. 1 is eight centimetres.</summary>
    public Func<Vector3, float>? Ahead { get; init; }

    /// <summary>Fewer triangles for play, all of them for illustrations. 1 keeps every step.</summary>
    public float Detail { get; init; } = 1;

    public Surface Grid(int around, int along, Curved shape, Patch paint, bool inside = false) =>
        Grid(around, along, shape, paint.At, inside);

    public Surface Grid(int around, int along, Curved shape, Func<float, float, Vector2> paint, bool inside = false)
    {
        if (around > 8)
            around = Math.Max(8, (int)MathF.Round(around * Detail));
        if (along > 4)
            along = Math.Max(4, (int)MathF.Round(along * Detail));
        var first = Points.Count;
        for (var j = 0; j <= along; j++)
        for (var i = 0; i <= around; i++)
        {
            float u = (float)i / around,
                v = (float)j / along;
            Points.Add(shape(u, v));
            Uvs.Add(paint(u, v));
            Places.Add(new(u, v));
            Grids.Add(_grid);
        }
        for (var j = 0; j < along; j++)
        for (var i = 0; i < around; i++)
        {
            int a = first + j * (around + 1) + i,
                b = a + around + 1;
            if (inside)
            {
                Triangle(a, a + 1, b);
                Triangle(a + 1, b + 1, b);
            }
            else
            {
                Triangle(a, b, a + 1);
                Triangle(a + 1, b, b + 1);
            }
        }
        _grid++;
        return this;
    }

    /// <summary>A thin sheet with an outer side, a lining and a hem around every open edge.</summary>
    public Surface Shell(int around, int along, Curved shape, float thick, Patch outside, Patch lining, Patch hem, bool closed = false)
    {
        const float STEP = 2e-3f;
        Grid(around, along, Outer, outside).Grid(around, along, Inner, lining, inside: true);
        Grid(around, 1, (u, v) => v < 0.5f ? Outer(u, 1) : Inner(u, 1), hem)
            .Grid(around, 1, (u, v) => v < 0.5f ? Inner(u, 0) : Outer(u, 0), hem);
        if (closed)
            return this;
        return Grid(1, along, (u, v) => u < 0.5f ? Outer(1, v) : Inner(1, v), hem)
            .Grid(1, along, (u, v) => u < 0.5f ? Inner(0, v) : Outer(0, v), hem);

        Vector3 Outer(float u, float v) => shape(u, v) + Normal(u, v) * (thick / 2);
        Vector3 Inner(float u, float v) => shape(u, v) - Normal(u, v) * (thick / 2);
        Vector3 Normal(float u, float v)
        {
            var across = closed
                ? shape((u + STEP) % 1, v) - shape((u - STEP + 1) % 1, v)
                : shape(MathF.Min(1, u + STEP), v) - shape(MathF.Max(0, u - STEP), v);
            var normal = Vector3.Cross(shape(u, MathF.Min(1, v + STEP)) - shape(u, MathF.Max(0, v - STEP)), across);
            return normal.LengthSquared() < 1e-16f ? Vector3.UnitY : Vector3.Normalize(normal);
        }
    }

    /// <summary>A tube along a way; <paramref name="radius"/> gives half its width and half its depth, <paramref name="front"/> is where u is one half.</summary>
    public Surface Tube(
        Way way,
        Func<float, Vector2> radius,
        int around,
        int along,
        Vector3 front,
        Func<float, float, Vector2> paint,
        float square = 2
    ) =>
        Grid(
            around,
            along,
            (u, v) =>
            {
                var direction = way.Direction(v);
                var depth = Across(front, direction);
                var half = radius(v);
                var angle = (u - 0.5f) * Whole;
                return way.At(v)
                    + Vector3.Cross(depth, direction) * Power(Sin(angle), 2 / square) * half.X
                    + depth * Power(Cos(angle), 2 / square) * half.Y;
            },
            paint
        );

    void Triangle(int a, int b, int c)
    {
        if (Vector3.Cross(Points[b] - Points[a], Points[c] - Points[a]).LengthSquared() > 1e-15f)
            Triangles.AddRange([a, b, c]);
    }

    /// <summary>Turns an inside-out body round; parts made with mirrored measures are.</summary>
    public Surface FacingOut()
    {
        var middle = Points.Aggregate(Vector3.Zero, static (sum, p) => sum + p) / Points.Count;
        var volume = 0f;
        for (var i = 0; i < Triangles.Count; i += 3)
            volume += Vector3.Dot(
                Points[Triangles[i]] - middle,
                Vector3.Cross(Points[Triangles[i + 1]] - middle, Points[Triangles[i + 2]] - middle)
            );
        return volume < 0 ? Flipped() : this;
    }

    /// <summary>An open patch whose front must look along the direction.</summary>
    public Surface Facing(Vector3 direction)
    {
        if (Triangles.Count == 0)
            return this;
        var normal = Vector3.Cross(Points[Triangles[1]] - Points[Triangles[0]], Points[Triangles[2]] - Points[Triangles[0]]);
        return Vector3.Dot(normal, direction) < 0 ? Flipped() : this;
    }

    Surface Flipped()
    {
        for (var i = 0; i < Triangles.Count; i += 3)
            (Triangles[i], Triangles[i + 1]) = (Triangles[i + 1], Triangles[i]);
        return this;
    }
}
