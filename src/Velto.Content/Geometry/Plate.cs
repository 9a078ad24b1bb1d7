namespace Velto.Content;

/// <summary>A flat outline with thickness and a bevel: the bevel has a lighter colour of its own, which makes blades read as steel.</summary>
readonly record struct Plate(Solid Face, Solid Edge)
{
    /// <param name="outline">Seen from the front, any way round.</param>
    /// <param name="half">Half the thickness in the middle, <paramref name="rim"/> at the edge.</param>
    public static Plate Of(Vector2[] outline, float half, float bevel, float rim = 0.001f)
    {
        var count = outline.Length;
        var area = 0f;
        for (var i = 0; i < count; i++)
            area += outline[i].X * outline[(i + 1) % count].Y - outline[i].Y * outline[(i + 1) % count].X;
        if (area < 0)
            outline = [.. outline.Reverse()];
        var inner = new Vector2[count];
        for (var i = 0; i < count; i++)
        {
            var before = Vector2.Normalize(outline[i] - outline[(i + count - 1) % count]);
            var after = Vector2.Normalize(outline[(i + 1) % count] - outline[i]);
            var mitre = new Vector2(-before.Y, before.X) + new Vector2(-after.Y, after.X);
            var length = mitre.LengthSquared();
            inner[i] = outline[i] + (length < 0.05f ? -after : mitre * MathF.Min(2 / length, 1.9f)) * bevel;
        }
        Solid face = new(),
            edge = new();
        var triangles = Cut(inner);
        foreach (var side in (float[])[1, -1])
        {
            var first = face.Points.Count;
            face.Points.AddRange(inner.Select(p => new Vector3(p, half * side)));
            foreach (var (a, b, c) in triangles)
                face.Triangles.AddRange(side > 0 ? [first + a, first + b, first + c] : [first + a, first + c, first + b]);
            first = edge.Points.Count;
            edge.Points.AddRange(inner.Select(p => new Vector3(p, half * side)));
            edge.Points.AddRange(outline.Select(p => new Vector3(p, rim * side)));
            for (var i = 0; i < count; i++)
            {
                int j = (i + 1) % count,
                    a = first + i,
                    b = first + count + i,
                    c = first + count + j,
                    d = first + j;
                if (side > 0)
                    edge.Square(a, b, c, d);
                else
                    edge.Square(a, d, c, b);
            }
        }
        for (var i = 0; rim > 0.002f && i < count; i++)
        {
            var j = (i + 1) % count;
            edge.Square(count + i, 3 * count + i, 3 * count + j, count + j);
        }
        return new(face, edge);
    }

    public Plate Moved(Matrix4x4 by) => new(Face.Moved(by), Edge.Moved(by));

    // Ear clipping: cuts off one corner after the other that holds no other point.
    static List<(int, int, int)> Cut(Vector2[] p)
    {
        List<int> left = [.. Enumerable.Range(0, p.Length)];
        List<(int, int, int)> triangles = [];
        while (left.Count > 3)
        {
            var ear =
                Enumerable
                    .Range(0, left.Count)
                    .Cast<int?>()
                    .FirstOrDefault(i =>
                    {
                        int a = left[(i!.Value + left.Count - 1) % left.Count],
                            b = left[i.Value],
                            c = left[(i.Value + 1) % left.Count];
                        return Turn(p[a], p[b], p[c]) > 1e-9f
                            && !left.Exists(k =>
                                k != a
                                && k != b
                                && k != c
                                && Turn(p[a], p[b], p[k]) >= 0
                                && Turn(p[b], p[c], p[k]) >= 0
                                && Turn(p[c], p[a], p[k]) >= 0
                            );
                    })
                ?? 1;
            triangles.Add((left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]));
            left.RemoveAt(ear);
        }
        triangles.Add((left[0], left[1], left[2]));
        return triangles;

        static float Turn(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
    }
}
