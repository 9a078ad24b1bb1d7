using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The lettering, wings and signs of the hall.</summary>
static class HallShapes
{
    const string Deep = "061821",
        Gold = "FFFFFF > FFEDB5@.35 > F2A62A";
    const float ABOVE_WING = 40; // the longest feather's tip

    // csharpier-ignore
    static readonly (string Name, string Letters, float Size, string Face, string Rim, string Dark)[] Rarities =
    [
        ("n", "N", 200, "FFFFFF > D5DEE6@.45 > 7E8E9B", "E4ECF2", "26323C"),
        ("r", "R", 230, "FFFFFF > 9ADCFF@.45 > 2F86D8", "CFEEFF", "0A2A52"),
        ("sr", "SR", 270, "FFFFFF > E3B4FF@.42 > 8A3FE0", "F3DCFF", "2A0F55"),
        ("ssr", "SSR", 300, "FFFFFF > FFE278@.40 > F0781E", "FFF6C8", "5A1E00"),
    ];

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        foreach (var (name, letters, size, face, rim, dark) in Rarities)
        {
            Drawings.Add("hall_rarity_" + name, new(860, 380), (pen, _) => Letters(pen, letters, size, face, rim, dark));
            if (letters.Length > 1)
                Drawings.Add("hall_mask_" + name, new(860, 380), (pen, _) => Word(pen, letters, size, "FFFFFF", null, 0));
        }
        Drawings.Add("hall_wing", new(400, 300), ABOVE_WING, static (pen, _) => Wing(pen, 5, 1, "FFFFFF > FFEDB5@.5 > E8A63A", "6A3F10"));
        Drawings.Add("hall_wing_inside", new(280, 210), ABOVE_WING, static (pen, _) => Wing(pen, 4, 0.7f, "FFFFFF > DDF6FF", "3F7FA8"));
        Drawings.Add(
            "hall_glint",
            new(190, 460),
            static (pen, area) => pen.Fill(Box(0, 0, area.X, area.Y), ((Ink)"FFFFFF/0 > FFFFFF/.95@.5 > FFFFFF/0").Across)
        );
        Drawings.Add(
            "hall_circle_outside",
            new(360),
            static (pen, _) => pen.Line(Disc(180, 180, 170), "9FE6E4", 10).Line(Disc(180, 180, 156), "FFFFFF", 3, 0.7f)
        );
        Drawings.Add("hall_circle_inside", new(300), static (pen, _) => Seal(pen));
        Drawings.Add("hall_tap", new(260, 120), static (pen, _) => pen.Logo("Tap", 130, 88, 104, Gold, "2A1404", 14, anchor: 0.5f));
    }

    static void Letters(Pen pen, string letters, float size, string face, string rim, string dark)
    {
        Word(pen, letters, size, dark, dark, 44);
        Word(pen, letters, size, rim, rim, 26);
        Word(pen, letters, size, face, dark, 10);
    }

    static void Word(Pen pen, string letters, float size, string ink, Ink? edge, float width) =>
        pen.Text(letters, 430, 190 + size * 0.36f, size, TextFace.Black, ink, edge, width, anchor: 0.5f, gap: -size * 0.03f);

    // Feathers from the middle outwards, the upper ones the longest.
    static void Wing(Pen pen, int feathers, float size, string ink, string edge)
    {
        for (var i = feathers - 1; i >= 0; i--)
        {
            pen.Canvas.Save();
            pen.Canvas.Translate(40 * size, 210 * size);
            pen.Canvas.RotateDegrees(-38 + i * 19);
            var length = (340 - i * 46) * size;
            var wide = (46 - i * 3) * size;
            using var feather = Trace(
                FormattableString.Invariant(
                    $"M0 0C{length * 0.3f} {-wide * 1.5f} {length * 0.8f} {-wide * 1.1f} {length} {-wide * 0.9f}C{length * 0.86f} {wide * 0.2f} {length * 0.5f} {wide * 0.7f} 0 {wide * 0.4f}Z"
                )
            );
            pen.Edged(feather, ink, edge, 5 * size);
            pen.Canvas.Restore();
        }
    }

    static void Seal(Pen pen)
    {
        pen.Fill(Disc(150, 150, 132), "0A2531", 0.55f).Line(Disc(150, 150, 134), "F2C562", 8).Line(Disc(150, 150, 118), "FFEDB5", 2, 0.8f);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            pen.Edged(Diamond(150 + cos * 134, 150 + sin * 134, i % 2 == 0 ? 26 : 16, i % 2 == 0 ? 26 : 16), Gold, Deep, 4);
        }
    }
}
