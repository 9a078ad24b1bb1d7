namespace Velto.Content;

/// <summary>The guilds' arms: a plain sign on a shield with a golden rim.</summary>
static class Emblems
{
    const string Rim = "M128,8 L228,36 V124 Q228,204 128,248 Q28,204 28,124 V36Z", Field = "M128,23 L214,47 V124 Q214,193 128,232 Q42,193 42,124 V47Z";
    const uint CREAM = 0xFFF6D8, GOLD = 0xF2B542, WOOD = 0xC08A54;

    static readonly (uint Light, uint Dark, (string Shape, uint Top, uint Bottom)[] Sign)[] Arms =
    [
        (0x2C7DBF, 0x12284F, [("M76,104 H180 V166 Q128,190 76,166Z", 0xF57A66, 0xC92B38), ("M70,92 Q128,64 186,92 V108 Q128,132 70,108Z", CREAM, GOLD), (Disc(128, 150, 16), CREAM, GOLD)]),
        (0x2F9A94, 0x0E3A3A, [("M72,68 L80,60 152,140 168,144 190,176 170,194 142,166 142,150Z", CREAM, WOOD), ("M184,68 L176,60 104,140 88,144 66,176 86,194 114,166 114,150Z", CREAM, WOOD)]),
        (0xB9472C, 0x4B1620, [(Disc(128, 178, 14), GOLD, WOOD), (Disc(128, 66, 11), CREAM, GOLD), ("M74,170 Q94,150 94,112 Q96,74 128,74 Q160,74 162,112 Q162,150 182,170Z", CREAM, GOLD)]),
        (0x7A4BBE, 0x251645, [("M96,166 L88,88 Q96,74 104,88 L108,116 107,70 Q116,56 124,70 L126,112 130,68 Q140,56 146,72 L144,114 152,84 Q164,76 166,90 L158,136 176,120 Q190,122 182,136 L150,168Z", CREAM, 0xCFE3E6), ("M94,168 H152 V192 H94Z", 0xF57A66, 0xC92B38)]),
        (0x4A8A54, 0x143A2A, [("M84,100 L96,98 172,182 158,186Z", CREAM, WOOD), ("M172,100 L160,98 84,182 98,186Z", CREAM, WOOD), ("M72,80 Q128,94 184,80 V102 Q128,118 72,102Z", 0xF57A66, 0xC92B38)]),
        (0xA5743A, 0x3A2419, [.. Enumerable.Range(0, 9).Select(static i => ($"M{90 + i % 3 * 38},{70 + i / 3 * 41} l-7,-9 h14 l-7,9 q16,10 15,26 h-30 q-1,-16 15,-26Z", CREAM, 0xE0C088u))]),
        (0xF4E2B0, 0xD3A45A, [("M104,100 L128,72 146,104Z", 0x58C3F2, 0x1F76D2), ("M60,124 Q110,66 166,114 L196,92 186,124 196,156 166,134 Q110,182 60,124Z", 0x8FEBFF, 0x1F76D2), (Disc(88, 119, 4), CREAM, CREAM)]),
        (0x3F8C98, 0x123B4A, [("M125,196 V130 H131 V172 Q146,148 172,154 Q162,182 131,184 V196Z", 0x9BFFB0, 0x1FB86A), .. Enumerable.Range(0, 5).Select(static i => (Disc(128 + (int)(MathF.Sin(i * 1.257f) * 28), 106 - (int)(MathF.Cos(i * 1.257f) * 28), 21), 0xFFD9E4u, 0xFF6F98u)), (Disc(128, 106, 12), CREAM, GOLD)]),
        (0x2C7DBF, 0x12284F, [("M80,150 L70,84 102,112 128,68 154,112 186,84 176,150Z", CREAM, GOLD), (Disc(128, 128, 9), 0x8FEBFF, 0x1F76D2), .. Enumerable.Range(0, 3).Select(static i => ($"M{98 + i * 30},{160 + i % 2 * 12} q13,20 0,24 q-13,-4 0,-24Z", 0xE4FAFFu, 0x58C3F2u))]),
        (0xE8743A, 0x7A2038, [("M128,58 L141,88 171,77 160,107 192,122 160,137 171,167 141,156 128,186 115,156 85,167 96,137 64,122 96,107 85,77 115,88Z", CREAM, GOLD), (Disc(128, 122, 27), 0xFFFFFF, 0xFFE278)]),
        (0xB8537E, 0x3A1636, [(Disc(90, 72, 20), GOLD, WOOD), (Disc(166, 72, 20), GOLD, WOOD), ("M88,176 L102,160 112,168 98,188Z", GOLD, WOOD), ("M168,176 L154,160 144,168 158,188Z", GOLD, WOOD), (Disc(128, 124, 60), GOLD, WOOD), (Disc(128, 124, 47), 0xFFFFFF, CREAM), ("M123,128 V86 L128,80 133,86 V128Z", 0x3A6C8C, 0x12284F), ("M132,119 H104 L97,124 104,129 H132Z", 0x3A6C8C, 0x12284F), (Disc(128, 124, 9), 0xF57A66, 0xC92B38)]),
    ];

    static string Disc(int x, int y, int radius) => $"M{x - radius},{y} a{radius},{radius} 0 1 1 {radius * 2},0 a{radius},{radius} 0 1 1 -{radius * 2},0Z";

    public static IEnumerable<Poster> All() => Arms.Select(static (arms, i) => arms.Sign.Aggregate(
        new Poster($"emblem_{i + 1:00}", 256, 256).Shape(Rim, 0xFFEDB5, 0xD08A2A, 4).Shape(Field, arms.Light, arms.Dark, 3).Then(static canvas => canvas.Draw(Ink.Of(0xFFFFFF, 30), $"M128,23 V232 Q42,193 42,124 V47Z")),
        static (poster, part) => poster.Shape(part.Shape, part.Top, part.Bottom, 3.5f)));
}
