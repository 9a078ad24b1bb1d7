namespace Velto.Content;

/// <summary>How a pose is reached: softly, ever faster like a blow, or ever slower like a landing.</summary>
enum Pace
{
    Soft,
    Faster,
    Slower,
}

static class Paces
{
    /// <summary>The share of the way after a share of the time.</summary>
    public static float At(this Pace pace, float time)
    {
        var t = Math.Clamp(time, 0, 1);
        return pace switch
        {
            Pace.Faster => t * t,
            Pace.Slower => 1 - (1 - t) * (1 - t),
            _ => t * t * (3 - 2 * t),
        };
    }
}
