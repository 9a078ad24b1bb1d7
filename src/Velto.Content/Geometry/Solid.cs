namespace Velto.Content;

using static Numbers;

/// <summary>A closed body of triangles that is painted, not covered with a picture: weapons, beasts, scenery.</summary>
class Solid
{
    public List<Vector3> Points { get; private init; } = [];
    public List<int> Triangles { get; private init; } = [];

    /// <summary>Exact ones, where the maker knows them.</summary>
    public List<Vector3>? Normals { get; protected set; }

    public Solid Moved(float x, float y, float z) => Moved(Matrix4x4.CreateTranslation(x, y, z));

    public Solid Moved(Matrix4x4 by)
    {
        for (var i = 0; i < Points.Count; i++)
            Points[i] = Vector3.Transform(Points[i], by);
        for (var i = 0; Normals is not null && i < Normals.Count; i++)
            Normals[i] = Vector3.Normalize(Vector3.TransformNormal(Normals[i], by));
        if (by.GetDeterminant() < 0)
            Flip();
        return this;
    }

    public void Square(int a, int b, int c, int d) => Triangles.AddRange([a, b, c, a, c, d]);

    public Solid FacingOut()
    {
        var volume = 0.0;
        for (var i = 0; i < Triangles.Count; i += 3)
            volume += Vector3.Dot(Points[Triangles[i]], Vector3.Cross(Points[Triangles[i + 1]], Points[Triangles[i + 2]]));
        if (volume < 0)
            Flip();
        return this;
    }

    protected void Flip()
    {
        for (var i = 0; i < Triangles.Count; i += 3)
            (Triangles[i], Triangles[i + 1]) = (Triangles[i + 1], Triangles[i]);
    }

    /// <summary>One ring of a turned body: height, half width, half depth, and where its middle is.</summary>
    public readonly record struct Ring(float Y, float Wide, float Deep, float Z = 0, float X = 0)
    {
        public static implicit operator Ring((float Y, float Radius) round) => new(round.Y, round.Radius, round.Radius);
    }

    public static Solid TurnedFrom(float turn, int around, params Ring[] rings)
    {
        var made = new Solid();
        foreach (var ring in rings)
            for (var i = 0; i < around; i++)
            {
                var (sin, cos) = MathF.SinCos(i * Whole / around + turn);
                made.Points.Add(new(ring.X + cos * ring.Wide, ring.Y, ring.Z + sin * ring.Deep));
            }
        made.Join(around, rings.Length);
        made.Close(around, rings.Length, new(rings[0].X, rings[0].Y, rings[0].Z), new(rings[^1].X, rings[^1].Y, rings[^1].Z));
        return made.FacingOut();
    }

    public static Solid Turned(int around, params Ring[] rings) => TurnedFrom(0, around, rings);

    public static Solid Ball(Vector3 middle, Vector3 radius, int around = 14, int rows = 10)
    {
        var rings = new Ring[rows + 1];
        for (var i = 0; i <= rows; i++)
        {
            var (sin, cos) = MathF.SinCos(-Pi / 2 + Pi * i / rows);
            rings[i] = (sin, MathF.Max(0.001f, cos));
        }
        return Turned(around, rings).Moved(Matrix4x4.CreateScale(radius) * Matrix4x4.CreateTranslation(middle));
    }

    /// <summary>A horn, lock, limb or rope along a way; widths and depths are spread over its length, 0.001 ends in a point.</summary>
    public static Solid Swept(Vector3[] points, float[] widths, float[]? depths = null, Vector3? up = null, int around = 8, int along = 12)
    {
        depths ??= widths;
        var made = new Solid();
        var way = new Way(points);
        var above = up ?? Vector3.UnitZ;
        for (var k = 0; k <= along; k++)
        {
            var t = (float)k / along;
            var direction = way.Direction(t);
            var away = above - direction * Vector3.Dot(above, direction);
            away = away.LengthSquared() < 1e-6f ? Across(Vector3.UnitX, direction) : Vector3.Normalize(away);
            if (up is null)
                above = away;
            var aside = Vector3.Cross(direction, away);
            for (var i = 0; i < around; i++)
            {
                var (sin, cos) = MathF.SinCos(i * Whole / around);
                made.Points.Add(way.At(t) + aside * cos * Spread(widths, t) + away * sin * Spread(depths, t));
            }
        }
        made.Join(around, along + 1);
        made.Close(around, along + 1, way.At(0), way.At(1));
        return made.FacingOut();
    }

    /// <summary>A thin curved sheet: wings, banners, leaves.</summary>
    public static Solid Sheet(Curved shape, int across, int along, float half)
    {
        const float STEP = 1e-3f;
        var made = new Solid();
        foreach (var side in (float[])[1, -1])
            for (var j = 0; j <= along; j++)
            for (var i = 0; i <= across; i++)
            {
                float u = (float)i / across,
                    v = (float)j / along;
                var normal = Vector3.Cross(
                    shape(MathF.Min(1, u + STEP), v) - shape(MathF.Max(0, u - STEP), v),
                    shape(u, MathF.Min(1, v + STEP)) - shape(u, MathF.Max(0, v - STEP))
                );
                made.Points.Add(
                    shape(u, v) + (normal.LengthSquared() < 1e-16f ? Vector3.UnitY : Vector3.Normalize(normal)) * (half * side)
                );
            }
        var back = made.Points.Count / 2;
        for (var j = 0; j < along; j++)
        for (var i = 0; i < across; i++)
        {
            int a = At(i, j),
                b = At(i + 1, j),
                c = At(i + 1, j + 1),
                d = At(i, j + 1);
            made.Square(a, b, c, d);
            made.Square(d + back, c + back, b + back, a + back);
        }
        for (var i = 0; i < across; i++)
        {
            Hem(At(i, 0), At(i + 1, 0));
            Hem(At(i + 1, along), At(i, along));
        }
        for (var j = 0; j < along; j++)
        {
            Hem(At(0, j + 1), At(0, j));
            Hem(At(across, j), At(across, j + 1));
        }
        return made;

        int At(int i, int j) => j * (across + 1) + i;
        void Hem(int a, int b) => made.Square(a, a + back, b + back, b);
    }

    void Join(int around, int rings)
    {
        for (var k = 0; k < rings - 1; k++)
        for (var i = 0; i < around; i++)
        {
            int a = k * around + i,
                b = k * around + (i + 1) % around;
            Square(a, a + around, b + around, b);
        }
    }

    void Close(int around, int rings, Vector3 first, Vector3 last)
    {
        var middle = Points.Count;
        Points.AddRange([first, last]);
        for (var i = 0; i < around; i++)
        {
            int next = (i + 1) % around,
                end = (rings - 1) * around;
            Triangles.AddRange([middle, i, next, middle + 1, end + next, end + i]);
        }
    }

    public static float Spread(float[] values, float t)
    {
        if (values.Length == 1)
            return values[0];
        var at = t * (values.Length - 1);
        var i = Math.Min((int)at, values.Length - 2);
        return Mix(values[i], values[i + 1], at - i);
    }
}
