/*
 * Builds the battle arena on a round pier head above a sand bed. Make sets the deck's radius and
 * the lower bed, then places railing and cargo on the deck, and boats, houses and a tower at the
 * bed's height. Ground paints compass and rings over the boards. Railing is fitted to its
 * neighbours in the ring, so its numbers hold only for the count, radius and size that Make
 * passes.
 */
namespace Velto.Content;

using static ArenaPlan;
using static GroundPainter;
using static Numbers;

/// <summary>The pier's round head at dusk: a painted compass for the dances, lanterns along its edge, and the town on its stilts behind.</summary>
static class PierArena
{
    /// <summary>
    /// DECK is the radius of the floor. BED is the height of the sand below it, and what stands
    /// beyond the deck has to be put at that y.
    /// </summary>
    const float DECK = 28.5f, BED = -1.25f;
    static readonly BoardGround Boards = new(Paint.Of(0xC9A588), Paint.Of(0xA07C68));
    static readonly Vector3[] Paints = [Paint.Of(0x3F6FA8), Paint.Of(0xB8504A), Paint.Of(0x4A8A78), Paint.Of(0xC08A3A)];

    public static ArenaPlan Make()
    {
        var arena = new ArenaPlan(40, Pier.Air with { Depth = (26, 140, 0.78f) }, Ground, DECK)
        {
            // Tone is 1 up to 10 from the middle and sinks to 0.86 at 26, which darkens the deck
            // towards its edge.
            Bed = (new SandGround(Paint.Of(0xB89AA8), Paint.Of(0x9A80A0), Paint.Of(0xE8A0A0), 0.5f), BED), Tone = static away => 1 - 0.14f * Smooth(10, 26, away),
        };
        // The count must stay even: Railing alternates by i, and an odd ring would close with two
        // lantern posts side by side.
        arena.Ring(30, DECK - 0.7f, 1.6f, Railing);
        arena.Scatter(11, (27, 27.2f), (1.3f, 1.6f), Cargo, gap: 8);
        arena.Scatter(12, (35, 39), (2.2f, 2.8f), static (piece, i) => Sailer(piece, Paints[i % Paints.Length]), gap: 10, y: BED);
        arena.Scatter(30, (46, 56), (2.3f, 3.2f), House, gap: 7, y: BED);
        arena.Put(0, 52, 1.75f, static piece => piece.Tower(0, 0, 0, 1.5f, 6.4f, Pier.Wall, Pier.Roof, 1.7f), y: BED);
        foreach (var bearing in (float[])[0, 75, -75]) arena.Put(bearing, 0, 1.7f, Pier.Town, y: 7);
        return arena;
    }

    static Vector3 Ground(Vector2 p)
    {
        var radius = p.Length();
        var wood = Boards.At(p / 1.25f);
        // The share of paint over the wood, 0.5 or 0.8 in patches, so that the boards show
        // through.
        var worn = 0.5f + 0.3f * Step(0.38f, Grain.Cloudy(p * new Vector2(0.8f, 3)));
        Vector3 cream = new(0.98f, 0.92f, 0.80f), blue = new(0.30f, 0.40f, 0.66f);
        // Two rings, at 5.15 to 6.05 and 14.2 to 14.8. Negative means inside, and the next 0.14
        // becomes a cream rim.
        var band = MathF.Min(MathF.Abs(radius - 5.6f) - 0.45f, MathF.Abs(radius - 14.5f) - 0.3f);
        var star = Star(p, 8, 4.6f, 1.7f);
        // The sine changes sign every 22.5 degrees, which splits the star into sixteen facets of
        // alternating colour.
        if (star > 0) return Mix(wood, Sin(8 * MathF.Atan2(p.X, p.Y)) > 0 ? cream : blue, worn);
        return band < 0.14f ? Mix(wood, band < 0 ? blue : cream, worn) : wood;
    }

    // A post with its rope to the next; every second one carries a lantern, and bunting hangs between those.
    static void Railing(Scenery piece, int i)
    {
        // The way to the next post in the piece's own units: 30 posts at radius 27.8 stand 5.82
        // apart, and divided by the size of 1.6 that is 3.64.
        const float STEP = 3.64f;
        var high = i % 2 == 0 ? 3.3f : 1.05f;
        piece.Post(default, high, 0.13f);
        // The ring turns 12 degrees from post to post, so the next one stands 0.38 off this
        // piece's straight line, and the rope's far end is moved by as much.
        piece.Rope(new(0, 0.86f, 0), new(STEP, 0.86f, 0.38f), 0.3f, 0.04f);
        if (i % 2 == 0)
        {
            piece.Block(new(0, high - 0.25f, 0), new(1.3f, 0.08f, 0.08f), Harbour.Iron, 0);
            foreach (var x in (float[])[-0.55f, 0.55f]) piece.Lantern(new(x, high - 0.28f, 0), 1.05f);
            return;
        }
        // Eleven flags on an odd post span both neighbours, the lantern posts at -STEP and STEP.
        for (var k = -5; k <= 5; k++)
        {
            // The line sags from 3.05 at the outer flags to 2.55 in the middle, and its z leans
            // towards the neighbours as the rope's does. Adding 8 below keeps the colour index
            // from going negative: k = -5 gives 3.
            var top = new Vector3(k * STEP / 6, 2.55f + 0.02f * k * k, 0.38f * MathF.Abs(k) / 6);
            piece.Things.Add(Solid.Turned(3, new Solid.Ring(-0.5f, 0.005f, 0.005f), new(0, 0.3f, 0.02f)).Moved(top.X, top.Y, top.Z), Paint.Flat(Paints[(k + 8) % Paints.Length] * 1.25f, 0.4f));
        }
    }

    static void Cargo(Scenery piece, int i)
    {
        piece.Crate(0, 0, -0.2f, 0.9f, 0.1f);
        piece.Barrel(1, 0, -0.2f, 0.9f);
        if (i % 2 == 0) piece.Crate(0.1f, 0.72f, -0.2f, 0.6f, -0.3f);
    }

    static void Sailer(Scenery piece, Vector3 color)
    {
        var tilt = piece.Chance.Between(-0.18f, 0.18f);
        // Mast and sail share this matrix, so they stay joined at any tilt.
        var lean = Matrix4x4.CreateRotationZ(tilt);
        piece.Boat(new(0, 0.15f, 0), 1.2f, 1.3f, 0.2f, color);
        piece.Things.Add(Solid.Turned(5, (0.3f, 0.05f), (3.9f, 0.03f)).Moved(lean), Scenery.Matt(Harbour.Wood));
        // u runs across and v upwards. The sail narrows from 1.5 at its foot to 0.06 at the top,
        // and the sine bulges it by 0.2 in the middle.
        piece.Things.Add(Solid.Sheet(static (u, v) => new(0.06f + u * 1.5f * (1 - v * 0.96f), 1.2f + v * 2.5f, 0.2f * Sin(u * Pi)), 3, 3, 0.01f).Moved(lean), Paint.Flat(0xFFE4D0, 0.3f));
    }

    static void House(Scenery piece, int i)
    {
        // i * 7 % 3 equals i % 3, which makes the walls 1.3, 1.75 or 2.2 high.
        float wide = piece.Chance.Between(1.5f, 2.1f), high = 1.3f + i * 7 % 3 * 0.45f, floor = 0.8f;
        foreach (var side in (float[])[-0.4f, 0.4f]) piece.Block(new(side * wide, floor / 2, 0.6f), new(0.14f, floor, 0.14f), Harbour.Wood, 0);
        piece.Block(new(0, floor + high / 2, 0), new(wide, high, 1.5f), Pier.Wall * piece.Chance.Between(0.85f, 1.1f), 0);
        // Starting an eighth of a turn round sets the roof's four sides parallel to the walls. The
        // radius goes to the corners, so 0.82 of the width gives sides at 0.58 of it, a little
        // past the walls' 0.5.
        piece.Things.Add(Solid.TurnedFrom(Pi / 4, 4, new Solid.Ring(floor + high, wide * 0.82f, 1.25f), new(floor + high + 0.95f, wide * 0.3f, 0.02f)), Scenery.Matt(i % 3 == 0 ? Paint.Of(0xC07A70) : Pier.Roof));
        // Rows of windows begin at 1.4 and stay 0.25 below the eaves. Walls of 1.3 get one row,
        // the higher ones two. At z = 0.76 the panes stand out just beyond the front wall at 0.75.
        for (var y = floor + 0.6f; y < floor + high - 0.25f; y += 0.75f)
            foreach (var side in (float[])[-0.24f, 0.24f]) piece.Things.Box(new(side * wide, y, 0.76f), new(0.28f, 0.38f, 0.04f), Paint.Flat(Harbour.Flame, 1), 0);
    }
}
