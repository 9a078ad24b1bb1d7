/*
 * Paints a floor of staggered boards, with an optional carpet. At returns the colour of one point
 * and holds no state between calls. Wood finds the board under the point and layers shade, grain,
 * knot, edges and nails on it. Carpet is public and takes the distance to its edge from the
 * caller, so that other grounds can cut it to their own shape.
 */
namespace Velto.Content;

using static Grain;
using static Numbers;

/// <summary>Worn boards side by side, nailed at every beam; a carpet may lie on them.</summary>
sealed class BoardGround(Vector3 light, Vector3 dark, bool carpet = false) : GroundPainter
{
    const float WIDE = 0.45f, LONG = 3.6f;

    public override Vector3 At(Vector2 p)
    {
        var cloth = Square(p, 1.9f, 5.4f);
        // Without the carpet flag the distance is ignored. With it, a strip of 0.06 round the
        // cloth shows darkened wood.
        return carpet && cloth < 0.06f ? Mix(Carpet(p, cloth), Wood(p) * 0.62f, Step(0, cloth)) : Wood(p);
    }

    Vector3 Wood(Vector2 p)
    {
        // A shift taken from the row number staggers the ends of the boards.
        float row = MathF.Floor(p.Y / WIDE), along = p.X / LONG + Cell(new(row, 5)), x = Fract(along), y = Fract(p.Y / WIDE);
        var id = new Vector2(MathF.Floor(along), row);
        // One number for the whole board sets its shade, whether it has a knot and where, so these
        // stay the same across it.
        var chance = Cell(id + new Vector2(2.7f));
        var edge = MathF.Min(MathF.Min(y, 1 - y) * WIDE, MathF.Min(x, 1 - x) * LONG) + (Soft(p * 6) - 0.5f) * 0.016f;
        if (edge < 0.016f) return dark * 0.42f;
        // Flooring gives five even steps from dark to light: 0.7 becomes 3 / 4.
        var color = Mix(dark, light, MathF.Floor(chance * 5) / 4);
        // Much finer across than along, the noise turns into streaks. The offset by id breaks them
        // between boards.
        var grain = Soft(new Vector2(p.X * 0.9f, p.Y * 17) + id * 7.7f);
        color *= grain > 0.66f ? 0.90f : grain < 0.26f ? 1.05f : 1;
        // Scaling the length by 0.55 stretches the knot along the board. Its middle is darkened up
        // to 0.03, then comes a lighter ring, then a dark rim out to 0.075.
        var knot = new Vector2((x - 0.2f - chance * 0.6f) * LONG * 0.55f, (y - 0.5f) * WIDE).Length();
        if (chance > 0.6f && knot < 0.075f) color *= knot is < 0.03f or > 0.055f ? 0.78f : 0.94f;
        if (edge < 0.042f) color *= y > 0.5f ? 0.86f : 1.13f;
        // Folding both axes to the nearer side makes one nail appear in all four corners.
        var nail = new Vector2(MathF.Min(x, 1 - x) * LONG - 0.12f, MathF.Min(y, 1 - y) * WIDE - 0.11f).Length();
        return nail < 0.020f ? dark * 0.5f : color * (0.96f + 0.08f * Soft(p * 1.1f));
    }

    // Blue with golden borders, stars in two sizes, and a fringe at its ends.
    public static Vector3 Carpet(Vector2 p, float outside)
    {
        Vector3 blue = new(0.20f, 0.30f, 0.52f), gold = new(0.90f, 0.72f, 0.38f);
        // These tests go from the edge inwards, and the later ones rely on the earlier returns.
        // Here a gold hem is cut into a fringe only beyond 5.3 along Y.
        if (outside > -0.10f) return Fract(p.X * 9) > 0.25f || MathF.Abs(p.Y) < 5.3f ? gold * 0.86f : blue * 0.6f;
        if (outside > -0.16f || outside is > -0.50f and < -0.44f) return gold;
        if (outside > -0.44f) return MathF.Abs(Fract((p.X + p.Y) * 1.6f) - 0.5f) < 0.12f ? gold * 0.9f : new(0.55f, 0.24f, 0.30f);
        var cell = Floor(p / 0.9f);
        // Large and small stars alternate like a chessboard. An odd negative sum leaves -1, which
        // is also not 0, so the pattern holds on both sides of the middle.
        var star = Star((Fract(p / 0.9f) - new Vector2(0.5f)) * 0.9f, 4, (cell.X + cell.Y) % 2 == 0 ? 0.20f : 0.09f, 0.05f);
        return (star > 0 ? gold : blue) * (0.96f + 0.07f * Soft(p * 4));
    }

    /// <summary>
    /// Negative inside the rectangle. The larger of the two overshoots keeps the corners square.
    /// </summary>
    static float Square(Vector2 p, float wide, float deep) => MathF.Max(MathF.Abs(p.X) - wide, MathF.Abs(p.Y) - deep);
}
