using SkiaSharp;

namespace Velto.Content;

/// <summary>A picture that is taken once and printed in several sizes.</summary>
sealed class Negative(Func<SKBitmap> take)
{
    readonly Lazy<byte[]> _picture = new(() =>
    {
        using var taken = take();
        return taken.Webp(94);
    });

    public byte[] Print(string id, int size) => Print(id, size, size);

    /// <param name="of">The part that matters, in shares of the whole; of that, as much around its middle as has the print's shape.</param>
    public byte[] Print(string id, int width, int height, SKRect? of = null)
    {
        using var picture = SKBitmap.Decode(_picture.Value);
        if (of is null && (picture.Width, picture.Height) == (width, height))
            return new BundleWriter().Texture(id, _picture.Value).ToArray();
        var from = of is { } share
            ? SKRect.Create(
                share.Left * picture.Width,
                share.Top * picture.Height,
                share.Width * picture.Width,
                share.Height * picture.Height
            )
            : SKRect.Create(picture.Width, picture.Height);
        var scale = MathF.Min(from.Width / width, from.Height / height);
        var part = SKRect.Create(from.MidX - width * scale / 2, from.MidY - height * scale / 2, width * scale, height * scale);
        using var print = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, picture.AlphaType));
        using (var canvas = new SKCanvas(print))
        using (var image = SKImage.FromBitmap(picture))
            canvas.DrawImage(image, part, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return new BundleWriter().Texture(id, print.Webp()).ToArray();
    }
}
