using System.Runtime.CompilerServices;
using static Velto.HudShapes;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the battle's chat: its button, which answers the guard's wedge on the other side, and its panel.</summary>
static class ChatShapes
{
    const string Tab = "M-4 0H110L200 54V120H-4Z",
        Panel = "M-4 0H726L756 30V202L726 232H-4Z";

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Drawings.Add(
            "hud_chat",
            new(200, 120),
            margin: 6,
            static (pen, _) =>
                pen.Edged(Trace(Tab), "2E6475 > 123643", Deep, 9)
                    .Line(Trace(Tab), "8FDDE0", 3, isRound: true)
                    .Icon("chat", 52, 16, 60, "FFFFFF > BFE6E6", Deep, 1.6f)
                    .Text("CHAT", 82, 107, 28, TextFace.Black, "FFFFFF", Deep, 6, anchor: 0.5f, gap: 2)
        );
        Drawings.Add(
            "hud_chat_panel",
            new(756, 232),
            margin: 6,
            static (pen, _) => pen.Edged(Trace(Panel), "17485A > 0A2531", Deep, 9).Line(Trace(Panel), "8FDDE0", 3, isRound: true)
        );
        Drawings.Add(
            "hud_chat_phrase",
            new(236, 100),
            margin: 3,
            static (pen, s) => pen.Fill(Oct(0, 0, s.X, s.Y, 14), "3A7F94 > 1C4E60").Line(Oct(0, 0, s.X, s.Y, 14), "8FDDE0", 2, 0.7f)
        );
    }
}
