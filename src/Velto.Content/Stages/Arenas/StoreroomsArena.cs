/*
 * Builds the battle arena in the round hall of the Storerooms. Make rings the wall with shelves,
 * stands and lamps, sets the door at bearing 0 and closes the aisle opposite with more shelves.
 * Ground lays a round carpet and a runner along the road over the boards, borrowing the weave from
 * BoardGround. Most furniture comes from Storerooms and is only placed here.
 */
namespace Velto.Content;

using static ArenaPlan;
using static Numbers;

/// <summary>The round hall of the Storerooms: shelves on all sides, a great carpet, and the clock over the door.</summary>
static class StoreroomsArena
{
    const float WALL = 31, SHELF = 2.65f, CARPET = 12.6f, WEAVE = 1.7f;
    static readonly BoardGround Boards = new(Paint.Of(0xB88A66), Paint.Of(0x8A624E));

    public static ArenaPlan Make()
    {
        var arena = new ArenaPlan(66, Storerooms.Air with { Depth = (26, 90, 0.62f) }, Ground, radius: 52) { Tone = static away => 1.02f - 0.34f * Smooth(8, 30, away) };
        arena.Ring(29, WALL, SHELF, static (piece, i) => Storerooms.Shelf(piece, Matrix4x4.Identity, hooks: i % 3 == 0), gap: 4);
        arena.Put(0, WALL - 1.2f, 1.9f, Storerooms.Door, front: -12.3f);
        // A dark panel 1.8 behind the door, a backdrop for what shows past its frame.
        arena.Put(0, WALL + 0.6f, SHELF, static piece => piece.Block(new(0, 4.2f, 0), new(2.8f, 8.4f, 0.2f), Paint.Of(0x3A2A3C), 0));
        arena.Ring(16, 27.4f, 2.2f, static (piece, _) => Storerooms.Stand(piece, 0, 0));
        arena.Scatter(13, (28.8f, 29), (1.5f, 1.9f), Clutter, gap: 10);
        arena.Ring(15, 27.5f, 2.2f, Lamp, gap: 4);
        arena.Scatter(18, (18, 25), (0.9f, 1.2f), Parcels, gap: 9);
        // The aisle that the party comes down ends in shelves too.
        for (var i = -1; i <= 1; i++) arena.Put(180 + i * 15, LANE_END + 2, 5.2f, static piece => Storerooms.Shelf(piece, Matrix4x4.Identity, hooks: false));
        return arena;
    }

    static Vector3 Ground(Vector2 p)
    {
        // The smaller distance joins round carpet and runner. Dividing by WEAVE turns it into the
        // units in which Carpet measures its borders.
        var outside = MathF.Min(p.Length() - CARPET, BesideRoad(p, 3.1f)) / WEAVE;
        var wood = Boards.At(p / 1.25f);
        // Just outside, a strip of 0.06 * 1.7, about 0.1 wide, is darkened wood, as if the carpet
        // threw a shadow.
        if (outside > 0) return outside < 0.06f ? wood * 0.62f : wood;
        // A medallion in the middle, bordered like the carpet itself.
        var medallion = (p.Length() - 5.4f) / WEAVE;
        // Between radius 4.55 and 5.4 the medallion's distance replaces the carpet's, so Carpet
        // draws its whole border there a second time. The -0.5 is where that border ends in
        // Carpet.
        var cloth = BoardGround.Carpet(p / WEAVE, medallion is < 0 and > -0.5f ? medallion : outside);
        // The star covers the cloth, with a gold rim where its value is under 0.12.
        return GroundPainter.Star(p, 8, 4.1f, 1.9f) is > 0 and var star ? star < 0.12f ? new(0.90f, 0.72f, 0.38f) : new(0.55f, 0.24f, 0.30f) : cloth * 1.15f;
    }

    static void Clutter(Scenery piece, int i)
    {
        if (i % 3 == 0) Storerooms.Umbrellas(piece, 0, 0); else Storerooms.Stack(piece, 0, -0.4f);
    }

    static void Lamp(Scenery piece, int i)
    {
        var y = 3.9f + i % 3 * 0.55f;
        // Eight long and centred at y + 4, the rod begins at the lantern and ends far overhead.
        piece.Block(new(0, y + 4, 0), new(0.04f, 8, 0.04f), Harbour.Iron, 0);
        piece.Lantern(new(0, y, 0), 1.2f);
    }

    static void Parcels(Scenery piece, int i)
    {
        piece.Block(new(0, 0.12f, 0), new(0.9f, 0.24f, 0.6f), Paint.Of(i % 2 == 0 ? 0x9A4A48u : 0x3F6A8A), 0, i);
        // The upper parcel's underside is at 0.235, just within the lower one's top at 0.24, so no
        // gap shows. Twice the turn sets it askew.
        piece.Block(new(0.1f, 0.3f, 0), new(0.6f, 0.13f, 0.45f), Paint.Of(0xF2E4C4), 0, i * 2);
    }
}
