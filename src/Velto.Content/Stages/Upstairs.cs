namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>A room under the beams: a window on the harbour, and shelves with more on them than they can hold. The office has a door and a desk, the kitchen an oven and a table full of loaves.</summary>
static class Upstairs
{
    const float BACK = -5.4f, SIDE = 4.3f, HIGH = 6;
    static readonly Vector3 Plaster = Paint.Of(0xF2E2C6), Panel = Paint.Of(0x7FA6A8), Wood = Paint.Of(0x9A6A4C), Brass = Paint.Of(0xE8BE62), Paper = Paint.Of(0xFFF6E0);

    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x6A4E44), Middle = Paint.Of(0x7E5E50), Horizon = Paint.Of(0xC8A88A), Below = Paint.Of(0x9A7A64), Haze = Paint.Of(0xD8BE9E), Shade = Paint.Of(0xB49AA8), Sun = new(1.06f, 1, 0.90f),
        Depth = (14, 60, 0.4f), Clouds = 0,
    };

    public static Scenery Make(bool isKitchen)
    {
        var place = new Scenery(71, Air)
        {
            Ground = new BoardGround(Paint.Of(0xD0A078), Paint.Of(0xA87C5C)), GroundTone = static (x, z) => 1.02f - 0.22f * Smooth(2.5f, 7, new Vector2(x, z).Length()),
        };
        place.Block(new(0, HIGH / 2, BACK - 0.2f), new(SIDE * 2 + 0.6f, HIGH, 0.4f), Plaster);
        Wainscot(new(0, 0, BACK), new(SIDE * 2, 0, 0.08f));
        foreach (var side in (int[])[-1, 1])
        {
            place.Block(new(side * (SIDE + 0.2f), HIGH / 2, 0.8f), new(0.4f, HIGH, 12.8f), Plaster * 0.94f);
            Wainscot(new(side * SIDE, 0, 0.8f), new(0.08f, 0, 12.8f));
        }
        for (var i = 0; i < 5; i++) place.Block(new(0, 4.7f, BACK + 0.8f + i * 2.1f), new(SIDE * 2, 0.34f, 0.32f), Wood * 0.78f);
        Window(place, new(1.35f, 2.55f, BACK));
        foreach (var (x, z, turn) in ((float, float, float)[])[(-SIDE + 0.3f, -3.4f, Pi / 2), (-SIDE + 0.3f, -1.7f, Pi / 2), (SIDE - 0.3f, -2.6f, -Pi / 2)])
            Storerooms.Shelf(place, Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(x, 0, z), hooks: false);
        if (isKitchen)
        {
            Oven(place, new(-2.05f, 0, BACK + 0.5f));
            Loaves(place, new(1.45f, 0, BACK + 1));
        }
        else
        {
            Door(place, new(-1.55f, 0, BACK));
            Desk(place, new(1.45f, 0, BACK + 1));
            Storerooms.Umbrellas(place, -3.2f, BACK + 0.7f);
        }
        Bowls(place, new(-0.28f, 2.5f, BACK + 0.1f));
        place.Crate(3.5f, 0, -0.6f, 0.75f, 0.3f);
        place.Crate(3.55f, 0.6f, -0.6f, 0.55f, -0.2f);
        return place;

        void Wainscot(Vector3 at, Vector3 size)
        {
            place.Block(at + new Vector3(0, 0.6f, 0), size with { Y = 1.2f }, Panel);
            place.Block(at + new Vector3(0, 1.24f, 0), size + new Vector3(0.05f, 0.09f, 0.05f), Wood);
        }
    }

    // The light comes from here: sky, a strip of sea, and roofs.
    static void Window(Scenery place, Vector3 at)
    {
        const float WIDE = 2, TALL = 2.1f;
        Pane(0, 0, WIDE, TALL, 0.02f, 0xBFE8F6, 0.9f);
        Pane(0, -0.78f, WIDE, 0.55f, 0.03f, 0x6FC0D8, 0.7f);
        foreach (var (x, high, roof) in ((float, float, uint)[])[(-0.72f, 0.62f, 0xE8825A), (-0.3f, 0.44f, 0x5A9AC0), (0.62f, 0.56f, 0xE8A850)])
        {
            Pane(x, -1.05f + high / 2, 0.34f, high, 0.04f, 0xFFF2DC, 0.6f);
            Pane(x, -1.05f + high, 0.42f, 0.16f, 0.05f, roof, 0.5f);
        }
        foreach (var side in (int[])[-1, 1]) place.Block(at + new Vector3(side * WIDE / 2, 0, 0.08f), new(0.14f, TALL + 0.14f, 0.16f), Wood);
        foreach (var y in (float[])[-TALL / 2, TALL / 2]) place.Block(at + new Vector3(0, y, 0.08f), new(WIDE + 0.3f, 0.14f, y < 0 ? 0.34f : 0.16f), Wood);
        place.Block(at + new Vector3(0, 0, 0.07f), new(0.07f, TALL, 0.08f), Wood);
        place.Block(at + new Vector3(0, 0.25f, 0.07f), new(WIDE, 0.07f, 0.08f), Wood);

        void Pane(float x, float y, float wide, float tall, float before, uint color, float glow) =>
            place.Things.Add(Stone.Box(wide, tall, 0.02f, 0), Matrix4x4.CreateTranslation(at + new Vector3(x, y, before)), Paint.Flat(color, glow));
    }

    // A plate hangs on it, as on every door here that matters.
    static void Door(Scenery place, Vector3 at)
    {
        place.Block(at + new Vector3(0, 1.42f, 0.06f), new(1.5f, 2.84f, 0.14f), Wood * 0.72f);
        place.Block(at + new Vector3(0, 1.34f, 0.12f), new(1.22f, 2.62f, 0.12f), Wood * 1.12f);
        foreach (var y in (float[])[0.72f, 2.05f]) place.Block(at + new Vector3(0, y, 0.18f), new(0.86f, y < 1 ? 0.9f : 0.84f, 0.04f), Wood * 0.96f);
        place.Block(at + new Vector3(0, 2.02f, 0.22f), new(0.62f, 0.36f, 0.03f), Paper);
        place.Things.Add(Solid.Ball(at + new Vector3(0.48f, 1.3f, 0.24f), new(0.07f), 8, 6), Matt(Brass));
    }

    static void Bowls(Scenery place, Vector3 at)
    {
        place.Block(at, new(1, 0.07f, 0.08f), Wood);
        foreach (var (i, color) in ((uint[])[0xD8705A, 0x5A90B8, 0xE8B450, 0x6FA884]).Index())
        {
            var hook = at + new Vector3(-0.36f + i * 0.24f, -0.05f, 0.06f);
            place.Block(hook, new(0.02f, 0.08f, 0.02f), Brass);
            place.Things.Add(Solid.Ball(hook - new Vector3(0, 0.13f, 0), new(0.10f, 0.10f, 0.06f), 10, 6), Matt(Paint.Of(color)));
        }
    }

    // Bricks up to the beams, and embers behind a round mouth.
    static void Oven(Scenery place, Vector3 at)
    {
        var brick = Paint.Of(0xC4826A);
        place.Block(at + new Vector3(0, 1.15f, 0), new(2.2f, 2.3f, 1), brick);
        place.Block(at + new Vector3(0, 2.36f, 0.03f), new(2.36f, 0.14f, 1.12f), brick * 0.8f);
        place.Block(at + new Vector3(0, 4.2f, -0.1f), new(0.9f, 3.6f, 0.7f), brick * 0.92f);
        Mouth(0.62f, 0.50f, Matt(brick * 0.72f));
        Mouth(0.50f, 0.52f, Paint.Flat(0x4A2018));
        Mouth(0.34f, 0.54f, Paint.Flat(0xFF9A3C, 0.8f));
        place.Block(at + new Vector3(0, 0.96f, 0.62f), new(1.4f, 0.09f, 0.34f), brick * 0.8f);

        void Mouth(float radius, float before, Paint paint)
        {
            place.Things.Add(Stone.Box(radius * 2, 0.3f, 0.02f, 0), Matrix4x4.CreateTranslation(at + new Vector3(0, 1.15f, before)), paint);
            place.Things.Add(Solid.Ball(at + new Vector3(0, 1.3f, before), new(radius, radius, 0.01f), 20, 10), paint);
        }
    }

    static void Loaves(Scenery place, Vector3 at)
    {
        Table(place, at);
        place.Block(at + new Vector3(0, 0.93f, 0.02f), new(1.9f, 0.04f, 0.66f), Paint.Of(0x6A6478));
        for (var i = 0; i < 10; i++)
            place.Things.Add(Solid.Ball(at + new Vector3(-0.72f + i % 5 * 0.36f, 1.02f, -0.13f + i / 5 * 0.3f), new(0.16f, 0.13f, 0.12f), 12, 8), Matt(Paint.Of(i % 3 == 0 ? 0xB8702Eu : 0xD0924A), 0.3f));
    }

    /// <summary>With papers, a lamp and the biscuit tin, as every branch of Lost Property has it.</summary>
    public static void Desk(Scenery place, Vector3 at)
    {
        Table(place, at);
        for (var i = 0; i < 6; i++) place.Block(at + new Vector3(-0.62f + i % 2 * 0.03f, 0.93f + i * 0.05f, 0.02f), new(0.4f, 0.045f, 0.3f), i % 2 == 0 ? Paper : Paper * 0.9f, 0, i * 0.11f);
        place.Lantern(at + new Vector3(0.72f, 1.45f, 0), 0.9f);
        place.Things.Add(Solid.Turned(14, (0, 0.15f), (0.15f, 0.15f), (0.15f, 0.165f), (0.21f, 0.165f), (0.23f, 0.13f), (0.23f, 0)).Moved(at.X + 0.16f, at.Y + 0.9f, at.Z + 0.08f), Matt(Paint.Of(0xD8604A)));
    }

    static void Table(Scenery place, Vector3 at)
    {
        place.Block(at + new Vector3(0, 0.86f, 0), new(2.1f, 0.09f, 0.8f), Wood * 1.05f);
        foreach (var side in (int[])[-1, 1]) place.Block(at + new Vector3(side * 0.78f, 0.41f, 0), new(0.42f, 0.82f, 0.7f), Wood * 0.86f);
        place.Shadow(at.X, at.Z, 1.2f, 0.6f);
    }
}
