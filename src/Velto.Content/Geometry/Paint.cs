namespace Velto.Content;

/// <summary>How a solid is coloured and lit. Colours are plain numbers from 0 to 1.</summary>
sealed record Paint(Vector3 Color)
{
    public Paint(uint rgb)
        : this(Of(rgb)) { }

    public static Vector3 Of(uint rgb) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    /// <summary>Shows where <see cref="Mask"/> (place, normal) passes one half, with a crisp border.</summary>
    public Vector3 Second { get; init; }
    public Func<Vector3, Vector3, float>? Mask { get; init; }

    /// <summary>Changes the colour by place and normal.</summary>
    public Func<Vector3, Vector3, Vector3, Vector3>? Shade { get; init; }

    /// <summary>The place on the material's picture; without it the corner of a white one.</summary>
    public Func<Vector3, Vector2>? Uv { get; init; }

    public Finish Finish { get; init; } = Finish.Plain;
    public float Glow { get; init; }

    /// <summary>0 round, 1 every triangle for itself.</summary>
    public float Faceted { get; init; }

    /// <summary>Without an outline, for what is painted on or glows.</summary>
    public static Paint Flat(Vector3 color, float glow = 0) => new(color) { Glow = glow, Finish = new(0, 0, 0, 0) };

    public static Paint Flat(uint color, float glow = 0) => Flat(Of(color), glow);

    public static Paint Metal(Vector3 color, float gloss = 0.5f) => new(color) { Finish = new(0, 1, gloss) };

    /// <summary>Darker below, lighter above.</summary>
    public static Func<Vector3, Vector3, Vector3, Vector3> Upwards(float dark, float light, float from, float to) =>
        (place, _, color) => color * Numbers.Mix(dark, light, Numbers.Smooth(from, to, place.Y));
}
