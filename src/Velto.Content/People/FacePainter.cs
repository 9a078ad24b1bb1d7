using SkiaSharp;

namespace Velto.Content;

using static Ink;
using Face = CharacterDefine.Face;

/// <summary>Paints all expressions of a face on one picture, in the cells that the game moves between.</summary>
/// <remarks>Eyes with brows: 408 x 204 pixels, two in a row from the top. Mouths: 170 x 104 from (0, 816). Skin: 512 x 204 from (512, 612).</remarks>
/// <param name="detail">By which the picture is larger than <see cref="SIZE"/>.</param>
sealed class FacePainter(Look look, int detail)
{
    public const float SIZE = 1024;

    public static Vector2 OnSkin(float x, float y) => new((512 + 512 * (0.5f + x)) / SIZE, (616 + 196 * y) / SIZE);

    /// <summary>The skin where its own shadow or a fold darkens it; 1 is the deepest.</summary>
    public static SKColor Shade(Look look, float depth, int alpha = 255)
    {
        return new(Part(16, 0.58f), Part(8, 0.82f), Part(0, 0.80f), (byte)alpha);
        byte Part(int shift, float loss) => (byte)((look.Skin >> shift & 255) * (1 - loss * depth));
    }

    public SKBitmap Paint()
    {
        var picture = new SKBitmap(new SKImageInfo((int)SIZE * detail, (int)SIZE * detail, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(detail);
        Cell(canvas, new(508, 613, 1024, 816), 768, 808.6f, () => Skin(canvas));
        foreach (var face in Enum.GetValues<Face>())
        {
            var corner = new SKPoint(512 * ((int)face % 2), 204 * ((int)face / 2));
            Cell(canvas, SKRect.Create(corner, new(408, 204)), corner.X + 204, corner.Y + EyePainter.DOWN, new EyePainter(canvas, look, face).Paint);
        }
        foreach (var mouth in Enum.GetValues<CharacterDefine.Mouth>())
        {
            var corner = new SKPoint(170 * ((int)mouth % 6), 816 + 104 * ((int)mouth / 6));
            Cell(canvas, SKRect.Create(corner, new(170, 104)), corner.X + 85, corner.Y + 52, () => new MouthPainter(canvas, look).Paint(mouth));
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

    // In millimetres from the chin, upwards.
    void Skin(SKCanvas canvas)
    {
        canvas.Clear(Of(look.Skin));
        canvas.DrawColor(Of(0xFFF0E6, 36), SKBlendMode.Screen);             // makes up for what the light takes even where it falls
        canvas.Scale(512 / 270f, -196 / 285f);
        for (var side = 0; side < 2; side++)
        {
            canvas.Scale(-1, 1);
            canvas.Glow(new(255, 116, 108, (byte)(90 * look.Blush)), 76, 64, 27, 17);
            for (var i = 0; look.Freckles && i < 5; i++) canvas.Dot(new(160, 88, 50, 190), 45 + i * 9, 62 + i % 2 * 8, 1.7f);
            Folds(canvas);
        }
        if (look.Woman && !look.IsOld) canvas.Line(Shade(look, 0.42f), 2.2f, "M-2.5,60 Q0,57 3,59");
        else canvas.Line(Shade(look, 0.5f), 2.2f, look.IsOld ? "M-10,65 Q-12,59 -6,59 Q0,55 6,59 Q12,59 10,65" : "M2,72 L6,61 Q3,57 -3,59");
        if (look.FringeShade > 0) FringeShadow(canvas, look.FringeShade * 1000);
    }

    void Folds(SKCanvas canvas)
    {
        if (look.Age < 0.5f) return;
        var fold = Shade(look, 0.45f, (int)(230 * look.Age));
        canvas.Line(fold, 1.9f, "M40,82 Q58,73 78,83 M18,62 Q37,52 38,30");
        if (!look.IsOld) return;
        canvas.Line(fold, 1.7f, "M88,108 L103,115 M89,102 L104,101 M87,96 L100,88 M48,72 Q62,67 74,73");
        canvas.Line(fold, 1.7f, "M0,186 Q20,190 42,183 M0,173 Q14,176 27,173 M0,7 L9,9");
    }

    void FringeShadow(SKCanvas canvas, float height)
    {
        var teeth = Enumerable.Range(-6, 13).Select(i => $"{i * 22.5f},{height + (i % 2 == 0 ? 10 : -2) + 2 * Math.Abs(i)}");
        canvas.Draw(Shade(look, 0.17f), $"M135,290 L-135,290 {string.Join(' ', teeth)}Z");
    }
}
