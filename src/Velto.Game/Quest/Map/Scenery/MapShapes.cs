using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the map: its weather and its marks.</summary>
static class MapShapes
{
    const string Deep = "061821";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        // csharpier-ignore-start
        Cloud("map_cloud_1", [(60, 182, 40), (128, 156, 66), (222, 112, 98), (326, 136, 80), (404, 164, 58), (468, 186, 36)]);
        Cloud("map_cloud_2", [(48, 192, 28), (104, 172, 50), (184, 150, 70), (262, 160, 60), (344, 124, 88), (432, 170, 52), (486, 194, 26)]);
        // csharpier-ignore-end
        Drawings.Add("map_ray", new(64, 256), static (pen, s) => Beam(pen, s));
        Drawings.Add("map_dot", new(22), static (pen, _) => pen.Edged(Disc(11, 11, 8), "FFFFFF > FFEDB5", "C8641A", 5));
        Drawings.Add(
            "map_spark",
            new(80),
            static (pen, s) => pen.Fill(Disc(s.X / 2, s.Y / 2, s.X / 2), ((Ink)"FFFFFF > FFF0A8@.25 > FFC000/0").Round)
        );
        Drawings.Add(
            "map_banner",
            new(64),
            static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), $"{Deep}/0 > {Deep}/.6@.3 > {Deep}/.6@.7 > {Deep}/0")
        );
        Drawings.Add(
            "map_pin",
            new(76, 104),
            static (pen, _) =>
                pen.Edged(Trace("M38,100 L12,58 A33,33 0 1 1 64,58Z"), "5FD0D4 > 1F7486", "FFFFFF", 7).Icon("check", 18, 18, 40, "FFFFFF")
        );
        Drawings.Add(
            "map_next",
            new(164, 92),
            static (pen, _) =>
            {
                var tag = Trace("M22,5 H142 L159,33 142,61 H102 L82,87 62,61 H22 L5,33Z");
                pen.Line(tag, "7A2E08", 12, isRound: true).Edged(tag, "FFC04D > F2701A", "FFFFFF", 7);
            }
        );
    }

    // Balls in a row on a flat belly, lit from above.
    static void Cloud(string name, (float X, float Y, float Radius)[] balls) =>
        Drawings.Add(
            name,
            new(520, 240),
            (pen, _) =>
            {
                foreach (var (x, y, radius) in balls)
                    pen.Fill(Disc(x, y, radius), "D3E3F8");
                pen.Fill(Pill(balls[0].X - 20, 180, balls[^1].X - balls[0].X + 40, 44), "D3E3F8");
                foreach (var (x, y, radius) in balls)
                    pen.Fill(Disc(x - radius * 0.04f, y - radius * 0.1f, radius * 0.89f), "EEF5FE");
                foreach (var (x, y, radius) in balls)
                    pen.Fill(Disc(x - radius * 0.1f, y - radius * 0.22f, radius * 0.75f), "FFFFFF");
            }
        );

    static void Beam(Pen pen, Vector2 size) =>
        pen.Glow(
            Shape(size.X * 0.44f, 10, size.X * 0.56f, 10, size.X * 0.8f, size.Y, size.X * 0.2f, size.Y),
            "FFF4D0/.3 > FFF4D0/0@.95",
            4
        );
}
