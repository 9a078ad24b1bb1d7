using SkiaSharp;

namespace Velto;

/// <summary>Where on a page something lies: <c>uv = Origin + point * Scale</c>, the point in canvas pixels from its upper left corner, y down.</summary>
readonly record struct Cell(Page? Page, Vector2 Origin, float Scale);

/// <summary>Sprites and glyphs, drawn when they are first needed in exactly the pixels of the window.</summary>
sealed class Pages
{
    const int VariantsOfOne = 40; // a size that is tweened must not fill the memory

    readonly record struct GlyphKey(int Face, ushort Glyph, ushort Size, ushort Outline, byte Phase);

    readonly Dictionary<(Drawing, int Height, int Density), Cell> _drawings = [];
    readonly Dictionary<(Drawing, int Density), List<int>> _heights = [];
    readonly Dictionary<GlyphKey, GlyphCell> _glyphs = [];
    readonly List<Page> _coloured = [],
        _letters = [];
    readonly SKPaint _ink = new() { IsAntialias = true, Color = SKColors.White };

    /// <summary>Real pixels of a canvas pixel.</summary>
    public float Density { get; private set; } = 1;

    /// <summary>Changes when everything has to be drawn anew; shapes that remember a page compare it.</summary>
    public int Round { get; private set; } = 1;

    /// <summary>After a change of the window's size. The old pages go.</summary>
    public void Reset(float density, Silk.NET.OpenGL.GL? gl)
    {
        if (density == Density)
            return;
        Density = density;
        Round++;
        foreach (var page in _coloured.Concat(_letters))
            if (gl is null)
                page.Dispose();
            else
                page.Free(gl);
        _coloured.Clear();
        _letters.Clear();
        _drawings.Clear();
        _heights.Clear();
        _glyphs.Clear();
    }

    /// <summary>A drawing in the height in which it is shown; the size that it was drawn in comes back.</summary>
    /// <param name="density">Real pixels of one of its own: less than <see cref="Density"/> below an object that makes it smaller.</param>
    public Cell Find(Drawing drawing, float height, float density, out Vector2 size)
    {
        // What flies in from many times its size is not worth a page of its own.
        if (!drawing.FollowsHeight)
            density = Math.Min(density, Math.Max(Density, Page.Size / 2 / Math.Max(drawing.Size.X, drawing.Size.Y)));
        var grain = (int)MathF.Round(density * 1000);
        // Wide ones that are shown very high are stretched in the end.
        if (!drawing.IsSliced)
            height = Math.Min(height, (Page.Size / density - 2 * drawing.Margin - 4) * Math.Min(1, drawing.Size.Y / drawing.Size.X));
        var key = drawing.FollowsHeight ? Math.Max(1, (int)height) : 0;
        if (drawing.FollowsHeight && !_drawings.ContainsKey((drawing, key, grain)))
        {
            if (!_heights.TryGetValue((drawing, grain), out var known))
                _heights[(drawing, grain)] = known = [];
            if (known.Count < VariantsOfOne)
                known.Add(key);
            else
            {
                var nearest = known[0];
                foreach (var other in known)
                    if (Math.Abs(other - key) < Math.Abs(nearest - key))
                        nearest = other;
                key = nearest;
            }
        }
        size = !drawing.FollowsHeight ? drawing.Size : new(drawing.IsSliced ? drawing.Size.X : drawing.Size.X * key / drawing.Size.Y, key);
        if (_drawings.TryGetValue((drawing, key, grain), out var cell))
            return cell;

        var margin = drawing.Margin;
        var width = (int)MathF.Ceiling((size.X + 2 * margin) * density);
        var tall = (int)MathF.Ceiling((size.Y + 2 * margin) * density);
        var page = Place(_coloured, true, width, tall, out var x, out var y);
        var canvas = page.Canvas;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(x, y, width, tall));
        canvas.Translate(x, y);
        canvas.Scale(density);
        canvas.Translate(margin, margin);
        drawing.Draw(new Pen(canvas), size);
        canvas.Restore();
        return _drawings[(drawing, key, grain)] = new(
            page,
            (new Vector2(x, y) + new Vector2(margin * density)) / Page.Size,
            density / Page.Size
        );
    }

    /// <summary>A letter, or its outline, beginning <paramref name="phase"/> quarters of a real pixel to the right.</summary>
    public GlyphCell Find(FontFace face, ushort glyph, float size, float outline, int phase)
    {
        var key = new GlyphKey(face.Number, glyph, (ushort)MathF.Round(size * 4), (ushort)MathF.Round(outline * 4), (byte)phase);
        if (_glyphs.TryGetValue(key, out var cell))
            return cell;

        var font = face.At(key.Size / 4f);
        using var path = font.GetGlyphPath(glyph);
        if (path is null || path.IsEmpty)
            return _glyphs[key] = default;
        path.Transform(SKMatrix.CreateTranslation(phase / 4f, 0));
        var bounds = path.Bounds;
        bounds.Inflate(key.Outline / 8f + 1, key.Outline / 8f + 1);
        var left = (int)MathF.Floor(bounds.Left);
        var top = (int)MathF.Floor(bounds.Top);
        var width = (int)MathF.Ceiling(bounds.Right) - left;
        var height = (int)MathF.Ceiling(bounds.Bottom) - top;
        if (width >= Page.Size || height >= Page.Size) // some fonts have a whole sentence as one letter
            return _glyphs[key] = default;
        var page = Place(_letters, false, width, height, out var x, out var y);
        _ink.Style = key.Outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        _ink.StrokeWidth = key.Outline / 4f;
        _ink.StrokeJoin = SKStrokeJoin.Round;
        page.Canvas.Save();
        page.Canvas.ClipRect(SKRect.Create(x, y, width, height));
        page.Canvas.Translate(x - left, y - top);
        page.Canvas.DrawPath(path, _ink);
        page.Canvas.Restore();
        return _glyphs[key] = new(
            page,
            left,
            top,
            width,
            height,
            new Vector2(x, y) / Page.Size,
            new Vector2(x + width, y + height) / Page.Size
        );
    }

    static Page Place(List<Page> pages, bool coloured, int width, int height, out int x, out int y)
    {
        if (width >= Page.Size || height >= Page.Size)
            throw new ArgumentException($"{width} x {height} pixels are too many for one page.");
        foreach (var page in pages)
            if (page.TryPlace(width, height, out x, out y))
                return page;
        var fresh = new Page(coloured);
        pages.Add(fresh);
        fresh.TryPlace(width, height, out x, out y);
        return fresh;
    }
}

/// <summary>A letter on its page; the distances are real pixels from the beginning of its baseline, y down.</summary>
readonly record struct GlyphCell(Page? Page, int Left, int Top, int Width, int Height, Vector2 UvMin, Vector2 UvMax);
