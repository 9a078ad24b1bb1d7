using SkiaSharp;

namespace Velto.Content;

/// <summary>One picture that holds all patches of a model, placed in rows from the top left.</summary>
sealed class Sheet : IDisposable
{
    readonly int _size;
    readonly SKCanvas _canvas;
    readonly Dictionary<uint, Patch> _plain = [];
    int _x,
        _y,
        _row;

    public SKBitmap Picture { get; }

    public Sheet(int size)
    {
        _size = size;
        Picture = new(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        _canvas = new(Picture);
        _canvas.Clear(SKColors.Transparent);
    }

    /// <summary>Paints a new patch; the painter gets a canvas of that size.</summary>
    public Patch Paint(int width, int height, Action<SKCanvas> painter)
    {
        if (_x + width > _size)
        {
            _x = 0;
            _y += _row;
            _row = 0;
        }
        if (_y + height > _size)
            throw new InvalidOperationException($"The sheet of {_size} pixels is full.");
        _canvas.Save();
        _canvas.ClipRect(new(_x, _y, _x + width, _y + height));
        _canvas.Translate(_x, _y);
        painter(_canvas);
        _canvas.Restore();
        var patch = new Patch(new Vector2(_x, _y) / _size, new Vector2(width, height) / _size);
        _x += width;
        _row = Math.Max(_row, height);
        return patch;
    }

    public Patch Plain(uint color) =>
        _plain.TryGetValue(color, out var patch) ? patch : _plain[color] = Paint(16, 16, canvas => canvas.Clear(Ink.Of(color))).Middle;

    public void Dispose()
    {
        _canvas.Dispose();
        Picture.Dispose();
    }
}
