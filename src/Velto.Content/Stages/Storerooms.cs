namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>The Storerooms by candlelight: shelves up into the dark, umbrellas, clocks, one glove on each hook, all of it labelled.</summary>
static class Storerooms
{
    static readonly Vector3 Wood = Paint.Of(0x8A5E48), Brass = Paint.Of(0xE8BE62), Paper = Paint.Of(0xF2E4C4);
    static readonly Vector3[] Colors = [Paint.Of(0x9A4A48), Paint.Of(0x3F6A8A), Paint.Of(0x5A7A5A), Paint.Of(0x8A6A9A), Paint.Of(0xB88A48), Paint.Of(0xC8B08A)];

    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x1E1A34), Middle = Paint.Of(0x2C2442), Horizon = Paint.Of(0x463050), Below = Paint.Of(0x33263F), Haze = Paint.Of(0x3A2A48), Shade = Paint.Of(0x7A62A0), Sun = new(1.08f, 0.92f, 0.74f),
        Glow = new(0.16f, 0.08f, 0.02f), Depth = (12, 34, 0.72f), Clouds = 0,
    };

    public static Scenery Make()
    {
        var place = new Scenery(66, Air)
        {
            Ground = new BoardGround(Paint.Of(0xA87A5A), Paint.Of(0x7A5444), carpet: true), GroundTone = static (x, z) => 1.02f - 0.42f * Smooth(3, 11, new Vector2(x, z * 0.7f).Length()),
        };
        foreach (var side in (int[])[-1, 1])
            for (var i = 0; i < 5; i++) Shelf(place, Matrix4x4.CreateRotationY(-side * Pi / 2) * Matrix4x4.CreateTranslation(side * 5.1f, 0, 1.6f - i * 2.9f), i % 2 == 0);
        for (var i = -2; i <= 2; i++)
            if (i != 0) Shelf(place, Matrix4x4.CreateTranslation(i * 2.55f + MathF.Sign(i) * 0.1f, 0, -12.4f), i % 2 != 0);
        Door(place);
        foreach (var (x, z) in ((float, float)[])[(-3.9f, -1.2f), (4, -2.4f), (-3.9f, -6.4f), (3.9f, -7.6f), (-2.2f, -10.8f), (2.2f, -10.8f)]) Stand(place, x, z);
        Stack(place, -4, -3.6f);
        Stack(place, 4.1f, -4.9f);
        Umbrellas(place, 4.1f, 0.2f);
        Umbrellas(place, -4, -8.6f);
        foreach (var (x, y, z) in ((float, float, float)[])[(-2.4f, 6.2f, -6), (2.6f, 6.8f, -8), (0, 7.6f, -10.5f)])
        {
            place.Rope(new(x, 14, z), new(x, y, z), 0, 0.02f);
            place.Lantern(new(x, y, z), 1.3f);
        }
        return place;
    }

    // The way in, under the great clock.
    public static void Door(Scenery place)
    {
        Clock(place, new(0, 5.2f, -12.3f), 1.55f);
        place.Block(new(0, 1.65f, -12.5f), new(2.1f, 3.3f, 0.5f), Wood * 0.8f);
        place.Block(new(0, 1.5f, -12.2f), new(1.5f, 2.9f, 0.2f), Wood * 1.1f);
        place.Things.Add(Solid.Ball(new(0.55f, 1.4f, -12.0f), new(0.09f), 8, 6), Matt(Brass));
    }

    // Five boards between two sides, full of boxes, books, jars and clocks, each with its label.
    public static void Shelf(Scenery place, Matrix4x4 to, bool hooks)
    {
        const float WIDE = 2.5f, STEP = 1.25f;
        var chance = place.Chance;
        foreach (var side in (int[])[-1, 1]) Part(new(side * WIDE / 2, 4.2f, 0), new(0.14f, 8.4f, 0.7f), Wood * 0.85f);
        Part(new(0, 4.2f, -0.34f), new(WIDE, 8.4f, 0.06f), Wood * 0.55f);
        for (var board = 0; board < 7; board++)
        {
            var y = 0.15f + board * STEP;
            Part(new(0, y, 0), new(WIDE, 0.10f, 0.72f), Wood);
            if (hooks && board == 2)
            {
                for (var i = 0; i < 5; i++) Glove(new(-0.9f + i * 0.45f, y + 0.92f, 0.1f), chance.Of(Colors));
                continue;
            }
            for (var x = -WIDE / 2 + 0.16f; x < WIDE / 2 - 0.3f;)
            {
                float wide = chance.Between(0.16f, 0.5f), high = chance.Between(0.35f, 0.95f);
                if (x + wide > WIDE / 2 - 0.1f) break;
                var color = chance.Of(Colors) * chance.Between(0.8f, 1.1f);
                if (wide > 0.36f && chance.Next() < 0.35f) Dial(new(x + wide / 2, y + 0.06f + wide * 0.55f, 0.1f), wide * 0.5f);
                else
                {
                    Part(new(x + wide / 2, y + 0.05f + high / 2, 0), new(wide, high, 0.5f), color);
                    Part(new(x + wide / 2, y + 0.05f + high * 0.55f, 0.26f), new(wide * 0.6f, MathF.Min(0.14f, high * 0.3f), 0.02f), Paper);
                }
                x += wide + chance.Between(0.02f, 0.12f);
            }
        }

        void Part(Vector3 at, Vector3 size, Vector3 color) => place.Things.Add(Stone.Box(size.X, size.Y, size.Z, 0), Matrix4x4.CreateTranslation(at) * to, Dim(color));
        void Dial(Vector3 at, float radius)
        {
            place.Things.Add(Round(radius, 0.14f).Moved(Matrix4x4.CreateTranslation(at) * to), Dim(Brass)).Add(Round(radius * 0.8f, 0.16f).Moved(Matrix4x4.CreateTranslation(at) * to), Dim(Paper));
            var turn = chance.Next() * Whole;
            foreach (var (length, angle) in ((float, float)[])[(0.65f, turn), (0.45f, turn * 5)])
                place.Things.Add(Stone.Box(0.025f, radius * length, 0.02f, 0), Matrix4x4.CreateTranslation(0, radius * length / 2, 0.10f) * Matrix4x4.CreateRotationZ(angle) * Matrix4x4.CreateTranslation(at) * to, Dim(Paint.Of(0x3A3048)));
        }
        void Glove(Vector3 at, Vector3 color)
        {
            Part(at + new Vector3(0, 0.05f, 0), new(0.04f, 0.04f, 0.12f), Brass);
            Part(at - new Vector3(0, 0.12f, 0), new(0.20f, 0.26f, 0.09f), color);
            for (var finger = 0; finger < 4; finger++) Part(at - new Vector3(0.075f - finger * 0.05f, 0.32f, 0), new(0.042f, 0.18f, 0.07f), color);
            Part(at - new Vector3(0.13f, 0.16f, 0), new(0.05f, 0.15f, 0.07f), color);
            Part(at - new Vector3(0, 0.62f, -0.2f), new(0.2f, 0.1f, 0.02f), Paper);
        }
    }

    // The higher, the darker.
    static Paint Dim(Vector3 color) => Paint.Flat(color) with { Faceted = 1, Shade = static (p, normal, c) => Mix(c * (0.92f + 0.10f * normal.Y), c * new Vector3(0.30f, 0.26f, 0.42f), Smooth(2.6f, 7.6f, p.Y)) };

    /// <summary>A disc that looks forwards.</summary>
    static Solid Round(float radius, float deep) =>
        Solid.Turned(18, (-deep / 2, radius), (deep / 2 - 0.02f, radius), (deep / 2, radius - 0.02f)).Moved(Matrix4x4.CreateRotationX(Pi / 2));

    // The great clock is the brightest thing in the room. It is two minutes late, like everything that ends up here.
    static void Clock(Scenery place, Vector3 at, float size)
    {
        place.Things.Add(Round(size * 1.16f, 0.4f).Moved(at.X, at.Y, at.Z), Matt(Wood * 0.9f)).Add(Round(size * 1.06f, 0.5f).Moved(at.X, at.Y, at.Z), Matt(Brass)).Add(Round(size * 0.96f, 0.56f).Moved(at.X, at.Y, at.Z), Paint.Flat(0xFFF0C8, 0.9f));
        for (var i = 0; i < 12; i++) Hand(i * Whole / 12, size * 0.74f, size * (i % 3 == 0 ? 0.19f : 0.11f), 0.07f);
        Hand(-0.2f, 0, size * 0.70f, 0.08f);
        Hand(-Whole / 12 + 0.02f, 0, size * 0.48f, 0.12f);
        place.Things.Add(Round(0.14f, 0.2f).Moved(at.X, at.Y, at.Z + 0.26f), Matt(Brass));

        void Hand(float turn, float from, float length, float wide) =>
            place.Things.Add(Stone.Box(wide, length, 0.04f, 0), Matrix4x4.CreateTranslation(0, from + length / 2, 0.31f) * Matrix4x4.CreateRotationZ(turn) * Matrix4x4.CreateTranslation(at), Paint.Flat(0x4A3450));
    }

    public static void Stand(Scenery place, float x, float z)
    {
        place.Things.Add(Solid.Turned(8, (0, 0.26f), (0.05f, 0.24f), (0.10f, 0.05f), (1.30f, 0.04f), (1.36f, 0.16f), (1.42f, 0.17f)).Moved(x, 0, z), Matt(Brass, 0.4f, 0.75f, 1.05f, 0, 1.4f));
        foreach (var (dx, high) in ((float, float)[])[(-0.09f, 0.24f), (0.02f, 0.36f), (0.11f, 0.18f)])
        {
            place.Things.Add(Solid.Turned(6, (1.42f, 0.045f), (1.42f + high, 0.04f)).Moved(x + dx, 0, z), Paint.Flat(Paper, 0.4f));
            place.Things.Add(Solid.Turned(6, (1.44f + high, 0.012f), (1.50f + high, 0.036f), (1.63f + high, 0.004f)).Moved(x + dx, 0, z), Paint.Flat(0xFFD070, 1));
        }
        place.Shadow(x, z, 0.45f, 0.32f);
    }

    public static void Stack(Scenery place, float x, float z)
    {
        place.Crate(x, 0, z, 1, 0.2f);
        place.Crate(x + 0.1f, 0.8f, z, 0.75f, -0.25f);
        place.Crate(x - 0.1f, 0, z + 1.1f, 0.7f, 0.5f);
        place.Shadow(x, z + 0.3f, 0.95f, 1);
    }

    public static void Umbrellas(Scenery place, float x, float z)
    {
        place.Barrel(x, 0, z, 0.9f);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Whole / 6);
            Vector3 foot = new(x + cos * 0.08f, 0.4f, z + sin * 0.08f), top = new(x + cos * 0.42f, 1.55f + place.Chance.Between(-0.1f, 0.15f), z + sin * 0.42f);
            place.Things.Add(Solid.Swept([foot, Vector3.Lerp(foot, top, 0.8f), top], [0.05f, 0.085f, 0.02f], null, new(0.1f, 0, 1), 6, 5), Matt(Colors[i])).Add(Solid.Swept([top, top + new Vector3(cos * 0.05f, 0.16f, sin * 0.05f), top + new Vector3(cos * 0.14f, 0.13f, sin * 0.14f)], [0.022f], null, new(0.1f, 0, 1), 5, 5), Matt(Wood));
        }
        place.Shadow(x, z, 0.6f, 0.45f);
    }
}
