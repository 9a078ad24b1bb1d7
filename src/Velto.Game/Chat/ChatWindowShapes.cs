using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the chat window: its balloons, and the strip to write in.</summary>
static class ChatWindowShapes
{
    const string Deep = "061821";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Sliced(
            "talk_balloon",
            24,
            static (pen, s) => pen.Fill(Cut(0, 5, s.X, s.Y, 16, 10), Deep, 0.25f).Fill(Cut(0, 0, s.X, s.Y, 16, 10), "FFFFFF > E8F4F4")
        );
        Drawings.Add("talk_thread", new(34, 120), static (pen, s) => pen.Fill(Shape(0, 0, s.X, 0, s.X / 2, s.Y), "E8F4F4"));
        Drawings.Add("talk_tail", new(24, 30), static (pen, _) => pen.Fill(Shape(24, 0, 24, 28, 0, 8), "FFFFFF"));
        Sliced(
            "chat_bar",
            12,
            static (pen, s) => pen.Fill(Box(0, 0, s.X, s.Y), "123B4A > 06171F", 0.98f).Fill(Box(0, 0, s.X, 3), "F2C562", 0.8f)
        );
        Drawings.Add(
            "chat_key",
            new(110),
            static (pen, s) =>
                pen.Edged(Vhex(s.X / 2, s.Y / 2, 50), "2E6475 > 123643", Deep, 6).Line(Vhex(s.X / 2, s.Y / 2, 48), "8FDDE0", 3)
        );
        Drawings.Add(
            "chat_stamp",
            new(64),
            static (pen, _) =>
                pen.Fill(Disc(32, 32, 27), "FFEDB5 > F2C562")
                    .Fill(Disc(23, 27, 4), Deep)
                    .Fill(Disc(41, 27, 4), Deep)
                    .Line(Trace("M19 38Q32 54 45 38"), Deep, 5, isRound: true)
        );
    }

    static void Sliced(string name, float border, Action<Pen, Vector2> draw) =>
        Drawings.Add(
            new()
            {
                Name = name,
                Size = new(border * 2 + 8),
                Border = border,
                Margin = 6,
                Draw = draw,
            }
        );
}
