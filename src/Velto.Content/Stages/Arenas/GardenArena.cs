/*
 * Builds the battle arena on the garden's lawn. Make fills a plan with the gate, a closed
 * balustrade, trees and floating islets, and hands it Ground, which picks the colour of a point on
 * the floor. Ground chooses between compass, meadow and paving by signed distances that are
 * negative inside a shape. Paving then lays slabs either straight along the road or bent round the
 * circular walk. Gate, castle and colours are shared with Garden.
 */
namespace Velto.Content;

using static ArenaPlan;
using static Grain;
using static GroundPainter;
using static Numbers;

/// <summary>The garden's great lawn: the compass in its middle, a paved walk to the rose gate, the castle beyond.</summary>
static class GardenArena
{
    /// <summary>
    /// PLAZA is the radius, on the arena's floor, inside which the compass wins over any paving.
    /// PLAZA_SCALE stretches the garden's ground, and WALK is the middle radius of the circular
    /// walk.
    /// </summary>
    const float PLAZA_SCALE = 1.15f, PLAZA = 6.75f, WALK = 15;
    static readonly GardenGround Plaza = new();
    static readonly Vector3[] Crowns = [Paint.Of(0x57B27C), Paint.Of(0xF6A8BD), Paint.Of(0x7CC56A), Paint.Of(0x4AA37C), Paint.Of(0xFFC9D6)];

    public static ArenaPlan Make()
    {
        var arena = new ArenaPlan(23, Garden.Air with { Depth = (30, 170, 0.62f) }, Ground, radius: 50);
        var chance = arena.Chance;
        arena.Put(0, 27.5f, 1.75f, Garden.Gate, front: -4.7f);
        // Forty pieces at radius 28 stand 4.40 apart, and one is 2.6 * 1.7 = 4.42 long, so
        // neighbours just meet. Count, radius, size and LONG in Balustrade depend on each other.
        arena.Ring(40, 28, 1.7f, Balustrade, gap: 12);
        foreach (var bearing in (float[])[-112, -62, 62, 112]) arena.Put(bearing, 31, 2, Pavilion);
        // Bed and the round trees are modelled at z = COARSE, and front has to name the same
        // depth.
        arena.Scatter(34, (19, 25), (0.9f, 1.2f), Bed, gap: 12, front: COARSE);
        arena.Scatter(36, (33, 39), (2, 3.1f), static (piece, i) => piece.RoundTree(0, COARSE, 1, Crowns[i % Crowns.Length]), gap: 15, front: COARSE);
        arena.Scatter(26, (42, 47), (2.6f, 4.2f), static (piece, _) => piece.Fir(0, 0, -31, 1, Paint.Of(0x3F9A78)), gap: 16, front: -31);
        arena.Put(-2, 84, 1.6f, Garden.CastleIsle, front: -48, y: 2.5f);
        foreach (var (bearing, away, y, size) in ((float, float, float, float)[])[(-14, 96, 15, 1.3f), (19, 110, 19, 1.5f), (55, 92, 13, 1.7f), (78, 110, 20, 1.2f), (118, 95, 14, 1.8f), (-50, 100, 16, 1.5f), (-98, 90, 13, 1.8f), (-128, 105, 18, 1.4f), (172, 95, 12, 2)])
            arena.Put(bearing, away, size, Islet, front: -40, y: y);
        arena.Scatter(11, (115, 135), (7, 10), static (piece, _) => piece.Cloud(0, 0, -60, 1, Vector3.One, Paint.Of(0xBFCDF0), 5), front: -60, y: -2);
        // The height comes from the plan's own Chance, not the piece's, which is why this lambda
        // captures and cannot be static.
        arena.Scatter(6, (150, 170), (4, 6), (piece, _) => piece.Cloud(0, chance.Between(4.5f, 7), -60, 1, Vector3.One, Paint.Of(0xCFD8F4), 5), front: -60);
        return arena;
    }

    static Vector3 Ground(Vector2 p)
    {
        var radius = p.Length();
        // Well inside the plaza the compass is the answer whatever the walks say, so the distances
        // are not worked out.
        if (radius < PLAZA - 0.4f) return Plaza.At(p / PLAZA_SCALE);
        var onRoad = BesideRoad(p, 2.5f);
        // Negative from radius 14.1 to 15.9, a ring 1.8 wide.
        var onWalk = MathF.Abs(radius - WALK) - 0.9f;
        // The smaller distance joins road and ring into one shape, and the noise frays its edge.
        var outside = MathF.Min(onRoad, onWalk) - (Soft(p * 1.8f) - 0.5f) * 0.5f;
        // The compass ground reaches 0.6 past PLAZA before the meadow takes over, but there the
        // road may already cover it.
        var lawn = radius < PLAZA + 0.6f ? Plaza.At(p / PLAZA_SCALE) : GardenGround.Meadow(p / PLAZA_SCALE);
        if (outside > 0.08f || radius < PLAZA) return lawn;
        // On the road the slabs follow the floor's axes. On the ring the angle times WALK gives
        // the length along it, and the radius counts from the inner edge: (15, 0) becomes (23.56,
        // 0.9). The ring's 1.8 thus holds two rows of 0.9. The road is asked first, so its pattern
        // runs on through the crossing.
        var stones = Paving(onRoad < 0.4f ? p : new(MathF.Atan2(p.X, p.Y) * WALK, radius - WALK + 0.9f), p);
        // From 0 to 0.08 outside, the stones give way to a thin rim of dark green.
        return Mix(stones, new(0.30f, 0.55f, 0.42f), Step(0, outside));
    }

    static Vector3 Paving(Vector2 along, Vector2 p)
    {
        const float ROW = 0.9f, LONG = 1.25f;
        var row = MathF.Floor(along.Y / ROW);
        // A shift taken from the row number keeps the joints of neighbouring rows from lining up.
        float across = along.X / LONG + Cell(new(row, 2)), x = Fract(across), y = Fract(along.Y / ROW);
        // The fractions are multiplied back by the slab's size, so that the joints are equally
        // wide along both sides.
        var edge = MathF.Min(MathF.Min(x, 1 - x) * LONG, MathF.Min(y, 1 - y) * ROW);
        return Slab(p, new(MathF.Floor(across), row), edge, new(0.5f - x, 0.5f - y), new(0.91f, 0.86f, 0.76f), new(0.80f, 0.76f, 0.71f), new(0.52f, 0.66f, 0.46f), 0.028f);
    }

    static void Balustrade(Scenery piece, int i)
    {
        const float LONG = 2.6f;
        piece.Block(new(0, 0.06f, 0), new(LONG, 0.14f, 0.3f), Garden.Marble, 0);
        piece.Block(new(0, 0.72f, 0), new(LONG, 0.12f, 0.26f), Garden.Marble, 0);
        for (var k = -2; k <= 2; k++) piece.Block(new(k * 0.42f, 0.4f, 0), new(0.15f, 0.6f, 0.15f), Garden.Marble * 0.95f, 0);
        // One end post is enough, since the next piece in the ring brings the other.
        piece.Block(new(LONG / 2, 0.47f, 0), new(0.36f, 0.94f, 0.36f), Garden.Marble, 0);
        piece.Things.Add(piece.Puff(new(LONG / 2, 1.15f, 0), new(0.3f), 0.2f, 6, 4), Scenery.Matt(i % 2 == 0 ? Paint.Of(0x5FB878) : Garden.Rose, 0.7f, 0.8f, 1.08f, 0.9f, 1.4f));
    }

    static void Pavilion(Scenery piece)
    {
        // Six columns, 2.3 high, on a circle of radius 1.25.
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Whole / 6);
            piece.Things.Add(Solid.Turned(6, (0, 0.15f), (2.3f, 0.12f)).Moved(cos * 1.25f, 0, sin * 1.25f), Scenery.Matt(Garden.Marble, 0.5f));
        }
        // The parts stack by height: a base up to 0.22, a ring from the column tops at 2.3 to 2.6,
        // the roof from there to 3.8, and a gold tip that starts at 3.75, inside the roof.
        // Changing one height means moving those above it.
        piece.Things.Add(Solid.Turned(12, (0, 1.7f), (0.22f, 1.7f)), Scenery.Matt(Garden.Marble * 0.95f)).Add(Solid.Turned(12, (2.3f, 1.45f), (2.6f, 1.6f)), Scenery.Matt(Garden.Marble));
        piece.Things.Add(Solid.Turned(12, (2.6f, 1.5f), (3.2f, 1.2f), (3.65f, 0.6f), (3.8f, 0.1f)), Scenery.Matt(Garden.Roof, 0.6f, 0.85f, 1.2f, 2.6f, 3.8f)).Add(Solid.Turned(4, (3.75f, 0.1f), (4.5f, 0.005f)), Scenery.Matt(Paint.Of(0xF6CB62)));
    }

    static void Bed(Scenery piece, int i)
    {
        for (var k = -1; k <= 1; k++)
        {
            piece.Leaves(new(k * 0.55f, 0.08f, COARSE), 0.46f, Paint.Of(0x58B074), 0.25f, 0.55f);
            // The flowers stand 0.25 in front of the leaves, so that these do not hide them.
            piece.Flower(new(k * 0.5f + 0.1f, 0.27f, COARSE + 0.25f), 0.11f, i % 3 == 0 ? Garden.Cream : i % 3 == 1 ? Garden.Rose : Vector3.One);
        }
    }

    static void Islet(Scenery piece)
    {
        piece.Isle(0, 0, -40, 3.2f, 5, Paint.Of(0x86D284));
        piece.Tower(0.4f, 0, -40, 0.65f, 2.7f, Garden.Marble, piece.Chance.Next() < 0.5f ? Garden.Roof : Paint.Of(0xE08A52));
        foreach (var x in (float[])[-2, -1.1f, 1.8f]) piece.Fir(x, 0, -39, piece.Chance.Between(0.7f, 1.2f), Paint.Of(0x57AD80));
    }
}
