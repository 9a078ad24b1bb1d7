/*
 * Builds the battle arena on the tide flats. Make sets up the plan with Ground as its floor
 * painter, then puts the town and the jetties at fixed bearings and scatters the rest by distance.
 * The private piece methods model one thing in its own coordinates, and the plan is told where it
 * goes and how large. Air, buoys and town come from Flats, so a change there shows here as well.
 */
namespace Velto.Content;

using static ArenaPlan;
using static Numbers;

/// <summary>A dry bank out on the tide flats: pools around it, what the sea left lying, and Saltmere on the horizon.</summary>
static class FlatsArena
{
    static readonly SandGround Sand = new(Paint.Of(0xE6CCA4), Paint.Of(0xD2B298), Paint.Of(0x4FB0D8), 0.55f);
    static readonly Vector3[] Paints = [Paint.Of(0xD8584A), Paint.Of(0x3F7FB8), Paint.Of(0xE0A840)];

    public static ArenaPlan Make()
    {
        var arena = new ArenaPlan(77, Flats.Air with { Depth = (30, 190, 0.66f) }, Ground, radius: 80);
        arena.Put(-3, 50, 1.5f, Flats.Saltmere, front: -31);
        foreach (var bearing in (float[])[0, 105, -70]) arena.Put(bearing, 28, 1.4f, Jetty);
        // Nearer than the boats, so that none stands in one.
        arena.Scatter(11, (28, 30.5f), (1.7f, 2.4f), static (piece, i) => Flats.Buoy(piece, default, 1, i % 2 == 0 ? 0.3f : -0.25f, Paints[i % Paints.Length]), gap: 8);
        // The colour index runs one ahead of the buoys', so a boat and a buoy of the same number
        // differ in paint.
        arena.Scatter(8, (32, 38), (2.2f, 3), static (piece, i) => piece.Boat(default, 1, 1 + i, 0.42f, Paints[(i + 1) % Paints.Length] * 1.1f), gap: 12);
        arena.Scatter(24, (18, 25), (0.8f, 1.3f), static (piece, i) => piece.Rock(0, 0, new(0.45f, 0.2f, 0.36f), Paint.Of(0x9A94A8), i % 2 == 0 ? Paint.Of(0x7FA08A) : null), gap: 6);
        arena.Scatter(13, (42, 52), (2, 3.4f), Stack, gap: 24);
        // Dune and Islet model their pieces around z = -40 and front repeats that depth, so the
        // two numbers must change together. The clouds do the same with -60.
        arena.Scatter(12, (68, 76), (1.2f, 1.8f), Dune, gap: 14, front: -40);
        arena.Scatter(8, (105, 125), (1.5f, 2.1f), Islet, front: -40);
        arena.Scatter(11, (130, 150), (7, 10), static (piece, _) => piece.Cloud(0, 0, -60, 1, Paint.Of(0xFFF6EC), Paint.Of(0xE4B8C4), 5), front: -60);
        return arena;
    }

    // Dry where the enemies stand, where the players stand, and on the way there.
    static Vector3 Ground(Vector2 p) => Sand.At(p, drained: 0.3f * Smooth(13, 9, MathF.Min(MathF.Abs(p.Length() - 11) * 1.6f + 7, MathF.Min(p.Length() + 5, MathF.Abs(p.X) * 2 + 5))));

    static void Jetty(Scenery piece)
    {
        // Five pairs of posts run back from z = 0 to z = -9.2.
        for (var i = 0; i < 5; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // The second pair, at z = -2.3, has a fixed height of 2.9 because the crossbeam
                // lies there at 2.45 and needs a post at both ends.
                piece.Post(new(side * 2.6f, 0, -i * 2.3f), i == 1 ? 2.9f : 0.9f + Chance.Spot(i, side) * 1.5f, 0.18f);
                piece.Shadow(side * 2.6f, -i * 2.3f, 0.45f, 0.3f);
            }
        // Six long over posts 5.2 apart, the beam sticks out 0.4 on either side.
        piece.Things.Box(new(0, 2.45f, -2.3f), new(6, 0.18f, 0.2f), Scenery.Matt(Harbour.Wood * 0.95f), 0, new(0, 0, 0.04f));
    }

    // Rocks that the sea stood round, green above its old line.
    static void Stack(Scenery piece, int i)
    {
        // i % 3 makes the tall rock 1.1, 1.45 or 1.8 high, and the lower one changes sides with i.
        piece.Rock(0, 0, new(0.9f, 1.1f + i % 3 * 0.35f, 0.8f), Paint.Of(0xB4A8B8), Paint.Of(0x8FC48A));
        piece.Rock(i % 2 == 0 ? 1.1f : -1.1f, 0.3f, new(0.6f, 0.55f, 0.5f), Paint.Of(0xA49CB0), Paint.Of(0x7FA08A));
    }

    static void Dune(Scenery piece, int i)
    {
        piece.Things.Add(piece.Puff(new(0, -0.4f, -40), new(9, 2.2f, 4), 0.14f, 10, 5), Scenery.Matt(Paint.Of(0x8FC48A)));
        // Two to four firs, one unit in front of the dune's middle.
        for (var k = 0; k < 2 + i % 3; k++) piece.Fir(piece.Chance.Between(-4, 4), 1, -39, piece.Chance.Between(1, 1.7f), Paint.Of(0x5FA688));
    }

    static void Islet(Scenery piece, int i)
    {
        // The product is taken before the remainder, so i = 0, 1, 2, 3 puts the islet at 9, 10,
        // 11, 12.
        var y = 9 + i * 5 % 4;
        piece.Isle(0, y, -40, 3, 5, Paint.Of(0x9CCBA0));
        foreach (var x in (float[])[-1.6f, -0.2f, 1.4f]) piece.Fir(x, y, -39, piece.Chance.Between(0.7f, 1.3f), Paint.Of(0x6FAE98));
    }
}
