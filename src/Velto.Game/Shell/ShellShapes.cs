using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of header and footer: rank digits, the experience ring, the warning sign and the pictures of the footer's buttons.</summary>
static class ShellShapes
{
    const string Quiet = "D5F0F0 > 7FB3BC",
        Bright = "FFFFFF > FFEDB5",
        Hot = "FFC04D > E4601A";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        for (var digit = 0; digit < 10; digit++)
        {
            var text = $"{digit}";
            Drawings.Add(
                $"rank_{digit}",
                new(21, 38),
                3,
                (pen, s) => pen.Text(text, s.X / 2, 31, 34, TextFace.Black, "FFFFFF", anchor: 0.5f)
            );
        }
        Ring("exp_ring", "8FF5E0 > 2FB8D8");
        Ring("exp_track", "17414F");
        foreach (var name in (string[])["home", "party", "grow", "summon", "guild", "chat"])
        {
            Drawings.Add($"footer_{name}_off", new(152, 156), 2, (pen, s) => pen.Icon(name, 39, 20, 74, Quiet));
            Drawings.Add(
                $"footer_{name}_on",
                new(152, 156),
                2,
                (pen, s) =>
                    pen.Fill(Shape(8, 2, 144, 2, 132, 156, 20, 156), "59C0C5/.55 > 59C0C5/0")
                        .Fill(Shape(50, 0, 102, 0, 92, 8, 60, 8), "FFEDB5")
                        .Icon(name, 39, 20, 74, Bright)
            );
        }
        Drawings.Add("footer_chat_help", new(152, 156), 2, static (pen, s) => pen.Icon("chat", 39, 20, 74, "FFE0A0 > FFB300"));
        Drawings.Add(
            "caution",
            new(48, 48),
            2,
            static (pen, s) =>
                pen.Edged(Shape(24, 4, 46, 44, 2, 44), "FFE278 > FFB300", "061821", 5)
                    .Text("!", 24, 41, 34, TextFace.Black, "061821", anchor: 0.5f)
        );
        Map("footer_map_off", "FFE9B0");
        Map("footer_map_on", "FFFFFF");
    }

    static void Map(string name, string rim) =>
        Drawings.Add(
            name,
            new(168, 178),
            (pen, s) =>
                pen.Fill(Vhex(84, 73, 74), Hot)
                    .Line(Vhex(84, 73, 74), rim, 4, isRound: true)
                    .Line(Vhex(84, 73, 63), "FFFFFF", 1.5f, 0.4f)
                    .Icon("map", 44, 24, 80, "FFFFFF")
        );

    static void Ring(string name, Ink ink) => Drawings.Add(name, new(100, 100), 0, (pen, s) => pen.Line(Disc(50, 50, 43), ink, 9));
}
