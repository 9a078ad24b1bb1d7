using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Velto;

/// <summary>A picture at half its size, at half of that, and so on down to one pixel: what is drawn small is drawn from these.</summary>
/// <remarks>The graphics driver could make them too, but in the midst of a frame.</remarks>
static class SmallerCopies
{
    public static SKBitmap[] Of(SKBitmap picture)
    {
        var copies = new SKBitmap[BitOperations.Log2((uint)Math.Max(picture.Width, picture.Height))];
        for (var i = 0; i < copies.Length; i++)
            picture = copies[i] = Half(picture);
        return copies;
    }

    // Sizes and places are asked for once: each question wakes an object of the library, and all threads queue up for that.
    static unsafe SKBitmap Half(SKBitmap picture)
    {
        var width = picture.Width;
        var height = picture.Height;
        var halfWidth = Math.Max(width / 2, 1);
        var halfHeight = Math.Max(height / 2, 1);
        var half = new SKBitmap(new SKImageInfo(halfWidth, halfHeight, Texture.Format, SKAlphaType.Premul));
        var from = new ReadOnlySpan<uint>((void*)picture.GetPixels(), width * height);
        var to = new Span<uint>((void*)half.GetPixels(), halfWidth * halfHeight);
        for (var y = 0; y < halfHeight; y++)
        {
            var lower = Math.Min(2 * y + 1, height - 1);
            Join(from.Slice(2 * y * width, width), from.Slice(lower * width, width), to.Slice(y * halfWidth, halfWidth));
        }
        return half;
    }

    // Half of a battle's copies are made before the runtime would get around to optimising this.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Join(ReadOnlySpan<uint> upper, ReadOnlySpan<uint> lower, Span<uint> joined)
    {
        var next = Math.Min(1, upper.Length - 1);
        for (var x = 0; x < joined.Length; x++)
            joined[x] = Between(Above(upper[2 * x], upper[2 * x + next]), Above(lower[2 * x], lower[2 * x + next]));
    }

    // The middle of all four bytes at once. One rounds up and the other down, or every copy would be a little darker.
    static uint Above(uint a, uint b) => (a | b) - (((a ^ b) >> 1) & 0x7F7F7F7F);

    static uint Between(uint a, uint b) => (a & b) + (((a ^ b) >> 1) & 0x7F7F7F7F);
}
