namespace Velto.Content;

using static Numbers;

/// <summary>Collects painted solids into one mesh with one material.</summary>
sealed class PaintedMesh(Skeleton? bones = null)
{
    readonly List<MeshVertex> _vertices = [];
    readonly List<int> _triangles = [];

    public PaintedMesh Add(Solid solid, Paint paint, int bone = 0) => Add(solid, paint, (_, weights) => weights[bone] = 1);

    public PaintedMesh Add(Solid solid, Paint paint, Weighing with)
    {
        var round = Round(solid);
        var points = solid.Points;
        var corners = solid.Triangles;
        if (paint.Faceted <= 0)
        {
            var first = _vertices.Count;
            for (var i = 0; i < points.Count; i++)
                Put(points[i], round[i], round[i], paint, with);
            foreach (var corner in corners)
                _triangles.Add(first + corner);
            return this;
        }
        for (var i = 0; i < corners.Count; i += 3)
        {
            var flat = Vector3.Cross(points[corners[i + 1]] - points[corners[i]], points[corners[i + 2]] - points[corners[i]]);
            if (flat.LengthSquared() < 1e-16f)
                continue;
            for (var k = 0; k < 3; k++)
            {
                var corner = corners[i + k];
                _triangles.Add(_vertices.Count);
                Put(
                    points[corner],
                    Vector3.Normalize(Mix(round[corner], Vector3.Normalize(flat), paint.Faceted)),
                    round[corner],
                    paint,
                    with
                );
            }
        }
        return this;
    }

    /// <summary>Chamfers are lighter by some share: edges that have been touched for a hundred years.</summary>
    public PaintedMesh Add(Stone stone, Matrix4x4 place, Paint paint, int bone = 0, float worn = 0.18f)
    {
        Dictionary<Vector3, Vector3> hull = [];
        foreach (var side in stone.Sides)
        foreach (var p in side.Corners)
            hull[Key(p)] = hull.GetValueOrDefault(Key(p)) + side.Normal;
        foreach (var side in stone.Sides)
        {
            var normal = Vector3.Normalize(Vector3.TransformNormal(side.Normal, place));
            var first = _vertices.Count;
            foreach (var p in side.Corners)
                Put(
                    Vector3.Transform(p, place),
                    normal,
                    Vector3.Normalize(Vector3.TransformNormal(hull[Key(p)], place)),
                    paint,
                    (_, weights) => weights[bone] = 1,
                    side.IsChamfer ? worn : 0
                );
            for (var i = 1; i + 1 < side.Corners.Length; i++)
                _triangles.AddRange([first, first + i, first + i + 1]);
        }
        return this;

        static Vector3 Key(Vector3 p) => new(MathF.Round(p.X * 2000), MathF.Round(p.Y * 2000), MathF.Round(p.Z * 2000));
    }

    public PaintedMesh Box(
        Vector3 at,
        Vector3 size,
        Paint paint,
        float bevel = 0.02f,
        Vector3 turn = default,
        int bone = 0,
        float worn = 0.14f
    ) =>
        Add(
            Stone.Box(size.X, size.Y, size.Z, bevel),
            Matrix4x4.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z) * Matrix4x4.CreateTranslation(at),
            paint,
            bone,
            worn
        );

    public PaintedMesh Add(Plate plate, Paint face, Paint edge, int bone = 0) => Add(plate.Face, face, bone).Add(plate.Edge, edge, bone);

    void Put(Vector3 place, Vector3 normal, Vector3 hull, Paint paint, Weighing with, float worn = 0)
    {
        var color = paint.Shade?.Invoke(place, normal, paint.Color) ?? paint.Color;
        if (worn > 0)
            color = color * (1 + worn) + new Vector3(worn * 0.12f);
        Span<float> weights = stackalloc float[bones?.Count ?? 1];
        weights.Clear();
        if (bones is not null)
            with(place, weights);
        else
            weights[0] = 1;
        var (held, shares) = ModelBuilder.Strongest(weights);
        var finish = paint.Finish;
        _vertices.Add(
            new()
            {
                Position = place,
                Normal = normal,
                Uv = paint.Uv?.Invoke(place) ?? default,
                Mask = paint.Mask?.Invoke(place, normal) ?? 0,
                Outline = MeshVertex.Signed(new(hull, 0)),
                Style = MeshVertex.Signed(new(finish.Bias, finish.Line / 2, finish.Gloss, finish.Rim)),
                Color = MeshVertex.Unsigned(new(color, paint.Glow)),
                SecondColor = MeshVertex.Unsigned(new(paint.Second, 1)),
                Bones = held,
                Weights = shares,
            }
        );
    }

    static Vector3[] Round(Solid solid)
    {
        if (solid.Normals is { } exact)
            return [.. exact];
        Dictionary<Vector3, Vector3> sums = [];
        var points = solid.Points;
        var corners = solid.Triangles;
        for (var i = 0; i < corners.Count; i += 3)
        {
            var normal = Vector3.Cross(points[corners[i + 1]] - points[corners[i]], points[corners[i + 2]] - points[corners[i]]);
            if (normal.LengthSquared() < 1e-16f)
                continue;
            normal = Vector3.Normalize(normal);
            for (var k = 0; k < 3; k++)
            {
                Vector3 at = points[corners[i + k]],
                    next = points[corners[i + (k + 1) % 3]] - at,
                    last = points[corners[i + (k + 2) % 3]] - at;
                var angle = MathF.Acos(Math.Clamp(Vector3.Dot(Vector3.Normalize(next), Vector3.Normalize(last)), -1, 1));
                sums[Key(at)] = sums.GetValueOrDefault(Key(at)) + normal * angle;
            }
        }
        return
        [
            .. points.Select(p =>
                sums.GetValueOrDefault(Key(p)) is var sum && sum.LengthSquared() > 1e-14f ? Vector3.Normalize(sum) : Vector3.UnitY
            ),
        ];

        static Vector3 Key(Vector3 p) => new(MathF.Round(p.X * 4000), MathF.Round(p.Y * 4000), MathF.Round(p.Z * 4000));
    }

    /// <summary>Reshapes what was made so far: stockier legs, bigger heads.</summary>
    public void Reshape(Func<Vector3, MeshVertex, Vector3> shape)
    {
        foreach (ref var vertex in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(_vertices))
            vertex.Position = shape(vertex.Position, vertex);
    }

    public Mesh Build(string name) =>
        new()
        {
            Name = name,
            Vertices = [.. _vertices],
            Parts =
            [
                [.. _triangles],
            ],
        };
}
