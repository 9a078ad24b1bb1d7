using System.Collections.Concurrent;

namespace Velto.Content;

using static Numbers;

/// <summary>A body kneaded from round cones and eggs that run into each other without seams, with bones.</summary>
/// <param name="grasp">How far each bone's hold reaches over to its neighbours.</param>
sealed class Clay(float grasp = 0.035f)
{
    readonly record struct Lump(int Bone, Vector3 A, Vector3 B, float RadiusA, float RadiusB, Vector3? Egg, float Soft)
    {
        public float Distance(Vector3 p)
        {
            if (Egg is { } radius)
            {
                var q = (p - A) / radius;
                float near = q.Length(),
                    steep = (q / radius).Length();
                return steep < 1e-6f ? -MathF.Min(radius.X, MathF.Min(radius.Y, radius.Z)) : near * (near - 1) / steep;
            }
            var along = B - A;
            var t = Math.Clamp(Vector3.Dot(p - A, along) / MathF.Max(1e-9f, along.LengthSquared()), 0, 1);
            return (p - A - along * t).Length() - Mix(RadiusA, RadiusB, t);
        }
    }

    readonly List<Lump> _lumps = [];

    /// <summary>From one round end to the other; with a second bone its mirror image too.</summary>
    public Clay Cone(int bone, Vector3 from, Vector3 to, float radius, float radiusEnd, float soft = 0.06f, int? mirrored = null)
    {
        _lumps.Add(new(bone, from, to, radius, radiusEnd, null, soft));
        if (mirrored is { } other)
            _lumps.Add(new(other, Mirror(from), Mirror(to), radius, radiusEnd, null, soft));
        return this;
    }

    public Clay Egg(int bone, Vector3 middle, Vector3 radius, float soft = 0.06f, int? mirrored = null)
    {
        _lumps.Add(new(bone, middle, default, 0, 0, radius, soft));
        if (mirrored is { } other)
            _lumps.Add(new(other, Mirror(middle), default, 0, 0, radius, soft));
        return this;
    }

    static Vector3 Mirror(Vector3 v) => v * new Vector3(-1, 1, 1);

    float Distance(Vector3 p)
    {
        var all = 1e9f;
        foreach (var lump in _lumps)
        {
            var own = lump.Distance(p);
            var near = MathF.Max(lump.Soft - MathF.Abs(all - own), 0) / lump.Soft;
            all = MathF.Min(all, own) - near * near * lump.Soft / 4;
        }
        return all;
    }

    Vector3 Normal(Vector3 p)
    {
        const float STEP = 0.002f;
        Vector3 x = new(STEP, 0, 0),
            y = new(0, STEP, 0),
            z = new(0, 0, STEP);
        return Vector3.Normalize(
            new(Distance(p + x) - Distance(p - x), Distance(p + y) - Distance(p - y), Distance(p + z) - Distance(p - z))
        );
    }

    /// <summary>Each bone holds what lies nearest to its lumps.</summary>
    public Weighing With =>
        (place, weights) =>
        {
            var nearest = _lumps.Min(lump => lump.Distance(place));
            foreach (var lump in _lumps)
                weights[lump.Bone] = MathF.Max(weights[lump.Bone], MathF.Exp(-(lump.Distance(place) - nearest) / grasp));
            foreach (ref var weight in weights)
                if (weight < 0.02f)
                    weight = 0;
        };

    /// <summary>Covers the body with triangles of about that size.</summary>
    public Solid Bake(float cell, Vector3 low, Vector3 high)
    {
        int nx = (int)((high.X - low.X) / cell) + 2,
            ny = (int)((high.Y - low.Y) / cell) + 2,
            nz = (int)((high.Z - low.Z) / cell) + 2;
        var field = new float[nx * ny * nz];
        Parallel.ForEach(
            Partitioner.Create(0, nz),
            range =>
            {
                for (var z = range.Item1; z < range.Item2; z++)
                for (var y = 0; y < ny; y++)
                for (var x = 0; x < nx; x++)
                    field[At(x, y, z)] = Distance(low + new Vector3(x, y, z) * cell);
            }
        );
        var skin = new Skin();
        var corners = new int[field.Length];
        Array.Fill(corners, -1);
        for (var z = 0; z < nz - 1; z++)
        for (var y = 0; y < ny - 1; y++)
        for (var x = 0; x < nx - 1; x++)
            if (Crossing(x, y, z) is { } middle)
            {
                var p = low + (new Vector3(x, y, z) + middle) * cell;
                for (var k = 0; k < 2; k++)
                    p -= Normal(p) * Math.Clamp(Distance(p), -cell / 2, cell / 2);
                corners[At(x, y, z)] = skin.Points.Count;
                skin.Add(p, Normal(p));
            }
        for (var z = 1; z < nz - 1; z++)
        for (var y = 1; y < ny - 1; y++)
        for (var x = 1; x < nx - 1; x++)
        {
            var inside = field[At(x, y, z)] < 0;
            Face(inside, At(x + 1, y, z), At(x, y - 1, z - 1), At(x, y, z - 1), At(x, y, z), At(x, y - 1, z));
            Face(inside, At(x, y + 1, z), At(x - 1, y, z - 1), At(x - 1, y, z), At(x, y, z), At(x, y, z - 1));
            Face(inside, At(x, y, z + 1), At(x - 1, y - 1, z), At(x, y - 1, z), At(x, y, z), At(x - 1, y, z));
        }
        return skin.FacingOut();

        int At(int x, int y, int z) => (z * ny + y) * nx + x;
        void Face(bool inside, int next, int a, int b, int c, int d)
        {
            if (inside == field[next] < 0)
                return;
            if (inside)
                skin.Square(corners[a], corners[b], corners[c], corners[d]);
            else
                skin.Square(corners[d], corners[c], corners[b], corners[a]);
        }

        // The middle of where the surface cuts the cell's twelve edges.
        Vector3? Crossing(int x, int y, int z)
        {
            var sum = Vector3.Zero;
            var count = 0;
            for (var a = 0; a < 8; a++)
            for (var axis = 1; axis < 8; axis <<= 1)
            {
                if ((a & axis) != 0)
                    continue;
                float from = Corner(a),
                    to = Corner(a | axis);
                if (from < 0 == to < 0)
                    continue;
                sum += Vector3.Lerp(Place(a), Place(a | axis), from / (from - to));
                count++;
            }
            return count == 0 ? null : sum / count;

            float Corner(int k) => field[At(x + (k & 1), y + (k >> 1 & 1), z + (k >> 2))];
            static Vector3 Place(int k) => new(k & 1, k >> 1 & 1, k >> 2);
        }
    }

    /// <summary>Throws a flat drawing onto the body, from the frame's +z side: eyes, mouths, marks.</summary>
    public Solid Thrown(Func<float, float, Vector2> drawing, int across, int along, Matrix4x4 frame, float lift)
    {
        var skin = new Skin();
        var missed = new HashSet<int>();
        var direction = Vector3.TransformNormal(-Vector3.UnitZ, frame);
        for (var j = 0; j <= along; j++)
        for (var i = 0; i <= across; i++)
        {
            var p = Vector3.Transform(new Vector3(drawing((float)i / across, (float)j / along), 0), frame);
            for (var k = 0; k < 70 && Distance(p) is >= 0.0004f and var gap; k++)
                p += direction * gap * 0.8f;
            if (Distance(p) > 0.004f)
                missed.Add(skin.Points.Count);
            var normal = Normal(p);
            skin.Add(p + normal * lift, normal);
        }
        for (var j = 0; j < along; j++)
        for (var i = 0; i < across; i++)
        {
            int a = j * (across + 1) + i,
                d = a + across + 1;
            if (!missed.Overlaps([a, a + 1, d, d + 1]))
                skin.Square(a, a + 1, d + 1, d);
        }
        return skin.Facing(-direction);
    }

    sealed class Skin : Solid
    {
        public Skin() => Normals = [];

        public void Add(Vector3 place, Vector3 normal)
        {
            Points.Add(place);
            Normals!.Add(normal);
        }

        public Skin Facing(Vector3 direction)
        {
            var sum = Vector3.Zero;
            for (var i = 0; i < Triangles.Count; i += 3)
                sum += Vector3.Cross(Points[Triangles[i + 1]] - Points[Triangles[i]], Points[Triangles[i + 2]] - Points[Triangles[i]]);
            if (Vector3.Dot(sum, direction) < 0)
                Flip();
            return this;
        }
    }
}
