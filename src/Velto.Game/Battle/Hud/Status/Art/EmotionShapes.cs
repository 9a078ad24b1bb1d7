using SkiaSharp;
using static Velto.Outline;

namespace Velto;

/// <summary>The balloon over a player's head, and what he may feel in it.</summary>
static class EmotionShapes
{
    const string Balloon = "M64 4C98 4 122 26 122 56S98 108 74 108L60 126 52 107C26 103 6 84 6 56 6 26 30 4 64 4Z",
        Note = "M9 3.5 21 1.5v14a3.6 3.2 0 1 1-2.8-3.1V6.2L11.8 7.3V18.5A3.6 3.2 0 1 1 9 15.4Z",
        Bang = "M9 1.5h6l-1 14h-4ZM9.6 17.5h4.8v5H9.6Z";

    public static void Define()
    {
        Drawings.Add("mamp_back", new(128, 128), static (pen, _) => pen.Edged(Trace(Balloon), "FFFFFF", StatusShapes.Deep, 7));
        Feeling("happy", static () => Trace(Note), "FFC04D > F2701A");
        Feeling("exclamation", static () => Trace(Bang), "F57A66 > C92B38");
        Feeling("amazed", static () => Icons.Shape("water"), "8FEBFF > 1A8FF0");
        Feeling("yearing", static () => BuffShapes.Glyph("heart"), "FFA8D0 > F0408A");
    }

    static void Feeling(string name, Func<SKPath> glyph, Ink ink) =>
        Drawings.Add(
            $"mamp_{name}",
            new(128, 128),
            1,
            (pen, _) =>
            {
                using var shape = glyph();
                shape.Transform(SKMatrix.CreateScaleTranslation(3, 3, 28, 20));
                pen.Edged(shape, ink, StatusShapes.Deep, 5);
            }
        );
}
