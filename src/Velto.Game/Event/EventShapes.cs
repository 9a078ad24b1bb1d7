using System.Runtime.CompilerServices;
using static Velto.Outline;

namespace Velto;

/// <summary>The sprites of the event pages.</summary>
static class EventShapes
{
    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Drawings.Add(
            "event_bar",
            new(1080, 300),
            0,
            static (pen, s) =>
                pen.Fill(Box(0, 0, s.X, s.Y), ((Ink)"5A3A86/.95 > 2A1F58/.9@.6 > 2A1F58/.55").Across)
                    .Fill(Box(0, 0, s.X, 3), "D9A8FF", 0.7f)
                    .Fill(Box(0, s.Y - 3, s.X, 3), "D9A8FF", 0.7f)
        );
        Drawings.Add(
            "event_zoom",
            new(46, 46),
            2,
            static (pen, _) => pen.Line(Disc(19, 19, 14), "FFFFFF", 5).Fill(Shape(27, 32, 32, 27, 45, 40, 40, 45), "FFFFFF")
        );
    }
}
