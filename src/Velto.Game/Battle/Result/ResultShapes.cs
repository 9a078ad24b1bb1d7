using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of a battle's end: the words of victory and defeat, ranks, chests, and the trim of the result pages.</summary>
static class ResultShapes
{
    const string Deep = "061821",
        Brown = "4A2200",
        Gilt = "FFFFFF > FFEDB5@.35 > FFC83C@.55 > F08A1A";
    static readonly Ink GoldLine = ((Ink)"A8691F/0 > FFEDB5@.25 > F2C562 > FFEDB5@.75 > A8691F/0").Across;

    public static Sprite? RankOf(BattleResultScoreRank rank) => Drawings.FindOrNone($"result_rank_{rank}".ToLowerInvariant());

    public static Sprite CellOf(Attribute attribute) =>
        Drawings.FindOrNone($"result_cell_{attribute}".ToLowerInvariant()) ?? Sprite.Named("result_cell_none");

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Victory();
        Words();
        Ranks();
        Chests();
        Pages();
        Cells();
    }

    /// <summary>In the face of the title, with a dark edge, a light rim and some depth.</summary>
    static void Engraved(Pen pen, string text, Vector2 room, float size, Ink ink, Ink edge, Ink rim)
    {
        var x = room.X / 2;
        var baseline = room.Y / 2 + size * 0.32f;
        pen.Logo(text, x, baseline + size * 0.04f, size, edge, edge, size * 0.15f, anchor: 0.5f)
            .Logo(text, x, baseline, size, edge, edge, size * 0.15f, anchor: 0.5f)
            .Logo(text, x, baseline, size, ink, rim, size * 0.035f, anchor: 0.5f);
    }

    static void Victory()
    {
        foreach (var letter in "VICTORY")
            Drawings.Add(
                $"win_{char.ToLowerInvariant(letter)}",
                new(190, 220),
                margin: 8,
                (pen, s) => Engraved(pen, $"{letter}", s, letter == 'V' ? 230 : 190, Gilt, Brown, "FFF6D0")
            );
        Drawings.Add(
            "win_ribbon",
            new(1080, 230),
            margin: 16,
            static (pen, s) =>
            {
                pen.Fill(Box(0, 0, s.X, s.Y), ((Ink)"0A2531/0 > 123B6A/.85@.2 > 1F5FA0/.9 > 123B6A/.85@.8 > 0A2531/0").Across);
                foreach (var y in (float[])[0, s.Y])
                    pen.Fill(Box(0, y - 3, s.X, 6), GoldLine).Edged(Diamond(s.X / 2, y, 36, 26), "FFFFFF > F2C562", Deep, 4);
            }
        );
        Ticker("win_ticker", "1A4A5A/.94 > 061821/.9", "59C0C5");
        Ticker("win_ticker_best", "B9701C/.96 > 3A2008/.92", "FFEDB5");

        static void Ticker(string name, Ink body, Ink rim) =>
            Drawings.Add(
                name,
                new(503, 68),
                margin: 3,
                (pen, s) => pen.Fill(Trace("M26 0H505V68H0Z"), body.Across).Line(Trace("M505 0H26L0 68H505"), rim, 2.5f)
            );
    }

    static void Words()
    {
        Drawings.Add(
            "game_over",
            new(900, 200),
            margin: 70,
            static (pen, s) =>
                pen.Glow(Pill(40, 30, s.X - 80, s.Y - 60), "FF2038", 30)
                    .Logo("DEFEAT", s.X / 2, 168, 210, "FFFFFF", "200008", 14, anchor: 0.5f)
        );
        Drawings.Add(
            "result_rank_up",
            new(760, 160),
            margin: 12,
            static (pen, s) => Engraved(pen, "RANK UP", s, 150, Gilt, Brown, "FFF6D0")
        );
        Drawings.Add(
            "result_rewards",
            new(760, 140),
            margin: 12,
            static (pen, s) => Engraved(pen, "REWARDS", s, 124, Gilt, Brown, "FFF6D0")
        );
        Drawings.Add(
            "result_level_up",
            new(280, 76),
            margin: 16,
            static (pen, s) =>
                pen.Text("LEVEL UP!", s.X / 2, 60, 52, TextFace.Black, "5A1E00", "5A1E00", 13, anchor: 0.5f)
                    .Text("LEVEL UP!", s.X / 2, 56, 52, TextFace.Black, "FFF7C0 > FFB300", "8A3400", 10, anchor: 0.5f)
                    .Icon("chain", -8, -4, 36, "FFFFFF")
                    .Icon("chain", s.X - 18, 54, 26, "FFFFFF")
        );
        Drawings.Add(
            "result_new_skill",
            new(226, 50),
            margin: 3,
            static (pen, s) =>
                pen.Fill(Hex(0, 0, s.X, s.Y), "E39BFF > 8A3FE0")
                    .Line(Hex(0, 0, s.X, s.Y), "FFFFFF", 2.5f)
                    .Icon("summon", 16, 11, 28, "FFFFFF")
                    .Text("NEW SKILL", 128, 35, 27, TextFace.Black, "FFFFFF", "4A1A8A", 4, anchor: 0.5f)
        );
    }

    static void Ranks()
    {
        // csharpier-ignore
        (string Letters, string Ink, string Plate, string Edge)[] ranks =
        [
            ("C", "FFFFFF > B4C2CC", "5F8391 > 2A4450", "14242C"),
            ("B", "FFFFFF > 8FE6A5", "2F9A74 > 0E4A3A", "06281E"),
            ("A", "FFFFFF > 8FD0FF", "2C7DBF > 12306A", "0A1A40"),
            ("S", Gilt, "C0452C > 6A1620", "3A0C08"),
            ("SS", Gilt, "B04AE0 > 3A1A80", "220A48"),
        ];
        foreach (var (letters, ink, plate, edge) in ranks)
            Drawings.Add(
                $"result_rank_{letters.ToLowerInvariant()}",
                new(210, 180),
                margin: 8,
                (pen, s) =>
                {
                    var shield = Vhex(s.X / 2, s.Y / 2, 84);
                    pen.Edged(shield, plate, Deep, 12).Line(shield, letters[0] == 'S' ? "FFEDB5 > F0A62A" : "FFFFFF > 9FB6BE", 5);
                    pen.Line(Vhex(s.X / 2, s.Y / 2, 72), "FFFFFF", 2, 0.3f);
                    Engraved(pen, letters, s, 150, ink, edge, "FFFFFF");
                }
            );
    }

    static void Chests()
    {
        // csharpier-ignore
        (string Name, string Body, string Band)[] metals =
        [
            ("bronze", "F0A874 > A8582A", "6A3414"), ("silver", "FFFFFF > 9FB4C6", "4E6478"), ("gold", "FFF0A8 > F0A62A", "A8601A"),
        ];
        foreach (var (name, body, band) in metals)
            Drawings.Add(
                $"reward_box_{name}",
                new(68, 60),
                margin: 4,
                (pen, _) =>
                    pen.Edged(Trace("M3 57V22Q3 3 22 3H46Q65 3 65 22V57Z"), body, Deep, 6)
                        .Fill(Box(13, 5, 5, 52), band, 0.55f)
                        .Fill(Box(50, 5, 5, 52), band, 0.55f)
                        .Fill(Box(3, 26, 62, 5), band)
                        .Edged(Oct(27, 21, 14, 18, 3), "FFFFFF", band, 5)
            );
    }

    static void Pages()
    {
        Drawings.Add(
            new()
            {
                Name = "result_veil",
                Size = new(8),
                Margin = 0,
                Border = 2,
                Tint = "2B86CC/.5 > 1A6A7A/.3@.4 > 061821/.55",
                Draw = static (pen, s) => pen.Fill(Box(-2, -2, s.X + 4, s.Y + 4), "FFFFFF"),
            }
        );
        Drawings.Add(
            "result_band",
            new(1080, 100),
            margin: 0,
            static (pen, s) =>
                pen.Fill(Box(0, 0, s.X, s.Y), ((Ink)"061821/.9 > 1A4A5A/.96 > 061821/.9").Across)
                    .Fill(Box(0, 0, s.X, 3.5f), GoldLine)
                    .Fill(Box(0, s.Y - 3.5f, s.X, 3.5f), GoldLine)
        );
        Drawings.Add(
            "result_crest",
            new(240),
            margin: 10,
            static (pen, _) =>
                pen.Edged(Vhex(120, 120, 116), "2F86D8 > 12306A", Deep, 16)
                    .Line(Vhex(120, 120, 116), "FFEDB5 > F0A62A", 9)
                    .Line(Vhex(120, 120, 98), "FFFFFF", 2, 0.35f)
        );
        Token("rank", "leader", "8FF5E0 > 2FB8D8");
        Token("coin", "coin", "FFF0A8 > F0A62A");
        Token("event", "star", "FFD9FF > C04AF0");
        Token("score", "flag", "FFC46A > F0541A");

        static void Token(string name, string icon, Ink ink) =>
            Drawings.Add(
                $"result_icon_{name}",
                new(84),
                margin: 3,
                (pen, _) => pen.Fill(Vhex(42, 42, 42), "071E29").Line(Vhex(42, 42, 42), "59C0C5", 2.5f, 0.7f).Icon(icon, 17, 17, 50, ink)
            );
    }

    static void Cells()
    {
        // csharpier-ignore
        (string Name, string Tone)[] attributes =
        [
            ("none", "2F7486"), ("fire", "B9472C"), ("water", "2C7DBF"), ("wind", "2F9A74"), ("earth", "A5743A"), ("light", "D3B45A"), ("dark", "7A4BBE"),
        ];
        foreach (var (name, tone) in attributes)
            Drawings.Add(
                $"result_cell_{name}",
                new(1000, 290),
                margin: 0,
                (pen, s) =>
                    pen.Inside(
                        Cut(4, 4, s.X - 8, s.Y - 8),
                        () =>
                        {
                            pen.Fill(Box(0, 0, 620, s.Y), ((Ink)$"{tone}/.62 > {tone}/0").Across);
                            if (name != "none")
                                pen.Icon(name, 720, 10, 270, "FFFFFF/.06");
                        }
                    )
            );
        Drawings.Add(
            "result_cell_rays",
            new(500, 290),
            margin: 0,
            static (pen, s) => pen.Inside(Cut(-30, 4, s.X + 26, s.Y - 8), () => Sunburst(pen, new(330, 70), radius: 330))
        );
    }

    static void Sunburst(Pen pen, Vector2 middle, float radius)
    {
        const int rays = 20;
        var light = ((Ink)"FFC83C/.42 > FFC83C/0").Round;
        for (var i = 0; i < rays; i++)
        {
            var from = Rim(i);
            var to = Rim(i + 0.45f);
            pen.Inside(Shape(middle.X, middle.Y, from.X, from.Y, to.X, to.Y), () => pen.Fill(Disc(middle.X, middle.Y, radius), light));
        }

        Vector2 Rim(float ray) => middle + radius * new Vector2(MathF.Cos(ray * MathF.Tau / rays), MathF.Sin(ray * MathF.Tau / rays));
    }
}
