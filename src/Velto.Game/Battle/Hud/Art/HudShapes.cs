using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites that frame a battle or cross it for a moment: header, footer, bands, large words and the strokes of cut-ins.</summary>
static class HudShapes
{
    internal const string Deep = "061821";
    static readonly Ink GoldLine = ((Ink)"A8691F > FFEDB5 > F2C562 > FFEDB5 > A8691F").Across;

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Header();
        Footer();
        Bands();
        Words();
        CutIns();
    }

    /// <summary>Leaning capitals with a thick edge, in the middle of the room.</summary>
    internal static void Word(string name, string text, Vector2 room, float size, Ink ink, Ink edge) =>
        Drawings.Add(
            name,
            room,
            margin: size / 4,
            (pen, s) =>
            {
                pen.Canvas.Translate(s.X / 2, s.Y / 2);
                pen.Canvas.Skew(-0.16f, 0);
                pen.Text(text, 0, size * 0.42f, size, TextFace.Black, edge, edge, size * 0.2f, anchor: 0.5f)
                    .Text(text, 0, size * 0.36f, size, TextFace.Black, ink, edge, size * 0.17f, anchor: 0.5f);
            }
        );

    // Takes no room on a page: its colours lie in its corners.
    static void Veil(string name, Ink tint) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(64),
                Margin = 0,
                Border = 8,
                Tint = tint,
                Draw = static (pen, s) => pen.Fill(Box(-2, -2, s.X + 4, s.Y + 4), "FFFFFF"),
            }
        );

    static void Header()
    {
        Drawings.Add(
            "hud_header",
            new(1080, 80),
            margin: 2,
            static (pen, _) =>
                pen.Fill(Trace("M-2 -2H1082V58L1062 78H800L782 60H560L542 78H-2Z"), "123B4A > 071C26", 0.96f)
                    .Line(Trace("M-2 78H542L560 60H782L800 78H1062L1082 58"), GoldLine, 3.5f)
                    // Where the clock lies in quests that have one.
                    .Fill(Trace("M-2 14H178L194 39L178 64H-2Z"), ((Ink)"2E6475/.1 > 2E6475").Across)
                    .Fill(Trace("M-2 38H104V40H-2Z"), ((Ink)"F2C562/0 > F2C562").Across)
                    .Icon("sword", 120, 19, 40, "FFEDB5 > F2C562")
        );
        Drawings.Add(
            "hud_timer",
            new(198, 56),
            margin: 2,
            static (pen, _) => pen.Fill(Trace("M-2 0H180L198 28L180 56H-2Z"), "FFFFFF > BFE6E6").Icon("clock", 14, 12, 32, "1A4A5A")
        );
        Drawings.Add("hud_key", new(124, 64), margin: 3, static (pen, s) => Key(pen, s));
        Drawings.Add(
            "hud_key_on",
            new(124, 64),
            margin: 3,
            static (pen, s) => pen.Fill(Hex(0, 0, s.X, s.Y), "FFB03A > E4601A").Line(Hex(0, 0, s.X, s.Y), "FFE9B0", 2.5f)
        );
        Drawings.Add("hud_option", new(124, 64), margin: 3, static (pen, s) => Key(pen, s).Icon("menu", 40, 10, 44, "FFFFFF"));
        Drawings.Add(
            "hud_auto",
            new(96, 32),
            margin: 6,
            static (pen, s) => pen.Text("AUTO", s.X / 2, 26, 28, TextFace.Black, "34505A", anchor: 0.5f)
        );
        Grade("boss", "BOSS", width: 116, "F57A66 > C92B38", "FFD0C2");
        Grade("rare", "RARE", width: 116, "F7B93A > C9701A", "FFF3C8");
        Grade("danger", "DANGER", width: 146, "C46AF0 > 6A23B8", "F0D0FF");
        for (var digit = 0; digit < 10; digit++)
            Word($"hud_digit_{digit}", $"{digit}", new(70, 100), size: 100, "FFFFFF@.3 > 9FE6E4@.8", Deep);
    }

    static Pen Key(Pen pen, Vector2 s) => pen.Fill(Hex(0, 0, s.X, s.Y), "2E6475 > 123643").Line(Hex(0, 0, s.X, s.Y), "8FDDE0", 2.5f);

    static void Grade(string name, string text, float width, Ink face, Ink rim) =>
        Drawings.Add(
            $"hud_wave_{name}",
            new(width, 40),
            margin: 3,
            (pen, s) =>
                pen.Fill(Oct(0, 0, s.X, s.Y, 10), face)
                    .Line(Oct(0, 0, s.X, s.Y, 10), rim, 2.5f)
                    .Text(text, s.X / 2, 30, 27, TextFace.Black, "FFFFFF", anchor: 0.5f, gap: 1)
        );

    static void Footer()
    {
        Drawings.Add(
            "hud_footer",
            new(1080, 54),
            margin: 3,
            static (pen, s) => pen.Fill(Box(-3, 0, s.X + 6, s.Y + 3), "123B4A > 06171F").Fill(Box(-3, -1.5f, s.X + 6, 3), GoldLine)
        );
        Word("hud_xboost", "SPRING TIDE", new(210, 40), size: 28, "DFFFFF@.2 > 3CD6E8@.8", Deep);
        Veil("hud_shade", "0C4A66/0 > 0C4460/.5@.36 > 092C3C/.86@.7 > 061821/.97");
    }

    static void Bands()
    {
        Veil("hud_warning", "FFFFFF > FFFFFF@.7 > FFFFFF/0");
        // To be coloured: it glows along its edges, is dark behind the name, and fades to both sides.
        Drawings.Add(
            "hud_band",
            new(270, 72),
            margin: 0,
            static (pen, s) =>
            {
                pen.Fill(
                    Box(0, 0, s.X, s.Y),
                    "FFFFFF > FFFFFF@.05 > B0B0B0@.07 > 404040@.4 > 404040@.6 > B0B0B0@.93 > FFFFFF@.95 > FFFFFF"
                );
                FadeSides(pen, s);
            }
        );
        Drawings.Add(
            "hud_banner",
            new(270, 120),
            margin: 0,
            static (pen, s) =>
            {
                Ink body = $"{Deep}/0 > {Deep}/.82@.25 > {Deep}/.82@.75 > {Deep}/0";
                Ink line = "F2C562/0 > FFEDB5 > F2C562/0";
                pen.Fill(Box(0, 0, s.X, s.Y), body.Across).Fill(Box(0, 0, s.X, 3), line.Across).Fill(Box(0, s.Y - 3, s.X, 3), line.Across);
            }
        );
        Drawings.Add(
            "hud_combo",
            new(278, 54),
            margin: 0,
            static (pen, _) => pen.Fill(Trace("M0 0h278l-30 54H0Z"), ((Ink)"0B3E6A/.9 > 0B3E6A/0").Across)
        );
        Drawings.Add(
            "hud_sp_bonus",
            new(366, 64),
            margin: 0,
            static (pen, _) =>
                pen.Fill(Trace("M0 0h366l-32 64H0Z"), ((Ink)"3A0A48/.95 > 3A0A48/.8@.7 > 3A0A48/.2").Across)
                    .Fill(Box(0, 0, 8, 64), "FF77DD")
        );
    }

    static void FadeSides(Pen pen, Vector2 size)
    {
        using var keep = new SkiaSharp.SKPaint { BlendMode = SkiaSharp.SKBlendMode.DstIn };
        pen.Canvas.SaveLayer(keep);
        pen.Fill(Box(0, 0, size.X, size.Y), ((Ink)"FFFFFF/0 > FFFFFF/.9@.28 > FFFFFF/.9@.72 > FFFFFF/0").Across);
        pen.Canvas.Restore();
    }

    static void Words()
    {
        Word("hud_break", "BREAK!", new(760, 200), size: 190, "FFFBE0@.2 > FFB300@.6 > F0501A@.95", "4A1400");
        Word("hud_boss_break", "BREAK", new(260, 70), size: 64, "FFFBE0@.2 > FFB300@.8", "4A1400");
        Word("hud_skill_flash", "NEW SKILL!", new(800, 160), size: 130, "FFFFFF@.2 > E9A8FF@.6 > 9A4FF0@.95", "2A0A58");
        Word("hud_quick", "QUICK", new(220, 60), size: 56, "FFFFFF@.2 > 4FE8FF@.8", "0B3E6A");
        Word("hud_dead", "DOWN", new(190, 60), size: 54, "FFE0D8@.2 > FF5A4A@.8", "3A0808");
    }

    static void CutIns()
    {
        // A brush stroke whose straight edge lies along the bottom. Its white takes a colour, its black glows white.
        Drawings.Add(
            "hud_cutin_stroke",
            new(750, 70),
            margin: 0,
            static (pen, s) =>
            {
                pen.Fill(Box(0, 0, s.X, s.Y), "FFFFFF/0 > FFFFFF/.35");
                pen.Fill(Trace("M0 70V56L150 46L110 54L330 36L290 50L520 28L470 46L750 22V70Z"), "FFFFFF > D0D0D0@.4 > 000000");
                pen.Fill(Trace("M60 36L300 20L220 31ZM380 20L690 4L560 18Z"), "909090", 0.9f);
            }
        );
        // Likewise: streaks of light on a colour.
        Drawings.Add(
            "hud_cutin_lines",
            new(512, 256),
            margin: 0,
            static (pen, s) =>
            {
                pen.Fill(Box(0, 0, s.X, s.Y), "FFFFFF/.35 > FFFFFF/.95 > FFFFFF/.35");
                for (var i = 0; i < 34; i++)
                {
                    var x = i * 197 % 512;
                    var y = i * 61 % 256;
                    pen.Fill(Diamond(x, y, 160 + i * 37 % 200, 1.5f + i % 4), "000000", i % 3 == 0 ? 0.6f : 0.22f);
                }
            }
        );
        Drawings.Add(
            "hud_cross_back",
            new(220, 80),
            margin: 5,
            static (pen, s) => pen.Edged(Shape(30, 0, s.X + 5, 0, s.X + 5, s.Y, 0, s.Y), "B04AD8 > 3A1466", Deep, 9)
        );
        Drawings.Add(
            "hud_cross_frame",
            new(220, 80),
            margin: 5,
            static (pen, s) => pen.Line(Shape(30, 0, s.X + 5, 0, s.X + 5, s.Y, 0, s.Y), "FFD9FF > FF77DD", 4, isRound: true)
        );
    }
}
