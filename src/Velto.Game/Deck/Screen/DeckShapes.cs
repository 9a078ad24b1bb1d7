using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the deck screen: the hall in which the party stands, its plates and numbers, and the marks of the slots.</summary>
static class DeckShapes
{
    const string Deep = "061821",
        Gold = "FFEDB5 > F2C562";
    const int Chairs = 4;
    static readonly string[] Positions = ["ATTACK", "DEFENCE", "ACCESSORY", "COMPANION"];

    public static Sprite? SlotNumber(int slot) => Drawings.FindOrNone($"deck_slot_{slot}");

    public static Sprite? BareNumber(int slot) => Drawings.FindOrNone($"deck_number_{slot}");

    public static Sprite? PositionTitle(int slot) => Drawings.FindOrNone($"deck_position_{slot}");

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        for (var slot = 0; slot < Chairs; slot++)
        {
            var number = $"{slot + 1}";
            var position = Positions[slot];
            Drawings.Add($"deck_slot_{slot}", new(56, 56), (pen, _) => Number(pen, number));
            Drawings.Add(
                $"deck_number_{slot}",
                new(52, 52),
                (pen, _) => pen.Text(number, 25, 37, 30, TextFace.Black, "FFFFFF", anchor: 0.5f)
            );
            Drawings.Add($"deck_position_{slot}", new(180, 40), (pen, size) => Title(pen, size, position));
        }
        Drawings.Add("deck_hall", new(1080, 1920), 0, static (pen, _) => Hall(pen));
        Drawings.Add("deck_number_back", new(52, 52), static (pen, _) => pen.Fill(Vhex(26, 26, 25), "FFFFFF"));
        Drawings.Add(
            "deck_remove",
            new(164, 52),
            static (pen, size) => pen.Edged(Hex(3, 3, size.X - 6, size.Y - 6), "F57A66 > C92B38", "FFD0C2", 5)
        );
        Drawings.Add("deck_plate", new(220, 76), 18, Plate);
        Drawings.Add("deck_empty", new(190, 380), Nobody);
        Drawings.Add("deck_leader", new(288, 64), Leader);
        Drawings.Add("deck_specialty", new(48, 48), static (pen, _) => pen.Icon("star", 2, 2, 44, "FFE278 > F09628", Deep, 3));
        Drawings.Add("deck_set_frame", new(108, 108), 6, static (pen, size) => pen.Line(Cut(0, 0, size.X, size.Y, 16), "FFC000", 7));
        Drawings.Add("deck_attack_physical", new(108, 108), static (pen, size) => PlainAttack(pen, size, "sword"));
        Drawings.Add("deck_attack_magic", new(108, 108), static (pen, size) => PlainAttack(pen, size, "magic"));
    }

    static void Number(Pen pen, string number) =>
        pen.Edged(Vhex(28, 28, 25), "2E6475 > 123643", "8FDDE0", 5).Text(number, 27, 39, 30, TextFace.Black, "FFFFFF", anchor: 0.5f);

    static void Title(Pen pen, Vector2 size, string position) =>
        pen.Edged(Hex(2, 2, size.X - 4, size.Y - 4), "1A4A5A > 061821", "F2C562", 4)
            .Text(position, size.X / 2, 29, 24, TextFace.Heavy, Gold, anchor: 0.5f);

    static void PlainAttack(Pen pen, Vector2 size, string icon) =>
        pen.Fill(Cut(2, 2, size.X - 4, size.Y - 4, 14), "3C6472 > 12303C").Icon(icon, 24, 24, 60, "CFE3E6");

    static void Leader(Pen pen, Vector2 size) =>
        pen.Edged(Hex(3, 3, size.X - 6, size.Y - 6), "5A4322 > 2A1E0C", Gold, 6)
            .Edged(Shape(46, 45, 42, 20, 54, 30, 63, 16, 72, 30, 84, 20, 80, 45), Gold, Deep, 3)
            .Text("LEADER", 170, 44, 34, TextFace.Black, Gold, Deep, 5, 0.5f);

    // White, so that it can be coloured.
    static void Plate(Pen pen, Vector2 size)
    {
        var rim = Hex(4, 4, size.X - 8, size.Y - 8, 52);
        pen.Glow(rim, "FFFFFF", 8, 0.55f)
            .Fill(rim, "FFFFFF", 0.2f)
            .Line(rim, "FFFFFF", 5)
            .Line(Hex(26, 15, size.X - 52, size.Y - 30, 38), "FFFFFF", 2, 0.6f);
    }

    static void Nobody(Pen pen, Vector2 size)
    {
        var figure = Trace("M95 30a50 50 0 1 0 .1 0ZM62 146h66q34 2 38 40l8 92h-30l-6 96H52l-6-96H16l8-92q4-38 38-40Z");
        pen.Fill(figure, "061821/.5 > 061821/.2")
            .Line(figure, "9FE6E4/.7 > 9FE6E4/.2", 3)
            .Edged(Vhex(size.X / 2, 236, 38), "FFC04D > F2701A", "FFE9B0", 6)
            .Icon("plus", size.X / 2 - 22, 214, 44, "FFFFFF");
    }

    // A gallery open to the sky, its floor ending where the panel begins.
    static void Hall(Pen pen)
    {
        const float horizon = 640;
        pen.Fill(Box(0, 0, 1080, horizon), "0E4457 > 2C8FA6@.45 > BFEBEA");
        foreach (
            var (x, y, width) in (ReadOnlySpan<(float, float, float)>)[(-60, 520, 420), (620, 470, 380), (330, 380, 260), (820, 570, 360)]
        )
            pen.Fill(Pill(x, y, width, 64), "FFFFFF", 0.3f).Fill(Pill(x + width / 4, y - 34, width / 2, 68), "FFFFFF", 0.2f);
        foreach (var (x, y, width) in (ReadOnlySpan<(float, float, float)>)[(150, 470, 130), (790, 400, 100), (500, 540, 80)])
            Isle(pen, x, y, width / 100);
        var wall = Trace($"M-9 -9H1089V{horizon}H-9Z" + string.Concat(Enumerable.Range(0, 3).Select(static i => Window(30 + i * 350))));
        pen.Fill(wall, "0A2531 > 17485A").Line(wall, "F2C562", 4, 0.5f);
        pen.Fill(Box(0, horizon, 1080, 1920 - horizon), "2F7486 > 17414F@.17 > 0A2531@.4 > 061821");
        for (var i = -5; i <= 5; i++)
            pen.Line(Line(false, 540 + i * 150, horizon, 540 + i * 330, 960), "9FE6E4/.3 > 9FE6E4/0", 2);
        foreach (var y in (ReadOnlySpan<float>)[668, 712, 780, 876])
            pen.Line(Line(false, 0, y, 1080, y), "9FE6E4", 2, 0.12f);

        static string Window(int left) => $"M{left} 596V330l70-90h180l70 90V596Z";
    }

    static void Isle(Pen pen, float x, float y, float scale)
    {
        pen.Canvas.Save();
        pen.Canvas.Translate(x, y);
        pen.Canvas.Scale(scale);
        pen.Fill(Trace("M0 0h100l-9 20-12 6-8 22-11-8-12 30-12-32-9 5-10-24-9-3Z"), "4F8794 > 7FC3CC")
            .Fill(Trace("M-3 3q4-12 26-12l9-22 8 20 10-3 10-32 11 34q28 2 32 15Z"), "5FB8A4");
        pen.Canvas.Restore();
    }
}
