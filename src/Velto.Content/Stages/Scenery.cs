using SkiaSharp;

namespace Velto.Content;

using static Numbers;

/// <summary>A place in the making, and the things that stand in places.</summary>
/// <remarks>The party looks along -z. Far things must stay lower than a sixth of their distance: the portrait picture has little sky.</remarks>
sealed class Scenery(uint chance, Air air)
{
    /// <summary>One mesh of the finished place, with the picture on it if it has one.</summary>
    public sealed record Part(string Name, Mesh Mesh, string Shader = "Opaque", int Queue = 2000, Func<byte[]>? Paint = null)
    {
        /// <summary>Of its material, besides those of the air.</summary>
        public Dictionary<string, Vector4> Values { get; init; } = [];
    }

    public Chance Chance { get; } = new(chance);
    public PaintedMesh Things { get; } = new();
    public PaintedMesh Clouds { get; } = new();
    public PaintedMesh Shadows { get; } = new();
    /// <summary>What the game shows, hides or moves by itself, by name.</summary>
    public Dictionary<string, PaintedMesh> Pieces { get; } = [];
    /// <summary>Parts that are finished already: water with a picture of its own.</summary>
    public List<Part> Finished { get; } = [];
    public Func<float, float, float> Height { get; set; } = static (_, _) => 0;
    public GroundPainter? Ground { get; set; }
    /// <summary>Pixels to each side of the ground's far picture; more where a camera comes close.</summary>
    public int FarDetail { get; set; } = 1024;
    /// <summary>A straight floor above the ground, that many metres to each side.</summary>
    public (GroundPainter Painter, float Half)? Deck { get; set; }
    /// <summary>Where the ground ends, as a share of its radius by angle: floating isles.</summary>
    public Func<float, float> Rim { get; set; } = static _ => 1;
    public Func<float, float, float> GroundTone { get; set; } = static (x, z) => 0.93f + 0.12f * Chance.Hills(x * 0.25f + 3, z * 0.25f);

    float Any(float low, float high) => Chance.Between(low, high);
    public static Vector3 At(float x, float y, float z) => new(x, y, z);

    /// <summary>Scenery has no outline: that alone separates figures from their ground.</summary>
    public static Paint Matt(Vector3 color, float faceted = 1, float dark = 0.86f, float light = 1.06f, float from = 0, float to = 3) =>
        Paint.Flat(color) with { Faceted = faceted, Shade = Paint.Upwards(dark, light, from, to) };

    public void Shadow(float x, float z, float wide, float deep, float y = 0.03f)
    {
        if (z < -20) return;
        var quad = new Solid();
        quad.Points.AddRange([new(x - wide, y, z - deep), new(x - wide, y, z + deep), new(x + wide, y, z + deep), new(x + wide, y, z - deep)]);
        quad.Square(0, 1, 2, 3);
        Shadows.Add(quad, Paint.Flat(new Vector3(0.20f, 0.22f, 0.38f)) with { Uv = p => new((p.X - x) / wide / 2 + 0.5f, (p.Z - z) / deep / 2 + 0.5f) });
    }

    // ---- plants

    public Solid Puff(Vector3 at, Vector3 radius, float uneven, int around = 7, int rows = 5)
    {
        var ball = Solid.Ball(default, Vector3.One, around, rows);
        var seed = Chance.Next() * 9;
        for (var i = 0; i < ball.Points.Count; i++)
        {
            var p = Vector3.Normalize(ball.Points[i]);
            ball.Points[i] = at + p * radius * (1 + (Chance.Spot(MathF.Round(p.X * 50) + seed, MathF.Round(p.Y * 50) * 3 + MathF.Round(p.Z * 50)) - 0.5f) * uneven);
        }
        return ball;
    }

    /// <summary>Foliage: bluish below, yellowish above.</summary>
    public void Leaves(Vector3 at, float radius, Vector3 color, float uneven = 0.22f, float flat = 0.86f) =>
        Things.Add(at.Z < -14 ? Puff(at, new(radius, radius * flat, radius), uneven, 6, 4) : Puff(at, new(radius, radius * flat, radius), uneven), Paint.Flat(color) with
        {
            Faceted = 0.7f, Shade = (p, normal, c) => Mix(c * new Vector3(0.66f, 0.76f, 0.90f), c * 1.06f + new Vector3(0.05f, 0.05f, 0), Smooth(-1, 1, (p.Y - at.Y) / radius * 0.75f + normal.Y * 0.45f)),
        });

    public void Trunk(Vector3 at, float high, float radius, Vector3 color, float lean = 0, int roots = 0)
    {
        Things.Add(Solid.Swept([at, at + new Vector3(lean * 0.2f, high * 0.4f, 0), at + new Vector3(lean, high, 0)], [radius * 1.5f, radius * 0.95f, radius * 0.85f, radius * 0.7f], null, Vector3.UnitZ, at.Z < -14 ? 5 : 7, at.Z < -14 ? 2 : 4), Matt(color, 0.8f, 0.72f, 1.05f, at.Y, at.Y + high));
        for (var k = 0; k < roots; k++)
        {
            var (sin, cos) = MathF.SinCos(k * Whole / roots + Chance.Next() * 0.6f);
            Things.Add(Solid.Swept([Root(0.3f, 1.9f), Root(1.5f, 0.5f), Root(2.7f, -0.2f)], [radius * 0.5f, radius * 0.42f, radius * 0.10f], null, Vector3.UnitY, 4, 3), Matt(color * 0.92f, 0.8f, 0.75f, 1.05f, at.Y, at.Y + 1));
            Vector3 Root(float away, float up) => at + new Vector3(cos * away, up, sin * away) * radius;
        }
    }

    public void RoundTree(float x, float z, float size, Vector3 color)
    {
        var y = Height(x, z) - 0.05f;
        Trunk(new(x, y, z), size, size * 0.095f, Paint.Of(0x8A6148), Any(-0.15f, 0.15f) * size);
        foreach (var (dx, dy, dz, radius) in ((float, float, float, float)[])[(0, 1.38f, 0, 0.56f), (0.42f, 1.12f, 0.12f, 0.38f), (-0.42f, 1.16f, 0.08f, 0.40f), (0.10f, 1.06f, 0.36f, 0.36f), (-0.08f, 1.72f, -0.04f, 0.36f)])
            Leaves(new(x + dx * size, y + dy * size, z + dz * size), radius * size, color * Any(0.95f, 1.05f));
        Shadow(x + 0.15f * size, z, size * 0.75f, size * 0.5f, y + 0.08f);
    }

    /// <summary>Four skirts with jagged hems.</summary>
    public void Fir(float x, float y, float z, float size, Vector3 color)
    {
        if (z > -30) Trunk(new(x, y, z), size * 0.6f, size * 0.085f, Paint.Of(0x7A5438));
        int points = z < -30 ? 6 : 12, skirts = z < -30 ? 3 : 4;
        for (var q = 0; q < skirts; q++)
        {
            float radius = size * (0.56f - q * 0.115f), low = y + size * (0.34f + q * 0.40f), high = size * (0.70f - q * 0.05f), turn = Chance.Next() * Whole;
            var skirt = new Solid();
            for (var i = 0; i < points; i++)
            {
                var (sin, cos) = MathF.SinCos(i * Whole / points + turn);
                var (out1, down) = i % 2 == 0 ? (radius, -0.07f) : (radius * 0.76f, 0.02f);
                skirt.Points.Add(new(x + cos * out1, low + down * size, z + sin * out1));
            }
            skirt.Points.AddRange([new(x, low + high, z), new(x, low + 0.10f * size, z)]);
            for (var i = 0; i < points; i++) skirt.Triangles.AddRange([points, (i + 1) % points, i, points + 1, i, (i + 1) % points]);
            Things.Add(skirt, Paint.Flat(color) with
            {
                Faceted = 0.85f, Shade = (p, normal, c) => Mix(c * new Vector3(0.62f, 0.74f, 0.86f), c * 1.10f, Smooth(low - 0.1f * size, low + high * 0.7f, p.Y) * 0.75f + 0.25f * Smooth(-0.3f, 0.8f, normal.Y)),
            });
        }
        Shadow(x + 0.12f * size, z, size * 0.62f, size * 0.42f, y + 0.08f);
    }

    public void Bush(float x, float z, float size, Vector3 color, Vector3[]? flowers = null)
    {
        var y = Height(x, z);
        for (var i = 0; i < 4; i++) Leaves(new(x + Any(-0.5f, 0.5f) * size, y + size * Any(0.22f, 0.4f), z + Any(-0.3f, 0.3f) * size), size * Any(0.32f, 0.5f), color * Any(0.92f, 1.06f), 0.25f, 0.8f);
        for (var i = 0; flowers is not null && i < 7; i++)
        {
            var (sinA, cosA) = MathF.SinCos(Chance.Next() * Whole);
            var (sinU, cosU) = MathF.SinCos(Any(0.1f, 1.2f));
            Flower(new(x + cosA * cosU * size * 0.68f, y + size * 0.34f + sinU * size * 0.42f, z + MathF.Abs(sinA) * cosU * size * 0.5f + 0.06f), size * 0.105f, flowers[i % flowers.Length]);
        }
        Shadow(x + 0.05f, z, size * 0.95f, size * 0.6f, y + 0.02f);
    }

    public void Flower(Vector3 at, float radius, Vector3 color) => Things.Add(Puff(at, new(radius), 0.3f, 5, 3), Paint.Flat(color, 0.25f) with { Faceted = 0.8f });

    // ---- stone

    public static Solid Crystal(float radius, float high) => Solid.Turned(6, (-high / 2, 0.005f), (-high * 0.08f, radius), (high * 0.08f, radius), (high / 2, 0.005f));

    public static Solid Hoop(float radius, float thick, float share = 1) =>
        Solid.Swept([.. Enumerable.Range(0, 25).Select(i => new Vector3(Cos(i * share * Whole / 24), Sin(i * share * Whole / 24), 0) * radius)], [thick], null, Vector3.UnitZ, 5, 48);

    public void Block(Vector3 at, Vector3 size, Vector3 color, float bevel = 0.02f, float turn = 0) => Things.Box(at, size, Matt(color), bevel, new(0, turn, 0));

    public void Rock(float x, float z, Vector3 radius, Vector3 color, Vector3? moss = null)
    {
        var y = Height(x, z) - 0.05f;
        Things.Add(Stone.Rough(Chance, radius, 6, 0.10f * MathF.Min(radius.X, radius.Y), 0.35f), Matrix4x4.CreateTranslation(x, y + radius.Y * 0.55f, z), Paint.Flat(color) with
        {
            Shade = (_, normal, c) => moss is { } green && normal.Y > 0.58f ? green : c * (0.84f + 0.20f * normal.Y + 0.06f * Sin(normal.X * 19 + normal.Z * 13)),
        }, 0, 0.14f);
        Shadow(x + 0.06f, z, radius.X * 1.5f, radius.Z * 1.2f, y + 0.07f);
    }

    /// <summary>Fluted drums on a plinth; a broken one has a ragged top, an old one moss.</summary>
    public void Column(float x, float z, float radius, float high, Vector3 color, bool broken = false, Vector3? moss = null)
    {
        const int FLUTES = 16;
        var y = Height(x, z);
        var paint = Paint.Flat(color) with
        {
            Faceted = 0.8f, Second = moss ?? color, Shade = Paint.Upwards(0.80f, 1.05f, y, y + 3),
            Mask = moss is null ? null : (p, normal) => 0.5f + (Chance.Hills(p.X * 2.3f + p.Z * 1.7f, p.Y * 1.1f + 5) - 0.62f + 0.24f * Smooth(1.2f, 0, p.Y - y) + (normal.Y > 0.5f ? 0.12f : 0)) * 2,
        };
        Things.Box(new(x, y + 0.10f, z), new(radius * 3, 0.20f, radius * 3), paint, 0.03f).Box(new(x, y + 0.26f, z), new(radius * 2.6f, 0.14f, radius * 2.6f), paint, 0.03f);
        var drums = Math.Max(2, (int)(high / 1.1f));
        for (var k = 0; k < drums; k++)
        {
            float low = y + 0.32f + k * (high - 0.32f) / drums, top = y + 0.32f + (k + 1) * (high - 0.32f) / drums - 0.025f, moved = k > 0 ? Any(-0.02f, 0.02f) : 0;
            var ragged = broken && k == drums - 1;
            var drum = Solid.Turned(FLUTES, new Solid.Ring(low, radius * 0.94f, radius * 0.94f, z, x + moved), new(low + 0.035f, radius, radius, z, x + moved), new(top - 0.035f, radius * 0.985f, radius * 0.985f, z, x + moved), new(top, radius * 0.93f, radius * 0.93f, z, x + moved));
            for (var i = 0; i < FLUTES * 4; i++)
            {
                var p = drum.Points[i];
                var taper = (i % 2 == 0 ? 1 : 0.90f) * (1.04f - 0.10f * (p.Y - y) / high);
                var broke = ragged && i >= FLUTES * 2 ? 0.10f + 0.42f * MathF.Abs(Sin(i % FLUTES * Whole / FLUTES * 1.5f + x)) : 0;
                drum.Points[i] = new(x + moved + (p.X - x - moved) * taper, p.Y - broke, z + (p.Z - z) * taper);
            }
            if (ragged) drum.Points[^1] -= new Vector3(0, 0.3f, 0);
            Things.Add(drum, paint);
        }
        if (!broken)
        {
            Things.Add(Solid.Turned(12, new Solid.Ring(y + high, radius, radius, z, x), new(y + high + 0.10f, radius * 1.35f, radius * 1.35f, z, x), new(y + high + 0.16f, radius * 1.35f, radius * 1.35f, z, x)), paint);
            Things.Box(new(x, y + high + 0.24f, z), new(radius * 3, 0.16f, radius * 3), paint, 0.03f);
        }
        Shadow(x + 0.18f, z + 0.05f, radius * 2.6f, radius * 2, y + 0.02f);
    }

    public void Tower(float x, float y, float z, float radius, float high, Vector3 wall, Vector3 roof, float pointed = 3.1f)
    {
        Things.Add(Solid.Turned(10, Ring(0, radius * 1.16f), Ring(high * 0.07f, radius), Ring(high * 0.9f, radius * 0.92f), Ring(high * 0.93f, radius * 1.16f), Ring(high, radius * 1.18f)), Matt(wall, 0.35f, 0.84f, 1.05f, y, y + high));
        var eaves = high * 1.02f;
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Whole / 6);
            Block(new(x + cos * radius * 1.06f, y + eaves, z + sin * radius * 1.06f), new(radius * 0.36f, high * 0.06f + radius * 0.12f, radius * 0.24f), wall, 0, -i * Whole / 6 + Pi / 2);
        }
        Things.Add(Solid.Turned(10, Ring(eaves, radius * 1.26f), Ring(eaves + radius * 0.35f, radius * 1.02f), Ring(eaves + radius * pointed, 0.004f)), Matt(roof, 0.45f, 0.78f, 1.16f, y + high, y + high + radius * pointed));
        Things.Add(Solid.Turned(4, Ring(eaves + radius * (pointed - 0.12f), radius * 0.07f), Ring(eaves + radius * (pointed + 0.78f), 0.003f)), Matt(Paint.Of(0xF6CB62)));
        foreach (var (angle, up) in ((float, float)[])[(1.9f, 0.72f), (1.15f, 0.46f), (1.6f, 0.83f)])
            Things.Add(Solid.Turned(6, new Solid.Ring(0, radius * 0.15f, radius * 0.05f), new(radius * 0.5f, radius * 0.15f, radius * 0.05f), new(radius * 0.72f, 0.002f, 0.002f))
                .Moved(Matrix4x4.CreateRotationY(Pi / 2 - angle) * Matrix4x4.CreateTranslation(x + Cos(angle) * radius * 0.96f, y + high * up, z + Sin(angle) * radius * 0.96f)), Paint.Flat(0x35557F, 0.15f) with { Faceted = 1 });
        Solid.Ring Ring(float up, float wide) => new(y + up, wide, wide, z, x);
    }

    public void Castle(float x, float y, float z, float size, Vector3 wall, Vector3 roof)
    {
        foreach (var (dx, dz, radius, high, pointed) in ((float, float, float, float, float)[])
            [(0, -0.2f, 0.30f, 2.5f, 3.6f), (-0.55f, 0, 0.19f, 1.75f, 3.4f), (0.58f, 0, 0.21f, 1.95f, 3.4f), (-1.12f, 0.25f, 0.18f, 1.05f, 3), (1.12f, 0.25f, 0.18f, 1.12f, 3), (-0.30f, 0.42f, 0.13f, 1.15f, 3.2f), (0.32f, 0.42f, 0.13f, 1.15f, 3.2f), (-0.85f, -0.2f, 0.12f, 1.5f, 3.3f), (0.88f, -0.25f, 0.13f, 1.62f, 3.3f)])
            Tower(x + dx * size, y, z + dz * size, radius * size, high * size, wall, roof, pointed);
        Block(new(x, y + 0.34f * size, z + 0.28f * size), new Vector3(2.1f, 0.68f, 0.3f) * size, wall);
        Block(new(x, y + 0.62f * size, z - 0.02f * size), new Vector3(1.25f, 1.25f, 0.5f) * size, wall);
        for (var i = -5; i <= 5; i++) Block(new(x + i * 0.19f * size, y + 0.72f * size, z + 0.36f * size), new Vector3(0.10f, 0.10f, 0.12f) * size, wall * 1.02f, 0);
        Things.Add(Solid.TurnedFrom(Pi / 4, 4, new(y + 1.2f * size, 0.78f * size, 0.34f * size, z, x), new(y + 1.62f * size, 0.55f * size, 0.01f * size, z, x)), Matt(roof, 1, 0.85f, 1.1f, y + size, y + 1.7f * size));
        Things.Add(Solid.Turned(8, new Solid.Ring(y, 0.16f * size, 0.05f * size, z + 0.44f * size, x), new(y + 0.30f * size, 0.16f * size, 0.05f * size, z + 0.44f * size, x), new(y + 0.45f * size, 0.01f, 0.01f, z + 0.44f * size, x)), Paint.Flat(0x34506F) with { Faceted = 1 });
    }

    /// <summary>A floating isle: grass above, a cone of layered rock below.</summary>
    public void Isle(float x, float y, float z, float radius, float deep, Vector3 grass)
    {
        const int AROUND = 22;
        (float Down, float Wide, Vector3 Color)[] layers =
        [
            (0, 0.7f, grass), (0, 1, grass * 1.05f), (0.05f, 1.03f, grass * 0.74f), (0.12f, 0.97f, Paint.Of(0xCFA98C)), (0.28f, 0.80f, Paint.Of(0xB58F80)),
            (0.48f, 0.60f, Paint.Of(0x9A7C86)), (0.72f, 0.34f, Paint.Of(0x83708F)), (1, 0.02f, Paint.Of(0x74688F)),
        ];
        var seed = Chance.Next() * 50;
        Dictionary<Vector3, Vector3> colors = [];
        var isle = Solid.Turned(AROUND, [.. layers.Select(layer => new Solid.Ring(y - layer.Down * deep, 1, 1, z, x))]);
        for (var i = 0; i < AROUND * layers.Length; i++)
        {
            var row = i / AROUND;
            var (sin, cos) = MathF.SinCos(i % AROUND * Whole / AROUND);
            var wide = radius * layers[row].Wide * (1 + (Chance.Hills(cos * 1.6f + seed, sin * 1.6f + seed) - 0.5f) * 0.5f) * (row > 3 ? 1 + 0.053f * (i % 3 - 1) * (row - 3) : 1);
            var hang = row > 3 && i % 3 == 0 ? 0.07f * deep * (Chance.Next() + 0.3f) : 0;
            isle.Points[i] = new(x + cos * wide, isle.Points[i].Y - hang, z + sin * wide);
            colors[isle.Points[i]] = layers[row].Color;
        }
        Things.Add(isle, Paint.Flat(grass) with { Faceted = 0.9f, Shade = (p, _, c) => colors.GetValueOrDefault(p, c) });
    }

    public void Cloud(float x, float y, float z, float size, Vector3 top, Vector3 below, int balls = 6)
    {
        for (var i = 0; i < balls; i++)
        {
            var t = i / (balls - 1f) - 0.5f;
            var radius = MathF.Max(size * 0.1f, size * (0.62f - 1.275f * t * t + Chance.Next() * 0.16f));
            var ball = Solid.Ball(new(x + t * size * 3.4f, y + radius * 0.35f + Chance.Next() * size * 0.12f, z + Any(-0.4f, 0.4f) * size), new Vector3(1.05f, 0.80f, 0.8f) * radius, 9, z < -55 ? 5 : 6);
            for (var k = 0; k < ball.Points.Count; k++)
                if (ball.Points[k] is { } p && p.Y < y) ball.Points[k] = p with { Y = y - (y - p.Y) * 0.22f };                     // clouds lie on their bellies
            Clouds.Add(ball, Paint.Flat(top, 0.25f) with { Shade = (p, normal, _) => Mix(below, top, Smooth(y - 0.1f * size, y + 0.55f * size, p.Y + normal.Y * 0.2f * size)) });
        }
    }

    // ---- the finished place

    public int Triangles => Parts().Sum(static part => part.Mesh.Triangles);

    public byte[] Bundle(string id) => Bundle(id, Parts());

    public byte[] Bundle(string id, IEnumerable<Part> parts)
    {
        var root = new TreePlan(id);
        var bundle = new BundleWriter();
        foreach (var part in parts)
        {
            var (name, mesh, shader, queue, paint) = part;
            if (paint is not null) bundle.Texture(name, paint(), inner: true);
            root.Add(new(name)
            {
                Mesh = mesh,
                Materials = { new MaterialPlan($"{id}_{name}", $"Velto/Common/{shader}") { Queue = queue, Values = air.Values.Concat(part.Values).ToDictionary(), Textures = paint is null ? [] : new() { ["_MainTex"] = name } } },
            });
        }
        return bundle.Template(id, TemplateFile.Write(root)).ToArray();
    }

    IEnumerable<Part> Parts()
    {
        const float NEAR = GroundPainter.NEAR, FAR = GroundPainter.FAR;
        if (Ground is { } ground)
        {
            yield return Opaque("ground_near", Floor(0, 8.8f, 14, NEAR), () => ground.Paint(2048, NEAR));
            yield return Opaque("ground_far", Floor(8.8f, FAR, 12, FAR), () => ground.Paint(FarDetail, FAR));
        }
        if (Deck is var (deck, half))
        {
            yield return Opaque("deck_near", Boards(half, 9, -9, NEAR), () => deck.Paint(2048, NEAR));
            yield return Opaque("deck_far", Boards(half, -9, -28, FAR), () => deck.Paint(1024, FAR));
        }
        yield return Opaque("props", Things);
        foreach (var (name, piece) in Pieces) yield return Opaque(name, piece);
        foreach (var part in Finished) yield return part;
        foreach (var part in Airy(Clouds.Build("cloud_far"), Shadows.Build("shadows"))) yield return part;
    }

    public static Part Opaque(string name, PaintedMesh mesh, Func<byte[]>? paint = null) => new(name, mesh.Build(name), Paint: paint);

    /// <summary>What is drawn after all that stands: clouds, the sky and the shadows.</summary>
    public IEnumerable<Part> Airy(Mesh clouds, Mesh shadows)
    {
        if (clouds.Triangles > 0) yield return new("cloud_far", clouds, Queue: 2001);
        yield return new("sky_round", Dome().Build("sky_round"), "OpaqueCullOff", 2002, Sky);
        if (shadows.Triangles > 0) yield return new("shadows", shadows, "Transparent", 2997, Blob);
    }

    public PaintedMesh Floor(float from, float to, int rings, float half)
    {
        const int AROUND = 48;
        var floor = new Solid();
        for (var k = 0; k <= rings; k++)
            for (var i = 0; i < AROUND; i++)
            {
                var angle = i * Whole / AROUND;
                var radius = Mix(from, to, (float)k / rings);
                if (from > 0) radius = Mix(from, to * Rim(angle), (float)k / rings);
                var (sin, cos) = MathF.SinCos(angle);
                floor.Points.Add(new(cos * radius, Height(cos * radius, sin * radius), sin * radius));
            }
        for (var k = 0; k < rings; k++)
            for (var i = 0; i < AROUND; i++)
            {
                int a = k * AROUND + i, b = k * AROUND + (i + 1) % AROUND;
                floor.Square(b, b + AROUND, a + AROUND, a);
            }
        return new PaintedMesh().Add(floor, Painted(half));
    }

    PaintedMesh Boards(float wide, float front, float back, float half)
    {
        const int PARTS = 12;
        var floor = new Solid();
        for (var k = 0; k <= PARTS; k++) floor.Points.AddRange([new(-wide, 0, Mix(front, back, (float)k / PARTS)), new(wide, 0, Mix(front, back, (float)k / PARTS))]);
        for (var k = 0; k < PARTS; k++) floor.Square(k * 2, k * 2 + 1, k * 2 + 3, k * 2 + 2);
        return new PaintedMesh().Add(floor, Painted(half));
    }

    Paint Painted(float half) => Paint.Flat(Vector3.One) with
    {
        Shade = (p, _, c) => c * MathF.Min(1, GroundTone(p.X, p.Z)), Uv = p => new Vector2(p.X, p.Z) / half / 2 + new Vector2(0.5f),
    };

    // Open at its seam, which lies behind the camera's usual place: the picture must not run backwards through one last column.
    static PaintedMesh Dome()
    {
        const int AROUND = 32, ROWS = 16;
        var dome = new Solid();
        var places = new Dictionary<Vector3, Vector2>();
        for (var j = 0; j <= ROWS; j++)
            for (var i = 0; i <= AROUND; i++)
            {
                var (sinU, cosU) = MathF.SinCos((0.5f - (float)j / ROWS) * Pi);
                var (sinA, cosA) = MathF.SinCos(((float)i / AROUND + 0.5f) * Whole);
                var p = new Vector3(sinA * cosU, sinU, cosA * cosU) * (i == AROUND ? 300.01f : 300);
                dome.Points.Add(p);
                places[p] = new((float)i / AROUND, (float)j / ROWS);
            }
        for (var j = 0; j < ROWS; j++)
            for (var i = 0; i < AROUND; i++)
            {
                var a = j * (AROUND + 1) + i;
                dome.Square(a, a + 1, a + AROUND + 2, a + AROUND + 1);
            }
        return new PaintedMesh().Add(dome, Paint.Flat(Vector3.One, 1) with { Uv = p => places[p] });
    }

    byte[] Sky()
    {
        const int WIDE = 1024, HIGH = 512;
        using var picture = new SKBitmap(new SKImageInfo(WIDE, HIGH, SKColorType.Rgba8888, SKAlphaType.Opaque));
        var pixels = new SKColor[WIDE * HIGH];
        Parallel.For(0, HIGH, y =>
        {
            for (var x = 0; x < WIDE; x++)
            {
                var (sinU, cosU) = MathF.SinCos((0.5f - (y + 0.5f) / HIGH) * Pi);
                var (sinA, cosA) = MathF.SinCos(((x + 0.5f) / WIDE + 0.5f) * Whole);
                var c = Vector3.Clamp(air.Sky(new(sinA * cosU, sinU, cosA * cosU)), default, Vector3.One) * 255;
                pixels[y * WIDE + x] = new((byte)c.X, (byte)c.Y, (byte)c.Z);
            }
        });
        picture.Pixels = pixels;
        using var data = picture.Encode(SKEncodedImageFormat.Jpeg, 92);
        return data.ToArray();
    }

    /// <summary>A soft disc, solid to four fifths.</summary>
    public static byte[] Blob()
    {
        using var picture = new SKBitmap(new SKImageInfo(64, 64, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        using var soft = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(32, 32), 31, [SKColors.White.WithAlpha(112), SKColors.White.WithAlpha(112), SKColors.Transparent], [0, 0.72f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(32, 32, 31, soft);
        return picture.Png();
    }
}
