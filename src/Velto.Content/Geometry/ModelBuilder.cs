namespace Velto.Content;

/// <summary>Collects surfaces into one mesh whose parts have a material each.</summary>
sealed class ModelBuilder(Skeleton skeleton, int parts)
{
    readonly List<MeshVertex> _vertices = [];
    readonly List<int>[] _parts = [.. Enumerable.Range(0, parts).Select(static _ => new List<int>())];

    public int Triangles => _parts.Sum(static part => part.Count) / 3;

    public void Add(Surface surface, int part, Weighing weighing, Finish finish = default)
    {
        if (finish == default)
            finish = Finish.Plain;
        var normals = Normals(surface);
        var first = _vertices.Count;
        Span<float> weights = stackalloc float[skeleton.Count];
        for (var i = 0; i < surface.Points.Count; i++)
        {
            var place = surface.Points[i];
            var hull = Unit(normals.GetValueOrDefault(Key(place, -1)), Vector3.UnitY);
            var normal = Unit(normals.GetValueOrDefault(Key(place, surface.Grids[i])), hull);
            if (surface.Softened is { } soft)
                normal = Vector3.Normalize(Vector3.Lerp(normal, soft.Normal(place), soft.Share));
            weights.Clear();
            weighing(place, weights);
            var (bones, shares) = Strongest(weights);
            var line = finish.Line * (surface.Line?.Invoke(surface.Places[i]) ?? 1);
            _vertices.Add(
                new()
                {
                    Position = place,
                    Normal = normal,
                    Uv = surface.Uvs[i],
                    Outline = MeshVertex.Signed(new(hull, surface.Ahead?.Invoke(place) ?? 0)),
                    Style = MeshVertex.Signed(new(finish.Bias, line / 2, finish.Gloss, finish.Rim)),
                    Color = MeshVertex.Unsigned(new(1, 1, 1, 0)),
                    SecondColor = MeshVertex.Unsigned(Vector4.One),
                    Bones = bones,
                    Weights = shares,
                }
            );
        }
        foreach (var corner in surface.Triangles)
            _parts[part].Add(first + corner);
    }

    /// <summary>Only the corners that triangles use.</summary>
    public Mesh Build(string name)
    {
        var places = new int[_vertices.Count];
        Array.Fill(places, -1);
        List<MeshVertex> kept = [];
        var indices = _parts
            .Select(part =>
                part.Select(corner =>
                    {
                        if (places[corner] < 0)
                        {
                            places[corner] = kept.Count;
                            kept.Add(_vertices[corner]);
                        }
                        return places[corner];
                    })
                    .ToArray()
            )
            .ToArray();
        return new()
        {
            Name = name,
            Vertices = [.. kept],
            Parts = indices,
        };
    }

    // Weighed by the angle at the corner, so that the way a surface was cut into triangles doesn't show.
    static Dictionary<(int, int, int, int), Vector3> Normals(Surface surface)
    {
        Dictionary<(int, int, int, int), Vector3> normals = [];
        var points = surface.Points;
        var triangles = surface.Triangles;
        for (var i = 0; i < triangles.Count; i += 3)
        {
            var normal = Vector3.Normalize(
                Vector3.Cross(points[triangles[i + 1]] - points[triangles[i]], points[triangles[i + 2]] - points[triangles[i]])
            );
            for (var k = 0; k < 3; k++)
            {
                int at = triangles[i + k],
                    next = triangles[i + (k + 1) % 3],
                    last = triangles[i + (k + 2) % 3];
                var cos = Vector3.Dot(Vector3.Normalize(points[next] - points[at]), Vector3.Normalize(points[last] - points[at]));
                var share = normal * MathF.Acos(Math.Clamp(cos, -1, 1));
                foreach (var key in (ReadOnlySpan<(int, int, int, int)>)[Key(points[at], surface.Grids[at]), Key(points[at], -1)])
                    normals[key] = normals.GetValueOrDefault(key) + share;
            }
        }
        return normals;
    }

    static (int, int, int, int) Key(Vector3 p, int grid) =>
        ((int)MathF.Round(p.X * 2e4f), (int)MathF.Round(p.Y * 2e4f), (int)MathF.Round(p.Z * 2e4f), grid);

    static Vector3 Unit(Vector3 v, Vector3 otherwise) => v.LengthSquared() < 1e-9f ? otherwise : Vector3.Normalize(v);

    // Shares are whole bytes that add up to 255, or skins would shrink.
    internal static (uint Bones, uint Shares) Strongest(Span<float> weights)
    {
        uint bones = 0,
            shares = 0;
        var sum = 0f;
        Span<(int Bone, float Weight)> best = stackalloc (int, float)[4];
        for (var k = 0; k < 4; k++)
        {
            var most = 0;
            for (var i = 1; i < weights.Length; i++)
                if (weights[i] > weights[most])
                    most = i;
            best[k] = (most, weights[most]);
            sum += weights[most];
            weights[most] = 0;
        }
        var left = 255u;
        for (var k = 3; k >= 0; k--)
        {
            var share = k == 0 ? left : Math.Min(left, (uint)MathF.Round(best[k].Weight / sum * 255));
            left -= share;
            bones |= (uint)best[k].Bone << (k * 8);
            shares |= share << (k * 8);
        }
        return (bones, shares);
    }
}
