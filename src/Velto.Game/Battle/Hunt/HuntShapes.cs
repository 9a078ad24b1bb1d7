using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of hunts: placings, marks and score of the race, the lobby's stands and plates, and the grades.</summary>
static class HuntShapes
{
    const string Gold = "FFF8D0 > FFC83C@.5 > F08A1A",
        Gilt = "FFFFFF > FFEDB5@.35 > FFC83C@.55 > F08A1A";

    // csharpier-ignore
    static readonly (string Number, string Suffix, string Ink, string Edge)[] Places =
    [
        ("1", "st", Gold, "5A2A00"), ("2", "nd", "FFFFFF > D4E4EC@.5 > 9FB8C6", "16303C"), ("3", "rd", "FFE2C4 > F0A46A@.5 > B8622A", "3E1A06"), ("4", "th", "E4F4F6 > 9CC6CE@.5 > 5F8C98", "0E2630"),
    ];

    public static Sprite? GradeOf(HuntGrade grade) => Drawings.FindOrNone($"hunt_grade_{grade}".ToLowerInvariant());

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Race();
        Lobby();
        Hall();
        Grades();
        Result();
    }

    static void Race()
    {
        foreach (var (i, (number, suffix, ink, edge)) in Places.Index())
        {
            Place($"hunt_rank_{i}", new(220, 112), number, suffix, ink, edge);
            Place($"hunt_place_{i}", new(144, 108), number, suffix, ink, edge);
            Place($"hunt_win_{i}", new(640, 240), number, suffix, ink, edge);
        }
        HudShapes.Word("hunt_ready", "READY", new(1000, 260), size: 190, "FFFFFF@.2 > 9FE6E4@.8", HudShapes.Deep);
        HudShapes.Word("hunt_go", "GO!", new(1000, 260), size: 250, "FFFBE0@.2 > FFB300@.6 > F0501A@.95", "4A1400");
        Mark("hunt_chance", "CHANCE", "FFB03A > E4601A", "FFF3C8");
        Mark("hunt_pinch", "PINCH", "C46AF0 > 6A23B8", "F0D0FF");
        Drawings.Add(
            "hunt_score",
            new(260, 92),
            margin: 5,
            static (pen, s) =>
                pen.Fill(Oct(0, 0, s.X, s.Y, 16), "17485A/.94 > 061821/.94")
                    .Line(Oct(0, 0, s.X, s.Y, 16), "59C0C5", 2.5f, 0.8f)
                    .Line(Trace("M0 40V16L16 0H60M200 92H244L260 76V52"), "F2C562", 4)
        );
        Drawings.Add(
            "hunt_gleam",
            new(90, 140),
            margin: 0,
            static (pen, s) => pen.Fill(Slant(0, 0, s.X, s.Y), ((Ink)"FFFFFF/0 > FFFFFF/.85 > FFFFFF/0").Across)
        );
    }

    static void Place(string name, Vector2 size, string number, string suffix, Ink ink, Ink edge) =>
        Drawings.Add(
            name,
            size,
            margin: size.Y / 10,
            (pen, s) =>
            {
                var em = s.Y * 1.14f;
                pen.Canvas.Translate(s.X / 2 - em * 0.28f, s.Y / 2 + em * 0.35f);
                pen.Canvas.Skew(-0.14f, 0);
                foreach (var (text, x, size) in ((string, float, float)[])[(number, 0, em), (suffix, em * 0.6f, em * 0.48f)])
                    pen.Text(text, x, em * 0.04f, size, TextFace.Black, edge, edge, em * 0.17f, anchor: 0.5f)
                        .Text(text, x, 0, size, TextFace.Black, ink, edge, em * 0.13f, anchor: 0.5f);
            }
        );

    static void Mark(string name, string text, Ink face, Ink rim) =>
        Drawings.Add(
            name,
            new(150, 40),
            margin: 3,
            (pen, s) =>
                pen.Fill(Hex(0, 0, s.X, s.Y), face)
                    .Line(Hex(0, 0, s.X, s.Y), rim, 2.5f)
                    .Text(text, s.X / 2, 30, 28, TextFace.Black, "FFFFFF", anchor: 0.5f, gap: 1)
        );

    static void Lobby()
    {
        Drawings.Add(
            "hunt_stand",
            new(250, 92),
            margin: 8,
            static (pen, s) =>
            {
                void Ring(float inset, Ink ink) =>
                    pen.Fill(
                        Trace(
                            FormattableString.Invariant(
                                $"M{inset} 40A{125 - inset} {36 - inset * 0.3f} 0 0 1 {250 - inset} 40A{125 - inset} {36 - inset * 0.3f} 0 0 1 {inset} 40Z"
                            )
                        ),
                        ink
                    );

                pen.Fill(Trace("M0 40V54A125 36 0 0 0 250 54V40Z"), "8A5A1A > 3A2008");
                Ring(0, "FFEDB5 > C98A2A");
                Ring(9, "2E6475 > 123643");
                Ring(34, "59C0C5/.25 > 59C0C5/.5");
            }
        );
        Drawings.Add(
            "hunt_nobody",
            new(190, 430),
            margin: 4,
            static (pen, _) =>
            {
                pen.Fill(Disc(95, 62, 56), "BFE6E6/.5 > 59C0C5/.4")
                    .Fill(
                        Trace("M95 130C150 130 168 170 172 230L158 300H136L128 424H62L54 300H32L18 230C22 170 40 130 95 130Z"),
                        "59C0C5/.4 > 2E6475/.25"
                    );
                pen.Text("?", 95, 92, 86, TextFace.Black, "FFFFFF/.85", anchor: 0.5f);
            }
        );
        Drawings.Add(
            "hunt_plate",
            new(250, 90),
            margin: 4,
            static (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 14), "17485A/.95 > 0A2531/.95").Line(Oct(0, 0, s.X, s.Y, 14), "F2C562", 2.5f)
        );
    }

    // Large and soft, so small pictures serve.
    static void Hall()
    {
        Drawings.Add(
            "hunt_lobby",
            new(270, 480),
            margin: 0,
            static (pen, s) =>
            {
                pen.Fill(Box(0, 0, s.X, s.Y), "2A1410 > 6A2C18@.35 > B8662A@.58 > 3A1A10");
                pen.Fill(Disc(s.X / 2, 190, 210), ((Ink)"FFC86A/.55 > FFC86A/0").Round);
                for (var shelf = 0; shelf < 5; shelf++)
                {
                    var y = 66 + shelf * 46;
                    pen.Fill(Box(0, y, s.X, 5), "2A120C/.55");
                    for (var i = 0; i < 15; i++)
                    {
                        var height = 12 + (i * 7 + shelf * 5) % 19;
                        pen.Fill(Oct(4 + i * 18, y - height, 13, height, 3), i % 3 == 0 ? "F2C562/.22" : "2A120C/.3");
                    }
                }
            }
        );
        Drawings.Add(
            "hunt_floor",
            new(270, 225),
            margin: 0,
            static (pen, s) =>
            {
                pen.Fill(Box(0, 0, s.X, s.Y), "8A4A22 > 4A2212@.3 > 1E0C08");
                for (var i = -6; i <= 6; i++)
                    pen.Fill(
                        Shape(s.X / 2 + i * 24, 0, s.X / 2 + i * 24 + 1, 0, s.X / 2 + i * 70 + 3, s.Y, s.X / 2 + i * 70, s.Y),
                        "1E0C08/.5"
                    );
                pen.Fill(Box(0, 0, s.X, 2), "FFC86A/.5");
            }
        );
        Drawings.Add(
            new()
            {
                Name = "hunt_veil",
                Size = new(8),
                Margin = 0,
                Border = 2,
                Tint = "0A2531/.92 > 061821/.8",
                Draw = static (pen, s) => pen.Fill(Box(-2, -2, s.X + 4, s.Y + 4), "FFFFFF"),
            }
        );
    }

    static void Grades()
    {
        // csharpier-ignore
        (HuntGrade Grade, string Ink, string Plate, string Edge)[] grades =
        [
            (HuntGrade.E, "FFFFFF > C8D0D4", "6A7A80 > 2A363C", "141C20"), (HuntGrade.D, "FFF0DC > E8B888", "9A6A3A > 4A2A12", "2A1406"), (HuntGrade.C, "FFFFFF > 8FE6A5", "2F9A74 > 0E4A3A", "06281E"),
            (HuntGrade.B, "FFFFFF > 8FD0FF", "2C7DBF > 12306A", "0A1A40"), (HuntGrade.A, "FFFFFF > FFB0A0", "D0503C > 6A1620", "3A0808"), (HuntGrade.S, Gilt, "C0452C > 6A1620", "3A0C08"), (HuntGrade.SS, Gilt, "B04AE0 > 3A1A80", "220A48"),
        ];
        foreach (var (grade, ink, plate, edge) in grades)
            Drawings.Add(
                $"hunt_grade_{grade}".ToLowerInvariant(),
                new(170, 180),
                margin: 8,
                (pen, s) =>
                {
                    var shield = Vhex(s.X / 2, s.Y / 2, 86);
                    var size = grade == HuntGrade.SS ? 104 : 124;
                    pen.Edged(shield, plate, HudShapes.Deep, 10)
                        .Line(shield, grade >= HuntGrade.S ? "FFEDB5 > F0A62A" : "FFFFFF > 9FB6BE", 5)
                        .Line(Vhex(s.X / 2, s.Y / 2, 73), "FFFFFF", 2, 0.3f)
                        .Logo($"{grade}", s.X / 2, s.Y / 2 + size * 0.34f, size, edge, edge, size * 0.14f, anchor: 0.5f)
                        .Logo($"{grade}", s.X / 2, s.Y / 2 + size * 0.32f, size, ink, "FFFFFF", size * 0.03f, anchor: 0.5f);
                }
            );
        Drawings.Add(
            "hunt_coming_soon",
            new(230, 44),
            margin: 3,
            static (pen, s) =>
                pen.Fill(Hex(0, 0, s.X, s.Y), "C92B38 > 7A1420")
                    .Line(Hex(0, 0, s.X, s.Y), "FFD0C2", 2.5f)
                    .Text("COMING SOON", s.X / 2, 31, 25, TextFace.Black, "FFFFFF", anchor: 0.5f)
        );
    }

    static void Result()
    {
        Drawings.Add(
            new()
            {
                Name = "hunt_arrow",
                Size = new(60, 33),
                Margin = 2,
                Border = 14,
                Draw = static (pen, s) => pen.Fill(Trace("M0 11H34V0L58 16.5L34 33V22H0Z"), ((Ink)"59C0C5/.3 > 8FF5E0").Across),
            }
        );
        Drawings.Add(
            "hunt_pointer",
            new(60, 44),
            margin: 4,
            static (pen, _) => pen.Edged(Trace("M2 22L24 2H58V42H24Z"), "FFEDB5 > F08A1A", HudShapes.Deep, 5)
        );
        Drawings.Add(
            new()
            {
                Name = "hunt_connector",
                Size = new(8),
                Margin = 0,
                Border = 2,
                Draw = static (pen, s) => pen.Fill(Box(-2, -2, s.X + 4, s.Y + 4), "FFFFFF"),
            }
        );
    }
}
