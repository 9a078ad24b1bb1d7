using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the home screen: the way to the quests, the board of missions, the streaks behind who comes in.</summary>
static class HomeShapes
{
    const string Deep = "061821";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Drawings.AddGradient("home_dawn", "4C74E8 > A98CF2@.5 > F5A0D0@.85 > FFB4C4");
        Drawings.Add(
            "home_quest",
            new(452, 238),
            8,
            static (pen, s) =>
            {
                var card = Cut(0, 0, s.X, s.Y, 24, 8);
                pen.Fill(Cut(0, 6, s.X, s.Y, 24, 8), "000000", 0.35f)
                    .Fill(card, "E9B24A > C4491E")
                    .Inside(
                        card,
                        () =>
                        {
                            for (var k = 0; k < 16; k++)
                            {
                                var a = k * MathF.PI / 8 + 0.12f;
                                pen.Fill(
                                    Shape(
                                        150,
                                        150,
                                        150 + MathF.Cos(a - 0.07f) * 480,
                                        150 + MathF.Sin(a - 0.07f) * 480,
                                        150 + MathF.Cos(a + 0.07f) * 480,
                                        150 + MathF.Sin(a + 0.07f) * 480
                                    ),
                                    "FFFFFF",
                                    0.16f
                                );
                            }
                            pen.Fill(Box(0, 150, s.X, 88), "8A2A0E/0 > 8A2A0E/.55");
                        }
                    );
                pen.Line(Cut(2, 2, s.X - 4, s.Y - 4, 23, 7), "FFE9B0", 4)
                    .Line(Cut(10, 10, s.X - 20, s.Y - 20, 18, 5), "FFFFFF", 1.5f, 0.5f);
            }
        );
        Drawings.Add(
            "home_quest_icon",
            new(452, 238),
            static (pen, s) =>
                pen.Icon("map", 32, 64, 108, "FFFFFF", "A83F0B", 1.5f)
                    .Text("QUEST", 288, 146, 78, TextFace.Black, "FFFFFF > FFEDB5", "A83F0B", 14, 0.5f, -1)
        );
        Drawings.Add(
            "home_quest_frame",
            new(452, 238),
            static (pen, s) =>
            {
                pen.Inside(Cut(0, 0, s.X, s.Y, 24, 8), () => pen.Fill(Box(0, 120, s.X, 118), "5A1E08/0 > 8A2A0E/.92@.7 > 8A2A0E"));
                pen.Line(Cut(2, 2, s.X - 4, s.Y - 4, 23, 7), "FFE9B0", 5)
                    .Icon("map", 22, 158, 62, "FFFFFF", "A83F0B", 1.5f)
                    .Text("QUEST", 190, 212, 54, TextFace.Black, "FFFFFF > FFEDB5", "A83F0B", 11, 0.5f, -1);
            }
        );
        Drawings.Add("home_mission", new(144, 170), 8, static (pen, s) => Plate(pen, s).Icon("mission", 42, 22, 60, "FFE278 > F09628"));
        Drawings.Add("home_challenge", new(144, 170), 8, static (pen, s) => Plate(pen, s));
        Drawings.Add(
            "home_event",
            new(190, 48),
            static (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 12), "9A63E8 > 5A2FB8").Line(Oct(0, 0, s.X, s.Y, 12), "FFFFFF", 3)
        );
        Drawings.Add(
            "banner_shade",
            new(420, 222),
            0,
            static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), ((Ink)$"{Deep}/.72 > {Deep}/.4@.55 > {Deep}/0").Across)
        );
        Drawings.Add(
            "home_streak",
            new(400, 26),
            2,
            static (pen, s) => pen.Fill(Shape(0, 13, 330, 0, 400, 13, 330, 26), ((Ink)"FFFFFF/0 > FFFFFF/.85").Across)
        );
        Drawings.Add(
            "home_stand",
            new(560, 76),
            2,
            static (pen, s) =>
            {
                pen.Canvas.Save();
                pen.Canvas.Scale(1, s.Y / s.X);
                pen.Fill(Disc(s.X / 2, s.X / 2, s.X / 2), ((Ink)"2A3458/.62 > 2A3458/0").Round);
                pen.Canvas.Restore();
            }
        );
        Drawings.Add(
            "home_plinth",
            new(260, 60),
            static (pen, s) =>
            {
                pen.Canvas.Save();
                pen.Canvas.Scale(1, s.Y / s.X);
                pen.Fill(Disc(130, 130, 130), ((Ink)"1B3A5C/.85 > 1B5A70/.7@.7 > 59C0C5/.75").Round)
                    .Line(Disc(130, 130, 126), "FFFFFF", 7, 0.9f)
                    .Line(Disc(130, 130, 102), "F2C562", 5, 0.8f);
                pen.Canvas.Restore();
            }
        );
        Drawings.Add(
            "home_next",
            new(110, 40),
            static (pen, s) =>
                pen.Fill(Oct(0, 0, s.X, s.Y, 10), "FFC04D > E4601A")
                    .Line(Oct(0, 0, s.X, s.Y, 10), "FFFFFF", 3)
                    .Text("NEXT", s.X / 2, 30, 28, TextFace.Black, "FFFFFF", anchor: 0.5f)
        );
        Drawings.Add(
            "day_empty",
            new(182, 222),
            2,
            static (pen, s) =>
                pen.Fill(Cut(0, 40, s.X, s.Y - 40, 18, 6), "071E29", 0.35f).Line(Cut(1, 41, s.X - 2, s.Y - 42, 17, 5), "59C0C5", 1.5f, 0.2f)
        );
        Drawings.Add(
            "home_stamp",
            new(240, 96),
            6,
            static (pen, s) =>
                pen.Fill(Oct(0, 0, s.X, s.Y, 16), "E02F2F", 0.92f)
                    .Line(Oct(5, 5, s.X - 10, s.Y - 10, 12), "FFFFFF", 3)
                    .Text("CLAIMED", s.X / 2, 64, 48, TextFace.Black, "FFFFFF", anchor: 0.5f)
        );
    }

    static Pen Plate(Pen pen, Vector2 s) =>
        pen.Fill(Cut(0, 6, s.X, s.Y, 20, 8), "000000", 0.35f)
            .Fill(Cut(0, 0, s.X, s.Y, 20, 8), "235D6E/.96 > 0D2D3A/.96")
            .Line(Cut(1.5f, 1.5f, s.X - 3, s.Y - 3, 19, 7), "9FE6E4", 3)
            .Line(Cut(9, 9, s.X - 18, s.Y - 18, 14, 4), "F2C562", 1.5f, 0.55f);
}
