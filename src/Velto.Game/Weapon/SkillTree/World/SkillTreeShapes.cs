using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the skill tree. In space they are seen from near, so they are drawn large.</summary>
static class SkillTreeShapes
{
    const int SIDE = 256;
    const float MIDDLE = SIDE / 2f;
    const string Deep = "0A1E33",
        Gold = "FFF6D8 > F2C562@.5 > A8691F";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Add(
            "tree_glow",
            static pen =>
                pen.Fill(Disc(MIDDLE, MIDDLE, MIDDLE), ((Ink)"FFFFFF/.4 > FFFFFF/.62@.3 > FFFFFF/.42@.45 > FFFFFF/.12@.7 > FFFFFF/0").Round)
        );
        Add("tree_bud", Bud);
        Add("tree_flower", Flower);
        Add("tree_seed", Seed);
        Drawings.Add(
            "tree_shade",
            new(16, 128),
            0,
            static (pen, s) => pen.Fill(Box(-2, 0, s.X + 4, s.Y), "061821/.94 > 061821/.78@.62 > 061821/0")
        );
        AddBand("tree_beam", "FFFFFF/0 > FFFFFF/.35@.32 > FFFFFF/.9@.5 > FFFFFF/.35@.68 > FFFFFF/0");
        AddBand("tree_thread", "FFFFFF/0 > FFFFFF@.3 > FFFFFF@.7 > FFFFFF/0");
    }

    static void Add(string name, Action<Pen> draw) => Drawings.Add(name, new(SIDE), (pen, _) => draw(pen));

    static void AddBand(string name, Ink ink) =>
        Drawings.Add(name, new(32, 64), 0, (pen, s) => pen.Fill(Box(0, -2, s.X, s.Y + 4), ink.Across));

    // A cut stone that takes its colour from the light behind it.
    static void Bud(Pen pen)
    {
        pen.Edged(Vhex(MIDDLE, MIDDLE, 104), "C8DCE8 > 7F9BB0@.55 > 3F5A70", Deep, 22)
            .Line(Vhex(MIDDLE, MIDDLE, 104), "FFFFFF", 8, 0.9f, isRound: true);
        pen.Fill(Shape(MIDDLE, 24, 218, 76, MIDDLE, MIDDLE, 38, 76), "FFFFFF/.85 > FFFFFF/.25")
            .Fill(Shape(38, 76, MIDDLE, MIDDLE, MIDDLE, 232, 38, 180), "FFFFFF/.28 > FFFFFF/.04")
            .Fill(Vhex(MIDDLE, MIDDLE, 46), "FFFFFF > D8ECF8")
            .Line(Vhex(MIDDLE, MIDDLE, 46), "FFFFFF", 6, isRound: true);
    }

    static void Flower(Pen pen)
    {
        for (var ring = 0; ring < 2; ring++)
        for (var i = 0; i < 6; i++)
            Petal(pen, i * 60 + ring * 30, ring == 0 ? 118 : 88, ring == 0 ? "FFFFFF > FFB3E2" : "FFFFFF > FFD9F0");
        pen.Edged(Disc(MIDDLE, MIDDLE, 34), Gold, Deep, 10).Icon("star", MIDDLE - 24, MIDDLE - 24, 48, "FFFFFF");
    }

    static void Petal(Pen pen, float angle, float length, Ink ink)
    {
        using var petal = Trace(
            FormattableString.Invariant(
                $"M0 0C{length * 0.42f} {-length * 0.3f} {length * 0.34f} {-length * 0.8f} 0 {-length}C{-length * 0.34f} {-length * 0.8f} {-length * 0.42f} {-length * 0.3f} 0 0Z"
            )
        );
        pen.Canvas.Save();
        pen.Canvas.Translate(MIDDLE, MIDDLE);
        pen.Canvas.RotateDegrees(angle);
        pen.Edged(petal, ink, Deep, 10);
        pen.Canvas.Restore();
    }

    static void Seed(Pen pen) =>
        pen.Edged(Diamond(MIDDLE, MIDDLE, 210, 236), Gold, Deep, 14)
            .Fill(Diamond(MIDDLE, MIDDLE, 150, 170), "0E4457 > 061821")
            .Fill(Diamond(MIDDLE, MIDDLE, 84, 100), "FFFFFF > 9FE6E4")
            .Line(Diamond(MIDDLE, MIDDLE, 210, 236), "FFFFFF", 5, 0.8f);
}
