/*
 * Builds the battle arena on a raft of rock in lava. Make places ribs, pillars, boulders and
 * crystals round the raft and mountains beyond them. Ground decides for a point whether it is
 * solid or molten by one signed value, negative on rock, and colours both sides of that shore by
 * how far they are from it. Rock, ribs and mountains come from Volcano.
 */
namespace Velto.Content;

using static ArenaPlan;

/// <summary>A cooled raft in the fire, fenced by basalt and old bones, with a burning mountain on either side.</summary>
static class VolcanoArena
{
    const float SHORE = 20;
    static readonly LavaGround Plates = new(static p => MathF.Min(p.Length() * 0.42f, MathF.Abs(p.X) * 0.9f + 3));

    public static ArenaPlan Make()
    {
        var arena = new ArenaPlan(91, Volcano.Air with { Depth = (28, 150, 0.78f) }, Ground, radius: 75);
        arena.Put(0, 28, 2.1f, Volcano.Ribs, front: -4.6f);
        arena.Put(-112, 29, 1.6f, Volcano.Ribs, front: -4.6f);
        // i * 3 % 4 runs 0, 3, 2, 1, so neighbours in number get 2, 4.1, 3.4 and 2.7.
        arena.Scatter(17, (31, 36), (1.9f, 2.5f), static (piece, i) => Volcano.Pillars(piece, 0, 0, 9, 2 + i * 3 % 4 * 0.7f, 0.42f), gap: 14);
        arena.Scatter(22, (29, 44), (1, 2.2f), Boulder, gap: 12);
        arena.Scatter(14, (28, 30), (1.1f, 1.7f), Embers, gap: 12);
        arena.Scatter(26, (18, 25), (0.8f, 1.3f), static (piece, _) => piece.Rock(0, 0, new(0.42f, 0.2f, 0.36f), Volcano.Basalt), gap: 6);
        // The distance is 0 because the mountain's own z of -66 already carries it out.
        foreach (var (bearing, size) in ((float, float)[])[(-1, 1.85f), (112, 1.7f), (-112, 1.7f)]) arena.Put(bearing, 0, size, static piece => Volcano.Mountain(piece, new(-5.5f, -1, -66)));
        return arena;
    }

    // Beyond the raft and its causeway the rock is still liquid, with floes on it.
    static Vector3 Ground(Vector2 p)
    {
        // The causeway counts only where p.Y is negative; elsewhere 9 caps the distance. The noise
        // makes the shore ragged.
        var afloat = MathF.Min(p.Length() - SHORE, p.Y < 0 ? BesideRoad(p, 6) : 9) + (Grain.Cloudy(p * 0.35f) - 0.5f) * 5;
        // Where the cloud noise exceeds 0.60 this turns negative even far out, which makes the
        // floes: 0.7 gives -1.4.
        var molten = MathF.Min(afloat, (0.60f - Grain.Cloudy(p * 0.16f + new Vector2(7))) * 14);
        // Solid rock glows redder over the last 1.6 before the melt.
        if (molten < 0) return Plates.At(p) + new Vector3(0.42f, 0.10f, 0) * Numbers.Smooth(-1.6f, 0, molten);
        // The factor is 0 at the shore and 1 from one unit on, so lava touching rock takes the
        // darkest of the three tones.
        var heat = Grain.Cloudy(p * 0.5f + new Vector2(20)) * MathF.Min(1, molten);
        return heat < 0.25f ? new(0.95f, 0.30f, 0.10f) : heat < 0.55f ? new(1, 0.58f, 0.16f) : new(1, 0.86f, 0.42f);
    }

    static void Boulder(Scenery piece, int i) =>
        piece.Things.Add(Stone.Rough(piece.Chance, new(0.8f, 0.8f + i % 3 * 0.35f, 0.8f), 5, 0, 0.4f), Matrix4x4.CreateTranslation(0, 0.5f, 0), Volcano.Hot(Volcano.Basalt, 0, 1));

    // Crystals that have kept the fire.
    static void Embers(Scenery piece, int i)
    {
        // The tilt comes before the move, so each crystal leans about its own origin and not about
        // the piece's.
        foreach (var (x, high, tilt) in ((float, float, float)[])[(0, 2.4f, 0.08f), (-0.4f, 1.5f, 0.45f), (0.42f, 1.7f, -0.4f)])
            piece.Things.Add(Scenery.Crystal(high * 0.13f, high).Moved(Matrix4x4.CreateRotationZ(tilt) * Matrix4x4.CreateTranslation(x, high * 0.3f, 0)), Paint.Flat(i % 2 == 0 ? 0xFF7A2Au : 0xFFA83A, 0.7f) with { Faceted = 1, Shade = Paint.Upwards(0.8f, 1.25f, 0, 1.8f) });
    }
}
