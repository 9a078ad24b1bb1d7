using SkiaSharp;

namespace Velto.Content;

using static Ink;
using Face = CharacterDefine.Face;

/// <summary>Paints both eyes of one expression with their brows; each is drawn as the left one, around its middle.</summary>
sealed class EyePainter(SKCanvas canvas, Look look, Face face)
{
    /// <summary>Pixels from the middle of the cell to the middle of an eye, and from the cell's top.</summary>
    public const float ASIDE = 97, DOWN = 114;

    static readonly SKColor Flush = Of(0xFF5468), Water = Of(0x8FDCFF);

    // How far the upper lid hangs.
    float Lid => face switch { Face.ANGRY => 20 + look.Lid / 4, Face.SAD => 14 + look.Lid / 3, Face.SHY => 17 + look.Lid / 3, Face.SPL => look.Lid / 4 - 6, _ => look.Lid };
    SKMatrix Slant => SKMatrix.CreateSkew(0, face switch { Face.ANGRY => -0.34f, Face.SAD => 0.30f, _ => 0 });

    /// <summary>Where the eyes lie in the face's picture, for the shader that turns them to the viewer: aside, height, their radius and how far they can turn.</summary>
    public static Vector4 Gaze(Look look) => new Vector4(ASIDE, FacePainter.SIZE - DOWN, 60 * look.EyeSize, 14 * look.EyeSize) / FacePainter.SIZE;

    public void Paint()
    {
        if (face == Face.SHY) canvas.Glow(Flush.WithAlpha(60), 0, 54, 110, 30);
        foreach (var side in (int[])[1, -1])
        {
            canvas.Save();
            canvas.Translate(side * ASIDE, 0);
            canvas.Scale(side, 1);
            if (face == Face.SHY) Blush();
            canvas.Scale(1.06f * look.EyeSize, (look.Woman ? 1.12f : 1.03f) * look.EyeSize);
            Brow();
            canvas.Scale(1, look.IsOld ? 0.8f : 1);
            canvas.RotateDegrees(-look.EyeTilt);
            Eye(side);
            canvas.Restore();
        }
    }

    void Eye(int side)
    {
        if (face == Face.CLOSE_EYES) canvas.Draw(Of(look.Lash), "M-44,8 C-26,30 22,32 50,4 L60,8 C52,16 50,20 46,22 C20,44 -26,38 -44,8Z");
        else if (face == Face.SMILE) canvas.Draw(Of(look.Lash), "M-44,22 C-30,-20 26,-26 50,14 L60,10 C56,20 54,24 50,28 C24,-4 -24,0 -44,22Z");
        else
        {
            Ball(side);
            Lashes(Lid);
            if (face == Face.SAD) Tears();
        }
    }

    void Blush()
    {
        canvas.Glow(Flush.WithAlpha(160), 14, 52, 70, 37);
        canvas.Line(Of(0xE0304C), 4, "M-10,56 l-8,18 M10,58 l-8,18 M30,58 l-8,18 M50,54 l-8,18");
    }

    // They stand in the eyes and don't run: the same face serves for small sorrows.
    void Tears()
    {
        canvas.Line(Water.WithAlpha(230), 9, "M-24,42 Q6,55 36,44");
        canvas.Dot(Water, 38, 42, 9);
        canvas.Dot(SKColors.White, 36, 40, 3.6f);
    }

    // Degrees by which the outer end rises, and how far it is lowered.
    void Brow()
    {
        var (turn, down) = face switch
        {
            Face.SMILE => (-5f, 0f), Face.ANGRY => (26, 22), Face.SAD => (-24, 8), Face.SPL => (-5, -9), Face.SHY => (-11, 10), _ => (look.BrowTurn, look.Lid / 3),
        };
        canvas.Save();
        canvas.Translate(0, -76 + down);
        canvas.RotateDegrees(-turn);
        canvas.Scale(1, look.BrowWeight);
        var shape = face switch
        {
            Face.SAD or Face.ANGRY => "M-40,-5 C-14,3 18,2 44,3 C18,9 -14,13 -41,5Z",
            _ => look.Woman ? "M-36,4 C-12,-9 22,-10 46,8 C22,-1 -10,0 -35,11Z" : "M-38,2 C-12,-9 22,-12 50,6 C24,2 -10,3 -37,14Z",
        };
        // The dark edge sets it off from a fringe of its own colour.
        canvas.Line(Of(look.Lash, 170), 3, shape);
        canvas.Draw(Of(look.Brow), shape);
        canvas.Restore();
    }

    void Ball(int side)
    {
        var top = Lid;
        using var white = Path($"M-41,8 C-39,{top - 26} -18,{top - 47} 8,{top - 47} C32,{top - 47} 46,{top - 26} 47,-2 C47,24 34,44 8,47 C-18,47 -39,36 -41,8Z");
        white.Transform(Slant);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        canvas.DrawColor(SKColors.White, SKBlendMode.SrcOver);
        canvas.Save();
        // Both eyes look the same way and catch the same light, whichever way they are drawn.
        canvas.Scale(side, 1);
        canvas.Translate(face switch { Face.SHY => new(side * 3 + 17, 7), Face.SAD => new(0, 6), _ => new SKPoint(0, 1) });
        if (face is Face.ANGRY or Face.SPL) canvas.Scale(0.8f);
        Iris();
        canvas.Restore();
        canvas.Concat(Slant);
        canvas.Draw(new(48, 36, 92, 60), $"M-60,-70 L70,-70 L70,{top - 16} Q10,{top - 42} -60,{top - 10}Z");                     // the lid's shadow
        canvas.Restore();
    }

    void Iris()
    {
        const float WIDE = 31, HIGH = 43;
        using (var iris = Fade(new(0, -42), new(0, 44), (0.22f, Of(look.EyeDark)), (0.62f, Of(look.Eye)), (1, Of(look.EyeLight)))) canvas.DrawOval(0, 0, WIDE, HIGH, iris);
        using (var ring = Stroke(Of(look.EyeDark), 4)) canvas.DrawOval(0, 0, WIDE - 1, HIGH - 1, ring);
        using (var pupil = Fill(Dark(look.EyeDark, 0.3f))) canvas.DrawOval(0, 0, 14, 21, pupil);
        canvas.Draw(Of(look.EyeLight, 165), "M-22,18 Q0,50 22,18 Q0,36 -22,18Z");
        using var spark = Fill(SKColors.White);
        var y = -20 + Lid * 0.7f;
        if (face == Face.SPL) canvas.Draw(SKColors.White, $"M-11,{y - 20} q2,18 17,20 q-15,2 -17,20 q-2,-18 -17,-20 q15,-2 17,-20Z");
        else canvas.DrawOval(-14, y, 9.5f, 11.5f, spark);
        canvas.DrawOval(15, 19, 5, 5.5f, spark);
    }

    void Lashes(float lid)
    {
        var hasFlick = look.Woman && !look.IsOld;
        canvas.Save();
        canvas.Concat(Slant);
        canvas.Draw(Of(look.Lash), $"M-46,8 C-42,{lid - 34} -18,{lid - 55} 9,{lid - 55} C34,{lid - 55} 50,{lid - 34} 53,-11 L{(hasFlick ? "68,-19" : "58,-10")} C60,-3 55,4 47,9 C45,{lid - 18} 31,{lid - 39} 8,{lid - 40} C-16,{lid - 40} -34,{lid - 25} -46,8Z");
        if (hasFlick) canvas.Draw(Of(look.Lash), $"M40,{lid - 38} L60,{lid - 46} L50,{lid - 24}Z");
        canvas.Line(Of(look.Lash), 3.4f, "M43,24 C36,40 22,48 6,49");
        canvas.Restore();
    }
}
