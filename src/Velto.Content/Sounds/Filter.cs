namespace Velto.Content;

/// <summary>A second-order filter with its memory; a copy begins with the memory of its original.</summary>
struct Filter
{
    double _b0, _b1, _b2, _a1, _a2, _z1, _z2;

    public double Run(double x)
    {
        var y = _b0 * x + _z1;
        _z1 = _b1 * x - _a1 * y + _z2;
        _z2 = _b2 * x - _a2 * y;
        return y;
    }

    public static Filter Of(double b0, double b1, double b2, double a0, double a1, double a2) => new() { _b0 = b0 / a0, _b1 = b1 / a0, _b2 = b2 / a0, _a1 = a1 / a0, _a2 = a2 / a0 };

    static (double Cos, double Alpha) At(double frequency, double q)
    {
        var (sin, cos) = Math.SinCos(2 * Math.PI * Math.Clamp(frequency, 5, Recording.RATE * 0.48) / Recording.RATE);
        return (cos, sin / (2 * q));
    }

    public static Filter Below(double frequency, double q = 0.707)
    {
        var (c, a) = At(frequency, q);
        return Of((1 - c) / 2, 1 - c, (1 - c) / 2, 1 + a, -2 * c, 1 - a);
    }

    public static Filter Above(double frequency, double q = 0.707)
    {
        var (c, a) = At(frequency, q);
        return Of((1 + c) / 2, -(1 + c), (1 + c) / 2, 1 + a, -2 * c, 1 - a);
    }

    public static Filter Around(double frequency, double q)
    {
        var (c, a) = At(frequency, q);
        return Of(a, 0, -a, 1 + a, -2 * c, 1 - a);
    }

    public static Filter Bell(double frequency, double q, double decibels)
    {
        var (c, a) = At(frequency, q);
        var gain = Math.Pow(10, decibels / 40);
        return Of(1 + a * gain, -2 * c, 1 - a * gain, 1 + a / gain, -2 * c, 1 - a / gain);
    }

    /// <summary>Raises or lowers all above (or below) a frequency.</summary>
    public static Filter Shelf(double frequency, double decibels, bool high = true)
    {
        var (c, a) = At(frequency, 0.707);
        if (!high) c = -c;
        double gain = Math.Pow(10, decibels / 40), r = 2 * Math.Sqrt(gain) * a, way = high ? 1 : -1;
        return Of(gain * (gain + 1 + (gain - 1) * c + r), way * -2 * gain * (gain - 1 + (gain + 1) * c), gain * (gain + 1 + (gain - 1) * c - r), gain + 1 - (gain - 1) * c + r, way * 2 * (gain - 1 - (gain + 1) * c), gain + 1 - (gain - 1) * c - r);
    }
}
