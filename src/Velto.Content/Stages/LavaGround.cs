/*
 * Colours one point of a lava field: noise bends the point, Plates tells its plate and its
 * distance from the edge, and heat decides how wide the crack is and how much of it glows.
 */
namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>Plates of cooled rock that drift on fire; the middle has cooled most.</summary>
/// <param name="cool">How far a place counts from the middle.</param>
sealed class LavaGround(Func<Vector2, float> cool) : GroundPainter
{
    public override Vector3 At(Vector2 p)
    {
        var bent = (p + (new Vector2(Soft(p * 1.3f), Soft(p * 1.3f + new Vector2(40))) - new Vector2(0.5f)) * 0.55f) * 0.78f;
        var (edge, plate) = Plates(bent);
        var side = bent - plate - new Vector2(0.5f);
        var color = Mix(new Vector3(0.36f, 0.30f, 0.37f), new(0.49f, 0.41f, 0.45f), MathF.Floor(Cell(plate) * 4) / 3) * (0.93f + 0.14f * Soft(p * 2.1f));
        // A thin bevel inside the rim, lit on one side and darkened on the other, gives the plates
        // thickness.
        if (edge is > 0.05f and < 0.105f) color += side.X * 0.5f + side.Y < 0 ? new(0.10f, 0.08f, 0.08f) : new(-0.05f);
        color = Mix(color, new(0.60f, 0.52f, 0.53f), 0.55f * Step(0.60f, Cloudy(p * 0.5f + new Vector2(7)) + 0.06f * Soft(p * 6)));

        var away = cool(p) + (Cloudy(p * 0.7f) - 0.5f) * 3.4f;
        // The second term lets small pockets glow even in the cool middle, but no hotter than
        // 0.24. There the gap is 0.058 and the melt about 0.025; at heat 0 the melt is 0 and the
        // crack stays dark.
        var heat = MathF.Max(Smooth(4.9f, 8.2f, away), 0.24f * Smooth(0.50f, 0.66f, Cloudy(p * 0.42f + new Vector2(61))));
        float gap = 0.040f + 0.075f * heat, worn = edge + (Soft(p * 8) - 0.5f) * 0.03f, melted = gap * Smooth(0.06f, 0.42f, heat) * 0.86f;
        if (worn > gap) return color + new Vector3(0.50f, 0.11f, 0) * heat * (1 - Smooth(gap, gap + 0.15f, edge));
        if (worn > melted || melted < 0.004f) return new(0.15f, 0.11f, 0.17f);
        return worn > melted * 0.62f ? new(0.95f, 0.30f, 0.10f) : worn > melted * 0.28f ? new(1, 0.62f, 0.18f) : new(1, 0.90f, 0.48f);
    }
}
