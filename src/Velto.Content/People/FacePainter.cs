using SkiaSharp;

namespace Velto.Content;

using static Ink;

/// <summary>Paints all expressions of a face on one picture, in the cells that the game moves between.</summary>
/// <remarks>Eyes with brows: 408 x 204 pixels, two in a row from the top. Mouths: 170 x 104 from (0, 816). Skin: 512 x 204 from (512, 612).</remarks>
sealed class FacePainter(Look look)
{
    public const float SIZE = 1024;
    const int SHARP = 2;                                     // faces are seen from very near

    enum Mood { Normal, Smile, Angry, Sad, Special, Shy, Closed }

    public static Vector2 OnSkin(float x, float y) => new((512 + 512 * (0.5f + x)) / SIZE, (616 + 196 * y) / SIZE);

    public SKBitmap Paint()
    {
        var picture = new SKBitmap(new SKImageInfo((int)SIZE * SHARP, (int)SIZE * SHARP, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(SHARP);
        Cell(canvas, new(508, 613, 1024, 816), 0, 0, () => Skin(canvas));
        foreach (var mood in Enum.GetValues<Mood>())
        {
            var corner = new SKPoint(512 * ((int)mood % 2), 204 * ((int)mood / 2));
            Cell(canvas, SKRect.Create(corner, new(408, 204)), corner.X + 204, corner.Y + 114, () => { Eye(canvas, mood, 1); Eye(canvas, mood, -1); });
        }
        for (var i = 0; i < 8; i++)
        {
            var corner = i < 6 ? new SKPoint(170 * i, 816) : new SKPoint(170 * (i - 6), 920);
            Cell(canvas, SKRect.Create(corner, new(170, 104)), corner.X + 85, corner.Y + 52, () => { canvas.Scale(1.5f); Mouth(canvas, i); });
        }
        return picture;
    }

    static void Cell(SKCanvas canvas, SKRect area, float x, float y, Action paint)
    {
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Translate(x, y);
        paint();
        canvas.Restore();
    }

    // ---- skin

    static float X(float metres) => 512 + 512 * (0.5f + metres / 0.27f);
    static float Y(float metres) => 616 + 196 * (1 - (metres + 0.005f) / 0.285f);

    void Skin(SKCanvas canvas)
    {
        canvas.Clear(Of(look.Skin));
        foreach (var side in (float[])[1, -1])
        {
            using var blush = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(0, 0), 1, [new(255, 120, 110, (byte)(100 * look.Blush)), new(255, 120, 110, 0)], [0.2f, 1], SKShaderTileMode.Clamp),
            };
            canvas.Save();
            canvas.Translate(X(side * 0.074f), Y(0.066f));
            canvas.Scale(52, 13);
            canvas.DrawCircle(0, 0, 1, blush);
            canvas.Restore();
            for (var i = 0; look.Freckles && i < 5; i++) canvas.Dot(new(150, 84, 50, 170), X(side * (0.045f + i * 0.009f)), Y(0.062f + i % 2 * 0.008f), 2.2f);
            if (look.Age <= 0) continue;
            using var fold = Stroke(Shade(0.80f, 0.74f, 0.80f).WithAlpha((byte)(190 * look.Age)), 2.4f);
            canvas.DrawPath(Path($"M{X(side * 0.026f)},{Y(0.050f)} Q{X(side * 0.038f)},{Y(0.040f)} {X(side * 0.037f)},{Y(0.026f)}"), fold);
            canvas.DrawPath(Path($"M{X(side * 0.040f)},{Y(0.078f)} Q{X(side * 0.060f)},{Y(0.070f)} {X(side * 0.078f)},{Y(0.078f)}"), fold);
        }
        canvas.Save();
        canvas.Translate(X(-0.0015f), Y(0.0515f));
        canvas.Scale(1, 0.42f);
        canvas.Draw(new(196, 96, 86, 120), $"M-6,-2 Q2,7 9,0 Q2,3 -6,-2Z");            // the nose is little more than its shadow
        canvas.Restore();
        if (look.FringeShade <= 0) return;
        var edge = FormattableString.Invariant($"M512,612 L1024,612 L1024,{Y(look.FringeShade)}");
        for (var i = 0; i <= 12; i++)
            edge += FormattableString.Invariant($" L{1024 - i * 42.7f},{Y(look.FringeShade + (i % 2 == 0 ? 0.010f : -0.004f) + 0.012f * MathF.Abs(i - 6) / 6f)}");
        using var paint = Fill(Shade(0.80f, 0.74f, 0.88f).WithAlpha(215));
        canvas.DrawPath(Path(edge + "Z"), paint);
    }

    // The skin's colour as the figure's light would darken it.
    SKColor Shade(float red, float green, float blue)
    {
        return new(Part(16, red), Part(8, green), Part(0, blue));
        byte Part(int shift, float share) { var c = (look.Skin >> shift & 255) / 255f; return (byte)((c * 0.65f + c * c * 0.35f) * share * 255); }
    }

    // ---- eyes: drawn as the left one, around its middle

    void Eye(SKCanvas canvas, Mood mood, int side)
    {
        canvas.Save();
        canvas.Translate(side * 97, 0);
        canvas.Scale(side, 1);
        canvas.Scale(1.06f * look.EyeSize, 1.12f * (look.Woman ? 1 : 0.92f) * look.EyeSize);
        Brow(canvas, mood);
        canvas.RotateDegrees(-look.EyeTilt);
        if (mood == Mood.Shy)
            for (var i = 0; i < 3; i++) canvas.Draw(new(240, 70, 84, 220), $"M{-6 + i * 17},58 l-9,17 l6,0 l9,-17z");
        if (mood is Mood.Closed) canvas.Draw(Of(look.Lash), $"M-44,8 C-26,30 22,32 50,4 L60,8 C52,16 50,20 46,22 C20,44 -26,38 -44,8Z M40,26 l14,8 l-4,-12z");
        else if (mood is Mood.Smile) canvas.Draw(Of(look.Lash), $"M-44,22 C-30,-14 26,-20 50,14 L60,10 C56,20 54,24 50,28 C24,-2 -24,2 -44,22Z");
        else
        {
            var lid = mood switch { Mood.Angry => 20 + look.Lid / 4, Mood.Sad => 17 + look.Lid / 3, Mood.Shy => 16 + look.Lid / 3, Mood.Special => look.Lid / 2 - 3, _ => look.Lid };
            // A fringe hides the brows, so the lids must tell the mood.
            var slant = SKMatrix.CreateSkew(0, mood switch { Mood.Angry => -0.28f, Mood.Sad => 0.26f, _ => 0 });
            Ball(canvas, mood, side, lid, slant);
            canvas.Concat(slant);
            Lashes(canvas, lid);
        }
        canvas.Restore();
    }

    void Brow(SKCanvas canvas, Mood mood)
    {
        var (turn, up) = mood switch
        {
            Mood.Smile => (-4f, -5f), Mood.Angry => (17, 9), Mood.Sad => (-17, -2), Mood.Special => (9, 2), Mood.Shy => (-12, 4), _ => (look.BrowTurn, 0),
        };
        canvas.Save();
        canvas.Translate(4, -76 + up);
        canvas.RotateDegrees(-turn);
        canvas.Scale(1, look.BrowWeight);
        if (look.Woman) canvas.Draw(Of(look.Brow), $"M-36,5 C-12,-8 22,-9 46,8 C22,-1 -10,0 -35,11Z");
        else canvas.Draw(Of(look.Brow), $"M-38,2 C-12,-9 22,-12 50,6 C24,2 -10,3 -37,14Z");
        canvas.Restore();
    }

    void Ball(SKCanvas canvas, Mood mood, int side, float lid, SKMatrix slant)
    {
        float top = lid, inner = top + (mood == Mood.Angry ? -20 : -26), middle = mood == Mood.Shy ? 8 : 2;
        const float WIDE = 32, HIGH = 43;
        using var white = Path($"M-41,8 C-39,{inner} -18,{top - 47} 8,{top - 47} C32,{top - 47} 46,{top - 26} 47,-2 C47,24 34,44 8,47 C-18,47 -39,36 -41,8Z");
        white.Transform(slant);
        using (var paint = Fill(SKColors.White)) canvas.DrawPath(white, paint);
        canvas.Save();
        canvas.ClipPath(white, antialias: true);
        using (var iris = Fade(new(0, -42), new(0, 44), (0, Of(look.EyeDark)), (0.30f, Of(look.EyeDark)), (0.68f, Of(look.Eye)), (1, Of(look.EyeLight))))
            canvas.DrawOval(middle, 1, WIDE, HIGH, iris);
        using (var ring = Stroke(Of(look.EyeDark), 4.5f)) canvas.DrawOval(middle, 1, WIDE - 1, HIGH - 1, ring);
        using (var pupil = Fill(Dark(look.EyeDark, 0.38f))) canvas.DrawOval(middle, -2, 12.5f, 20, pupil);
        canvas.Draw(Of(look.EyeLight, 165), $"M{middle - 23},16 Q{middle},50 {middle + 23},16 Q{middle},34 {middle - 23},16Z");
        canvas.Draw(Of(look.EyeLight, 90), $"M{middle - 25},4 Q{middle - 20},20 {middle - 10},28 Q{middle - 16},14 {middle - 25},4Z M{middle + 25},4 Q{middle + 20},20 {middle + 10},28 Q{middle + 16},14 {middle + 25},4Z");
        canvas.Draw(new(48, 36, 92, 84), $"M-60,-70 L70,-70 L70,{top - 12} Q10,{top - 36} -60,{top - 6}Z");                     // the lid's shadow
        canvas.Restore();

        // Both eyes catch the same light, whichever way they are drawn.
        canvas.Save();
        canvas.Scale(side, 1);
        var at = side * middle;
        using var spark = Fill(SKColors.White);
        canvas.Save();
        canvas.RotateDegrees(-14, at - 11, -17);
        canvas.DrawOval(at - 11, -17 + MathF.Max(0, lid * 0.6f), 11, 14.5f, spark);
        canvas.Restore();
        canvas.DrawOval(at + 14, 21, 6, 7, spark);
        canvas.DrawOval(at + 4, 30, 2.6f, 3, spark);
        canvas.Restore();
    }

    void Lashes(SKCanvas canvas, float lid)
    {
        if (look.Woman)
        {
            canvas.Draw(Of(look.Lash), $"M-46,8 C-42,{lid - 34} -18,{lid - 56} 9,{lid - 56} C34,{lid - 56} 50,{lid - 34} 53,-11 L66,-17 C61,-4 56,4 47,9 C45,{lid - 18} 31,{lid - 39} 8,{lid - 40} C-16,{lid - 40} -34,{lid - 25} -46,8Z");
            canvas.Draw(Of(look.Lash), $"M50,-14 L71,-32 L56,-6Z M43,{lid - 30} L58,{lid - 50} L50,{lid - 24}Z");
        }
        else canvas.Draw(Of(look.Lash), $"M-46,8 C-42,{lid - 34} -18,{lid - 55} 9,{lid - 55} C34,{lid - 55} 50,{lid - 34} 53,-11 L58,-10 C56,-2 53,4 47,9 C45,{lid - 18} 31,{lid - 39} 8,{lid - 40} C-16,{lid - 40} -34,{lid - 25} -46,8Z");
        using var under = Stroke(Of(look.Lash), 3.4f);
        canvas.DrawPath(Path($"M43,24 C36,40 22,48 6,49"), under);
        using var crease = Stroke(Of(look.Lash, 120), 2.2f);
        canvas.DrawPath(Path($"M-26,{lid - 59} C-6,{lid - 70} 26,{lid - 67} 46,{lid - 47}"), crease);
    }

    // ---- mouths: the six moods, then wide and half open for speech

    void Mouth(SKCanvas canvas, int which)
    {
        const string TONGUE = "M-30,30 Q0,-2 30,30Z";
        var line = Shade(0.5f, 0.24f, 0.27f);                // one colour for all would vanish on dark skin
        switch (which)
        {
            case 0 when look.Lips.EndsWith('Z'): Open(look.Lips, TONGUE); break;
            case 0: Line(look.Lips); break;
            case 1: Open("M-32,-14 Q0,-6 32,-14 Q26,24 0,25 Q-26,24 -32,-14Z", TONGUE); break;
            case 2: Open("M-26,14 Q-18,-14 0,-12 Q18,-14 26,14 Q0,6 -26,14Z", "M-30,30 Q0,4 30,30Z"); break;
            case 3: Line("M-19,6 Q0,-8 19,6"); break;
            case 4: Open("M-26,-10 Q4,-4 28,-16 Q26,16 4,17 Q-18,15 -26,-10Z", TONGUE); break;
            case 5: Line("M-18,0 Q-9,-7 0,0 Q9,7 18,0"); break;
            case 6: Open("M-22,-12 Q0,-18 22,-12 Q24,22 0,24 Q-24,22 -22,-12Z", "M-30,34 Q0,0 30,34Z"); break;
            default: Open("M-18,-5 Q0,-10 18,-5 Q14,11 0,11 Q-14,11 -18,-5Z", "M-30,24 Q0,2 30,24Z"); break;
        }

        void Line(string shape)
        {
            using var lips = Stroke(line, 5);
            canvas.DrawPath(Path(shape), lips);
        }

        void Open(string shape, string tongue)
        {
            using var opening = Path(shape);
            using (var dark = Fill(new(150, 44, 52))) canvas.DrawPath(opening, dark);
            canvas.Save();
            canvas.ClipPath(opening, antialias: true);
            using (var pink = Fill(new(246, 134, 126))) canvas.DrawPath(Path(tongue), pink);
            canvas.Restore();
            using var lips = Stroke(line, 4);
            canvas.DrawPath(opening, lips);
        }
    }
}
