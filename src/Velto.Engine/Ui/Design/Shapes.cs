using SkiaSharp;
using static Velto.Outline;

namespace Velto;

/// <summary>The shared shapes of all screens: glass panels with cut corners, buttons, tabs, gauges, marks and the frames at the screen's edges.</summary>
static class Shapes
{
    // Colours that many shapes share; the style file has the same for texts.
    const string Deep = "061821",
        Abyss = "0A2531",
        Inset = "071E29",
        Rim = "59C0C5",
        LightRim = "9FE6E4",
        Gold = "F2C562",
        Accent = "FFC000";
    const string Glass = "1A4A5A > 0D2D3A",
        Step = "2E6475 > 0D2D3A",
        TabOn = "2F7486 > 1A4A5A",
        Hot = "FFC04D > E4601A";
    static readonly Ink GoldLine = ((Ink)"A8691F > FFEDB5 > F2C562 > FFEDB5 > A8691F").Across;

    public static void Define()
    {
        Panels();
        Buttons();
        Tabs();
        Gauges();
        Marks();
        Frames();
        foreach (var name in Icons.Names)
        {
            Icon($"icon_{name}", name, "FFFFFF > BFEBEA");
            Icon($"glyph_{name}", name, "FFFFFF");
        }
        Icon("stone", "gem", "BDF4FF > 3AA0F2");
        Icon("gold", "coin", "FFF0A8 > F0A62A");
        Icon("stamina", "bolt", "D9FF8A > 3CCB6A");
        Icon("done", "check", "8FF5C0");
    }

    static void Icon(string name, string icon, Ink ink) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(48),
                FollowsHeight = true,
                Draw = (pen, size) => pen.Icon(icon, 0, 0, size.Y, ink),
            }
        );

    static void Panels()
    {
        Sheet(
            "panel",
            46,
            Glass,
            0.94f,
            6,
            0.28f,
            (pen, s) =>
            {
                pen.Line(Cut(0, 0, s.X, s.Y), Rim, 2, 0.55f).Line(Cut(7, 7, s.X - 14, s.Y - 14, 14, 3), "FFFFFF", 1.5f, 0.10f);
                Brackets(pen, s, 18, 22);
            }
        );
        Sheet("row", 24, "255D6F > 17414F", 0.97f, 4, 0.25f, (pen, s) => RowRim(pen, s, LightRim, 0.45f));
        Sheet("row_special", 24, "5A3A86 > 2A1F58", 0.97f, 4, 0.25f, (pen, s) => RowRim(pen, s, "D9A8FF", 0.8f));
        Sheet(
            "row_selected",
            28,
            "3A7585 > 1F5363",
            0.97f,
            4,
            0.25f,
            (pen, s) =>
            {
                RowRim(pen, s, Accent, 1);
                pen.Line(Cut(-4, -4, s.X + 8, s.Y + 8, 21, 8), Accent, 5);
            }
        );
        Sliced("select", 32, 8, (pen, s) => pen.Line(Cut(-4, -4, s.X + 8, s.Y + 8, 21, 8), Accent, 5));
        Sliced("inset", 18, 2, (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 12), Inset).Line(Cut(0, 0, s.X, s.Y, 12), Rim, 1.5f, 0.35f));
        Sliced(
            "inset_soft",
            18,
            2,
            (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 12), "04141C", 0.8f).Line(Cut(0, 0, s.X, s.Y, 12), Rim, 1.5f, 0.35f)
        );
        Sliced("slot", 14, 2, (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 10), Inset, 0.7f));
        Sheet(
            "card",
            30,
            "235D6E > 0D2D3A",
            0.96f,
            6,
            0.35f,
            (pen, s) => pen.Line(Cut(0, 0, s.X, s.Y, 20, 8), LightRim, 3).Line(Cut(8, 8, s.X - 16, s.Y - 16, 15, 4), Gold, 1.5f, 0.55f),
            20,
            8
        );
        Sliced("glow", 90, 52, (pen, s) => pen.Glow(Cut(0, 0, s.X, s.Y), Accent, 14, 0.9f));
        Drawings.AddGradient("backdrop", "12404F > 061821");
        Sliced("shade", 2, 2, static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), "000000"));
        Drawings.Add(
            new()
            {
                Name = "foot",
                Size = new(8, 64),
                FollowsHeight = true,
                Draw = static (pen, s) => pen.Fill(Box(-2, 0, s.X + 4, s.Y + 2), $"{Deep}/0 > {Deep}/.85"),
            }
        );

        Popup("popup", "1C5060 > 0D2D3A@.35 > 0A2531", "2F7F90 > 17485A", Rim);
        Popup("popup_battle", "25686E > 172E36@.45 > 171F24", "123B4A > 071C26", Gold);
        Drawings.Add("popup_gem", new(32, 24), static (pen, s) => pen.Edged(Diamond(16, 12, 32, 24), "FFFFFF > F2C562", Deep, 5));
        Drawings.Add(
            new()
            {
                // The tail points to who speaks, below and to the left.
                Name = "balloon",
                Size = new(160, 80),
                Border = new(96, 26, 26, 26),
                Margin = 42,
                Draw = static (pen, s) =>
                {
                    var shape = Trace(
                        FormattableString.Invariant(
                            $"M18 0H{s.X - 18}q18 0 18 18V{s.Y - 18}q0 18 -18 18H88L44 {s.Y + 38}L50 {s.Y}H18q-18 0 -18 -18V18q0 -18 18 -18Z"
                        )
                    );
                    pen.Fill(shape, "FFFFFF", 0.95f).Line(shape, Rim, 3);
                },
            }
        );
    }

    // Soft shadow, body, then the title bar with everything fine.
    static void Popup(string name, Ink bodyInk, Ink titleInk, Ink rim)
    {
        foreach (var bar in (int[])[108, 0])
        {
            var frame = new Drawing
            {
                Name = "",
                Size = new(1020, 240),
                Border = new(82, 150, 82, 82),
                Margin = 4,
                Draw = (pen, s) =>
                {
                    if (bar > 0)
                        TitleBar(pen, s, titleInk);
                    pen.Line(Cut(0, 0, s.X, s.Y, 36, 10), rim, 3, 0.8f)
                        .Line(Cut(10, bar + 10, s.X - 20, s.Y - bar - 20, 26, 5), "FFFFFF", 1.5f, 0.10f);
                    Brackets(pen, s, 36, 40);
                },
            };
            var body = new Drawing
            {
                Name = "",
                Size = new(120),
                Border = 46,
                Tint = bodyInk,
                Over = frame,
                Draw = static (pen, s) => pen.Fill(Cut(0, 0, s.X, s.Y, 36, 10), "FFFFFF"),
            };
            Drawings.Add(
                new()
                {
                    Name = bar > 0 ? name : name + "_untitled",
                    Size = new(240),
                    Border = 112,
                    Margin = 96,
                    Over = body,
                    Draw = static (pen, s) => pen.Glow(Cut(0, 0, s.X, s.Y, 36, 10), "000000", 30, 0.6f),
                }
            );
        }
    }

    static void TitleBar(Pen pen, Vector2 s, Ink ink)
    {
        pen.Inside(
            Cut(0, 0, s.X, s.Y, 36, 10),
            () =>
            {
                pen.Fill(Box(0, 0, s.X, 106), ink).Fill(Box(0, 0, s.X, 46), "FFFFFF", 0.08f);
                for (var k = 0; k < 7; k++)
                    pen.Line(Vhex(700 + k * 62, 54 + k % 2 * 36, 34), "FFFFFF", 2, 0.09f);
            }
        );
        pen.Fill(Box(2, 104, s.X - 4, 4), GoldLine);
    }

    // A dark body with a shadow of its own shape; the colours run over its whole height, however high it is.
    static void Sheet(
        string name,
        float border,
        Ink tint,
        float alpha,
        float drop,
        float shadow,
        Action<Pen, Vector2> over,
        float cut = 18,
        float round = 6
    ) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(border * 2 + 8),
                Border = border,
                Margin = drop + 3,
                Tint = tint,
                Draw = (pen, s) =>
                    pen.Fill(Cut(0, drop, s.X, s.Y, cut, round), "000000", shadow).Fill(Cut(0, 0, s.X, s.Y, cut, round), "FFFFFF", alpha),
                Over = new()
                {
                    Name = "",
                    Size = new(border * 2 + 8),
                    Border = border,
                    Margin = 8,
                    Draw = over,
                },
            }
        );

    static void Sliced(string name, float border, float margin, Action<Pen, Vector2> draw) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(border * 2 + 8),
                Border = border,
                Margin = margin,
                Draw = draw,
            }
        );

    static void RowRim(Pen pen, Vector2 s, string rim, float alpha) =>
        pen.Line(Cut(0, 0, s.X, s.Y), rim, 2, alpha).Line(Outline.Line(false, 18, 2.5f, s.X - 8, 2.5f), "FFFFFF", 2, 0.22f);

    static void Brackets(Pen pen, Vector2 s, float cut, float leg) =>
        pen.Line(Outline.Line(false, 0, cut + leg, 0, cut, cut, 0, cut + leg, 0), Gold, 4, isRound: true)
            .Line(Outline.Line(false, s.X, s.Y - cut - leg, s.X, s.Y - cut, s.X - cut, s.Y, s.X - cut - leg, s.Y), Gold, 4, isRound: true);

    static void Buttons()
    {
        Button("orange", "FFC04D > F2701A", "A83F0B", "FFE9B0", true);
        Button("gray", "5F8391 > 365866", "1B343F", "BFE0E6");
        Button("red", "F57A66 > C92B38", "74131F", "FFD0C2");
        Button("blue", "58C3F2 > 1F76D2", "0F4285", "C9F0FF");
        Button("yellow", "FFD95E > DE920C", "7E4B04", "FFF3C4");
        Button("green", "7BD98A > 1F9C6E", "0C5A42", "D6FFDC");
        Hexagonal("hex_gray", "2E6475 > 123643", "8FDDE0", "FFFFFF", 0.22f);
        Hexagonal("hex_orange", "FFC04D > F2701A", "FFE9B0", "FFFFFF", 0.22f);
        Hexagonal("hex_blue", "58C3F2 > 1F76D2", "C9F0FF", "FFFFFF", 0.22f);
        Hexagonal("hex_menu", "235D6E/.94 > 0D2D3A/.94", LightRim, Gold, 0.55f);
        Hexagonal("hex_menu_orange", "FFB648 > E4661C", "FFF0C4", "FFFFFF", 0);
        Hexagonal("hex_menu_violet", "B88CFF > 5A3BC4", "FFF0C4", "FFFFFF", 0);
        Drawings.Add(Octagonal("toggle_on", TabOn, Accent, 1, 3));
        Drawings.Add(Octagonal("toggle_off", Abyss, Rim, 0.4f, 3));
        Drawings.Add(Octagonal("corner_orange", "FFB648 > E4661C", "FFE9B0", 1, 2.5f));
        Drawings.Add(Octagonal("corner_gray", "2E6475 > 123643", "8FDDE0", 1, 2.5f));
        Point("check_off", 33, Inset, Rim, 3.5f, null, 0);
        Point("check_on", 33, Hot, "FFE9B0", 3.5f, "check", 46);
        Point("btn_minus", 34, Step, LightRim, 3, "minus", 40);
        Point("btn_plus", 34, Step, LightRim, 3, "plus", 40);
        Point("btn_close", 42, Step, LightRim, 3, "close", 40);
        Point("btn_back", 42, Step, LightRim, 3, "back", 40);
        Point("btn_next", 42, Step, LightRim, 3, "next", 40);
        Point("btn_up", 42, Step, LightRim, 3, "up", 40);
        Point("btn_down", 42, Step, LightRim, 3, "down", 40);
        Point("point_gray", 42, Step, LightRim, 3, null, 0);
        Point("point_orange", 42, Hot, "FFE9B0", 3, null, 0);
    }

    static void Button(string colour, Ink face, Ink lip, Ink rim, bool isMain = false) =>
        Drawings.Add(
            new()
            {
                Name = $"btn_{colour}",
                Size = new(120, 132),
                FollowsHeight = true,
                Border = new(36, 0, 36, 0),
                Margin = 7,
                Draw = (pen, s) =>
                {
                    var w = s.X;
                    var h = s.Y;
                    var c = Math.Min(22, h * 0.2f);
                    pen.Fill(Oct(0, 5, w, h, c), "000000", 0.35f)
                        .Fill(Oct(0, 0, w, h, c), lip)
                        .Fill(Oct(0, 0, w, h - 7, c), face)
                        .Fill(Oct(5, 5, w - 10, (h - 7) * 0.42f, c - 3), "FFFFFF/.34 > FFFFFF/.04")
                        .Line(Oct(1.5f, 1.5f, w - 3, h - 10, c - 1), rim, 3, 0.9f)
                        .Line(Oct(9, 9, w - 18, h - 25, c - 5), "FFFFFF", 1.5f, 0.32f);
                    if (!isMain || h < 120)
                        return;
                    foreach (var x in (ReadOnlySpan<float>)[26, w - 26])
                        pen.Fill(Diamond(x, h / 2 - 3.5f, 14, 19), "FFFFFF", 0.85f);
                },
            }
        );

    static void Hexagonal(string name, Ink face, Ink rim, Ink inner, float innerAlpha) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(156, 132),
                FollowsHeight = true,
                BorderOfHeight = 0.29f,
                Border = new(10, 0, 10, 0),
                Margin = 7,
                Draw = (pen, s) =>
                    pen.Fill(Hex(0, 5, s.X, s.Y), "000000", 0.35f)
                        .Fill(Hex(0, 0, s.X, s.Y), face)
                        .Line(Hex(0, 0, s.X, s.Y), rim, 3, isRound: true)
                        .Line(Hex(8, 7, s.X - 16, s.Y - 14), inner, 1.5f, innerAlpha),
            }
        );

    static Drawing Octagonal(string name, Ink face, Ink rim, float alpha, float width) =>
        new()
        {
            Name = name,
            Size = new(80, 84),
            FollowsHeight = true,
            Border = new(24, 0, 24, 0),
            Margin = 3,
            Draw = (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 16), face).Line(Oct(0, 0, s.X, s.Y, 16), rim, width, alpha),
        };

    static void Point(string name, float radius, Ink face, Ink rim, float width, string? icon, float size) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(radius * 2),
                FollowsHeight = true,
                Margin = 4,
                Draw = (pen, s) =>
                {
                    var r = s.Y / 2;
                    var scale = s.Y / 2 / radius;
                    pen.Fill(Vhex(r, r, r), face).Line(Vhex(r, r, r), rim, width * scale, isRound: true);
                    if (icon is not null)
                        pen.Icon(icon, r - size * scale / 2, r - size * scale / 2, size * scale, "FFFFFF");
                },
            }
        );

    static void Tabs()
    {
        Drawings.Add(
            new()
            {
                Name = "tab_bar",
                Size = new(16, 80),
                FollowsHeight = true,
                Border = new(2, 0, 2, 0),
                Draw = static (pen, s) =>
                    pen.Fill(Box(-2, 0, s.X + 4, s.Y), "0D2D3A/.95 > 071E29/.95")
                        .Fill(Box(-2, -1, s.X + 4, 2), Rim, 0.4f)
                        .Fill(Box(-2, s.Y - 1, s.X + 4, 2), Rim, 0.4f),
            }
        );
        Tab("tab_on", 20, 20);
        Tab("tab_on_first", 0, 20);
        Tab("tab_on_last", 20, 0);
        Drawings.Add(
            new()
            {
                Name = "tab_marker",
                Size = new(40, 7),
                Border = new(10, 0, 10, 0),
                Draw = static (pen, s) => pen.Fill(Shape(0, 0, s.X, 0, s.X - 8, s.Y, 8, s.Y), Accent),
            }
        );
    }

    static void Tab(string name, float left, float right) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(80, 80),
                FollowsHeight = true,
                Border = new(24, 0, 24, 0),
                Draw = (pen, s) => pen.Fill(Shape(left, 0, s.X - right, 0, s.X, s.Y, 0, s.Y), TabOn),
            }
        );

    static void Gauges()
    {
        Drawings.Add(
            new()
            {
                Name = "gauge",
                Size = new(100, 26),
                FollowsHeight = true,
                BorderOfHeight = 1,
                Margin = 6,
                Draw = static (pen, s) =>
                    pen.Fill(Slant(-2, -2, s.X + 4, s.Y + 4), "04121A")
                        .Line(Slant(-2, -2, s.X + 4, s.Y + 4), "04121A", 3, isRound: true)
                        .Fill(Slant(0, 0, s.X, s.Y), "123542"),
            }
        );
        (string, Ink)[] bars =
        [
            ("hp", "9BFFB0 > 1FB86A"),
            ("hp_low", "FFC46A > F0541A"),
            ("kp", "8FEBFF > 1A8FF0"),
            ("sp", "FFD9FF > C04AF0"),
            ("sp_full", "FFF7C0 > FFB300"),
            ("enemy", "FF8A6A > D9203A"),
            ("break", "FFF08A > F0A020"),
            ("stamina", "D6FF7A > 2FC46A"),
            ("stamina_over", "FFF3A0 > F0A62A"),
            ("exp", "8FF5E0 > 2FB8D8"),
            ("ghost", "FFFFFF"),
        ];
        foreach (var (name, ink) in bars)
            Drawings.Add(
                new()
                {
                    Name = $"gauge_{name}",
                    Size = new(100, 26),
                    FollowsHeight = true,
                    BorderOfHeight = 1,
                    Draw = (pen, s) =>
                        pen.Fill(Slant(0, 0, s.X, s.Y), ink)
                            .Fill(
                                Shape(
                                    s.Y * 0.72f,
                                    s.Y * 0.12f,
                                    s.X - s.Y * 0.08f,
                                    s.Y * 0.12f,
                                    s.X - s.Y * 0.58f,
                                    s.Y * 0.38f,
                                    s.Y * 0.22f,
                                    s.Y * 0.38f
                                ),
                                "FFFFFF",
                                0.45f
                            ),
                }
            );
        // One of several in a row, each with a frame of its own.
        Drawings.Add(Segment("gauge_part", "123542"));
        Drawings.Add(Segment("gauge_part_kp", "8FEBFF > 1A8FF0"));
    }

    static Drawing Segment(string name, Ink ink) =>
        new()
        {
            Name = name,
            Size = new(80, 26),
            FollowsHeight = true,
            BorderOfHeight = 1,
            Margin = 3,
            Draw = (pen, s) => pen.Edged(Slant(0, 0, s.X, s.Y), ink, "04121A", 3),
        };

    static void Marks()
    {
        Drawings.Add(
            new()
            {
                Name = "badge",
                Size = new(60, 46),
                FollowsHeight = true,
                BorderOfHeight = 0.5f,
                Margin = 4,
                Draw = static (pen, s) => pen.Fill(Pill(0, 0, s.X, s.Y), "FF7A5C > DB2A2A").Line(Pill(0, 0, s.X, s.Y), "FFFFFF", 4),
            }
        );
        Drawings.Add(
            new()
            {
                Name = "plate",
                Size = new(60, 42),
                FollowsHeight = true,
                Border = new(14, 0, 14, 0),
                Draw = static (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 8), "FFFFFF"),
                Over = new()
                {
                    Name = "",
                    Size = new(60, 42),
                    FollowsHeight = true,
                    Border = new(14, 0, 14, 0),
                    Draw = static (pen, s) => pen.Line(Oct(0, 0, s.X, s.Y, 8), "FFFFFF", 2, 0.6f),
                },
            }
        );
        Drawings.Add(
            new()
            {
                Name = "plate_new",
                Size = new(92, 40),
                FollowsHeight = true,
                Border = new(14, 0, 14, 0),
                Margin = 3,
                Draw = static (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 10), "FF8A5C > E02F2F").Line(Oct(0, 0, s.X, s.Y, 10), "FFFFFF", 3),
            }
        );
        Drawings.Add("dot", new(18, 18), 2, static (pen, s) => pen.Fill(Diamond(9, 9, 18, 18), "FFFFFF"));
        Drawings.Add(
            new()
            {
                Name = "disc",
                Size = new(44),
                FollowsHeight = true,
                Draw = static (pen, s) => pen.Fill(Disc(s.Y / 2, s.Y / 2, s.Y / 2), "FFFFFF"),
            }
        );
        Drawings.Add(
            new()
            {
                Name = "star",
                Size = new(30),
                FollowsHeight = true,
                Margin = 4,
                Draw = static (pen, s) => pen.Icon("star", 0, 0, s.Y, "FFF3B0 > FFB300", "3A1E00", 3.5f),
            }
        );
        Drawings.Add(
            new()
            {
                Name = "star_off",
                Size = new(30),
                FollowsHeight = true,
                Draw = static (pen, s) => pen.Fill(Diamond(s.Y / 2, s.Y * 0.53f, s.Y * 0.34f, s.Y * 0.34f), "FFFFFF", 0.38f),
            }
        );
        Drawings.Add(
            new()
            {
                Name = "spark",
                Size = new(32),
                FollowsHeight = true,
                Draw = static (pen, s) => pen.Icon("chain", 0, 0, s.Y, "FFFFFF"),
            }
        );
        Drawings.Add(
            new()
            {
                Name = "light",
                Size = new(128),
                Draw = static (pen, s) => pen.Fill(Disc(64, 64, 64), ((Ink)"FFFFFF > FFFFFF/.36@.35 > FFFFFF/.1@.65 > FFFFFF/0").Round),
            }
        );
        Drawings.Add(
            new()
            {
                Name = "loading_ring",
                Size = new(96),
                FollowsHeight = true,
                Margin = 4,
                Draw = static (pen, s) =>
                {
                    for (var i = 0; i < 8; i++)
                    {
                        var x = MathF.Sin(i * MathF.Tau / 8);
                        var y = MathF.Cos(i * MathF.Tau / 8);
                        pen.Fill(Vhex(s.Y / 2 + x * s.Y * 0.38f, s.Y / 2 - y * s.Y * 0.38f, s.Y * 0.095f), LightRim, 0.15f + 0.85f * i / 7);
                    }
                },
            }
        );
        Drawings.Add(
            "tutorial_arrow",
            new(110, 130),
            6,
            static (pen, s) =>
            {
                var shape = Shape(36, 0, 74, 0, 74, 58, 108, 58, 55, 126, 2, 58, 36, 58);
                pen.Edged(shape, Hot, Deep, 12).Line(shape, "FFE9B0", 4, isRound: true);
            }
        );
        // The band that runs over the main button.
        Sliced(
            "tutorial_spot",
            24,
            12,
            static (pen, s) => pen.Line(Box(0, 0, s.X, s.Y), Accent, 14, 0.3f).Line(Box(0, 0, s.X, s.Y), "FFEDB5", 5)
        );
        Drawings.Add(
            new()
            {
                Name = "tutorial_haze",
                Size = new(8, 380),
                FollowsHeight = true,
                Draw = static (pen, s) => pen.Fill(Box(-2, 0, s.X + 4, s.Y + 2), "061821/0 > 061821/.82@.36 > 061821/.97"),
            }
        );
        Drawings.Add(
            "shine",
            new(60, 160),
            1,
            static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), ((Ink)"FFFFFF/0 > FFFFFF > FFFFFF/0").Across)
        );
    }

    static void Frames()
    {
        Drawings.Add(Plaque("toast", "061821/.92 > 1A4A5A/.95 > 061821/.92", 30));
        Drawings.Add(Plaque("name_panel", "0A2531/.92 > 1A4A5A/.95 > 0A2531/.92", 34));
        Drawings.Add(
            new()
            {
                Name = "page_title",
                Size = new(600, 76),
                Border = new(20, 0, 60, 0),
                Draw = static (pen, s) =>
                {
                    var shape = Shape(0, 0, s.X - 40, 0, s.X, s.Y / 2, s.X - 40, s.Y, 0, s.Y);
                    pen.Fill(shape, ((Ink)"0A2531/.96 > 1A4A5A/.92").Across)
                        .Line(shape, Rim, 2, 0.5f)
                        .Fill(Box(0, 0, 14, s.Y), "FFEDB5 > F2C562");
                },
            }
        );
        Drawings.Add(
            new()
            {
                Name = "power",
                Size = new(420, 66),
                Border = new(20, 0, 50, 0),
                Draw = static (pen, s) =>
                {
                    var shape = Shape(0, 0, s.X - 24, 0, s.X, s.Y / 2, s.X - 24, s.Y, 0, s.Y);
                    pen.Fill(shape, ((Ink)"061821/.86 > 17414F/.80").Across).Line(shape, Gold, 2, 0.8f);
                },
            }
        );
        Drawings.Add(
            "header",
            new(1080, 117),
            static (pen, s) =>
                pen.Fill(Shape(0, 0, 1080, 0, 1080, 108, 1052, 117, 28, 117, 0, 108), "123B4A/.97 > 071C26/.97")
                    .Line(Outline.Line(false, 0, 109, 28, 118, 1052, 118, 1080, 109), GoldLine, 3.5f)
        );
        Drawings.Add(
            "footer",
            new(1080, 170),
            14,
            static (pen, s) =>
            {
                pen.Fill(
                    Shape(0, 22, 24, 12, 428, 12, 466, -12, 614, -12, 652, 12, 1056, 12, 1080, 22, 1080, 170, 0, 170),
                    "123B4A > 06171F"
                );
                pen.Line(Outline.Line(false, 0, 22, 24, 12, 428, 12, 466, -12, 614, -12, 652, 12, 1056, 12, 1080, 22), GoldLine, 3.5f);
            }
        );
        Drawings.Add(
            "footer_on",
            new(152, 156),
            2,
            static (pen, s) =>
                pen.Fill(Shape(8, 2, 144, 2, 132, 156, 20, 156), "59C0C5/.55 > 59C0C5/0").Fill(Shape(50, 0, 102, 0, 92, 8, 60, 8), "FFEDB5")
        );
        Drawings.Add(
            "footer_map",
            new(148, 148),
            6,
            static (pen, s) =>
                pen.Fill(Vhex(74, 74, 74), Hot)
                    .Line(Vhex(74, 74, 74), "FFE9B0", 4, isRound: true)
                    .Line(Vhex(74, 74, 63), "FFFFFF", 1.5f, 0.4f)
        );
        Drawings.Add("rank_ring", new(100, 100), 3, static (pen, s) => pen.Fill(Disc(50, 50, 50), Deep).Line(Disc(50, 50, 50), Gold, 2.5f));
    }

    static Drawing Plaque(string name, string ink, float cut) =>
        new()
        {
            Name = name,
            Size = new(460, 80),
            FollowsHeight = true,
            Border = new(40, 0, 40, 0),
            Draw = (pen, s) => pen.Fill(Hex(0, 0, s.X, s.Y, cut), ((Ink)ink).Across).Line(Hex(0, 0, s.X, s.Y, cut), Gold, 2.5f),
        };
}
