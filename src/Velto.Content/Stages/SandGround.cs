namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>Wet sand in ripples, and still water that mirrors the sky.</summary>
sealed class SandGround(Vector3 light, Vector3 dark, Vector3 sky, float wet) : GroundPainter
{
    public override Vector3 At(Vector2 p) => At(p, 0);

    /// <param name="drained">How much less wet it is at this place.</param>
    public Vector3 At(Vector2 p, float drained)
    {
        // Pools lie across the view, longer than deep.
        var pool = Cloudy(new Vector2(p.X * 0.16f, p.Y * 0.34f) + new Vector2(12)) + 0.03f * Soft(p * 1.9f) - (1 - wet + drained);
        var ripple = Fract(p.Y * 2.1f + Cloudy(p * new Vector2(0.45f, 0.3f)) * 5 + Soft(p * 1.3f) * 0.4f);
        var color = Mix(dark, light, Step(0.46f, Cloudy(p * 0.3f + new Vector2(4)) + 0.06f * Soft(p * 4)));
        color *= ripple < 0.16f ? 0.90f : ripple < 0.30f ? 1.06f : 1;
        if (Cell(Floor(p / 0.5f)) < 0.05f && (Fract(p / 0.5f) - new Vector2(0.5f)).Length() < 0.06f) color = Mix(light, Vector3.One, 0.5f);                     // shells
        if (pool < -0.018f) return color;
        if (pool < 0) return dark * 0.80f;
        if (pool < 0.012f) return Mix(sky, Vector3.One, 0.65f);
        var calm = Cloudy(new Vector2(p.X * 0.22f, p.Y * 0.9f) + new Vector2(3));
        return Mix(sky, Vector3.One, calm > 0.62f ? 0.42f : calm > 0.52f ? 0.20f : 0.05f);
    }
}
