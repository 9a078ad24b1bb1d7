using System.Buffers.Binary;
using SkiaSharp;

namespace Velto;

/// <summary>Unpacks PNG, JPEG and WebP. A large picture may be cut into strips: WebP files on end, the uppermost first, which are unpacked side by side.</summary>
static class PictureFile
{
    const int RIFF_HEAD = 8;

    public static SKBitmap Unpack(ReadOnlySpan<byte> file)
    {
        var strips = Open(file);
        try
        {
            var width = strips[0].Info.Width;
            var height = strips.Sum(static strip => strip.Info.Height);
            if (strips.Exists(strip => strip.Info.Width != width))
                throw new InvalidDataException("The strips of this picture are not equally wide.");
            var pixels = new SKBitmap(new SKImageInfo(width, height, Texture.Format, SKAlphaType.Premul));
            if (strips.Count == 1)
                Fill(pixels, 0, strips[0]);
            else
                Parallel.For(0, strips.Count, i => Fill(pixels, strips.Take(i).Sum(static above => above.Info.Height), strips[i]));
            return pixels;
        }
        finally
        {
            strips.ForEach(static strip => strip.Dispose());
        }
    }

    static List<SKCodec> Open(ReadOnlySpan<byte> file)
    {
        var strips = new List<SKCodec>();
        do
        {
            var length = LengthOfFirst(file);
            using var data = SKData.CreateCopy(file[..length]);
            strips.Add(SKCodec.Create(data) ?? throw new InvalidDataException("This is no picture: neither PNG nor JPEG nor WebP."));
            file = file[length..];
        } while (!file.IsEmpty);
        return strips;
    }

    static int LengthOfFirst(ReadOnlySpan<byte> file)
    {
        if (file.Length < RIFF_HEAD || !file.StartsWith("RIFF"u8))
            return file.Length;
        var length = RIFF_HEAD + (long)BinaryPrimitives.ReadUInt32LittleEndian(file[4..]);
        return (int)Math.Min(length, file.Length);
    }

    static void Fill(SKBitmap pixels, int top, SKCodec strip)
    {
        var result = strip.GetPixels(
            pixels.Info.WithSize(strip.Info.Width, strip.Info.Height),
            pixels.GetPixels() + top * pixels.RowBytes,
            pixels.RowBytes,
            SKCodecOptions.Default
        );
        if (result is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
            throw new InvalidDataException($"The picture of {strip.Info.Width} x {strip.Info.Height} can't be read: {result}.");
    }
}
