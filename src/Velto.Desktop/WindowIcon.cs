using SkiaSharp;

namespace Velto.Desktop;

/// <summary>The Tide Crown on a drop of the sea, for title bars and task bars.</summary>
static class WindowIcon
{
    const int Side = 128;

    public static SKBitmap Draw()
    {
        var icon = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
        Fill("M64,2 L120,33 V95 L64,126 L8,95 V33Z", 0xFFFFE08A, 0xFFD98A1E);
        Fill("M64,10 L113,37 V91 L64,118 L15,91 V37Z", 0xFF2F8C9A, 0xFF0C2733);
        Fill("M33,78 L27,40 L48,58 L64,28 L80,58 L101,40 L95,78Z", 0xFFFFF2B0, 0xFFF5A623);
        Fill("M33,85 Q48,79 64,85 T95,85 V93 Q80,99 64,93 T33,93Z", 0xFFB8F4FF, 0xFF3CC8F0);
        surface.ReadPixels(icon.Info, icon.GetPixels(), icon.RowBytes, 0, 0);
        return icon;

        void Fill(string outline, SKColor top, SKColor bottom)
        {
            using var path = SKPath.ParseSvgPathData(outline);
            using var shader = SKShader.CreateLinearGradient(
                new(0, path.Bounds.Top),
                new(0, path.Bounds.Bottom),
                [top, bottom],
                SKShaderTileMode.Clamp
            );
            using var paint = new SKPaint { IsAntialias = true, Shader = shader };
            surface.Canvas.DrawPath(path, paint);
        }
    }
}
