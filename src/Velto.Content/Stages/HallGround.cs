/*
 * Works out the floor's colour at one point: slab tone, joints, star, gold lines, then lines of
 * light, where a later Mix covers what the earlier ones gave.
 */
namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>Rings of polished slabs with a star and lines of light laid into them.</summary>
sealed class HallGround(Vector3 pale, Vector3 dark, Vector3 light) : GroundPainter
{
    const float RING = 1.25f;
    static readonly Vector3 Gold = new(0.96f, 0.79f, 0.42f);

    public override Vector3 At(Vector2 p)
    {
        float radius = p.Length(), angle = MathF.Atan2(p.Y, p.X) + Pi, ring = MathF.Floor(radius / RING), slabs = ring < 4 ? 10 : ring < 8 ? 20 : 40;
        // Half a slab of shift per ring staggers the joints. In odd rings one slab crosses the
        // seam of the angle; the remainder by slabs gives both its halves one number and so one
        // tone (ring 1: 10 % 10 = 0).
        float along = angle / Whole * slabs + ring / 2, x = Fract(along), y = Fract(radius / RING);
        var edge = MathF.Min(MathF.Min(y, 1 - y) * RING, MathF.Min(x, 1 - x) * Whole * radius / slabs);
        var color = Mix(dark, pale, (ring % 4 == 3 ? 0.05f : 0.55f) + 0.25f * Cell(new(ring, MathF.Floor(along) % slabs)) + 0.25f * Cloudy(p * 1.3f));
        color = Mix(dark * 0.8f, color, Step(0.022f, edge));
        // Negative inside the star, whose eight tips reach 3.5 and whose notches fall back to 1.2.
        var star = radius - Mix(3.5f, 1.2f, MathF.Pow(MathF.Abs(Fract(angle / Whole * 8) * 2 - 1), 0.6f));
        color = Mix(Mix(dark * 0.9f, light, 0.5f * Smooth(2.4f, 0, radius)), color, Step(0, star));
        color = Mix(Gold, color, Step(0.05f, MathF.Min(MathF.Abs(star) * 0.6f, MathF.Min(MathF.Abs(radius - 3 * RING), MathF.Abs(radius - 7 * RING)))));
        var line = MathF.Min(MathF.Abs(radius - 4 * RING), MathF.Abs(radius - 8 * RING));
        return Mix(Mix(light, Vector3.One, 0.6f), Mix(color, light, 0.6f * Bell(line, 0.3f)), Step(0.035f, line));
    }
}
