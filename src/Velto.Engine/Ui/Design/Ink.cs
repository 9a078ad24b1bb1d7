using System.Globalization;
using SkiaSharp;

namespace Velto;

/// <summary>What a shape is filled with: a colour, or a run of colours from top to bottom.</summary>
/// <remarks>Written as text: <c>"FFC04D"</c>, <c>"FFC04D > F2701A"</c>, with alpha <c>"FFFFFF/.34 > FFFFFF/.04"</c>, with places <c>"1C5060 > 0D2D3A@.35 > 0A2531"</c>.</remarks>
public sealed class Ink
{
    readonly (float At, Color Color)[] _stops;
    readonly int _direction;

    Ink((float, Color)[] stops, int direction = 0)
    {
        _stops = stops;
        _direction = direction;
    }

    public static implicit operator Ink(string text)
    {
        var parts = text.Split('>', StringSplitOptions.TrimEntries);
        var stops = new (float, Color)[parts.Length];
        for (var i = 0; i < parts.Length; i++)
        {
            var (rest, at) = Number(parts[i], '@', parts.Length == 1 ? 0 : i / (parts.Length - 1f));
            var (colour, alpha) = Number(rest, '/', 1);
            stops[i] = (at, Color.Parse(colour) with { A = alpha });
        }
        return new(stops);

        static (string, float) Number(string text, char mark, float otherwise) =>
            text.IndexOf(mark) is var i and >= 0
                ? (text[..i], float.Parse(text[(i + 1)..], CultureInfo.InvariantCulture))
                : (text, otherwise);
    }

    public static implicit operator Ink(Color color) => new([(0, color)]);

    /// <summary>The same colours from left to right.</summary>
    public Ink Across => new(_stops, 1);

    /// <summary>From the middle outwards.</summary>
    public Ink Round => new(_stops, 2);

    /// <summary>From the upper left to the lower right corner.</summary>
    public Ink Slanted => new(_stops, 3);

    public bool IsPlain => _stops.Length == 1;
    internal ReadOnlySpan<(float At, Color Color)> Stops => _stops;

    /// <summary>The colour at a part of the way.</summary>
    internal Color At(float part)
    {
        if (part <= _stops[0].At)
            return _stops[0].Color;
        for (var i = 1; i < _stops.Length; i++)
            if (part <= _stops[i].At)
                return Color.Mix(
                    _stops[i - 1].Color,
                    _stops[i].Color,
                    (part - _stops[i - 1].At) / Math.Max(1e-6f, _stops[i].At - _stops[i - 1].At)
                );
        return _stops[^1].Color;
    }

    internal static SKColor Of(Color c) => new(Byte(c.R), Byte(c.G), Byte(c.B), Byte(c.A));

    static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    internal SKShader Shader(SKRect box)
    {
        var colours = Array.ConvertAll(_stops, static stop => Of(stop.Color));
        var places = Array.ConvertAll(_stops, static stop => stop.At);
        return _direction switch
        {
            0 => SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left, box.Bottom), colours, places, SKShaderTileMode.Clamp),
            1 => SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Right, box.Top), colours, places, SKShaderTileMode.Clamp),
            3 => SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Right, box.Bottom), colours, places, SKShaderTileMode.Clamp),
            _ => SKShader.CreateRadialGradient(
                new(0.5f, 0.5f),
                0.5f,
                colours,
                places,
                SKShaderTileMode.Clamp,
                SKMatrix.CreateScaleTranslation(box.Width, box.Height, box.Left, box.Top)
            ),
        };
    }
}
