using System.Runtime.CompilerServices;
using static Velto.HudShapes;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of what the player presses in a battle: main button, charge skills and guard, with what lights up around them.</summary>
static class ControlShapes
{
    const string Wedge = "M0 228V186L326 -2V228Z";
    const float ChargeX = 80,
        ChargeY = 92;

    // csharpier-ignore
    static (SkillCategory Category, string Mark, string Face)[] KindColours =>
    [
        (SkillCategory.NONE,            "DFFFFF > 7FDCE8", "4A9CB0 > 16485A"),
        (SkillCategory.PHYSICAL_ATTACK, "FFC8A8 > FF7A4A", "F0683A > 8A1E1E"),
        (SkillCategory.MAGIC_ATTACK,    "F0D0FF > C070FF", "A855F0 > 42188A"),
        (SkillCategory.JAMMING,         "FFF0B0 > FFC63A", "E8A020 > 7A4208"),
        (SkillCategory.DEBUFF,          "D0DCFF > 7A90FF", "5A6AE8 > 22247A"),
        (SkillCategory.BUFF,            "D8FFC8 > 5AE87A", "3CC060 > 0E5A34"),
        (SkillCategory.DEFENSE,         "D0F4FF > 4FC0FF", "2FA0F0 > 10408A"),
    ];

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        MainButton();
        ChargeButtons();
        Guard();
        Gears();
        Word("hud_auto_cover", "AUTO", new(150, 56), size: 46, "FFFFFF > 9FE6E4", Deep);
        Word("hud_join", "JOIN!", new(240, 70), size: 68, "FFFFFF@.2 > FF9AE6@.8", "5A0A50");
        Drawings.Add(
            "hud_join_arrow",
            new(84, 84),
            margin: 6,
            static (pen, s) => pen.Icon("evolve", 0, 0, s.Y, "FFFFFF > FF77DD", "5A0A50", 2.4f)
        );
    }

    static void MainButton()
    {
        const float X = 111,
            Y = 128;
        Vector2 size = new(2 * X, 2 * Y);
        Drawings.Add(
            "hud_main_back",
            size,
            margin: 10,
            static (pen, _) =>
                pen.Fill(Vhex(X, Y + 7, 128), "000000", 0.4f)
                    .Edged(Vhex(X, Y, 124), "FFF6D0 > F2C562 > B06A1A", Deep, 9)
                    .Fill(Vhex(X, Y, 114), "16303C > 061821")
        );
        // Grey, because the skill's attribute colours it.
        Drawings.Add(
            "hud_main_face",
            size,
            margin: 122,
            static (pen, _) =>
            {
                Halo(pen, X, Y, radius: 230, hole: 128, "FFFFFF", alpha: 0.85f);
                pen.Edged(Vhex(X, Y, 111), "FFFFFF", Deep, 5).Fill(Vhex(X, Y, 99), "8C8C8C > 3C3C3C > 141414");
                pen.Inside(Vhex(X, Y, 98), () => Spokes(pen, X, Y, count: 12, radius: 130));
                pen.Fill(Trace("M111 29L197 78V104Q111 84 25 134V78Z"), "FFFFFF", 0.2f).Line(Vhex(X, Y, 99), Deep, 3, 0.7f);
            }
        );
        // The black edge is shown white, whatever colours the rest.
        Drawings.Add("hud_main_physical", new(132), margin: 8, static (pen, s) => pen.Icon("sword", 0, 0, s.Y, "FFFFFF", "000000", 1.7f));
        Drawings.Add("hud_main_magic", new(132), margin: 8, static (pen, s) => pen.Icon("magic", 0, 0, s.Y, "FFFFFF", "000000", 1.7f));
        Drawings.Add("hud_main_cover", size, margin: 2, static (pen, _) => pen.Fill(Vhex(X, Y, 113), Deep, 0.5f));
    }

    /// <summary>In the colour of the skill's attribute; without one, in that of its kind.</summary>
    internal static Sprite ChargeFace(Attribute attribute, SkillCategory category) =>
        Sprite.Named(
            $"hud_charge_{(attribute is >= Attribute.DARK and <= Attribute.WIND ? GameShapes.NameOf(attribute) : NameOf(category))}"
        );

    static string NameOf(SkillCategory category) => category == SkillCategory.NONE ? "null" : category.ToString().ToLowerInvariant();

    static void ChargeButtons()
    {
        const float X = ChargeX,
            Y = ChargeY;
        Vector2 size = new(2 * X, 2 * Y);
        foreach (var (name, mark, card) in GameShapes.Attributes.Where(static look => look.Name != "null"))
            ChargeButton(name, mark, $"{card[..6]} > {card[^6..]}@.4 > {Deep}");
        // Brighter: their icons are white, not of the same hue.
        foreach (var (category, mark, face) in KindColours)
            ChargeButton(NameOf(category), mark, face);
        Drawings.Add("hud_charge_rim", size, margin: 4, static (pen, _) => pen.Line(Vhex(X, Y, 85), "B8C6CC > 66767E", 6, 0.75f));
        Drawings.Add("hud_charge_frame", size, margin: 6, static (pen, _) => pen.Line(Vhex(X, Y, 87), "FFFFFF > FFEDB5", 4, isRound: true));
        Drawings.Add("hud_charge_cover", size, margin: 2, static (pen, _) => pen.Fill(Vhex(X, Y, 89), Deep, 0.25f));
        Drawings.Add(
            "hud_charge_seal",
            new(104),
            margin: 8,
            static (pen, _) =>
                pen.Edged(Disc(52, 52, 50), "C92B38 > 5A0E1C", Deep, 8)
                    .Line(Disc(52, 52, 46), "FFD0C2", 3)
                    .Icon("lock", 20, 18, 64, "FFFFFF", Deep, 1.6f)
        );
        Drawings.Add(
            "hud_charge_arc",
            new(606, 303),
            margin: 3,
            static (pen, _) => pen.Line(Trace("M0 303A303 303 0 0 1 606 303"), "F2C562/.8 > F2C562/0", 3)
        );
    }

    static void ChargeButton(string name, string mark, string face) =>
        Drawings.Add(
            $"hud_charge_{name}",
            new(2 * ChargeX, 2 * ChargeY),
            margin: 50,
            (pen, _) =>
            {
                Halo(pen, ChargeX, ChargeY, radius: 130, hole: 0, mark[^6..], alpha: 0.95f);
                pen.Fill(Vhex(ChargeX, ChargeY + 7, 92), "000000", 0.4f)
                    .Edged(Vhex(ChargeX, ChargeY, 87), $"FFFFFF > {mark}", Deep, 9)
                    .Edged(Vhex(ChargeX, ChargeY, 78), face, Deep, 4)
                    .Inside(Vhex(ChargeX, ChargeY, 77), () => Spokes(pen, ChargeX, ChargeY - 10, count: 12, radius: 100))
                    .Fill(Trace("M80 15L146 54V78Q80 62 14 98V54Z"), "FFFFFF", 0.14f);
            }
        );

    static void Guard()
    {
        Vector2 size = new(322, 228);
        Drawings.Add("hud_guard_back", size, margin: 6, static (pen, _) => pen.Edged(Trace(Wedge), "0A2531", Deep, 9));
        Drawings.Add(
            "hud_guard",
            size,
            margin: 6,
            static (pen, _) =>
                pen.Edged(Trace(Wedge), "3F8FB4 > 123A56", Deep, 9)
                    .Line(Trace(Wedge), "C9F0FF", 4, isRound: true)
                    .Line(Trace("M11 218V192L326 11"), "FFFFFF", 2, 0.3f)
                    .Icon("shield", 206, 88, 88, "FFFFFF > BFE6FF", Deep, 1.6f)
                    .Text("GUARD", 218, 210, 32, TextFace.Black, "FFFFFF", Deep, 6, anchor: 0.5f, gap: 2)
        );
        Drawings.Add("hud_guard_cover", size, margin: 6, static (pen, _) => pen.Fill(Trace(Wedge), Deep, 0.4f));
    }

    static void Gears()
    {
        Gear("hud_gear_1", "1", "FFFFFF@.3 > 7FE4FF@.8", "0B3E6A", "7FE4FF");
        Gear("hud_gear_2", "2", "FFFBE0@.3 > FFB300@.8", "5A2A08", "FFC63A");
        Gear("hud_gear_3", "3", "FFF0A8@.2 > FF5A1E@.8", "5A1400", "FF7A2C");
        Word("hud_gear_4", "FINAL!", new(380, 110), size: 104, "FFFFFF@.1 > FFD95A@.45 > FF3C3C@.9", "4A0808");
        Drawings.Add(
            "hud_gear_glow",
            new(240),
            margin: 0,
            static (pen, _) => Halo(pen, 120, 120, radius: 120, hole: 0, "FF7A2C", alpha: 0.9f)
        );
    }

    static void Gear(string name, string digit, Ink ink, Ink edge, string glow) =>
        Drawings.Add(
            name,
            new(120),
            margin: 24,
            (pen, _) =>
            {
                Halo(pen, 60, 60, radius: 80, hole: 0, glow, alpha: 0.8f);
                pen.Text(digit, 58, 94, 84, TextFace.Black, ink, edge, 13, anchor: 0.5f)
                    .Text("GEAR", 60, 22, 26, TextFace.Black, "FFEDB5", edge, 7, anchor: 0.5f, gap: 1);
            }
        );

    static void Halo(Pen pen, float x, float y, float radius, float hole, string colour, float alpha)
    {
        Ink light = $"{colour} > {colour}/.45@.45 > {colour}/0";
        pen.Canvas.Save();
        pen.Canvas.ClipPath(Vhex(x, y, hole), SkiaSharp.SKClipOperation.Difference, antialias: true);
        pen.Fill(Disc(x, y, radius), light.Round, alpha);
        pen.Canvas.Restore();
    }

    static void Spokes(Pen pen, float x, float y, int count, float radius)
    {
        for (var i = 0; i < count; i++)
        {
            var half = i % 3 == 1 ? 0.07f : 0.13f;
            var (fromY, fromX) = MathF.SinCos(i * MathF.Tau / count - half);
            var (toY, toX) = MathF.SinCos(i * MathF.Tau / count + half);
            pen.Fill(Shape(x, y, x + fromX * radius, y + fromY * radius, x + toX * radius, y + toY * radius), "FFFFFF", 0.17f);
        }
    }
}
