using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites that speak the game's own language: attributes, rarities, thumbnails, categories.</summary>
static class GameShapes
{
    const string Deep = "061821";

    // csharpier-ignore
    /// <summary>In the game's order of attributes: the mark's colours, the card's colours.</summary>
    internal static readonly (string Name, string Mark, string Card)[] Attributes =
    [
        ("fire", "FFAA55 > FF2222", "B9472C > 4B1620"), ("water", "00FFFF > 0099FF", "2C7DBF > 12284F"), ("wind", "88FFDD > 00DD66", "2F9A74 > 0E3A3A"),
        ("earth", "FF8800 > 996622", "A5743A > 3A2419"), ("light", "FFFFDD > FFFF22", "D3B45A > 5A4322"), ("dark", "EE88FF > 5555FF", "7A4BBE > 251645"),
        ("null", "8FA6AE > 46606A", "3C6472 > 12303C"),
    ];

    static readonly (string Name, string Ink)[] Rarities =
    [
        ("n", "C7D2DA > 7E8E9B"),
        ("r", "9ADCFF > 2F86D8"),
        ("sr", "E3B4FF > 8A3FE0"),
        ("ssr", "FFE278 > F09628"),
    ];

    /// <summary>The calm tone that lies behind a character of that attribute.</summary>
    internal static Color CardColorOf(Attribute attribute) =>
        Color.Parse(Array.Find(Attributes, look => look.Name == NameOf(attribute)).Card[..6]);

    /// <summary>As the names of sprites end.</summary>
    internal static string NameOf(Attribute attribute) =>
        attribute switch
        {
            Attribute.FIRE => "fire",
            Attribute.WATER => "water",
            Attribute.WIND => "wind",
            Attribute.EARTH => "earth",
            Attribute.LIGHT => "light",
            Attribute.DARK => "dark",
            _ => "null",
        };

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        TitleShapes.Define();
        foreach (var (name, mark, card) in Attributes)
        {
            if (name != "null")
                Mark($"attr_{name}", mark, name, name == "light" ? "7A5600" : "FFFFFF", card[^6..]);
            Thumbnail($"thumb_back_{name}", card, null);
            SkillFrames(name, mark, $"{card[^6..]} > {Deep}");
            foreach (var (rarity, ink) in Rarities[2..])
                Thumbnail($"thumb_back_{name}_{rarity}", card, ink[..6]);
        }
        Drawings.Add(
            new()
            {
                Name = "icon_null",
                Size = new(48),
                Draw = static (_, _) => { },
            }
        );
        foreach (var (name, ink) in Rarities)
            Rarity(name, ink);
        Drawings.Add(
            "thumb_foot",
            new(240),
            0,
            static (pen, s) =>
                pen.Inside(Cut(8, 8, 224, 224, 24, 8), () => pen.Fill(Box(0, 146, 240, 94), $"{Deep}/0 > {Deep}/.8@.62 > {Deep}/.94"))
        );
        Drawings.Add("thumb_selected", new(240), 14, static (pen, s) => pen.Line(Cut(-3, -3, 246, 246, 30, 12), "FFC000", 9));
        Drawings.Add(
            "thumb_empty",
            new(240),
            static (pen, s) => pen.Fill(Cut(4, 4, 232, 232, 26, 10), "071E29", 0.7f).Line(Cut(7, 7, 226, 226, 25, 9), "59C0C5", 3, 0.5f)
        );
        Drawings.Add(
            new()
            {
                Name = "in_use",
                Size = new(44),
                FollowsHeight = true,
                Margin = 4,
                Draw = static (pen, s) =>
                    pen.Edged(Disc(s.Y / 2, s.Y / 2, s.Y / 2), "7BD98A > 1F9C6E", Deep, 5)
                        .Icon("check", s.Y * 0.18f, s.Y * 0.18f, s.Y * 0.64f, "FFFFFF"),
            }
        );
        Icon("lock_on", "lock", "FFEDB5", Deep);
        Icon("lock_off", "unlock", "A4A4A4", Deep);
        Icon("noti_plus", "plus", "FFFFFF", "B01E1E", 7);
        Icon("tap_mark", "down", "FFEDB5 > F2C562", Deep);
        Icon("joined", "flag", "FFEDB5 > F2C562", Deep);

        Skill("physical_attack", "sword", "FF9A6A > D9402A");
        Skill("magic_attack", "magic", "E3A8FF > 8A3FE0");
        Skill("jamming", "jamming", "FFE07A > D08A1A");
        Skill("debuff", "debuff", "9AB4FF > 4A5AD0");
        Skill("buff", "grow", "A8F0A0 > 2FA65A");
        Skill("defense", "shield", "8FDCFF > 2F86D8");
        Skill("null", "minus", "2E5563 > 17343F");
        foreach (
            var name in (string[])
                [
                    "wand",
                    "sling",
                    "bow",
                    "glove",
                    "axe",
                    "lance",
                    "sword",
                    "mant",
                    "coat",
                    "shield",
                    "boots",
                    "hood",
                    "earring",
                    "mask",
                    "necklace",
                    "ring",
                    "bio",
                    "enhance",
                    "evolve",
                    "exchange",
                    "key",
                    "fragment",
                    "ticket",
                ]
        )
            Icon($"kind_{name}", name, "FFFFFF > BFEBEA", Deep);
        Icon("kind_limitbreak", "light", "FFF3B0 > F0A62A", Deep);

        Plate("new", "NEW", "FF8A5C > E02F2F");
        Plate("friend", "FRIEND", "7BD98A > 1F9C6E");
        Plate("limitbreak", "LIMITS", "FFC04D > E4601A");
        Plate("leader", "LEADER", "58C3F2 > 1F76D2");
        Plate("exp_up", "EXP UP", "FFE278 > F09628");
        Plate("evolve_pt", "POINTS", "E3B4FF > 8A3FE0");
        Plate("skill_get", "SKILL", "58C3F2 > 1F76D2");
        Plate("skill_up", "SKILL UP", "FFC04D > E4601A");
        Plate("evolution", "EVOLVE", "7BD98A > 1F9C6E");
        Plate("liberate", "BOUND", "8FA6AE > 46606A");
        Plate("liberated", "FREED", "8FF5E0 > 2FB8D8");
        Plate("clear", "CLEAR", "FFC04D > E4601A");
        Plate("first", "FIRST", "FFC04D > E4601A");
        Plate("event", "EVENT", "B88CFF > 5A3BC4");
        Plate("bonus", "BONUS", "FFC04D > E4601A");
        Plate("good_value", "GOOD VALUE", "58C3F2 > 1F76D2");
        Drawings.Add(
            new()
            {
                Name = "noti",
                Size = new(60),
                FollowsHeight = true,
                BorderOfHeight = 0.5f,
                Draw = static (pen, s) =>
                {
                    var edge = s.Y * 0.115f;
                    pen.Fill(Pill(edge, edge, s.X - 2 * edge, s.Y - 2 * edge), "FF7A5C > DB2A2A")
                        .Line(Pill(edge, edge, s.X - 2 * edge, s.Y - 2 * edge), "FFFFFF", s.Y / 15);
                },
            }
        );
        Drawings.Add(
            "missing",
            new(256),
            0,
            static (pen, s) =>
                pen.Line(Cut(76, 86, 104, 84, 16, 5), "8FB3BB", 6, 0.6f)
                    .Fill(Shape(88, 158, 116, 120, 134, 142, 146, 130, 166, 150, 158, 158), "8FB3BB", 0.6f)
                    .Fill(Disc(152, 110, 9), "8FB3BB", 0.6f)
        );
        Drawings.Add("loading_back", new(112), 2, static (pen, s) => pen.Fill(Disc(56, 56, 56), Deep, 0.6f));
        Drawings.Add("missing_person", new(240), 0, static (pen, s) => pen.Icon("person", 30, 34, 180, $"{Deep}/.55"));
        for (var digit = '0'; digit <= '9'; digit++)
            Digit($"{digit}");
        Star("degree_on", "FFF3B0 > FFB300", "3A1E00");
        Star("degree_liberated", "E6FFFB > 2FD0D8", "063E4A");
        Drawings.Add("degree_off", new(46), 0, static (pen, s) => pen.Fill(Diamond(23, 24, 12, 12), "FFFFFF", 0.38f));
        Weapons();
        Items();
    }

    static void Digit(string digit) =>
        Drawings.Add($"digit_{digit}", new(32, 52), 5, (pen, s) => pen.Text(digit, 0, 44, 50, TextFace.Black, "FFFFFF > CFF3F2", Deep, 6));

    // The stars stand closer than their cells, so each cell has room around its star.
    static void Star(string name, string ink, string edge) =>
        Drawings.Add(name, new(46), 2, (pen, s) => pen.Icon("star", 5.5f, 5, 35, ink, edge, 2.5f));

    static void Icon(string name, string icon, string ink, string edge, float edgeWidth = 2.5f) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(48),
                FollowsHeight = true,
                Margin = 4,
                Draw = (pen, s) => pen.Icon(icon, 0, 0, s.Y, ink, edge, edgeWidth),
            }
        );

    // Hexagon with a point up, a white rim, and a dark ring that separates it from any picture.
    static void Mark(string name, string ink, string icon, string glyph, string edge) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(104),
                FollowsHeight = true,
                Draw = (pen, s) =>
                {
                    var middle = s.Y / 2;
                    var r = s.Y * 0.45f;
                    pen.Fill(Vhex(middle, middle, r * 1.11f), Deep)
                        .Fill(Vhex(middle, middle, r), ink)
                        .Line(Vhex(middle, middle, r), "FFFFFF", r / 9, isRound: true);
                    pen.Icon(
                        icon,
                        middle - r * 0.64f,
                        middle - r * 0.64f,
                        r * 1.28f,
                        glyph,
                        icon == "light" ? glyph : edge,
                        icon == "light" ? 0 : 1.4f
                    );
                },
            }
        );

    // Chain skills lie on a bright plate, charge skills on a dark one.
    static void SkillFrames(string name, string bright, string dark)
    {
        Drawings.Add(
            $"chain_frame_{name}",
            new(150),
            (pen, s) =>
                pen.Fill(Oct(6, 10, 138, 138, 30), "000000", 0.35f)
                    .Fill(Oct(6, 6, 138, 138, 30), Deep)
                    .Fill(Oct(11, 11, 128, 128, 27), bright)
                    .Fill(Oct(17, 17, 116, 52, 23), "FFFFFF/.4 > FFFFFF/.05")
                    .Line(Oct(14, 14, 122, 122, 25), "FFFFFF", 3, 0.8f)
        );
        Drawings.Add(
            $"charge_frame_{name}",
            new(144),
            (pen, s) =>
                pen.Fill(Vhex(72, 76, 70), "000000", 0.35f)
                    .Fill(Vhex(72, 72, 70), bright)
                    .Fill(Vhex(72, 72, 62), dark)
                    .Line(Vhex(72, 72, 62), "FFFFFF", 2, 0.5f)
        );
    }

    static void Skill(string name, string icon, string ink)
    {
        Drawings.Add(
            new()
            {
                Name = $"skill_{name}_glyph",
                Size = new(88),
                FollowsHeight = true,
                Margin = 6,
                Draw = (pen, s) => pen.Icon(icon, 0, 0, s.Y, "FFFFFF", Deep, 2.4f),
            }
        );
        Drawings.Add(
            new()
            {
                Name = $"skill_{name}",
                Size = new(72),
                FollowsHeight = true,
                Margin = 3,
                Draw = (pen, s) =>
                {
                    var k = s.Y / 72;
                    pen.Fill(Cut(0, 0, s.Y, s.Y, 16 * k, 6 * k), ink).Line(Cut(0, 0, s.Y, s.Y, 16 * k, 6 * k), "FFFFFF", 3 * k, 0.8f);
                    pen.Icon(icon, 13 * k, 13 * k, 46 * k, "FFFFFF", Deep, 1.2f);
                },
            }
        );
    }

    // The card behind a thumbnail's picture; rare things have rays.
    static void Thumbnail(string name, string card, string? rays) =>
        Drawings.Add(
            name,
            new(240),
            12,
            (pen, s) =>
                pen.Fill(Cut(4, 9, 232, 232, 26, 10), "000000", 0.35f)
                    .Fill(Cut(4, 4, 232, 232, 26, 10), card)
                    .Inside(
                        Cut(8, 8, 224, 224, 24, 8),
                        () =>
                        {
                            pen.Fill(Box(30.4f, 2.4f, 179.2f, 179.2f), ((Ink)"FFFFFF/.55 > FFFFFF/0").Round);
                            if (rays is null)
                                return;
                            for (var k = 0; k < 12; k++)
                            {
                                var a = k * MathF.PI / 6;
                                pen.Fill(
                                    Shape(
                                        120,
                                        104,
                                        120 + MathF.Cos(a - 0.09f) * 190,
                                        104 + MathF.Sin(a - 0.09f) * 190,
                                        120 + MathF.Cos(a + 0.09f) * 190,
                                        104 + MathF.Sin(a + 0.09f) * 190
                                    ),
                                    rays,
                                    0.20f
                                );
                            }
                        }
                    )
        );

    static void Rarity(string name, string ink)
    {
        Drawings.Add(
            $"thumb_frame_{name}",
            new(240),
            12,
            (pen, s) =>
            {
                pen.Line(Cut(7, 7, 226, 226, 25, 9), Deep, 13)
                    .Line(Cut(7, 7, 226, 226, 25, 9), ink, 8)
                    .Line(Cut(13, 13, 214, 214, 22, 5), "FFFFFF", 1.5f, 0.5f);
                if (name != "ssr")
                    return;
                pen.Edged(Diamond(120, 9, 28, 24), "FFFFFF > FFC63A", Deep, 4)
                    .Fill(Shape(203, 238, 238, 203, 238, 238), ink)
                    .Line(Shape(203, 238, 238, 203, 238, 238), Deep, 3);
            }
        );
        Drawings.Add(
            new()
            {
                Name = $"rare_{name}",
                Size = new(96, 44),
                FollowsHeight = true,
                Margin = 6,
                Draw = (pen, s) =>
                {
                    var k = s.Y / 44;
                    pen.Text(
                        name.ToUpperInvariant(),
                        s.X - 4 * k,
                        36 * k,
                        40 * k,
                        TextFace.Black,
                        $"FFFFFF > {ink[..6]}",
                        Deep,
                        10 * k,
                        1,
                        -k
                    );
                },
            }
        );
        Drawings.Add(
            new()
            {
                Name = $"rare_plate_{name}",
                Size = new(96, 48),
                FollowsHeight = true,
                Margin = 4,
                Draw = (pen, s) =>
                {
                    var k = s.Y / 48;
                    pen.Fill(Oct(0, 0, s.X, s.Y, 10 * k), ink)
                        .Line(Oct(0, 0, s.X, s.Y, 10 * k), "FFFFFF", 3 * k)
                        .Text(name.ToUpperInvariant(), s.X / 2, 36 * k, 34 * k, TextFace.Black, "FFFFFF", Deep, 6 * k, 0.5f);
                },
            }
        );
    }

    static void Plate(string name, string text, string ink) =>
        Drawings.Add(
            new()
            {
                Name = $"text_{name}",
                Size = new(32 + text.Length * 19, 40),
                FollowsHeight = true,
                Margin = 4,
                Draw = (pen, s) =>
                {
                    var k = s.Y / 40;
                    pen.Fill(Oct(0, 0, s.X, s.Y, 10 * k), ink)
                        .Line(Oct(0, 0, s.X, s.Y, 10 * k), "FFFFFF", 3 * k)
                        .Text(text, s.X / 2, 30 * k, 28 * k, TextFace.Black, "FFFFFF", anchor: 0.5f);
                },
            }
        );

    // Drawn weapons stand in wherever no picture of the real one is at hand.
    static void Weapons()
    {
        Weapon("sword", "F4FBFF > 9CC4E4", "F2C562 > A8691F");
        Weapon("axe", "F3E6D2 > A9825A", "8A5A3A > 4B2F22");
        Weapon("bow", "8FE9A5 > 1F8A5A", "F2C562 > A8691F");
        Weapon("wand", "E7B8FF > 8A4FE0", "7A4BBE > 3A2466");
        Weapon("lance", "F4FBFF > 8FB6CC", "8A5A3A > 4B2F22");
        Weapon("sling", "D9A06A > 8A5A3A", "F2C562 > A8691F");
        Weapon("glove", "FFC48A > C4683A", "F2C562 > A8691F");
        foreach (var name in (string[])["mant", "coat", "shield", "boots", "hood"])
            Weapon(name, "9ADCFF > 3A6FCF", "F2C562 > A8691F");
        foreach (var name in (string[])["earring", "mask", "necklace", "ring"])
            Weapon(name, "FFEDB5 > D8953A", "F2C562 > A8691F");
        Weapon("bio", "BFF0A0 > 3AA65A", "F2C562 > A8691F");
    }

    // The same for items: what they are good for, large.
    static void Items()
    {
        (string, string, string)[] items =
        [
            ("other", "bag", "CFE3E6 > 7A98A4"),
            ("enhance", "enhance", "FFD59A > D9772A"),
            ("evolve", "evolve", "BFF0A0 > 3AA65A"),
            ("limitbreak", "light", "FFF3B0 > F0A62A"),
            ("exchange", "exchange", "9ADCFF > 3A6FCF"),
            ("key", "key", "FFEDB5 > D8953A"),
            ("stamina", "bolt", "D9FF8A > 3CCB6A"),
            ("stone", "gem", "BDF4FF > 3AA0F2"),
            ("special_gacha_ticket", "ticket", "FFC9E6 > D0488A"),
            ("skillup", "magic", "E3B4FF > 8A3FE0"),
            ("fragment", "fragment", "9FE6E4 > 2F9BA6"),
            ("event_gacha_exchange", "ticket", "B88CFF > 5A3BC4"),
            ("gold", "coin", "FFF0A8 > F0A62A"),
            ("ticket", "ticket", "FFEDB5 > D8953A"),
        ];
        foreach (var (name, icon, ink) in items)
            Drawings.Add(
                $"item_{name}",
                new(240),
                0,
                (pen, s) =>
                    pen.Icon(icon, 32, 30, 180, "000000/.35")
                        .Icon(icon, 30, 20, 180, ink, Deep, 1)
                        .Icon(icon, 30, 20, 180, ((Ink)"FFFFFF/.5 > FFFFFF/0@.45 > 000000/.18").Slanted)
            );
        Drawings.Add(
            "thumb_frame_none",
            new(240),
            12,
            static (pen, s) =>
                pen.Line(Cut(7, 7, 226, 226, 25, 9), Deep, 13)
                    .Line(Cut(7, 7, 226, 226, 25, 9), "6F8A94 > 46606A", 8)
                    .Line(Cut(13, 13, 214, 214, 22, 5), "FFFFFF", 1.5f, 0.3f)
        );
    }

    static void Weapon(string name, string ink, string gem) =>
        Drawings.Add(
            $"weapon_{name}",
            new(240),
            0,
            (pen, s) =>
                pen.Icon(name, 46, 40, 156, "000000/.35")
                    .Icon(name, 42, 28, 156, ink, Deep, 1.1f)
                    .Icon(name, 42, 28, 156, ((Ink)"FFFFFF/.5 > FFFFFF/0@.45 > 000000/.18").Slanted)
                    .Edged(Diamond(64, 170, 20, 26), gem, Deep, 4)
        );
}
