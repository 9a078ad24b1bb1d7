using SkiaSharp;

namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>The arch on its terrace in the sea, between sun and moon, and the tablets that the tide brings.</summary>
/// <remarks>The middle stays free: ten tablets rest as far back as -11.7 and then circle around it.</remarks>
static class GachaHall
{
    const float ARCH = -13.2f;
    static readonly Vector3 Marble = Paint.Of(0xEDE8F4), Gold = Paint.Of(0xF6CB62), Light = Paint.Of(0x7FE6FF);
    static readonly (string Rarity, uint Stone, uint Sign)[] Rarities = [("n", 0x8E9AA8, 0xE4ECF2), ("r", 0x3F7FC8, 0x9ADCFF), ("sr", 0x7A48C8, 0xE9C4FF), ("ssr", 0xF0A830, 0xFFF6C8)];

    /// <summary>"tablet_ssr" and "pedestal_ssr" for each rarity; a tablet has its middle where it stands.</summary>
    public static ContentItem Tablets => new(Places.TABLETS, ["Geometry", "Stages"], static () =>
    {
        var bundle = new BundleWriter();
        foreach (var (rarity, stone, sign) in Rarities)
        {
            Add($"tablet_{rarity}", Tablet(new(), Matrix4x4.CreateTranslation(0, -0.81f, 0), Paint.Of(stone), Paint.Of(sign)));
            Add($"pedestal_{rarity}", new PaintedMesh().Add(Solid.Turned(8, (0, 0.62f), (0.14f, 0.62f), (0.20f, 0.44f), (0.44f, 0.38f), (0.52f, 0.56f), (0.60f, 0.56f)), Matt(Marble, 1, 0.75f, 1.05f, 0, 0.6f))
                .Add(Solid.Turned(8, (0.60f, 0.44f), (0.64f, 0.40f)), Paint.Flat(sign, 1)));
        }
        return bundle.ToArray();

        void Add(string name, PaintedMesh mesh) => bundle.Template(name, TemplateFile.Write(new(name) { Mesh = mesh.Build(name), Materials = { new MaterialPlan(name, "Velto/Common/Opaque") { Values = Dawn.Values } } }));
    }) { Own = [$"Stages/{nameof(GachaHall)}"] };

    static Air Dawn => new()
    {
        Top = Paint.Of(0x141C58), Middle = Paint.Of(0x3A4FA8), Horizon = Paint.Of(0xF2B8C0), Below = Paint.Of(0x5A78C0), Haze = Paint.Of(0x8F8FD0), Shade = Paint.Of(0x9A9AD8), Depth = (20, 120, 0.8f), Clouds = 0.5f,
    };

    public static Scenery Make()
    {
        var place = new Scenery(77, Dawn) { Ground = new HallGround(Paint.Of(0xB8C0E8), Paint.Of(0x3C4A94), Light), Rim = static _ => 15.5f / GroundPainter.FAR, FarDetail = 2048 };
        var chance = place.Chance;
        place.Things.Add(Solid.Turned(48, (-1.4f, 17), (-0.45f, 17), (-0.45f, 15.6f), (-0.02f, 15.6f)), Matt(Marble * 0.8f));
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 6; i++)
            {
                var (sin, cos) = MathF.SinCos(0.43f + i * 0.36f);
                float x = side * sin * 14.2f, z = -cos * 14.2f, high = 5.2f - i * 0.35f;
                place.Column(x, z, 0.42f, high, Marble);
                place.Things.Add(Crystal(0.30f, 1.1f).Moved(x, high + 1.15f, z), Paint.Flat(Light, 0.8f) with { Faceted = 1 });
            }
        place.Pieces["arch"] = Arch();
        place.Pieces["sun_moon"] = SunAndMoon(chance);
        place.Finished.Add(new("sea", Sea().Build("sea"), Paint: Ripples)
        {
            Values = new() { ["WaveSpeed"] = new(0.011f, 0.017f, -0.014f, 0.009f), ["_WaveScale"] = new(1, 0, 0, 0), ["_WaveOffset"] = default },
        });
        place.Finished.Add(new("waves", Surf().Build("waves"), "Transparent", 2996, Foam) { Values = new() { ["_MainTex_ST"] = new(1, 1, 0, 0) } });
        var far = place.Pieces["tablets"] = new();
        foreach (var (x, y, z) in ((float, float, float)[])[(-5.2f, 5.6f, -17), (5.4f, 6.4f, -18), (-7.8f, 2.2f, -24), (8.2f, 2.8f, -23), (-3.9f, 10.4f, -22), (3.4f, 11.6f, -24)])
        {
            var (_, stone, sign) = chance.Of(Rarities[1..]);
            Tablet(far, Matrix4x4.CreateFromYawPitchRoll(-x * 0.06f, 0, chance.Between(-0.25f, 0.25f)) * Matrix4x4.CreateTranslation(x, y, z), Paint.Of(stone), Paint.Of(sign));
        }
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * Whole / 10);
            place.Cloud(sin * 66, 0, cos * 80, chance.Between(5, 7.5f), Paint.Of(0xFFDCDC), Paint.Of(0x8A88D0), 5);
        }
        return place;
    }

    static PaintedMesh Tablet(PaintedMesh mesh, Matrix4x4 place, Vector3 stone, Vector3 sign)
    {
        mesh.Add(Slab(0.50f, 0.085f, 0).Moved(place), Matt(Mix(Gold, sign, 0.3f), 1, 1, 1)).Add(Slab(0.42f, 0.125f, 0.08f).Moved(place), Paint.Flat(stone, 0.35f) with { Faceted = 1 });
        foreach (var side in (int[])[-1, 1])
        {
            var face = Matrix4x4.CreateScale(1, 1, 0.3f) * Matrix4x4.CreateTranslation(0, 0.78f, side * 0.13f) * place;
            mesh.Add(Crystal(0.11f, 0.86f).Moved(face), Paint.Flat(sign, 1)).Add(Crystal(0.09f, 0.56f).Moved(Matrix4x4.CreateRotationZ(Pi / 2) * face), Paint.Flat(sign, 1))
                .Add(Solid.Swept([.. Enumerable.Range(0, 9).Select(static i => new Vector3(Cos(i * Whole / 8), Sin(i * Whole / 8), 0) * 0.23f)], [0.018f], null, Vector3.UnitZ, 3, 16).Moved(face), Paint.Flat(sign, 1));
        }
        return mesh;

        static Solid Slab(float wide, float deep, float inset)
        {
            wide *= 1.414f;
            deep *= 1.414f;
            return Solid.TurnedFrom(Pi / 4, 4, new(inset, wide * 0.7f, deep), new(0.16f + inset / 2, wide, deep), new(1.28f - inset / 2, wide, deep), new(1.62f - inset, wide * 0.25f, deep));
        }
    }

    static PaintedMesh Arch()
    {
        const float RADIUS = 2.9f, SPRING = 4.6f;
        var arch = new PaintedMesh();
        for (var i = 0; i < 3; i++) arch.Box(new(0, 0.1f + i * 0.2f, ARCH - i * 0.2f), new(8.6f - i * 0.6f, 0.2f, 2.2f - i * 0.4f), Matt(Marble));
        foreach (var side in (int[])[-1, 1])
        {
            for (var i = 0; i < 4; i++) arch.Box(new(side * RADIUS, 1.1f + i, ARCH), new(0.95f, 0.97f, 1), Matt(Marble * (i % 2 == 0 ? 1 : 0.93f), 1, 0.8f, 1.05f, 0, SPRING), 0.05f);
            foreach (var y in (float[])[0.7f, SPRING]) arch.Box(new(side * RADIUS, y, ARCH), new(1.25f, 0.22f, 1.25f), Matt(Gold), 0.04f);
            arch.Box(new(side * RADIUS, 2.65f, ARCH), new(0.12f, 3.2f, 1.04f), Paint.Flat(Light, 1), 0);
        }
        for (var i = 0; i < 11; i++)
        {
            var angle = (i + 0.5f) * Pi / 11;
            arch.Add(Stone.Box(i == 5 ? 1.5f : 0.95f, 0.86f, i == 5 ? 1.2f : 1, 0.05f), Matrix4x4.CreateTranslation(RADIUS, 0, 0) * Matrix4x4.CreateRotationZ(angle) * Matrix4x4.CreateTranslation(0, SPRING, ARCH), Matt(i == 5 ? Gold : Marble * (i % 2 == 0 ? 1 : 0.93f)));
        }
        arch.Add(Hoop(RADIUS + 0.56f, 0.09f, 0.5f).Moved(0, SPRING, ARCH + 0.4f), Matt(Gold)).Add(Crystal(0.42f, 1.6f).Moved(0, SPRING + RADIUS + 1.7f, ARCH), Paint.Flat(Light, 0.8f) with { Faceted = 1 });
        // Standing water, bright where things come through.
        return arch.Add(Solid.Sheet(static (u, v) => new((u - 0.5f) * 2 * RADIUS, Mix(0.5f, SPRING + RADIUS * MathF.Sqrt(MathF.Max(0, 4 * u * (1 - u))), v), ARCH), 28, 36, 0.02f), Paint.Flat(Light, 1) with
        {
            Shade = static (p, _, _) => Water(new Vector2(p.X, (p.Y - 3.6f) * 0.7f).Length()),
        });

        static Vector3 Water(float away) => Mix(Vector3.One, Mix(Light * 0.9f, Paint.Of(0x3560D8), Smooth(1, 3.1f, away)), Smooth(0, 1.5f, away)) * (0.95f + 0.06f * Sin(away * 9));
    }

    static PaintedMesh SunAndMoon(Chance chance)
    {
        Vector3 sun = new(-8.8f, 21, -46), moon = new(8.8f, 22.5f, -46);
        var sky = new PaintedMesh().Add(Solid.Ball(sun, new(2, 2, 0.4f), 24, 12), Paint.Flat(0xFFE08A, 1)).Add(Hoop(2.4f, 0.08f).Moved(sun.X, sun.Y, sun.Z), Paint.Flat(Gold, 1));
        for (var i = 0; i < 12; i++) sky.Add(Crystal(0.24f, i % 2 == 0 ? 1.7f : 1).Moved(Matrix4x4.CreateTranslation(0, 3.4f, 0) * Matrix4x4.CreateRotationZ(i * Whole / 12) * Matrix4x4.CreateTranslation(sun)), Paint.Flat(Gold, 1));
        sky.Add(Solid.Swept([.. Enumerable.Range(0, 9).Select(i => moon + new Vector3(Cos(-2.5f + i * 0.52f), Sin(-2.5f + i * 0.52f), 0) * 2.1f)], [0.02f, 0.5f, 0.72f, 0.5f, 0.02f], null, Vector3.UnitZ, 8, 28), Paint.Flat(0xE4F0FF, 1));
        for (var i = 0; i < 70; i++) sky.Add(Crystal(0.1f, 0.4f).Moved(Matrix4x4.CreateScale(chance.Between(0.6f, 1.6f)) * Matrix4x4.CreateTranslation(chance.Between(-34, 34), chance.Between(13, 48), -58)), Paint.Flat(Vector3.One, 1));
        return sky;
    }

    static PaintedMesh Sea()
    {
        const int AROUND = 64, RINGS = 22;
        var sea = new Solid();
        for (var k = 0; k <= RINGS; k++)
            for (var i = 0; i < AROUND; i++)
            {
                var radius = 15 * MathF.Pow(1.13f, k);
                var angle = i * Whole / AROUND;
                sea.Points.Add(new(Cos(angle) * radius, -0.9f + 0.3f * Chance.Spot(i, k), Sin(angle) * radius));
                if (k < RINGS) sea.Square(k * AROUND + (i + 1) % AROUND, (k + 1) * AROUND + (i + 1) % AROUND, (k + 1) * AROUND + i, k * AROUND + i);
            }
        return new PaintedMesh().Add(sea, Paint.Flat(0xB4E6FF, 0.45f) with { Faceted = 0.4f, Uv = static p => new Vector2(p.X, p.Z) / 11 });
    }

    /// <summary>A belt of foam around the terrace; its picture runs inwards.</summary>
    static PaintedMesh Surf()
    {
        const int AROUND = 72;
        var belt = new Solid();
        var places = new Dictionary<Vector3, Vector2>();
        for (var i = 0; i <= AROUND; i++)
            for (var k = 0; k < 2; k++)
            {
                var radius = k == 0 ? 15.4f : 20.5f;
                var angle = (i == AROUND ? i - 0.0001f : i) * Whole / AROUND;
                var point = new Vector3(Cos(angle) * radius, -0.5f, Sin(angle) * radius);
                belt.Points.Add(point);
                places[point] = new(i / 6f, k);
                if (i < AROUND && k == 0) belt.Square(i * 2, i * 2 + 2, i * 2 + 3, i * 2 + 1);
            }
        return new PaintedMesh().Add(belt, Paint.Flat(Vector3.One, 1) with { Uv = p => places[p] });
    }

    /// <summary>Nets of light on water, without a seam.</summary>
    static byte[] Ripples() => Tile(256, static (x, y) =>
    {
        var a = x * Whole;
        var b = y * Whole;
        var net = MathF.Abs(Sin(a * 2 + 1.3f * Sin(b * 2) + 0.7f * Sin(b * 3 + a)) + Sin(b * 3 + 1.1f * Sin(a * 2 + 1) + 0.8f * Sin(a * 3 - b))) / 2;
        return new(Mix(Paint.Of(0x6D96D4), Vector3.One, MathF.Pow(1 - net, 7)), 1);
    });

    static byte[] Foam() => Tile(256, static (x, y) =>
    {
        var shore = y + 0.05f * Sin(x * Whole * 2) + 0.03f * Sin(x * Whole * 5 + 2);
        var crest = MathF.Pow(MathF.Max(0, Cos(shore * Whole)), 14) + 0.5f * MathF.Pow(MathF.Max(0, Cos(shore * Whole + 2.2f)), 22);
        return new(Vector3.One, 0.75f * MathF.Min(1, crest));
    });

    static byte[] Tile(int size, Func<float, float, Vector4> at)
    {
        using var picture = new SKBitmap(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
            {
                var c = Vector4.Clamp(at((float)x / size, (float)y / size), Vector4.Zero, Vector4.One) * 255;
                picture.SetPixel(x, y, new((byte)c.X, (byte)c.Y, (byte)c.Z, (byte)c.W));
            }
        return picture.Png();
    }
}
