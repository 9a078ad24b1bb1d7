using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the growth screens: the logos of their results, and what lies behind and before their lists.</summary>
static class GrowthShapes
{
    const string Deep = "2A1404",
        Gold = "FFFFFF > FFEDB5@.35 > F2A62A";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        AddLogo("logo_success", "Success");
        AddLogo("logo_great_success", "Great Success");
        AddLogo("logo_skill_up", "Skill Up");
        AddLogo("logo_evolution", "Evolved");
        AddLogo("logo_limit_break", "Limit Break");
        AddLogo("logo_liberation", "Set Free");
        AddWash("list_ground", new(108, 192), "0E4457/.25 > 0A2531/.35@.35 > 061821/.6");
        AddWash("list_shade", new(16, 230), "061821/0 > 061821/.92@.55 > 061821");
    }

    static void AddWash(string name, Vector2 size, Ink ink) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = size,
                Margin = 0,
                Draw = (pen, area) => pen.Fill(Box(0, 0, area.X, area.Y), ink),
            }
        );

    static void AddLogo(string name, string words) => Drawings.Add(name, new(960, 320), (pen, _) => Logo(pen, words));

    static void Logo(Pen pen, string words)
    {
        var band = Hex(8, 84, 944, 164, 60);
        pen.Edged(band, "5A3A14 > 1E1206", "FFEDB5 > A8691F", 10)
            .Line(Hex(28, 98, 904, 136, 50), "F2C562", 2, 0.6f)
            .Icon("star", 432, 4, 96, Gold, Deep, 3)
            .Icon("star", 362, 34, 60, Gold, Deep, 3)
            .Icon("star", 538, 34, 60, Gold, Deep, 3)
            .Edged(Diamond(480, 254, 56, 44), Gold, Deep, 6)
            .Logo(words, 480, 212, 140, Gold, Deep, 14, anchor: 0.5f);
    }
}
