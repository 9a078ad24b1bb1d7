using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the arch's pages and of a draw's result.</summary>
static class GachaShapes
{
    const string Deep = "061821",
        Gilt = "FFFFFF > FFEDB5@.35 > F2A62A";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Wash("gacha_sky", new(108, 192), "0A1F4A > 1B3C8A@.28 > 12306A@.5 > 081226");
        Wash("gacha_bar", new(108, 92), "061226/.9 > 061226/.55");
        Wash("gacha_foot", new(16, 390), "081226/0 > 081226/.9@.3 > 081226");
        // Its ends fade, and thin lights keep its long sides from looking cut off.
        Drawings.Add(
            "gacha_stage",
            new(1080, 420),
            8,
            static (pen, s) =>
                pen.Fill(Box(0, 0, s.X, s.Y), ((Ink)"12306A/.1 > 2A4FA8/.92@.25 > 2A4FA8/.92@.75 > 12306A/.1").Across)
                    .Fill(Box(0, 0, s.X, 4), ((Ink)"FFEDB5/0 > F2C562@.5 > FFEDB5/0").Across)
                    .Fill(Box(0, s.Y - 4, s.X, 4), ((Ink)"FFEDB5/0 > F2C562@.5 > FFEDB5/0").Across)
        );
        Wash("gacha_stage_edge", new(140, 16), ((Ink)"2A4FA8/0 > 2A4FA8").Across);
        Wash("gacha_card_light", new(100), ((Ink)"FFFFFF/.25 > FFFFFF").Across);
        Wash("gacha_card_shade", new(100), ((Ink)"061226 > 061226/.85@.35 > 061226/0@.8").Across);
        Card("gacha_card", static (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 22, 8), "0A1A38"));
        Card(
            "gacha_card_frame",
            static (pen, s) =>
                pen.Line(Cut(2, 2, s.X - 4, s.Y - 4, 21, 7), "FFEDB5 > F09628", 5)
                    .Line(Cut(9, 9, s.X - 18, s.Y - 18, 17, 4), "FFFFFF", 1.5f, 0.35f)
        );
        Drawings.Add(
            "gacha_result_title",
            new(720, 120),
            8,
            static (pen, s) =>
            {
                pen.Logo("Summon Result", s.X / 2, 78, 92, Gilt, "4A2200", 14, anchor: 0.5f);
                pen.Fill(Shape(40, 108, 360, 104, 680, 108, 360, 112), "F2C562").Fill(Diamond(360, 108, 52, 20), "FFEDB5");
            }
        );
        Ribbon("gacha_ribbon", "FF6A8A > C92B58");
        Ribbon("gacha_step", "8A6AFF > 4A2BC9");
        Drawings.Add(
            new()
            {
                // It points down to what it speaks of.
                Name = "gacha_balloon",
                Size = new(200, 66),
                Border = new(90, 0, 90, 0),
                Margin = 4,
                FollowsHeight = true,
                Draw = static (pen, s) =>
                {
                    var foot = s.Y - 12;
                    pen.Edged(
                        Shape(
                            14,
                            0,
                            s.X - 14,
                            0,
                            s.X,
                            14,
                            s.X,
                            foot - 14,
                            s.X - 14,
                            foot,
                            70,
                            foot,
                            52,
                            s.Y,
                            44,
                            foot,
                            14,
                            foot,
                            0,
                            foot - 14,
                            0,
                            14
                        ),
                        "FFFFFF > FFEDB5",
                        "B4560A",
                        6
                    );
                },
            }
        );
        Drawings.Add(
            new()
            {
                Name = "gacha_strip",
                Size = new(200, 90),
                Border = new(60, 0, 60, 0),
                Margin = 3,
                FollowsHeight = true,
                Draw = static (pen, s) =>
                    pen.Fill(Hex(0, 0, s.X, s.Y, 40), ((Ink)"1A1206/.9 > 5A3A14/.92 > 1A1206/.9").Across)
                        .Line(Hex(2, 2, s.X - 4, s.Y - 4, 38), "F2C562", 2.5f),
            }
        );
        Drawings.Add(
            "gacha_best",
            new(260, 56),
            8,
            static (pen, s) =>
                pen.Fill(Hex(0, 0, s.X, s.Y, 26), "FFC04D > E4601A")
                    .Line(Hex(2, 2, s.X - 4, s.Y - 4, 25), "FFEDB5", 3)
                    .Text("BEST PRIZE", s.X / 2, 39, 32, TextFace.Black, "FFFFFF", "8A3A08", 6, 0.5f)
        );
        Drawings.Add("gacha_ticket", new(48), 8, static (pen, s) => pen.Icon("ticket", 0, 0, s.Y, "FFEDB5 > D8953A"));
        Toggle("gacha_toggle_people", "party", "People");
        Toggle("gacha_toggle_picture", "star", "Picture");
    }

    static void Wash(string name, Vector2 size, Ink ink) =>
        Drawings.Add(name, size, 0, (pen, area) => pen.Fill(Box(0, 0, area.X, area.Y), ink));

    static void Card(string name, Action<Pen, Vector2> draw) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(80),
                Border = 32,
                Margin = 3,
                Draw = draw,
            }
        );

    // Its right end is cut like that of a real one.
    static void Ribbon(string name, Ink ink) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(120, 54),
                Border = new(20, 0, 40, 0),
                Margin = 4,
                FollowsHeight = true,
                Draw = (pen, s) =>
                    pen.Edged(Shape(0, 0, s.X, 0, s.X - 22, s.Y / 2, s.X, s.Y, 0, s.Y), ink, Deep, 5)
                        .Fill(Shape(3, 3, s.X - 8, 3, s.X - 20, s.Y * 0.4f, 3, s.Y * 0.4f), "FFFFFF/.3 > FFFFFF/.05"),
            }
        );

    static void Toggle(string name, string icon, string caption) =>
        Drawings.Add(
            name,
            new(118, 136),
            8,
            (pen, s) =>
                pen.Edged(Vhex(s.X / 2, 66, 62), "58C3F2 > 1F5FC0", Deep, 5)
                    .Line(Vhex(s.X / 2, 66, 60), "C9F0FF", 3, isRound: true)
                    .Icon(icon, s.X / 2 - 28, 22, 56, "FFFFFF", "0F4285", 1.4f)
                    .Text(caption, s.X / 2, 104, 24, TextFace.Black, "FFFFFF", Deep, 6, 0.5f)
        );
}
