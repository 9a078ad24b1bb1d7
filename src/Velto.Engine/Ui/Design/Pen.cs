using SkiaSharp;

namespace Velto;

/// <summary>Draws the sprites of the design system. Pixels from the upper left corner, y down.</summary>
public sealed class Pen(SKCanvas canvas)
{
    public SKCanvas Canvas => canvas;

    public Pen Fill(SKPath shape, Ink ink, float alpha = 1)
    {
        using var paint = Paint(shape, ink, alpha);
        canvas.DrawPath(shape, paint);
        return this;
    }

    public Pen Line(SKPath shape, Ink ink, float width, float alpha = 1, bool isRound = false)
    {
        using var paint = Paint(shape, ink, alpha);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        if (isRound)
        {
            paint.StrokeJoin = SKStrokeJoin.Round;
            paint.StrokeCap = SKStrokeCap.Round;
        }
        canvas.DrawPath(shape, paint);
        return this;
    }

    /// <summary>Filled, with a line around it that lies behind the filling.</summary>
    public Pen Edged(SKPath shape, Ink ink, Ink edge, float width) => Line(shape, edge, width, isRound: true).Fill(shape, ink);

    /// <summary>The shape as a soft cloud.</summary>
    public Pen Glow(SKPath shape, Ink ink, float spread, float alpha = 1)
    {
        using var paint = Paint(shape, ink, alpha);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, spread);
        paint.MaskFilter = blur;
        canvas.DrawPath(shape, paint);
        return this;
    }

    /// <summary>Only what lies inside the shape is drawn.</summary>
    public Pen Inside(SKPath shape, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        draw();
        canvas.Restore();
        return this;
    }

    /// <summary>One of <see cref="Icons"/>, in a square of that size.</summary>
    public Pen Icon(string name, float x, float y, float size, Ink ink, Ink? edge = null, float edgeWidth = 0)
    {
        using var shape = Icons.Shape(name);
        shape.Transform(SKMatrix.CreateScaleTranslation(size / Icons.Grid, size / Icons.Grid, x, y));
        return edge is null || edgeWidth <= 0 ? Fill(shape, ink) : Edged(shape, ink, edge, edgeWidth * size / Icons.Grid);
    }

    /// <summary>Letters that belong to a picture, by their baseline; <paramref name="anchor"/> 0 begins at x, 1 ends there.</summary>
    public Pen Text(
        string text,
        float x,
        float baseline,
        float size,
        TextFace face,
        Ink ink,
        Ink? edge = null,
        float edgeWidth = 0,
        float anchor = 0,
        float gap = 0
    ) => Text(FontFace.Of(face), text, x, baseline, size, ink, edge, edgeWidth, anchor, gap);

    /// <summary>The same in the face of the title.</summary>
    public Pen Logo(
        string text,
        float x,
        float baseline,
        float size,
        Ink ink,
        Ink? edge = null,
        float edgeWidth = 0,
        float anchor = 0,
        float gap = 0
    ) => Text(FontFace.Logo, text, x, baseline, size, ink, edge, edgeWidth, anchor, gap);

    Pen Text(FontFace face, string text, float x, float baseline, float size, Ink ink, Ink? edge, float edgeWidth, float anchor, float gap)
    {
        using var shape = face.Shape(text, size, gap);
        shape.Transform(SKMatrix.CreateTranslation(x - shape.TightBounds.Right * anchor, baseline));
        return edge is null ? Fill(shape, ink) : Edged(shape, ink, edge, edgeWidth);
    }

    static SKPaint Paint(SKPath shape, Ink ink, float alpha)
    {
        var paint = new SKPaint { IsAntialias = true };
        if (!ink.IsPlain)
            paint.Shader = ink.Shader(shape.TightBounds);
        var colour = ink.IsPlain ? Ink.Of(ink.Stops[0].Color) : SKColors.White;
        paint.Color = colour.WithAlpha((byte)MathF.Round(colour.Alpha * alpha));
        return paint;
    }
}
