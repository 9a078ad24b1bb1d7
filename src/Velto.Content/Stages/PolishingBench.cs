/*
 * Builds the court where weapons are polished. Make puts the stone at the origin with a ring of
 * light behind it, mirrors columns, stores, crystals and distant isles to both sides, and hangs
 * lanterns across the back. AddMoving then stores loose parts by name in Pieces, apart from the
 * fixed Things.
 */
namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>Where weapons are polished: a stone under a ring of light, in a court with lanterns and stores.</summary>
static class PolishingBench
{
    public static Scenery Make()
    {
        Vector3 stone = Paint.Of(0xC9D6D8), brass = Paint.Of(0xF0C060), light = Paint.Of(0x6FF0E0);
        var place = new Scenery(53, new()
        {
            Top = Paint.Of(0x0A2038), Middle = Paint.Of(0x17566E), Horizon = Paint.Of(0x7FD0C8), Below = Paint.Of(0x2A7080), Haze = Paint.Of(0x3F8C98), Shade = Paint.Of(0x7F9CB8), Depth = (12, 70, 0.8f), Clouds = 0.6f,
        })
        { Ground = new HallGround(Paint.Of(0x7FA4AA), Paint.Of(0x1A4A5A), light), Rim = static _ => 10.5f / GroundPainter.FAR };
        var chance = place.Chance;
        // The profile goes up from a broad foot through a narrow waist to the slab at height 1;
        // the brass band and the lit disc are fitted to its measures.
        place.Things.Add(Solid.Turned(8, (0, 1.35f), (0.16f, 1.35f), (0.16f, 1.05f), (0.32f, 1.05f), (0.42f, 0.62f), (0.72f, 0.56f), (0.86f, 0.95f), (1, 0.95f)), Matt(stone, 1, 0.7f, 1.05f, 0, 1))
            .Add(Solid.Turned(8, (0.88f, 0.99f), (0.96f, 0.99f)), Matt(brass)).Add(Solid.Turned(24, (1, 0.72f), (1.02f, 0.70f)), Paint.Flat(light, 1))
            .Add(Hoop(2.1f, 0.10f).Moved(0, 3.1f, -5), Matt(brass)).Add(Hoop(1.85f, 0.04f).Moved(0, 3.1f, -5), Paint.Flat(light, 1));
        place.Shadow(0, 0, 1.9f, 1.9f);
        place.Block(new(0, 0.5f, -5), new(1.5f, 1, 0.8f), stone, 0.08f);
        for (var i = 0; i < 12; i++)
            place.Things.Add(Crystal(0.13f, i % 3 == 0 ? 0.9f : 0.5f).Moved(Matrix4x4.CreateTranslation(0, 2.45f, 0) * Matrix4x4.CreateRotationZ(i * Whole / 12) * Matrix4x4.CreateTranslation(0, 3.1f, -5)), Paint.Flat(i % 3 == 0 ? light : brass, 0.7f) with { Faceted = 1 });
        foreach (var side in (int[])[-1, 1])
        {
            foreach (var (x, z) in ((float, float)[])[(3.7f, -6.4f), (6.6f, -3.6f), (7.6f, 0.6f)]) place.Column(side * x, z, 0.32f, 6.4f, stone);
            place.Barrel(side * 3.1f, 0, -3.2f, 1);
            place.Crate(side * 4, 0, -4.3f, 1.1f, side * 0.3f);
            for (var i = 0; i < 5; i++)
                place.Things.Add(Crystal(chance.Between(0.14f, 0.24f), chance.Between(1.2f, 2.2f)).Moved(Matrix4x4.CreateRotationZ((i - 2) * 0.33f) * Matrix4x4.CreateTranslation(side * 2.2f - (i - 2) * 0.16f, 0.2f, -3.9f + chance.Between(-0.2f, 0.2f))), Paint.Flat(side < 0 ? light : Paint.Of(0xC79BFF), 0.5f) with { Faceted = 1 });
            place.Isle(side * 11, 6 + side * 2, -46, 3.6f, 6, Paint.Of(0x5FA890));
            place.Tower(side * 11, 6 + side * 2, -46, 0.8f, 3.2f, stone, Paint.Of(0x2F78C8));
            place.Cloud(side * 9, -2, -30, 4.4f, Paint.Of(0xBFF0E8), Paint.Of(0x3F8098));
        }
        place.Rope(new(-3.7f, 6.9f, -6.2f), new(3.7f, 6.9f, -6.2f), 0.35f);
        // The square follows the slack rope: hooks are at about 6.61 for 1.6 and 6.73 for 2.7, so
        // the outer lanterns hang higher.
        foreach (var x in (float[])[-2.7f, -1.6f, 1.6f, 2.7f]) place.Lantern(new(x, 6.55f + x * x * 0.025f, -6.2f), 1.1f);
        AddMoving(place, brass, light);
        return place;
    }

    // For the show of a grown weapon, which takes them out. Until then the polishing stone hides them.
    static void AddMoving(Scenery place, Vector3 brass, Vector3 light)
    {
        // Pieces are shaped about their own origin, so that whoever takes one by its name can
        // place it freely.
        for (var i = 0; i < 6; i++)
            place.Pieces[$"crystal_{i}"] = new PaintedMesh().Add(Crystal(0.09f, 0.46f), Paint.Flat(i % 2 == 0 ? light : Paint.Of(0xC79BFF), 0.7f) with { Faceted = 1 });
        for (var i = 0; i < 4; i++)
        {
            // A quarter turn lays the upright hoop flat around its crystal.
            place.Pieces[$"lens_{i}"] = new PaintedMesh().Add(Hoop(0.2f, 0.035f).Moved(Matrix4x4.CreateRotationX(Pi / 2)), Matt(brass)).Add(Crystal(0.12f, 0.3f), Paint.Flat(light, 0.8f) with { Faceted = 1 });
            // One unit long from its origin along Z, so a scale along Z is also the beam's length.
            place.Pieces[$"beam_{i}"] = new PaintedMesh().Add(Solid.Swept([default, Vector3.UnitZ], [0.022f], null, Vector3.UnitY, 6, 1), Paint.Flat(Paint.Of(0xE4FFFF), 1));
        }
    }
}
