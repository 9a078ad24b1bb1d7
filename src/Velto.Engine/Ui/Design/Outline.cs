using SkiaSharp;

namespace Velto;

/// <summary>The few outlines that everything is made of. Pixels from the upper left corner, y down.</summary>
public static class Outline
{
    /// <summary>Upper left and lower right corner cut, the others round.</summary>
    public static SKPath Cut(float x, float y, float w, float h, float cut = 18, float round = 6) =>
        Trace(
            FormattableString.Invariant(
                $"M{x + cut} {y}H{x + w - round}q{round} 0 {round} {round}V{y + h - cut}L{x + w - cut} {y + h}H{x + round}q{-round} 0 {-round} {-round}V{y + cut}Z"
            )
        );

    /// <summary>All four corners cut.</summary>
    public static SKPath Oct(float x, float y, float w, float h, float cut = 14) =>
        Shape(
            x + cut,
            y,
            x + w - cut,
            y,
            x + w,
            y + cut,
            x + w,
            y + h - cut,
            x + w - cut,
            y + h,
            x + cut,
            y + h,
            x,
            y + h - cut,
            x,
            y + cut
        );

    /// <summary>Points to the left and right.</summary>
    public static SKPath Hex(float x, float y, float w, float h, float? cut = null)
    {
        var c = cut ?? h * 0.29f;
        return Shape(x + c, y, x + w - c, y, x + w, y + h / 2, x + w - c, y + h, x + c, y + h, x, y + h / 2);
    }

    /// <summary>Points up and down.</summary>
    public static SKPath Vhex(float x, float y, float radius)
    {
        var a = radius * 0.866f;
        return Shape(
            x,
            y - radius,
            x + a,
            y - radius / 2,
            x + a,
            y + radius / 2,
            x,
            y + radius,
            x - a,
            y + radius / 2,
            x - a,
            y - radius / 2
        );
    }

    /// <summary>Leans to the right by half its height.</summary>
    public static SKPath Slant(float x, float y, float w, float h) => Shape(x + h / 2, y, x + w, y, x + w - h / 2, y + h, x, y + h);

    public static SKPath Box(float x, float y, float w, float h) => Shape(x, y, x + w, y, x + w, y + h, x, y + h);

    public static SKPath Pill(float x, float y, float w, float h) =>
        Trace(
            FormattableString.Invariant(
                $"M{x + h / 2} {y}H{x + w - h / 2}a{h / 2} {h / 2} 0 0 1 0 {h}H{x + h / 2}a{h / 2} {h / 2} 0 0 1 0 {-h}Z"
            )
        );

    public static SKPath Disc(float x, float y, float radius) => Pill(x - radius, y - radius, radius * 2, radius * 2);

    public static SKPath Diamond(float x, float y, float w, float h) => Shape(x, y - h / 2, x + w / 2, y, x, y + h / 2, x - w / 2, y);

    /// <summary>Closed, from x and y in turn.</summary>
    public static SKPath Shape(params ReadOnlySpan<float> points) => Line(true, points);

    public static SKPath Line(bool closed, params ReadOnlySpan<float> points)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(points[0], points[1]);
        for (var i = 2; i + 1 < points.Length; i += 2)
            path.LineTo(points[i], points[i + 1]);
        if (closed)
            path.Close();
        return path.Detach();
    }

    /// <summary>From the path notation of vector pictures; holes are even-odd.</summary>
    public static SKPath Trace(string path)
    {
        var traced = SKPath.ParseSvgPathData(path) ?? throw new FormatException($"No path: '{path}'");
        traced.FillType = SKPathFillType.EvenOdd;
        return traced;
    }
}
