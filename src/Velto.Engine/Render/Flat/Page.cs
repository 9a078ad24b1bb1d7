using System.Runtime.InteropServices;
using Silk.NET.OpenGL;
using SkiaSharp;

namespace Velto;

/// <summary>A large picture that many small ones share: drawn on the processor, sent to the graphics memory where it changed.</summary>
sealed unsafe class Page : IDisposable
{
    public const int Size = 2048;
    readonly List<(int Top, int Height, int Used)> _shelves = [];
    readonly SKBitmap _pixels;
    SKRectI _changed = SKRectI.Empty;
    uint _id;
    static long _bytes;

    /// <summary>Of all that live in this process; each lies in both memories.</summary>
    public static long Bytes => 2 * _bytes;

    /// <summary>Coloured pages hold sprites; the others only coverage, for glyphs.</summary>
    public bool Coloured { get; }
    public SKCanvas Canvas { get; }

    public Page(bool coloured)
    {
        Coloured = coloured;
        _pixels = new(new SKImageInfo(Size, Size, coloured ? Texture.Format : SKColorType.Alpha8, SKAlphaType.Premul));
        FetchInLargePieces(_pixels.GetPixels(), _pixels.ByteCount);
        Canvas = new(_pixels);
        Interlocked.Add(ref _bytes, _pixels.ByteCount);
    }

    // Else Linux interrupts the drawing every 4 KB to bring the next piece of a new page: a fifth of the time that shapes take.
    static void FetchInLargePieces(nint pixels, int length)
    {
        const int MADV_HUGEPAGE = 14;
        if (!OperatingSystem.IsLinux())
            return;
        var skipped = (int)(-pixels & (Environment.SystemPageSize - 1));
        madvise(pixels + skipped, length - skipped, MADV_HUGEPAGE); // where it isn't offered, all stays as it was
    }

    [DllImport("libc")]
    static extern int madvise(nint start, nint length, int advice);

    /// <summary>Room for a picture, with a free pixel beside it.</summary>
    public bool TryPlace(int width, int height, out int x, out int y)
    {
        width++;
        height++;
        for (var i = 0; i < _shelves.Count; i++)
        {
            var shelf = _shelves[i];
            if (height > shelf.Height || height * 4 < shelf.Height * 3 || shelf.Used + width > Size)
                continue;
            x = shelf.Used;
            y = shelf.Top;
            _shelves[i] = shelf with { Used = shelf.Used + width };
            Touch(x, y, width, height);
            return true;
        }
        var top = _shelves.Count == 0 ? 0 : _shelves[^1].Top + _shelves[^1].Height;
        x = 0;
        y = top;
        if (top + height > Size || width > Size)
            return false;
        _shelves.Add((top, height, width));
        Touch(x, y, width, height);
        return true;
    }

    void Touch(int x, int y, int width, int height)
    {
        var part = SKRectI.Create(x, y, width, height);
        if (_changed.IsEmpty)
            _changed = part;
        else
            _changed.Union(part);
    }

    /// <summary>The OpenGL name, with everything that was drawn so far.</summary>
    public uint Id(GL gl)
    {
        if (_id == 0)
        {
            _id = gl.GenTexture();
            gl.BindTexture(TextureTarget.Texture2D, _id);
            // Said first: else drivers reserve room for smaller copies too.
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Linear);
            gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Linear);
            gl.TexImage2D(
                TextureTarget.Texture2D,
                0,
                Coloured ? InternalFormat.Rgba8 : InternalFormat.R8,
                Size,
                Size,
                0,
                Coloured ? PixelFormat.Rgba : PixelFormat.Red,
                PixelType.UnsignedByte,
                null
            );
        }
        if (_changed.IsEmpty)
            return _id;
        Canvas.Flush();
        gl.BindTexture(TextureTarget.Texture2D, _id);
        gl.PixelStore(PixelStoreParameter.UnpackAlignment, 1);
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, Size);
        var from = (byte*)_pixels.GetPixels() + _changed.Top * _pixels.RowBytes + _changed.Left * _pixels.BytesPerPixel;
        gl.TexSubImage2D(
            TextureTarget.Texture2D,
            0,
            _changed.Left,
            _changed.Top,
            (uint)_changed.Width,
            (uint)_changed.Height,
            Coloured ? PixelFormat.Rgba : PixelFormat.Red,
            PixelType.UnsignedByte,
            from
        );
        gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
        _changed = SKRectI.Empty;
        return _id;
    }

    public void Free(GL gl)
    {
        if (_id != 0)
            gl.DeleteTexture(_id);
        Dispose();
    }

    public void Dispose()
    {
        Interlocked.Add(ref _bytes, -_pixels.ByteCount);
        Canvas.Dispose();
        _pixels.Dispose();
    }
}
