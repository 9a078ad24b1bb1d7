namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>A gate in the deep wood that nobody closed, between giant trees.</summary>
static class Temple
{
    public static readonly Vector3 Stone = Paint.Of(0xCFD0BF), Moss = Paint.Of(0x68A35C), Bark = Paint.Of(0x7D6350), Light = Paint.Of(0x9FF5D8);

    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x2F8A7C), Middle = Paint.Of(0x7FCFA6), Horizon = Paint.Of(0xE9F6BF), Below = Paint.Of(0x4F9A80), Haze = Paint.Of(0x8FD0B0), Shade = Paint.Of(0x7F9FBE), Sun = new(1.07f, 1.04f, 0.88f),
        Depth = (11, 50, 0.88f),
    };

    public static Scenery Make()
    {
        var place = new Scenery(57, Air)
        {
            Ground = new TempleGround(static p => MathF.Max(MathF.Abs(p.X) - 5.4f, MathF.Max(-p.Y - 8.5f, p.Y - 7))), GroundTone = static (x, z) => 0.86f + 0.20f * Chance.Hills(x * 0.25f + 3, z * 0.25f),
            Height = static (x, z) => MathF.Max(MathF.Abs(x) - 5.2f, MathF.Max(-z - 8, z - 7)) is > 0 and var r ? (Chance.Hills(x * 0.28f, z * 0.28f) - 0.25f) * MathF.Min(3, r * 0.5f) : 0,
        };
        foreach (var (x, z, high, broken) in ((float, float, float, bool)[])[(-4, 1.8f, 1.5f, true), (4.1f, 1.2f, 2.3f, true), (-3.95f, -1.6f, 4.9f, false), (3.95f, -1.9f, 3.1f, true), (-3.9f, -5, 3.3f, true), (3.9f, -5.2f, 4.9f, false)])
            place.Column(x, z, 0.34f, high, Stone, broken, Moss);
        for (var i = 0; i < 30; i++)
        {
            float x = (i % 2 == 0 ? 1 : -1) * place.Chance.Between(4.6f, 7.5f), z = place.Chance.Between(-9, 3.5f);
            place.Rock(x, z, new(place.Chance.Between(0.16f, 0.5f), place.Chance.Between(0.12f, 0.38f), place.Chance.Between(0.16f, 0.45f)), Stone * place.Chance.Between(0.80f, 0.95f), i % 3 == 0 ? null : Moss);
        }
        Gate(place);
        Idols(place);
        Trees(place);
        return place;
    }

    public static Paint Mossy(float more = 0) => Paint.Flat(Stone * 0.97f) with
    {
        Faceted = 1, Second = Moss * 0.94f, Mask = (p, normal) => 0.5f + (Chance.Hills(p.X * 1.1f + 4, p.Y * 0.8f + p.Z) - 0.60f + (normal.Y > 0.5f ? 0.10f : 0) + more) * 2, Shade = Paint.Upwards(0.80f, 1.02f, 0, 6),
    };

    // Five steps up to a broken arch with a sign of light in it.
    public static void Gate(Scenery place)
    {
        var chance = place.Chance;
        var mossy = Mossy();
        for (var i = 0; i < 5; i++) place.Things.Box(new(0, 0.10f + i * 0.2f, -7.7f - i * 0.42f), new(5.6f - i * 0.1f, 0.22f, 0.9f), Mossy(-0.06f), 0.03f);
        place.Things.Box(new(0, 0.45f, -12.4f), new(9, 1.1f, 5.6f), mossy, 0.05f);
        foreach (var side in (int[])[-1, 1])
        {
            for (var i = 0; i < 6; i++) Part(side * 2.35f, 1.45f + i * 0.82f, -11.2f, new(1.25f, 0.79f, 1.3f));
            for (var i = 0; i < (side < 0 ? 5 : 3); i++) Part(side * 3.8f, 1.35f + i * 0.72f, -11.4f, new(1.5f, 0.69f, 1));
        }
        for (var i = 0; i < 11; i++)
            if (i != 7) place.Things.Add(Velto.Content.Stone.Box(0.80f, 0.98f, 1.3f, 0.05f), Matrix4x4.CreateTranslation(0, 2.2f, 0) * Matrix4x4.CreateRotationZ(Pi * (i + 0.5f) / 11 - Pi / 2) * Matrix4x4.CreateTranslation(0, 5.15f, -11.2f), mossy);
        place.Things.Add(Solid.Swept([.. Enumerable.Range(0, 33).Select(i => Spot(i / 32f, 0.95f))], [0.05f], null, Vector3.UnitZ, 5, 40), Paint.Flat(Light, 1));
        for (var i = 0; i < 3; i++) place.Things.Add(Solid.Swept([Spot(0.25f + i / 3f, 0.9f), Spot(0.25f + (i + 1) / 3f, 0.9f)], [0.035f], null, Vector3.UnitZ, 5, 1), Paint.Flat(Light, 1));

        void Part(float x, float y, float z, Vector3 size) => place.Things.Box(new(x + chance.Between(-0.03f, 0.03f), y, z), size, mossy, 0.05f, new(0, chance.Between(-0.02f, 0.02f), 0));
        static Vector3 Spot(float turn, float radius) => new(Cos(turn * Whole) * radius, 4.1f + Sin(turn * Whole) * radius, -11.6f);
    }

    // Two guardians who saw the party coming.
    public static void Idols(Scenery place)
    {
        var mossy = Mossy();
        foreach (var side in (int[])[-1, 1])
        {
            var at = new Vector3(side * 3.65f, 0, -7.5f);
            place.Things.Box(at + new Vector3(0, 0.35f, 0), new(1.3f, 0.8f, 1.2f), mossy, 0.05f).Add(Velto.Content.Stone.Rough(place.Chance, new(0.58f, 0.78f, 0.55f), 4, 0.05f), Matrix4x4.CreateTranslation(at + new Vector3(0, 1.5f, 0)), mossy);
            foreach (var (x, y, z, size) in ((float, float, float, Vector3)[])[(0, 1.72f, 0.50f, new(0.95f, 0.16f, 0.26f)), (0, 1.42f, 0.58f, new(0.18f, 0.42f, 0.22f)), (0, 1.10f, 0.52f, new(0.5f, 0.09f, 0.16f))])
                place.Things.Box(at + new Vector3(x, y, z), size, mossy, 0.03f);
            foreach (var eye in (int[])[-1, 1]) place.Things.Box(at + new Vector3(eye * 0.24f, 1.57f, 0.54f), new(0.20f, 0.08f, 0.06f), Paint.Flat(Light, 1), 0);
        }
    }

    // Giants at the sides, trunks in three depths behind, vines and ferns.
    static void Trees(Scenery place)
    {
        var chance = place.Chance;
        foreach (var (x, z, radius, high) in ((float, float, float, float)[])[(-6.7f, -2.6f, 0.62f, 12), (7.1f, -3.6f, 0.70f, 12), (-7.8f, -8.5f, 0.75f, 13), (8, -9.6f, 0.7f, 13), (-5.6f, -14.5f, 0.6f, 13), (5.9f, -15.5f, 0.65f, 13)])
        {
            place.Trunk(new(x, place.Height(x, z) - 0.2f, z), high, radius, Bark, chance.Between(-0.8f, 0.8f), 7);
            place.Shadow(x, z, radius * 3, radius * 2.2f, place.Height(x, z) + 0.05f);
            place.Leaves(new(x, high, z), 2.8f, Paint.Of(0x3F9468), 0.3f, 0.7f);
            for (var i = 0; i < 8; i++) place.Leaves(new(x + chance.Between(-2.1f, 2.1f), chance.Between(5.6f, 9.5f), z + chance.Between(-1.4f, 1.4f)), chance.Between(0.9f, 1.7f), Paint.Of(i % 3 == 0 ? 0x6FBA62u : 0x3F9468) * chance.Between(0.9f, 1.08f), 0.3f);
        }
        for (var i = 0; i < 44; i++)
        {
            float x = chance.Between(-22, 22), z = chance.Between(-34, -16);
            place.Trunk(new(x, -0.5f, z), 16, chance.Between(0.3f, 0.7f), Bark * 0.9f, chance.Between(-1, 1));
            place.Leaves(new(x, 15, z), 3.4f + i % 3 * 0.5f, Paint.Of(i % 2 == 0 ? 0x4F9C6Cu : 0x6FBA62), 0.3f, 0.65f);
            for (var k = 0; i % 2 == 0 && k < 3; k++) place.Leaves(new(x + chance.Between(-1.6f, 1.6f), chance.Between(4, 10), z + chance.Between(-1, 1)), chance.Between(1.2f, 2.2f), Paint.Of(0x5AA872), 0.3f);
            if (i % 3 == 0) place.Leaves(new(x + 1, 0.5f, z + 1), chance.Between(0.8f, 1.8f), Paint.Of(0x4F9C6C), 0.3f);
        }
        for (var i = 0; i < 12; i++)
        {
            float x = (i % 2 == 0 ? 1 : -1) * chance.Between(3.2f, 6.3f), z = chance.Between(-7, -1.5f), top = chance.Between(5, 6.5f), low = top - chance.Between(1, 2.4f);
            place.Things.Add(Solid.Swept([new(x, 8, z), new(x + 0.05f, top, z), new(x - 0.04f, low, z + 0.05f)], [0.03f, 0.022f, 0.004f], null, null, 4, 6), Matt(Paint.Of(0x3F8A5C)));
            for (var y = low; y < top + 0.8f; y += 0.28f) place.Things.Add(place.Puff(new(x + chance.Between(-0.07f, 0.07f), y, z + 0.03f), new(0.09f, 0.06f, 0.06f), 0.3f, 5, 3), Matt(Paint.Of(0x6FB85E)));
        }
        for (var i = 0; i < 30; i++)
        {
            float x = (i % 2 == 0 ? 1 : -1) * chance.Between(5.2f, 8.4f), z = chance.Between(-9, 4);
            if (i % 3 == 0) place.Bush(x, z, chance.Between(0.4f, 0.8f), Paint.Of(0x4F9F62)); else Fern(place, new(x, place.Height(x, z), z), chance.Between(0.45f, 0.85f));
        }
    }

    public static void Fern(Scenery place, Vector3 at, float size)
    {
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Whole / 6 + place.Chance.Next() * 0.4f);
            var leaf = Solid.Sheet((u, v) => at + new Vector3(cos, 0, sin) * (u * size) + new Vector3(-sin, 0, cos) * ((v - 0.5f) * 0.26f * size * Sin(MathF.Min(1, u * 1.02f) * Pi * 0.93f + 0.1f))
                + new Vector3(0, size * (0.95f * u - 0.90f * u * u) + 0.01f + MathF.Abs(v - 0.5f) * 0.06f * size, 0), 4, 2, 0.004f);
            place.Things.Add(leaf, Paint.Flat(0x6CC064) with { Faceted = 0.6f, Shade = (p, _, c) => c * Mix(0.62f, 1.08f, Smooth(0, size * 0.9f, (p - at).Length())) });
        }
    }
}
