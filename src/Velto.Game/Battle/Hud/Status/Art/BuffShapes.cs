using SkiaSharp;
using static Velto.Outline;

namespace Velto;

/// <summary>The icons of what strengthens, weakens and ails a fighter: orange, blue and violet tiles with a glyph.</summary>
static class BuffShapes
{
    public const int LEVELS = 9;
    const float Tile = 60;
    const string Up = "FFB648 > E0481E",
        Down = "6FB0FF > 3A4CC4",
        Ailing = "C47BFF > 5A2BB4",
        Mending = "8FF0A0 > 1F9C5E";

    // csharpier-ignore
    /// <summary>Those that the shared icons lack, on their grid.</summary>
    static readonly Dictionary<string, string> Glyphs = new()
    {
        ["eye"] = "M1 12C4 6.5 8 4.8 12 4.8S20 6.5 23 12C20 17.5 16 19.2 12 19.2S4 17.5 1 12ZM6.5 6.9 17.5 17.1 19 15.5 8 5.3Z",
        ["skull"] = "M12 2C6.5 2 3 5.6 3 10.5c0 3 1.4 5 3.6 6.2V21h10.8v-4.3c2.2-1.2 3.6-3.2 3.6-6.2C21 5.6 17.5 2 12 2ZM8.2 9a2.4 2.4 0 1 0 0 4.8 2.4 2.4 0 0 0 0-4.8Zm7.6 0a2.4 2.4 0 1 0 0 4.8 2.4 2.4 0 0 0 0-4.8Z",
        ["drops"] = "M9.5 1.8c3.6 4.6 6.6 8 6.6 12.4a6.6 6.6 0 0 1-13.2 0c0-4.4 3-7.8 6.6-12.4ZM19 2.5a2.6 2.6 0 1 0 0 5.2 2.6 2.6 0 0 0 0-5.2ZM20 10a1.8 1.8 0 1 0 0 3.6 1.8 1.8 0 0 0 0-3.6Z",
        ["question"] = "M12 2c4.2 0 7 2.4 7 5.8 0 4.4-5 4.4-5 7.7h-4c0-5 4.8-4.8 4.8-7.5 0-1.4-1.1-2.3-2.8-2.3S9 6.8 9 8.5H5C5 4.6 7.8 2 12 2ZM9.8 17.5h4.4V22H9.8Z",
        ["heart"] = "M12 21.5C5 16 2 12.5 2 8.5a5.3 5.3 0 0 1 10-2.4A5.3 5.3 0 0 1 22 8.5c0 4-3 7.5-10 13Z",
        ["flake"] = "M10.5 1.5h3v7.9l6.85-3.95 1.5 2.6L15 12l6.85 3.95-1.5 2.6-6.85-3.95v7.9h-3v-7.9l-6.85 3.95-1.5-2.6L9 12 2.15 8.05l1.5-2.6L10.5 9.4Z",
        ["sleep"] = "M3 8h12v3l-7 7h7v3H3v-3l7-7H3ZM16 2h6v2l-3 3h3v2h-6V7l3-3h-3Z",
        ["aim"] = "M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm0 3.2a6.8 6.8 0 1 1 0 13.6 6.8 6.8 0 0 1 0-13.6Zm0 3.2a3.6 3.6 0 1 0 0 7.2 3.6 3.6 0 0 0 0-7.2Z",
        ["ward"] = "M12 1.8 21 5v6.4c0 5.2-3.6 8.8-9 10.8-5.4-2-9-5.6-9-10.8V5ZM12 5.5l-1.7 4.3L6 11.5l4.3 1.7L12 17.5l1.7-4.3 4.3-1.7-4.3-1.7Z",
        ["cracked"] = "M11 2.2 8.5 8.5l3.5 3-3 4 1.7 6.2C6 19.6 3 16.2 3 11.4V5ZM13.5 2.3 21 5v6.4c0 4.8-3 8.2-7.7 10.3L11.8 16l3.4-4.8-3.8-3.3Z",
        ["mirror"] = "M18.5 2H22v20h-3.5ZM2 5.5 3.7 2.6 17 11v2L8.5 18.2l1.7 2.8L2 21l3.6-7.8 1.3 2.2L12.4 12Z",
    };

    // csharpier-ignore
    static readonly (string Name, string Glyph)[]
        UpAndDown =
        [
            ("attack", "sword"), ("magic", "magic"), ("defense", "shield"), ("ward", "ward"), ("speed", "skip"), ("critical", "aim"), ("all", "person"),
            ("attribute", "gem"), ("resist", "guild"), ("skill", "wand"), ("special", "star"), ("composure", "jamming"), ("firmness", "mant"),
        ],
        Ailments =
        [
            ("blind", "eye"), ("poison", "drops"), ("paralysis", "bolt"), ("confusion", "question"), ("curse", "skull"), ("faint", "sleep"),
            ("frozen", "flake"), ("burn", "fire"), ("charm", "heart"), ("charge_seal", "lock"), ("special_seal", "close"),
            ("full_seal", "key"), ("swap_seal", "exchange"), ("dizzy", "light"), ("sentence", "clock"),
        ];

    public static void Define()
    {
        foreach (var (name, glyph) in UpAndDown)
        {
            Icon($"{name}_up", glyph, Up, "up");
            Icon($"{name}_down", glyph, Down, "down");
        }
        foreach (var (name, glyph) in Ailments)
            Icon(name, glyph, Ailing);
        Icon("reflect", "mirror", Up);
        Icon("endure", "flag", Up);
        Icon("barrier", "earth", Up);
        Icon("absorb", "auto", Mending);
        Icon("regeneration", "plus", Mending);
        Icon("score", "coin", Down);
        Icon("wobble", "cracked", Down);
        for (var level = 1; level <= LEVELS; level++)
            Level(level);
    }

    static void Icon(string name, string glyph, Ink face, string? arrow = null) =>
        Tiled(
            $"buff_{name}",
            pen =>
            {
                pen.Edged(Oct(4, 4, 52, 52, 10), face, StatusShapes.Deep, 7).Line(Oct(5.5f, 5.5f, 49, 49, 9), "FFFFFF", 2, 0.8f);
                using var shape = Glyphs.TryGetValue(glyph, out var path) ? Trace(path) : Icons.Shape(glyph);
                shape.Transform(SKMatrix.CreateScaleTranslation(1.6f, 1.6f, 10.8f, 10.8f));
                pen.Edged(shape, "FFFFFF", "000000/.3", 4);
                if (arrow is not null)
                    pen.Icon(arrow, 35, -2, 26, "FFFFFF", StatusShapes.Deep, 5);
            }
        );

    static void Level(int level) =>
        Tiled($"buff_level_{level}", pen => pen.Text($"{level}", Tile - 1, Tile, 32, TextFace.Black, "FFFFFF", StatusShapes.Deep, 8, 1));

    static void Tiled(string name, Action<Pen> draw) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(Tile),
                FollowsHeight = true,
                Margin = 5,
                Draw = (pen, size) =>
                {
                    pen.Canvas.Scale(size.Y / Tile);
                    draw(pen);
                },
            }
        );

    public static SKPath Glyph(string name) => Trace(Glyphs[name]);
}
