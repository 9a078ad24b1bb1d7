using SkiaSharp;

namespace Velto.Content;

/// <summary>A picture that is put together from others: a place behind, light, people before it, and words.</summary>
/// <remarks>Its steps are only noted at first, so that it knows what it needs before anything is drawn.</remarks>
sealed class Poster(string id, int width, int height)
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear), Enlarged = new(SKCubicResampler.CatmullRom);
    static readonly SKColor Night = Ink.Of(0x061821);

    readonly List<Action<SKCanvas>> _steps = [];
    readonly List<string> _needs = [];

    public ContentItem Item => new(id, ["Posters", "Pictures"], Print) { IsPicture = true, Needs = [.. _needs.Distinct()] };

    public Poster Then(Action<SKCanvas> step)
    {
        _steps.Add(step);
        return this;
    }

    /// <summary>Another picture, with its middle at a place.</summary>
    public Poster Put(string path, float x, float y, float wide, Func<SKImageFilter>? filter = null, float turn = 0)
    {
        _needs.Add(path);
        return Then(canvas =>
        {
            using var pixels = ContentStore.Read(path).Get<Texture>()!.Pixels!;
            using var image = SKImage.FromBitmap(pixels);
            using var change = filter?.Invoke();
            using var paint = new SKPaint { ImageFilter = change };
            var high = wide * image.Height / image.Width;
            canvas.SaveLayer(paint);
            canvas.RotateDegrees(turn, x, y);
            canvas.DrawImage(image, SKRect.Create(x - wide / 2, y - high / 2, wide, high), wide > image.Width ? Enlarged : Smooth);
            if (path.EndsWith("_body_half", StringComparison.Ordinal))
            {
                // Large weapons reach beyond a portrait's sides.
                using var sides = Ink.Fade(new(x - wide / 2, 0), new(x + wide / 2, 0), (0, SKColors.Transparent), (0.09f, SKColors.White), (0.91f, SKColors.White), (1, SKColors.Transparent));
                sides.BlendMode = SKBlendMode.DstIn;
                canvas.DrawPaint(sides);
            }
            canvas.Restore();
        });
    }

    /// <summary>A place all over it, out of focus by that many pixels.</summary>
    public Poster Before(string stage, float blur)
    {
        var wide = MathF.Max(width, height * Screen.Size.X / Screen.Size.Y) + blur * 6;
        return Put(Views.Of(stage), width / 2f, height / 2f, wide, blur > 0 ? () => SKImageFilter.CreateBlur(blur, blur) : null);
    }

    /// <summary>Somebody or something with a light rim, which lifts it off any ground.</summary>
    public Poster Figure(string path, float x, float y, float wide, uint glow, float turn = 0) =>
        Put(path, x, y, wide, () => SKImageFilter.CreateDropShadow(0, 0, wide * 0.02f, wide * 0.02f, Ink.Of(glow), SKImageFilter.CreateDropShadow(0, 0, 2, 2, SKColors.White)), turn);

    /// <summary>Colour that thins out along a line, given in shares of the whole.</summary>
    public Poster Wash(uint color, SKPoint from, SKPoint to, int thick = 235, int thin = 0) => Then(canvas =>
    {
        using var paint = Ink.Fade(new(from.X * width, from.Y * height), new(to.X * width, to.Y * height), (0, Ink.Of(color, thick)), (1, Ink.Of(color, thin)));
        canvas.DrawPaint(paint);
    });

    /// <summary>The lower edge thins out, so that it lies on any ground.</summary>
    public Poster FadeOut(float from) => Then(canvas =>
    {
        using var paint = Ink.Fade(new(0, height * from), new(0, height), (0, SKColors.White), (1, SKColors.Transparent));
        paint.BlendMode = SKBlendMode.DstIn;
        canvas.DrawPaint(paint);
    });

    public Poster Rays(float x, float y, float reach, uint color) => Then(canvas =>
    {
        const int RAYS = 14;
        using var shader = SKShader.CreateRadialGradient(new(x, y), reach, [Ink.Of(0xFFFFFF, 150), Ink.Of(color, 90), Ink.Of(color, 0)], [0, 0.35f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, BlendMode = SKBlendMode.Screen };
        canvas.DrawCircle(x, y, reach, paint);
        for (var i = 0; i < RAYS; i++) canvas.DrawArc(SKRect.Create(x - reach, y - reach, reach * 2, reach * 2), i * 360f / RAYS + 4, i % 2 == 0 ? 13 : 7, true, paint);
    });

    public Poster Sparkles(int count) => Then(canvas =>
    {
        var chance = new Chance(Noise.Seed(id));
        for (var i = 0; i < count; i++) Star(canvas, chance.Next() * width, chance.Next() * height, chance.Between(4, 17), Ink.Of(0xFFF6D8, (int)chance.Between(110, 255)));
    });

    public static void Star(SKCanvas canvas, float x, float y, float r, SKColor color) => canvas.Draw(color, $"M{x},{y - r} Q{x},{y} {x + r},{y} Q{x},{y} {x},{y + r} Q{x},{y} {x - r},{y} Q{x},{y} {x},{y - r}Z");

    /// <summary>A line of a title: gilded letters in a dark and a light outline, smaller when they would not fit.</summary>
    public Poster Words(string text, float x, float y, float size, uint color, bool isLoud = false, float turn = 0) => Then(canvas =>
    {
        using var path = (isLoud ? FontFace.Of(TextFace.Black) : FontFace.Logo).Shape(text, size, 0);
        var bounds = path.TightBounds;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        canvas.Scale(MathF.Min(1, (2 * MathF.Min(x, width - x) - size * 0.5f) / bounds.Width));
        canvas.Translate(-bounds.MidX, -bounds.MidY);
        using SKPaint rim = Ink.Stroke(isLoud ? SKColors.White : Ink.Of(color), size * (isLoud ? 0.36f : 0.21f)), outline = Ink.Stroke(Night, size * (isLoud ? 0.20f : 0.15f)),
            fill = Ink.Fade(new(0, bounds.Top), new(0, bounds.Bottom), (0.1f, SKColors.White), (0.5f, Ink.Of(0xFFEDB5)), (1, Ink.Of(isLoud ? color : 0xF0B040)));
        foreach (var paint in (SKPaint[])[rim, outline, fill]) canvas.DrawPath(path, paint);
        canvas.Restore();
    });

    /// <summary>A golden line with a jewel, under a title.</summary>
    public Poster Rule(float y, float half, uint jewel) => Then(canvas =>
    {
        var x = width / 2f;
        canvas.Draw(Ink.Of(0xF2C562), $"M{x - half},{y} L{x},{y - 5} {x + half},{y} {x},{y + 5}Z");
        canvas.Draw(Ink.Of(0xFFEDB5), $"M{x - 30},{y} L{x},{y - 21} {x + 30},{y} {x},{y + 21}Z");
        canvas.Draw(Ink.Of(jewel), $"M{x - 20},{y} L{x},{y - 14} {x + 20},{y} {x},{y + 14}Z");
    });

    /// <summary>A shape in the words of vector pictures, filled from top to bottom and outlined.</summary>
    public Poster Shape(string outline, uint top, uint bottom, float line = 5, uint ink = 0x061821) => Then(canvas =>
    {
        using var path = Ink.Path(outline);
        using SKPaint edge = Ink.Stroke(Ink.Of(ink), line * 2), fill = Ink.Fade(new(0, path.Bounds.Top), new(0, path.Bounds.Bottom), (0, Ink.Of(top)), (1, Ink.Of(bottom)));
        if (line > 0) canvas.DrawPath(path, edge);
        canvas.DrawPath(path, fill);
    });

    /// <summary>All that follows stays inside a shape.</summary>
    public Poster Inside(string outline) => Then(canvas =>
    {
        using var path = Ink.Path(outline);
        canvas.ClipPath(path, antialias: true);
    });

    byte[] Print()
    {
        using var picture = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(picture))
        {
            canvas.Clear(SKColors.Transparent);
            foreach (var step in _steps) step(canvas);
        }
        return new BundleWriter().Texture(Path.GetFileName(id), picture.Webp()).ToArray();
    }
}
