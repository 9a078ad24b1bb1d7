/*
 * Builds the battle arena in the temple's court. Make describes the paving by a signed distance,
 * hands the resulting ground to the plan and then works outwards in layers: gate and columns,
 * ruins, bushes, giant trees, and a far wood that closes the view. The piece methods model one
 * wall or tree, while gate, idols, ferns and colours come from Temple.
 */
namespace Velto.Content;

using static ArenaPlan;

/// <summary>The temple's court: old paving in a ring of broken columns, the gate ahead and the wood all round.</summary>
static class TempleArena
{
    public static ArenaPlan Make()
    {
        // Negative inside the round court of radius 13.5 or on the road; the smaller value joins
        // the two into one paved shape.
        var paving = new TempleGround(static p => MathF.Min(p.Length() - 13.5f, BesideRoad(p, 3.2f)), reach: 4.4f);
        var arena = new ArenaPlan(57, Temple.Air with { Depth = (32, 115, 0.74f), Haze = Paint.Of(0x6FBFA4) }, paving.At, radius: 70) { Tone = static away => 1 - 0.16f * Numbers.Smooth(12, 34, away) };
        arena.Put(0, 28, 1.6f, Temple.Gate, front: -7);
        foreach (var bearing in (float[])[0, -115, 65]) arena.Put(bearing, 28, 1.7f, Temple.Idols, front: -7);
        // One column in three is whole, at 4.6. The others break off at heights from 1.6 to 3.4: i
        // = 1 gives 7 % 5 = 2 and so 2.5, i = 5 gives 1.6.
        arena.Ring(18, 28.5f, 1.7f, static (piece, i) => piece.Column(0, 0, 0.36f, i % 3 == 0 ? 4.6f : 1.6f + i * 7 % 5 * 0.45f, Temple.Stone, broken: i % 3 != 0, Temple.Moss), gap: 15);
        // Bearings -115 and 65 are also those of two idols, which stand at 28 and so have a ruin
        // behind them at 33.
        foreach (var bearing in (float[])[-115, -72, 65, 120]) arena.Put(bearing, 33, 1.7f, Ruin);
        arena.Scatter(26, (18, 25), (0.9f, 1.3f), static (piece, _) => Temple.Fern(piece, default, 0.9f), gap: 9);
        arena.Scatter(20, (18, 25), (0.8f, 1.2f), static (piece, _) => piece.Rock(0, 0, new(0.5f, 0.22f, 0.4f), Temple.Stone * 0.88f, Temple.Moss), gap: 9);
        arena.Scatter(44, (31, 36), (1.3f, 2.2f), static (piece, i) => piece.Leaves(new(0, 0.4f, COARSE), 1, Paint.Of(i % 3 == 0 ? 0x6FBA62u : 0x4F9F62), 0.3f, 0.75f), gap: 12, front: COARSE);
        arena.Scatter(20, (35, 42), (1.3f, 1.7f), Giant, gap: 11, front: COARSE);
        arena.Scatter(44, (48, 66), (1.5f, 2.2f), Far, front: COARSE);
        return arena;
    }

    // What is left of a wall with a doorway.
    static void Ruin(Scenery piece)
    {
        var mossy = Temple.Mossy();
        // From left to right the columns of stones reach 4, 5, 4, 3 and 2 courses. At x = 0 only
        // the fourth is laid, as a lintel 1.9 wide over the doorway, and on the right it rests on
        // the third course. Odd courses shift by 0.12 to break the joints.
        for (var x = -2; x <= 2; x++)
            for (var y = 0; y < 5 - Math.Abs(x + 1); y++)
                if (x != 0 || y == 3) piece.Things.Box(new(x * 1.35f + y % 2 * 0.12f, 0.4f + y * 0.82f, 0), new(x == 0 ? 1.9f : 1.3f, 0.79f, 1), mossy, 0.05f);
    }

    static void Giant(Scenery piece, int i)
    {
        var chance = piece.Chance;
        // Trunk, shadow and leaves are all built around z = COARSE, the depth that Make passes as
        // front.
        piece.Trunk(new(0, -0.2f, COARSE), 14, 0.7f, Temple.Bark, chance.Between(-0.8f, 0.8f), roots: 5);
        piece.Shadow(0, COARSE, 2.4f, 2, 0.02f);
        // Seven clumps between 7 and 14, the upper half of the trunk, leave the lower half bare.
        for (var k = 0; k < 7; k++)
            piece.Leaves(new(chance.Between(-3, 3), chance.Between(7, 14), COARSE + chance.Between(-1, 1.6f)), chance.Between(1.5f, 2.6f), Paint.Of((i + k) % 3 == 0 ? 0x6FBA62u : 0x3F9468), 0.3f, 0.7f);
    }

    static void Far(Scenery piece, int i)
    {
        var chance = piece.Chance;
        piece.Trunk(new(0, -0.5f, COARSE), 18, chance.Between(0.35f, 0.6f), Temple.Bark * 0.9f, chance.Between(-1, 1));
        piece.Leaves(new(1.5f, 0.5f, COARSE), chance.Between(1.8f, 2.8f), Paint.Of(0x4F9C6C), 0.3f);
        // Two crowns, at 7.5 to 10.5 and at 13 to 16, fill the height of the trunk, while the bush
        // above hides its foot.
        foreach (var y in (float[])[9.5f, 15]) piece.Leaves(new(chance.Between(-1, 1), y + chance.Between(-2, 1), COARSE), 3.4f, Paint.Of(i % 2 == 0 ? 0x4F9C6Cu : 0x6FBA62), 0.3f, 0.65f);
    }
}
