using System.Globalization;
using SkiaSharp;

namespace Velto;

/// <summary>Takes pictures at a steady pace and lays them side by side, each above its time: what moves can only be judged so.</summary>
/// <param name="file">Of the sheets, without their number and ending.</param>
/// <param name="rate">Pictures a second.</param>
sealed class Film(string file, float rate)
{
    const int ACROSS = 7,
        DOWN = 2,
        WIDTH = 216, // a face can still be read
        CAPTION = 20;

    readonly List<(SKBitmap Picture, string Caption)> _taken = [];
    TimeSpan _next;
    int _sheets;

    /// <summary>After each frame, with the time that is written below the picture.</summary>
    public void Look(Engine engine, TimeSpan now)
    {
        if (engine.Display is not { } display || now < _next)
            return;
        _next = (_next == default ? now : _next) + TimeSpan.FromSeconds(1 / rate);
        engine.Draw();
        using var picture = display.Picture();
        var size = new SKSizeI(WIDTH, WIDTH * picture.Height / picture.Width);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        _taken.Add((picture.Resize(size, smooth), now.TotalSeconds.ToString("0.00", CultureInfo.InvariantCulture)));
        if (_taken.Count == ACROSS * DOWN)
            Print();
    }

    /// <summary>Writes what has been taken since the last sheet.</summary>
    public void Print()
    {
        if (_taken.Count == 0)
            return;
        var height = _taken.Max(static one => one.Picture.Height) + CAPTION;
        using var sheet = new SKBitmap(WIDTH * Math.Min(_taken.Count, ACROSS), height * ((_taken.Count - 1) / ACROSS + 1));
        using var canvas = new SKCanvas(sheet);
        using var ink = new SKPaint { Color = SKColors.White };
        var font = FontFace.Of(TextFace.Bold).At(CAPTION * 0.8f);
        foreach (var (i, (picture, caption)) in _taken.Index())
            using (picture)
            {
                var corner = new SKPoint(i % ACROSS * WIDTH, i / ACROSS * height);
                canvas.DrawBitmap(picture, corner, SKSamplingOptions.Default);
                canvas.DrawText(caption, corner.X + 4, corner.Y + height - 5, SKTextAlign.Left, font, ink);
            }
        _taken.Clear();
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var stream = File.Create($"{file}-{++_sheets:00}.jpg");
        sheet.Encode(stream, SKEncodedImageFormat.Jpeg, 90);
    }
}
