using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the battle's status panels: bars, cards, frames and marks.</summary>
static class StatusShapes
{
    internal const string Deep = "061821";
    const string Rim = "59C0C5",
        LightRim = "9FE6E4",
        Gold = "F2C562",
        GoldFrame = "FFEDB5 > C07A22",
        Hot = "FFD95A > F07A1A";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Bars();
        Cards();
        Enemies();
        Marks();
        Plates();
        Labyrinth();
        NumberShapes.Define();
        BuffShapes.Define();
        EmotionShapes.Define();
    }

    static void Sliced(string name, Vector2 size, Edges border, float margin, Action<Pen, Vector2> draw) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = size,
                Border = border,
                Margin = margin,
                Draw = draw,
            }
        );

    static void Bars()
    {
        // Nearly white, for a gradient to colour; the step in it is the gloss.
        Bar("status_bar", "FFFFFF > FFFFFF@.4 > E2E2E2@.44 > F4F4F4");
        // For two colours: the dark part takes one, the light part the other.
        Bar("status_bar_duo", "000000 > FFFFFF@.85");
        Sliced("status_block", new(16), 4, 1, static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), "FFFFFF"));
    }

    static void Bar(string name, Ink ink) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(100, 26),
                FollowsHeight = true,
                BorderOfHeight = 0.6f,
                Margin = 1,
                Draw = (pen, s) => pen.Fill(Slant(0, 0, s.X, s.Y), ink),
            }
        );

    static void Cards()
    {
        Vector2 small = new(80);
        foreach (var (name, _, card) in GameShapes.Attributes)
            Drawings.Add(
                $"status_card_{name}",
                new(259, 190),
                1,
                (pen, s) => pen.Fill(Card(s), card).Inside(Card(s), () => pen.Fill(Shape(0, 0, 120, 0, 40, s.Y, 0, s.Y), "FFFFFF", 0.1f))
            );
        Sliced(
            "status_card_foot",
            new(80, 190),
            new(32, 0, 32, 0),
            1,
            static (pen, s) => pen.Fill(Card(s), $"{Deep}/0 > {Deep}/0@.44 > {Deep}/.88@.66 > {Deep}/.98")
        );
        Sliced("status_card_shape", small, 32, 1, static (pen, s) => pen.Fill(Card(s), "FFFFFF"));
        Sliced("status_card_edge", small, 32, 6, static (pen, s) => pen.Line(Card(s), Deep, 9, isRound: true));
        Sliced("status_card_frame", small, 32, 4, static (pen, s) => pen.Line(Card(s), "FFFFFF", 4, isRound: true));
        Sliced(
            "status_card_active",
            new(140),
            60,
            30,
            static (pen, s) =>
            {
                using var around = new SkiaSharp.SKPathBuilder { FillType = SkiaSharp.SKPathFillType.EvenOdd };
                around.AddPath(Cut(-9, -9, s.X + 18, s.Y + 18, 26, 12));
                around.AddPath(Cut(7, 7, s.X - 14, s.Y - 14, 18, 4));
                pen.Glow(around.Detach(), "FFFFFF", 8).Line(Card(s), "FFFFFF", 8, isRound: true);
            }
        );
        Drawings.Add("status_attr_flash", new(52, 52), 1, static (pen, _) => pen.Fill(Vhex(26, 26, 26), "FFFFFF"));
    }

    static SkiaSharp.SKPath Card(Vector2 size) => Cut(0, 0, size.X, size.Y, 22, 8);

    static void Enemies()
    {
        Drawings.Add(
            "status_boss_back",
            new(300, 120),
            1,
            static (pen, s) =>
            {
                var plate = Cut(0, 0, s.X, s.Y, 20);
                pen.Fill(plate, "FFC46A > D9502A").Inside(plate, () => Rays(pen, s / 2, "FFF3C8", 0.45f));
            }
        );
        Drawings.Add(
            "status_boss_frame",
            new(300, 120),
            5,
            static (pen, s) => pen.Line(Cut(0, 0, s.X, s.Y, 20), Deep, 8).Line(Cut(0, 0, s.X, s.Y, 20), GoldFrame, 4)
        );
        Drawings.Add("status_boss_bar", new(30, 30), static (pen, _) => pen.Edged(Vhex(15, 15, 14), "FFE278 > F07A1A", Deep, 6));
        // What lights up red while an enemy strikes the player: a lit picture that rests in black.
        Sliced("status_alarm", new(100), 44, 12, static (pen, s) => pen.Line(Cut(0, 0, s.X, s.Y, 20), Deep, 14, isRound: true));
        foreach (var (name, _, card) in GameShapes.Attributes)
            Drawings.Add(
                $"status_side_{name}",
                new(352, 264),
                1,
                (pen, s) => pen.Fill(Side(s), card).Fill(Side(s), Deep, 0.5f).Inside(Side(s), () => Rays(pen, s / 2, "FFFFFF", 0.1f))
            );
        Sliced(
            "status_side_frame",
            new(120, 264),
            new(52, 0, 52, 0),
            12,
            static (pen, s) =>
                pen.Fill(Side(s), $"{Deep}/0 > {Deep}/0@.62 > {Deep}/.95@.82 > {Deep}")
                    .Line(Side(s), Deep, 20, isRound: true)
                    .Line(Side(s), LightRim, 9, isRound: true)
        );
        Drawings.Add("status_player_ring", new(48, 48), static (pen, _) => pen.Line(Hex(0, 3.2f, 48, 41.6f, 12), Deep, 5, isRound: true));
    }

    static SkiaSharp.SKPath Side(Vector2 size) => Cut(0, 0, size.X, size.Y, 36, 12);

    static void Rays(Pen pen, Vector2 middle, Ink ink, float alpha)
    {
        const int COUNT = 14;
        const float HALF = 0.1f,
            LENGTH = 260;
        for (var i = 0; i < COUNT; i++)
        {
            var a = Tip(i * MathF.Tau / COUNT - HALF);
            var b = Tip(i * MathF.Tau / COUNT + HALF);
            pen.Fill(Shape(middle.X, middle.Y, a.X, a.Y, b.X, b.Y), ink, alpha);
        }

        Vector2 Tip(float angle) => middle + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * LENGTH;
    }

    static void Marks()
    {
        Badge("status_sp_ready", "OK", 64, Hot, "8A3A00");
        Badge("status_sp_wait", "MAX", 76, "B88CFF > 5A3BC4", "2A1F58");
        Badge("status_kp_short", "LOW KP", 124, "F57A66 > C92B38", "74131F");
        Badge("status_new_skill", "NEW SKILL", 176, "E47BFF > 8A3FE0", "3A1470");
        Badge("status_level_sync", "LEVEL MATCHED", 256, "58C3F2 > 1F76D2", "0E4C97");
        Drawings.Add("status_idea", new(34, 34), static (pen, _) => pen.Icon("summon", 0, 0, 34, "FFFFFF > E47BFF", Deep, 4));
        Drawings.Add(
            "status_quick",
            new(112, 34),
            6,
            static (pen, s) => pen.Text("QUICK", s.X / 2, 29, 32, TextFace.Black, "FFFFFF > 6FF5E0", Deep, 8, 0.5f)
        );
        Drawings.Add("status_auto", new(40, 40), static (pen, _) => pen.Icon("auto", 0, 0, 40, "FFFFFF > BFEBEA", Deep, 4));
        Drawings.Add(
            "target_pin",
            new(32, 26),
            5,
            static (pen, s) => pen.Edged(Shape(0, 0, s.X, 0, s.X / 2, s.Y), "FF6A70 > E01828", "FFFFFF", 7)
        );
    }

    static void Badge(string name, string word, float width, Ink face, Ink edge) =>
        Drawings.Add(
            name,
            new(width, 32),
            (pen, s) =>
                pen.Edged(Oct(0, 0, s.X, s.Y, 8), face, Deep, 7)
                    .Line(Oct(0, 0, s.X, s.Y, 8), "FFFFFF", 2)
                    .Text(word, s.X / 2, 25.5f, 26, TextFace.Black, "FFFFFF", edge, 4, 0.5f)
        );

    static void Plates()
    {
        Drawings.Add(
            "status_row",
            new(262, 62),
            1,
            static (pen, s) =>
                pen.Fill(Shape(0, 0, s.X, 0, s.X, s.Y - 18, s.X - 18, s.Y, 0, s.Y), ((Ink)$"{Deep}/.88 > 0D2D3A/.72").Across)
                    .Fill(Box(0, 0, 5, s.Y), Rim)
        );
        Sliced(
            "status_bubble",
            new(80, 50),
            new(20, 0, 20, 0),
            3,
            static (pen, s) => pen.Edged(Cut(0, 0, s.X, s.Y, 12, 12), "FFFFFF", Rim, 5)
        );
        Drawings.Add(
            "status_bubble_tail",
            new(22, 16),
            3,
            static (pen, s) =>
                pen.Line(Line(false, 0, 4, s.X / 2, s.Y, s.X, 4), Rim, 5).Fill(Shape(-2, 0, s.X + 2, 0, s.X / 2, s.Y), "FFFFFF")
        );
        Sliced(
            "status_log",
            new(80),
            24,
            3,
            static (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 6), Deep, 0.94f).Line(Cut(0, 0, s.X, s.Y, 6), Rim, 2, 0.6f)
        );
        Drawings.Add(
            "status_log_tab",
            new(80, 100),
            3,
            static (pen, s) =>
            {
                var tab = Shape(14, 0, s.X, 0, s.X, s.Y, 14, s.Y, 0, s.Y - 14, 0, 14);
                pen.Fill(tab, "2E6475/.94 > 123643/.94").Line(tab, "8FDDE0", 2.5f);
            }
        );
    }

    static void Labyrinth()
    {
        Drawings.Add("strategy_ring", new(168, 168), 1, static (pen, _) => pen.Fill(Disc(84, 84, 82), "FFFFFF > 000000@.85"));
        Drawings.Add(
            "strategy_face",
            new(168, 168),
            static (pen, _) =>
                pen.Line(Disc(84, 84, 82), Deep, 9)
                    .Line(Disc(84, 84, 82), GoldFrame, 4)
                    .Fill(Disc(84, 84, 64), Deep)
                    .Line(Disc(84, 84, 64), "FFFFFF", 2, 0.4f)
        );
        Drawings.Add("strategy_name", new(176, 44), static (pen, s) => pen.Edged(Hex(0, 0, s.X, s.Y), "FFF4EC", Deep, 5));
        Strategy("speed", "bolt", "7FF0BE > 1F8A5A");
        Strategy("attack", "sword", "FF8A7A > A82424");
        Strategy("defense", "shield", "8FC8FF > 245CA8");
        Sliced(
            "strategy_status",
            new(60, 80),
            new(4, 0, 24, 0),
            1,
            static (pen, s) => pen.Fill(Shape(0, 0, s.X, 0, s.X, s.Y - 18, s.X - 18, s.Y, 0, s.Y), Deep, 0.84f)
        );
        Drawings.Add("connect_row", new(396, 96), 1, static (pen, s) => pen.Fill(ConnectRow(s), $"{Deep} > 0A3448"));
        Drawings.Add("connect_rim", new(396, 96), 3, static (pen, s) => pen.Line(ConnectRow(s), Gold, 2.5f));
        Drawings.Add(
            "connect_empty",
            new(82, 82),
            3,
            static (pen, _) => pen.Fill(Vhex(41, 41, 41), "071E29").Line(Vhex(41, 41, 41), Rim, 3, 0.45f)
        );
        Drawings.Add(
            "connect_set",
            new(82, 82),
            3,
            static (pen, _) => pen.Fill(Vhex(41, 41, 41), "2E5A70 > 0D2335").Line(Vhex(41, 41, 41), "BFF4FF", 3)
        );
        Drawings.Add("connect_flash", new(82, 82), static (pen, _) => pen.Line(Vhex(41, 41, 41), "FFFFFF", 6, isRound: true));
        LabyrinthSkills();
    }

    // Whoever colours it gets a glow that rises behind slanting bars, and a bright rim.
    static void SkillsCover(Pen pen, Vector2 size)
    {
        var panel = Cut(0, 0, size.X, size.Y, 20, 6);
        pen.Fill(panel, "5C5C5C > 7A7A7A@.5 > DADADA");
        for (var x = 70f; x < size.X - 40; x += 64)
            pen.Fill(Shape(x, 2, x + 26, 2, x - 18, size.Y - 2, x - 44, size.Y - 2), "FFFFFF/0 > FFFFFF/.4");
        pen.Line(panel, "FFFFFF", 4, 0.8f);
    }

    static void LabyrinthSkills()
    {
        Drawings.Add("lab_back", new(1080, 666), 0, static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), $"{Deep}/0 > {Deep}@.06 > {Deep}"));
        Drawings.Add(
            "lab_plate",
            new(440, 288),
            2,
            static (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 20, 6), "12485A/.8 > 082430/.8").Line(Cut(0, 0, s.X, s.Y, 20, 6), Rim, 2, 0.55f)
        );
        Drawings.Add("lab_skills_white", new(440, 288), 1, SkillsCover);
        Drawings.Add("lab_skills_cover", new(440, 288), 1, static (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 20, 6), "0D3342 > 061821"));
        LabyrinthCard("lab_card_back", 1, static (pen, card) => pen.Fill(card, "2C6E80 > 0D2335"));
        LabyrinthCard("lab_card_shape", 1, static (pen, card) => pen.Fill(card, "FFFFFF"));
        LabyrinthCard("lab_card_glow", 1, static (pen, card) => pen.Fill(card, "FF77DD/0 > C04AF0/.4"));
        LabyrinthCard("lab_card_foot", 1, static (pen, card) => pen.Fill(card, $"{Deep}/0 > {Deep}/0@.73 > {Deep}/.95@.96 > {Deep}"));
        LabyrinthCard("lab_card_frame", 5, static (pen, card) => pen.Line(card, "FFFFFF", 5, isRound: true));
        Drawings.Add("lab_charge_white", new(176, 202), 2, static (pen, _) => pen.Fill(Vhex(88, 92, 84), "FFFFFF"));
        Drawings.Add("lab_cooldown", new(176, 202), 2, static (pen, _) => pen.Fill(Vhex(88, 92, 88), Deep, 0.62f));
        HudShapes.Word("lab_sp_ok", "OK", new(122, 64), size: 52, "FFFFFF@.3 > FFB8EC", "8A1A70");
        HudShapes.Word("lab_sp_wait", "WAIT", new(122, 50), size: 36, "FFFFFF > 9FE6E4", Deep);
        Drawings.Add("lab_arrow", new(84, 84), 6, static (pen, s) => pen.Icon("evolve", 0, 0, s.Y, "FFFFFF", Deep, 2));
        Drawings.Add(
            "lab_execute",
            new(300, 110),
            8,
            static (pen, s) => pen.Edged(Hex(0, 0, s.X, s.Y), "FF77DD > 8A1A70", Deep, 8).Line(Hex(6, 6, s.X - 12, s.Y - 12), "FFD6F4", 3)
        );
        Drawings.Add("lab_cancel", new(160, 100), 8, static (pen, s) => pen.Edged(Hex(0, 10, s.X, s.Y - 20), "3F6E7E > 123A4A", Deep, 8));
        Drawings.Add("lab_cutin_foot", new(270, 260), 0, static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), $"{Deep}/0 > {Deep}/.9"));
        Drawings.Add(
            "lab_ornament_top",
            new(540, 60),
            5,
            static (pen, _) =>
                pen.Line(Trace("M0 5L24 20H410L444 40"), Gold, 3.5f).Edged(Trace("M20 8l12 12-12 12-12-12Z"), "FFEDB5", Deep, 5)
        );
        Drawings.Add("lab_ornament_low", new(100, 60), 5, static (pen, _) => pen.Line(Trace("M0 48H52L80 32"), Gold, 3.5f));
        Drawings.Add("lab_ornament_bottom", new(860, 40), 5, static (pen, _) => pen.Line(Trace("M0 10H410L430 20L450 10H860"), Gold, 3.5f));
    }

    static void LabyrinthCard(string name, float margin, Action<Pen, SkiaSharp.SKPath> draw) =>
        Drawings.Add(name, new(140, 280), margin, (pen, s) => draw(pen, Cut(0, 0, s.X, s.Y, 18, 6)));

    static SkiaSharp.SKPath ConnectRow(Vector2 s) => Shape(-2, 0, s.X - 24, 0, s.X, s.Y / 2, s.X - 24, s.Y, -2, s.Y);

    static void Strategy(string name, string icon, Ink face) =>
        Drawings.Add(
            $"strategy_{name}",
            new(130, 130),
            (pen, _) =>
                pen.Edged(Disc(65, 65, 62), face, Deep, 10)
                    .Line(Disc(65, 65, 60), "FFFFFF", 4, 0.9f)
                    .Icon(icon, 25, 25, 80, "FFFFFF", Deep, 2)
        );
}
