/*
 * Holds the colours of a place's light, haze and sky and gives them out in two forms. Values packs
 * them for a material under the names of its properties, and Sky works out the colour seen in one
 * direction. Both read Middle, and Sky needs a direction of length 1.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>Light, haze and sky of a place.</summary>
sealed record Air
{
    public required Vector3 Top { get; init; }
    public required Vector3 Middle { get; init; }
    public required Vector3 Horizon { get; init; }
    public required Vector3 Below { get; init; }
    public required Vector3 Haze { get; init; }
    public required Vector3 Shade { get; init; }
    public Vector3 Sun { get; init; } = Vector3.One;
    public Vector3 Glow { get; init; }
    /// <summary>Where haze begins and is thickest, and how thick that is.</summary>
    public (float From, float To, float Most) Depth { get; init; } = (13, 80, 0.66f);
    public float Clouds { get; init; } = 1;

    /// <summary>
    /// Built anew at each read; the fourth number of _Haze carries its greatest thickness.
    /// </summary>
    public Dictionary<string, Vector4> Values => new()
    {
        ["_Color"] = Vector4.One, ["_VCValue"] = default, ["_Haze"] = new(Haze, Depth.Most), ["_HazeRange"] = new(Depth.From, Depth.To, 0, 0),
        ["_Shade"] = new(Shade, 1), ["_Sun"] = new(Sun, 1), ["_Sky"] = new(Middle, 1), ["_Glow"] = new(Glow, 1),
    };

    /// <summary>The sky in a direction, with thin painted clouds.</summary>
    public Vector3 Sky(Vector3 direction)
    {
        var y = direction.Y;
        var color = Mix(Horizon, Middle, Smooth(0, 0.20f, y));
        color = Mix(Mix(color, Top, Smooth(0.12f, 0.62f, y)), Below, Smooth(0, -0.30f, y));
        color += new Vector3(1, 0.93f, 0.78f) * 0.22f * MathF.Pow(MathF.Max(0, Vector3.Dot(direction, Vector3.Normalize(new(-0.5f, 0.28f, -0.9f)))), 9);
        // Ends before the division below, which would fail at -0.12.
        if (y <= 0.01f) return color;
        var at = new Vector2(direction.X, direction.Z) / (y + 0.12f) * new Vector2(2.6f, 4.5f) + new Vector2(3);
        var n = Grain.Cloudy(at);
        // Two steps of thickness, together at most 0.55 before Clouds, fading towards the horizon
        // and overhead.
        var share = (Smooth(0.56f, 0.60f, n) * 0.30f + Smooth(0.66f, 0.69f, n) * 0.25f) * Smooth(0.02f, 0.2f, y) * Smooth(0.75f, 0.25f, y) * Clouds;
        return Mix(color, Mix(Horizon, Vector3.One, 0.6f), share);
    }
}
