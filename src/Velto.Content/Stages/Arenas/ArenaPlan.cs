namespace Velto.Content;

using static Numbers;

/// <summary>An arena in the making: level ground, and set pieces around it that all face its middle.</summary>
/// <remarks>
/// Fighters stand up to 16 m from the middle and the camera up to <see cref="FREE"/>, on any side: nothing there is higher than a knee.
/// The party runs in along the lane from -z. Bearings are degrees from +z, where a lone enemy is seen against the landmark.
/// </remarks>
/// <param name="ground">The colour of the ground at a place (x, z).</param>
/// <param name="radius">Where the ground ends.</param>
sealed class ArenaPlan(uint seed, Air air, Func<Vector2, Vector3> ground, float radius)
{
    public const float FREE = 26, LANE_HALF = 8, LANE_END = 48;
    const float FINE = 18, LANE_START = 15, BACKDROP = 48, LANE_BEARINGS = 24;
    const int SECTORS = 16;

    /// <summary>Built this far back, the plants of <see cref="Scenery"/> come with fewer corners.</summary>
    public const float COARSE = -15;

    readonly Scenery _whole = new(seed, air);
    readonly List<MeshVertex> _things = [];
    readonly List<Mesh> _clouds = [], _shadows = [];

    public Chance Chance => _whole.Chance;
    /// <summary>What is seen below the ground's edge, and how far down.</summary>
    public (GroundPainter Painter, float Y)? Bed { get; init; }
    /// <summary>Darkens the ground, by the distance from the middle.</summary>
    public Func<float, float> Tone { get; init; } = static _ => 1;

    /// <summary>The corners of all that stands, three for each triangle.</summary>
    public IEnumerable<Vector3> Corners => _things.Select(static corner => corner.Position);

    /// <summary>Builds a piece as for a stage, looking along -z at it, and stands it up around the arena.</summary>
    /// <param name="front">The z of the piece that comes to lie at the distance.</param>
    public void Put(float bearing, float distance, float scale, Action<Scenery> build, float front = 0, float y = 0)
    {
        var piece = new Scenery((uint)(Chance.Next() * int.MaxValue), air);
        build(piece);
        var to = Matrix4x4.CreateTranslation(0, 0, -front) * Matrix4x4.CreateScale(scale) * Matrix4x4.CreateTranslation(0, y, -distance) * Matrix4x4.CreateRotationY(Radians(bearing + 180));
        var things = Moved(piece.Things);
        _things.AddRange(things.Parts[0].Select(corner => things.Vertices[corner]));
        _clouds.Add(Moved(piece.Clouds));
        _shadows.Add(Moved(piece.Shadows));

        // The normals stay: so every piece is lit from the front, wherever it stands.
        Mesh Moved(PaintedMesh mesh)
        {
            mesh.Reshape((place, _) => Vector3.Transform(place, to));
            return mesh.Build("");
        }
    }

    /// <summary>Pieces at even steps all round, but for the lane and the bearings near 0 that are kept for the landmark.</summary>
    public void Ring(int count, float distance, float scale, Action<Scenery, int> build, float gap = 0, float front = 0, float y = 0) =>
        Scatter(count, (distance, distance), (scale, scale), build, gap, front, y, astray: 0);

    /// <summary>The same at uneven steps, distances and sizes.</summary>
    public void Scatter(int count, (float From, float To) distance, (float From, float To) scale, Action<Scenery, int> build, float gap = 0, float front = 0, float y = 0, float astray = 0.35f)
    {
        foreach (var i in Enumerable.Range(0, count))
        {
            var bearing = (i + 0.5f + Chance.Between(-astray, astray)) * 360 / count - 180;
            var away = Chance.Between(distance.From, distance.To);
            var isInLane = MathF.Abs(bearing) > 180 - LANE_BEARINGS && away < LANE_END + 6;
            if (!isInLane && MathF.Abs(bearing) >= gap) Put(bearing, away, Chance.Between(scale.From, scale.To), piece => build(piece, i), front, y);
        }
    }

    /// <summary>Below 0 within the road that crosses the arena along z.</summary>
    public static float BesideRoad(Vector2 p, float half) => MathF.Abs(p.X) - half;

    // ---- the finished arena

    public int Triangles => Parts().Sum(static part => part.Mesh.Triangles);

    public byte[] Bundle(string id) => _whole.Bundle(id, Parts());

    // Front to back, so that little is painted twice.
    IEnumerable<Scenery.Part> Parts()
    {
        _whole.GroundTone = (x, z) => Tone(new Vector2(x, z).Length()) * (0.94f + 0.10f * Chance.Hills(x * 0.15f + 3, z * 0.15f));
        var all = new Painter(ground);
        var lane = new Painter(p => ground(new(p.X * LANE_HALF, Mix(-LANE_END, -LANE_START, (p.Y + 1) / 2))));
        yield return Scenery.Opaque("ground_near", Disc(0, FINE, 0), () => all.Paint(2048, FINE));
        yield return Scenery.Opaque("ground_lane", Lane(), () => lane.Paint(1024, 1));
        foreach (var sector in _things.Chunk(3).Where(CanBeSeen).GroupBy(SectorOf).OrderBy(static sector => sector.Key))
        {
            MeshVertex[] corners = [.. sector.SelectMany(static triangle => triangle)];
            yield return new($"props_{sector.Key}", new() { Name = "props", Vertices = corners, Parts = [[.. Enumerable.Range(0, corners.Length)]] });
        }
        yield return Scenery.Opaque("ground_far", Disc(FINE - 0.5f, radius, -0.03f), () => all.Paint(1024, radius));
        if (Bed is var (bed, depth)) yield return Scenery.Opaque("ground_bed", Disc(radius - 1, radius * 3, depth), () => bed.Paint(1024, radius * 3));
        foreach (var part in _whole.Airy(Joined(_clouds), Joined(_shadows))) yield return part;
    }

    // Whether it shows its front to any place that a camera can have, over the arena or in the lane.
    static bool CanBeSeen(MeshVertex[] triangle)
    {
        const float LOWEST = 0.2f, HIGHEST = 10;
        var at = triangle[0].Position;
        var normal = Vector3.Cross(triangle[1].Position - at, triangle[2].Position - at);
        var level = MathF.Max(FREE * new Vector2(normal.X, normal.Z).Length(), -LANE_END * normal.Z);
        return level + normal.Y * (normal.Y > 0 ? HIGHEST : LOWEST) > Vector3.Dot(normal, at);
    }

    // An upright picture takes in a tenth of the round; sectors that it misses are not drawn.
    static int SectorOf(MeshVertex[] triangle)
    {
        var at = triangle[0].Position;
        var sector = (int)((MathF.Atan2(at.X, at.Z) / Whole + 1) * SECTORS) % SECTORS;
        return new Vector2(at.X, at.Z).Length() < BACKDROP ? sector : SECTORS + sector / 2;
    }

    PaintedMesh Disc(float from, float to, float y)
    {
        _whole.Height = (_, _) => y;
        return _whole.Floor(from, to, 6, to);
    }

    // The camera passes low over it, so it has a picture of its own, finer across than along.
    PaintedMesh Lane()
    {
        const int STEPS = 8;
        var strip = new Solid();
        for (var k = 0; k <= STEPS; k++)
        {
            var z = -Mix(LANE_START, LANE_END, (float)k / STEPS);
            strip.Points.AddRange([new(-LANE_HALF, -0.015f, z), new(LANE_HALF, -0.015f, z)]);
            if (k < STEPS) strip.Square(k * 2, k * 2 + 1, k * 2 + 3, k * 2 + 2);
        }
        return new PaintedMesh().Add(strip, Paint.Flat(Vector3.One) with
        {
            Shade = (p, _, c) => c * MathF.Min(1, _whole.GroundTone(p.X, p.Z)), Uv = static p => new(p.X / LANE_HALF / 2 + 0.5f, (p.Z + LANE_END) / (LANE_END - LANE_START)),
        });
    }

    static Mesh Joined(List<Mesh> meshes)
    {
        List<MeshVertex> vertices = [];
        List<int> corners = [];
        foreach (var mesh in meshes)
        {
            corners.AddRange(mesh.Parts[0].Select(corner => corner + vertices.Count));
            vertices.AddRange(mesh.Vertices);
        }
        return new() { Name = "joined", Vertices = [.. vertices], Parts = [[.. corners]] };
    }

    sealed class Painter(Func<Vector2, Vector3> color) : GroundPainter
    {
        public override Vector3 At(Vector2 p) => color(p);
    }
}
