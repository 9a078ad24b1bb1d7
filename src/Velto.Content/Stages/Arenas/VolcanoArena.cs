namespace Velto.Content;

using static ArenaPlan;

/// <summary>A cooled raft in the fire, fenced by basalt and old bones, with a burning mountain on either side.</summary>
static class VolcanoArena
{
    public static ArenaPlan Make()
    {
        var plates = new LavaGround(static p => MathF.Min(p.Length() * 0.31f, MathF.Abs(p.X) * 0.9f + 2));
        var arena = new ArenaPlan(91, Volcano.Air with { Depth = (28, 150, 0.78f) }, plates.At, radius: 75);
        arena.Put(0, 28, 2.1f, Volcano.Ribs, front: -4.6f);
        arena.Put(-112, 29, 1.6f, Volcano.Ribs, front: -4.6f);
        arena.Scatter(17, (31, 36), (1.9f, 2.5f), static (piece, i) => Volcano.Pillars(piece, 0, 0, 9, 2 + i * 3 % 4 * 0.7f, 0.42f), gap: 14);
        arena.Scatter(22, (29, 44), (1, 2.2f), Boulder, gap: 12);
        arena.Scatter(14, (28, 30), (1.1f, 1.7f), Embers, gap: 12);
        arena.Scatter(26, (18, 25), (0.8f, 1.3f), static (piece, _) => piece.Rock(0, 0, new(0.42f, 0.2f, 0.36f), Volcano.Basalt), gap: 6);
        foreach (var (bearing, size) in ((float, float)[])[(3, 1.85f), (112, 1.7f), (-112, 1.7f)]) arena.Put(bearing, 0, size, static piece => Volcano.Mountain(piece, new(-5.5f, -1, -66)));
        return arena;
    }

    static void Boulder(Scenery piece, int i) =>
        piece.Things.Add(Stone.Rough(piece.Chance, new(0.8f, 0.8f + i % 3 * 0.35f, 0.8f), 5, 0, 0.4f), Matrix4x4.CreateTranslation(0, 0.5f, 0), Volcano.Hot(Volcano.Basalt, 0, 1));

    // Crystals that have kept the fire.
    static void Embers(Scenery piece, int i)
    {
        foreach (var (x, high, tilt) in ((float, float, float)[])[(0, 2.4f, 0.08f), (-0.4f, 1.5f, 0.45f), (0.42f, 1.7f, -0.4f)])
            piece.Things.Add(Scenery.Crystal(high * 0.13f, high).Moved(Matrix4x4.CreateRotationZ(tilt) * Matrix4x4.CreateTranslation(x, high * 0.3f, 0)), Paint.Flat(i % 2 == 0 ? 0xFF7A2Au : 0xFFA83A, 0.7f) with { Faceted = 1, Shade = Paint.Upwards(0.8f, 1.25f, 0, 1.8f) });
    }
}
