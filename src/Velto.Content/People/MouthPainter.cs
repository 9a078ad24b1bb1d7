/*
 * Paints either a closed mouth, a line with light under it, or an open one with throat, tongue and
 * teeth. Paint picks the shape; Closed and Open both start with Outline. The scale and the clip
 * remain on the canvas after Paint returns, so whoever paints on must restore it.
 */
using SkiaSharp;

namespace Velto.Content;

using static Ink;
using Mouth = CharacterDefine.Mouth;

/// <summary>Paints a mouth around the canvas's origin; its cell has room for 42 to each side and 25 up and down.</summary>
sealed class MouthPainter(SKCanvas canvas, Look look)
{
    static readonly SKColor Throat = Of(0x7E2030), Tongue = Of(0xF6867E), Teeth = Of(0xFFFDF8);

    public void Paint(Mouth mouth)
    {
        canvas.Scale(look.IsBearded ? 1.6f : 1.9f);
        switch (mouth)
        {
            // A lip shape that ends in Z is a closed path and can be filled. Teeth of -30 give a
            // bar of height 0, so none show.
            case Mouth.NORMAL when look.Lips.EndsWith('Z'): Open(look.Lips, teeth: -30); break;
            case Mouth.NORMAL: Closed(look.Lips); break;
            case Mouth.SMILE: Open("M-32,-15 Q0,-9 32,-15 Q26,20 0,21 Q-26,20 -32,-15Z", teeth: -5); break;
            case Mouth.ANGRY: Open("M-30,14 Q-28,-13 -14,-13 L14,-13 Q28,-13 30,14 Q0,7 -30,14Z", teeth: -3); break;
            case Mouth.SAD: Closed("M-22,9 Q0,-15 22,9"); break;
            case Mouth.SPL: Open("M0,-15 C17,-15 18,17 0,17 C-18,17 -17,-15 0,-15Z", teeth: -30); break;
            case Mouth.SHY: Closed("M-21,1 Q-16,-7 -10,0 Q-5,6 0,0 Q5,-6 10,0 Q16,7 21,-1"); break;
            case Mouth.LIP2: Open("M-19,-11 Q0,-16 19,-11 Q19,16 0,18 Q-19,16 -19,-11Z", teeth: -8); break;
            case Mouth.LIP1: Open("M-17,-5 Q0,-8 17,-5 Q12,7 0,7 Q-12,7 -17,-5Z", teeth: -3); break;
        }
    }

    void Closed(string shape)
    {
        Outline(shape, 4.8f);
        // The light on the lower lip: on dark skin the line alone would vanish.
        using var line = Path(shape);
        canvas.Glow(Of(0xFFC4B4, 180), 0, line.TightBounds.Bottom + 7, 14, 4.5f);
    }

    /// <param name="teeth">How far down they reach.</param>
    void Open(string shape, float teeth)
    {
        // Drawn before the clip, and the throat then covers the inner half of the line: of 5.5
        // about 2.75 stays visible.
        Outline(shape, 5.5f);
        using var opening = Path(shape);
        canvas.ClipPath(opening, antialias: true);
        canvas.DrawColor(Throat, SKBlendMode.SrcOver);
        // For the smile, 36 high with its bottom at 21, the centre is at 29 and the radius 19, so
        // the tongue rises to 10.
        canvas.Dot(Tongue, 0, opening.TightBounds.Bottom + 8, 10 + opening.TightBounds.Height / 4);
        canvas.Bar(Teeth, -40, -30, 80, 30 + teeth);
    }

    void Outline(string shape, float width)
    {
        if (look.IsBearded) canvas.Line(FacePainter.Shade(look, 0.12f), 18, shape);
        canvas.Line(FacePainter.Shade(look, 1), width, shape);
    }
}
