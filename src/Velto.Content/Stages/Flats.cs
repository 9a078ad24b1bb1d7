/*
 * Builds the story stage on the tide flats and lends its parts to the battle arena. Make creates
 * the scenery, then adds jetty, town, buoys, boats, rocks, isles and clouds, with the view running
 * towards negative z. Saltmere and Buoy are public because FlatsArena places them too, through a
 * scenery of its own. Random placing draws on the scenery's Chance as it goes, so an added or
 * moved draw can change what comes after it.
 */
namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>The tide flats at dawn: wet sand that mirrors the clouds, stranded buoys, the ribs of a jetty, and far too much horizon.</summary>
static class Flats
{
    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x2F7CCC), Middle = Paint.Of(0x74BCE8), Horizon = Paint.Of(0xFFE3C4), Below = Paint.Of(0xF6D8CC), Haze = Paint.Of(0xFADCC8), Shade = Paint.Of(0xA8A4D0), Sun = new(1.05f, 0.99f, 0.93f), Depth = (14, 90, 0.72f),
    };

    public static Scenery Make()
    {
        var place = new Scenery(77, Air)
        {
            Ground = new SandGround(Paint.Of(0xEAD2B8), Paint.Of(0xCDB2B0), Paint.Of(0x6FC4E2), 0.47f), GroundTone = static (x, z) => 0.94f + 0.08f * Chance.Hills(x * 0.2f, z * 0.2f),
        };
        var chance = place.Chance;

        // A jetty that lost its planks: posts in two rows, and crossbeams where some are left.
        for (var i = 0; i < 10; i++)
            foreach (var side in (int[])[-1, 1])
            {
                // The rows draw together from 2.9 to 2.45 either side, which adds to the sense of
                // depth.
                var foot = new Vector3(side * (2.9f - i * 0.05f) + chance.Between(-0.1f, 0.1f), 0, -5.2f - i * 2.3f);
                // Pairs 3 and 7 are fixed at 2.4 because they carry the crossbeams at 1.95; the
                // others vary by index and side.
                var high = i is 3 or 7 ? 2.4f : 0.5f + Chance.Spot(i, side) * 1.7f;
                place.Post(foot, high, 0.16f);
                if (side < 0 && i == 0) Gauge(place, foot, high);
                place.Shadow(foot.X + 0.1f, foot.Z, 0.42f, 0.28f);
                // The pattern binds as i is (3 or 7), and the side test lays one beam per pair
                // instead of two.
                if (side > 0 && i is 3 or 7) place.Things.Box(new(0, 1.95f, foot.Z), new(6.2f, 0.16f, 0.18f), Matt(Harbour.Wood * 0.95f), 0.02f, new(0, 0, i * 0.012f));
            }
        Saltmere(place);
        Buoy(place, new(-3.3f, 0, -3.2f), 0.95f, 0.35f, Paint.Of(0xD8584A));
        Buoy(place, new(3.8f, 0, -4.4f), 1.15f, -0.30f, Paint.Of(0x3F7FB8));
        Buoy(place, new(6.9f, 0, -12), 1.4f, 0.25f, Paint.Of(0xD8584A));
        Buoy(place, new(-8.5f, 0, -16), 1.5f, -0.4f, Paint.Of(0xE0A840));
        place.Boat(new(-5.9f, 0.02f, -7.5f), 1.3f, 0.7f, 0.42f, Paint.Of(0x5F8FB0));
        place.Boat(new(9.5f, 0.02f, -19), 1.6f, -0.9f, -0.4f, Paint.Of(0xC87860));
        for (var i = 0; i < 26; i++)
        {
            // Angles from -Pi to 0 give a sine that is not positive, so the rocks lie only ahead.
            var (sin, cos) = MathF.SinCos(-chance.Next() * Pi);
            float away = chance.Between(4.4f, 16), size = chance.Between(0.08f, 0.42f);
            // A strip of 3.2 to either side of the middle stays clear. Rocks falling there are
            // dropped, not moved, so fewer than 26 may appear.
            if (MathF.Abs(cos * away) > 3.2f) place.Rock(cos * away, sin * away, new(size, size * 0.65f, size * 0.9f), Paint.Of(0x9A94A8), i % 3 == 0 ? Paint.Of(0x7FA08A) : null);
        }
        foreach (var (x, y, z, radius) in ((float, float, float, float)[])[(-14, 7.2f, -64, 3.2f), (9.5f, 9.4f, -70, 2.6f), (19, 5.6f, -60, 2.6f)])
        {
            place.Isle(x, y, z, radius, radius * 1.7f, Paint.Of(0x9CCBA0));
            // The z offset is never negative, which keeps the firs on the isle's near half, in
            // sight.
            for (var i = 0; i < 5; i++) place.Fir(x + chance.Between(-0.6f, 0.6f) * radius, y, z + chance.Between(0, 0.6f) * radius, chance.Between(0.6f, 1.2f), Paint.Of(0x6FAE98));
        }
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[(-17, 0.4f, -52, 3.6f), (-2, 0.2f, -60, 4.2f), (14, 0.4f, -54, 3.8f), (-26, 3, -76, 5), (27, 3.4f, -78, 5), (0.5f, 12.4f, -86, 2.4f), (-16, 14, -90, 2.8f)])
            place.Cloud(x, y, z, size, Paint.Of(0xFFF6EC), Paint.Of(0xE4B8C4));
        return place;
    }

    // The tide's "normal" of sixteen years, the newest line at the knee.
    static void Gauge(Scenery place, Vector3 post, float high)
    {
        // Dividing by 15f puts the first line at 0.4 and the last 0.2 below the top. A post of 1.5
        // has them 0.06 apart.
        for (var i = 0; i < 16; i++)
        {
            var radius = 0.156f - i * 0.0004f; // the post becomes thinner
            place.Things.Add(Solid.Turned(8, (0, radius), (0.035f, radius)).Moved(post.X, Mix(0.4f, high - 0.2f, i / 15f), post.Z), Paint.Flat(Paint.Of(0xFFFAF0) * (1 - i * 0.02f)));
        }
    }

    // The town on its bank at the jetty's end, with a striped lighthouse.
    public static void Saltmere(Scenery place)
    {
        Vector3 wall = Paint.Of(0xFBF3E4), red = Paint.Of(0xD8584A);
        place.Things.Add(place.Puff(new(0, -0.6f, -33), new(13, 2, 6), 0.12f, 14, 6), Matt(Paint.Of(0x8FC48A)));
        // Thirteen rings taper from 1.15 at height 0.8 to 0.73 at 8. The mask's sine has a period
        // of 2.4, so the stripes are 1.2 high: red from 0.5 to 1.7, wall colour to 2.9, and so on.
        place.Things.Add(Solid.Turned(12, [.. Enumerable.Range(0, 13).Select(static i => new Solid.Ring(0.8f + i * 0.6f, 1.15f - i * 0.035f, 1.15f - i * 0.035f, -31, 3.4f))]), Matt(wall, 0.4f) with { Second = red, Mask = static (p, _) => 0.5f + Sin((p.Y - 0.5f) * Pi / 1.2f) });
        // The lamp room starts at 7.9, slightly inside the top of the shaft, and repeats its x and
        // z.
        place.Tower(3.4f, 7.9f, -31, 0.8f, 1.2f, Harbour.Flame, red, 1.6f);
        foreach (var (x, z, size, roof) in ((float, float, float, uint)[])[(-6.4f, -31, 1.7f, 0x3F7FB8), (-3.9f, -32, 2.2f, 0xE0744A), (-1.4f, -30.5f, 1.6f, 0x4A8A78), (0.9f, -33, 2, 0xE0A840), (6.2f, -31, 1.7f, 0xE0744A)])
        {
            place.Block(new(x, 0.8f + size / 2, z), new(size, size, size), wall, 0);
            // The window is centred on the front face, half of its thickness standing out.
            place.Block(new(x, 0.8f + size * 0.55f, z + size / 2), new(size * 0.24f, size * 0.36f, 0.05f), Paint.Of(0x35557F), 0);
            place.Things.Add(Solid.TurnedFrom(Pi / 4, 4, new Solid.Ring(0.8f + size, size * 0.86f, size * 0.86f, z, x), new(0.8f + size * 1.7f, 0.02f, 0.02f, z, x)), Matt(Paint.Of(roof)));
        }
    }

    // A float with two white bands, a cage and a bell that nobody rings.
    public static void Buoy(Scenery place, Vector3 at, float size, float tilt, Vector3 color)
    {
        // Scale, tilt, then move: in this order the buoy leans about its own foot, and at is not
        // scaled or turned.
        var lean = Matrix4x4.CreateScale(size) * Matrix4x4.CreateRotationZ(tilt) * Matrix4x4.CreateTranslation(at);
        // The mask gets points that are already leaned, so it takes them back through the inverse
        // to keep the white band level with the buoy and not with the ground. The band lies at
        // 0.67 to 0.93 in the buoy's own height. A matrix without an inverse, as size 0 gives,
        // yields no band.
        place.Things.Add(Solid.Turned(12, (-0.2f, 0.30f), (0, 0.62f), (0.42f, 0.70f), (0.52f, 0.60f), (1.30f, 0.26f), (1.36f, 0.20f)).Moved(lean), Matt(color, 0.5f, 0.74f, 1.08f, at.Y, at.Y + size) with
        {
            Second = Paint.Of(0xFBF3E4), Mask = (p, _) => Matrix4x4.Invert(lean, out var back) ? 0.5f + (0.13f - MathF.Abs(Vector3.Transform(p, back).Y - 0.80f)) * 20 : 0,
        });
        // Four bars rise from the float's top at 1.3 and meet at 2.05, above the bell, which ends
        // at 1.8.
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * Whole / 4 + 0.4f);
            place.Things.Add(Solid.Swept([new(cos * 0.22f, 1.3f, sin * 0.22f), new(cos * 0.20f, 1.8f, sin * 0.20f), new(0, 2.05f, 0)], [0.03f], null, new(0.1f, 0, 1), 5, 5).Moved(lean), Matt(Harbour.Iron));
        }
        place.Things.Add(Solid.Turned(8, (1.50f, 0.15f), (1.56f, 0.12f), (1.74f, 0.08f), (1.80f, 0.02f)).Moved(lean), Matt(Paint.Of(0xF0C060), 0.3f));
        // The shadow stays flat beneath the foot; it follows size but not tilt.
        place.Shadow(at.X, at.Z, size * 0.95f, size * 0.7f);
    }
}
