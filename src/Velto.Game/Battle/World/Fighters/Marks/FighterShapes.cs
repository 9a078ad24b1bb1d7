using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Velto;

/// <summary>The ring that stands in for a fighter, and the glow at the screen's edge when the player is hit.</summary>
static class FighterShapes
{
    const int DOTS = 10;

    // Layouts name these sprites before any class of the game has run.
#pragma warning disable CA2255
    [ModuleInitializer]
    internal static void Define()
#pragma warning restore CA2255
    {
        Drawings.Add("fighter_coming", new(128, 128), 2, DrawRing);
        Drawings.Add("hurt_edge", new(135, 240), 0, DrawEdge);
    }

    static void DrawRing(Pen pen, Vector2 size)
    {
        for (var i = 0; i < DOTS; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / DOTS);
            using var dot = Outline.Disc(size.X / 2 + 48 * cos, size.Y / 2 + 48 * sin, 12 - 0.8f * i);
            pen.Edged(dot, "FFFFFF > 9FE6E4", StatusShapes.Deep, 4);
        }
    }

    // White, to be coloured; the middle stays clear for the fight.
    static void DrawEdge(Pen pen, Vector2 size)
    {
        var stretch = SKMatrix.CreateScaleTranslation(size.X / 2, size.Y / 2, size.X / 2, size.Y / 2);
        SKColor[] colors = [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(70), SKColors.White];
        using var glow = SKShader.CreateRadialGradient(default, 1.3f, colors, [0.62f, 0.82f, 1], SKShaderTileMode.Clamp, stretch);
        using var paint = new SKPaint { Shader = glow };
        pen.Canvas.DrawRect(0, 0, size.X, size.Y, paint);
    }
}
