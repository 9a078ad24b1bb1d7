using SkiaSharp;

namespace Velto.Content;

/// <summary>Colours and pens for painting; colours are 0xRRGGBB.</summary>
static class Ink
{
    public static SKColor Of(uint rgb, int alpha = 255) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)alpha);

    /// <summary>The same colour with less light.</summary>
    public static SKColor Dark(uint rgb, float share) =>
        new((byte)((rgb >> 16 & 255) * share), (byte)((rgb >> 8 & 255) * share), (byte)((rgb & 255) * share));

    public static SKPaint Fill(SKColor color) => new() { Color = color, IsAntialias = true };

    public static SKPaint Stroke(SKColor color, float width) =>
        new()
        {
            Color = color,
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };

    /// <summary>From one colour at the first place to the other at the second, straight on beyond.</summary>
    public static SKPaint Fade(SKPoint from, SKPoint to, params (float At, SKColor Color)[] stops) =>
        new()
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(
                from,
                to,
                [.. stops.Select(static s => s.Color)],
                [.. stops.Select(static s => s.At)],
                SKShaderTileMode.Clamp
            ),
        };

    /// <summary>A shape in the words of vector pictures: "M0,0 L10,0 Q5,9 0,0Z".</summary>
    public static SKPath Path(string shape) => SKPath.ParseSvgPathData(shape) ?? throw new FormatException($"No path: {shape}");

    public static void Draw(this SKCanvas canvas, SKColor color, string shape)
    {
        using var path = Path(shape);
        using var paint = Fill(color);
        canvas.DrawPath(path, paint);
    }

    public static void Line(this SKCanvas canvas, SKColor color, float width, string shape)
    {
        using var path = Path(shape);
        using var paint = Stroke(color, width);
        canvas.DrawPath(path, paint);
    }

    /// <summary>An oval that thins out towards its edge.</summary>
    public static void Glow(this SKCanvas canvas, SKColor color, float x, float y, float wide, float high)
    {
        using var shader = SKShader.CreateRadialGradient(
            default,
            1,
            [color, color.WithAlpha(0)],
            [0.3f, 1],
            SKShaderTileMode.Clamp,
            SKMatrix.CreateScaleTranslation(wide, high, x, y)
        );
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawOval(x, y, wide, high, paint);
    }

    public static void Bar(this SKCanvas canvas, SKColor color, float x, float y, float width, float height)
    {
        using var paint = Fill(color);
        canvas.DrawRect(x, y, width, height, paint);
    }

    public static void Dot(this SKCanvas canvas, SKColor color, float x, float y, float radius)
    {
        using var paint = Fill(color);
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A fifth of a PNG's size; what shines through stays exact.</summary>
    public static byte[] Webp(this SKBitmap picture, int quality = 90)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Webp, quality);
        return data.ToArray();
    }

    /// <summary>Cut into strips, so that the game unpacks them side by side: for pictures that fill more than the screen.</summary>
    public static byte[] WebpStrips(this SKBitmap picture, int count)
    {
        var height = picture.Height / count;
        return [.. Enumerable.Range(0, count).SelectMany(Strip)];

        byte[] Strip(int index)
        {
            using var part = new SKBitmap();
            picture.ExtractSubset(part, SKRectI.Create(0, index * height, picture.Width, height));
            return part.Webp();
        }
    }

    public static byte[] Png(this SKBitmap picture)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
