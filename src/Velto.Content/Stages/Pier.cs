/*
 * Builds a pier over a dry sea bed in two variants. Make sets up ground, deck and air, then lines
 * the deck with posts, ropes and lanterns, strews boats, cargo and rocks, and closes with either
 * Tables or a tower before Town adds the background. The deck is at height 0 and the bed at BED,
 * so what lies on the sand is lowered to it. Random details come from the scenery's one Chance,
 * which Town goes on drawing from, so the order of these steps affects the result.
 */
namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>The lantern pier at dusk: the tide is late, and the boats lie dry. At its far end stand the guild's tables.</summary>
static class Pier
{
    const float HALF = 3.5f, BED = -1.25f;
    public static readonly Vector3 Wall = Paint.Of(0xB9A6C4), Roof = Paint.Of(0x6A5AA0);

    public static readonly Air Air = new()
    {
        Top = Paint.Of(0x3A3478), Middle = Paint.Of(0x8F62A8), Horizon = Paint.Of(0xFFB58A), Below = Paint.Of(0xB986A8), Haze = Paint.Of(0xC78FA8), Shade = Paint.Of(0x8A78B8), Sun = new(1.04f, 0.93f, 0.90f),
        Glow = new(0.10f, 0.05f, 0.02f), Depth = (12, 62, 0.82f),
    };

    /// <summary>
    /// With tables the scenery also gets another first number and the cargo moves further back, so
    /// the two variants differ in their random details too.
    /// </summary>
    public static Scenery Make(bool tables)
    {
        var place = new Scenery(tables ? 41u : 40u, Air)
        {
            Ground = new SandGround(Paint.Of(0xB89AA8), Paint.Of(0x9A80A0), Paint.Of(0xE8A0A0), 0.36f), Deck = (new BoardGround(Paint.Of(0xC09A80), Paint.Of(0x94705F)), HALF), Height = static (_, _) => BED,
            GroundTone = static (x, z) => 0.90f + 0.14f * Chance.Hills(x * 0.25f + 3, z * 0.25f),
        };
        var chance = place.Chance;
        foreach (var side in (int[])[-1, 1])
        {
            // Centre -9.5 and length 37 make the edge beams run from Z 9 to -28, past the first
            // and last posts.
            place.Block(new(side * (HALF + 0.02f), -0.02f, -9.5f), new(0.26f, 0.28f, 37), Harbour.Wood * 0.92f);
            for (var i = 0; i < 9; i++)
            {
                // Posts stand 3.1 apart, from Z 3.2 to -21.6. Post goes 1.6 below this foot,
                // deeper than BED at -1.25, so the shafts end in the sand.
                var foot = new Vector3(side * HALF, 0, 3.2f - i * 3.1f);
                var high = i % 2 == 0 ? 2.9f : 1.05f;
                place.Post(foot, high, 0.13f);
                // The rope goes back to the post before, which the first one lacks. Its 3.1 must
                // match the spacing above.
                if (i > 0) place.Rope(foot + new Vector3(0, 0.86f, 0), foot + new Vector3(0, 0.86f, 3.1f), 0.34f, 0.035f);
                // Only the tall, even posts carry an arm and a lantern.
                if (i % 2 != 0) continue;
                // The minus before side bends the arm inward, over the deck; the lantern hangs
                // just under its end.
                place.Things.Add(Solid.Swept([foot + new Vector3(0, high - 0.2f, 0), foot + new Vector3(-side * 0.34f, high + 0.10f, 0), foot + new Vector3(-side * 0.66f, high - 0.02f, 0)], [0.035f], null, Vector3.UnitZ, 5, 6), Matt(Harbour.Iron));
                place.Lantern(foot + new Vector3(-side * 0.66f, high - 0.04f, 0), 0.95f);
                place.Shadow(side * (HALF - 0.1f), foot.Z, 0.35f, 0.25f);
            }
        }
        Vector3[] paints = [Paint.Of(0x3F6FA8), Paint.Of(0xB8504A), Paint.Of(0x4A8A78), Paint.Of(0xC08A3A)];
        // The rocks below read this list too, so a boat moved here keeps its clear space.
        var boats = ((float X, float Z, float Size, float Turn, float Tilt)[])[(-5.6f, -4.2f, 1.15f, 0.5f, 0.42f), (5.9f, -5.8f, 1.25f, -0.6f, -0.46f), (-7.4f, -11, 1.5f, 1.2f, 0.36f), (7.8f, -13.5f, 1.6f, -1, 0.40f), (-10.5f, -19, 1.7f, 0.3f, -0.4f), (12, -23, 1.8f, 0.8f, 0.4f)];
        foreach (var (x, z, size, turn, tilt) in boats)
            place.Boat(new(x, BED + 0.02f, z), size, turn, tilt, chance.Of(paints));
        var cargo = tables ? -11.4f : -6.9f; // behind the benches
        foreach (var (x, z, size) in ((float, float, float)[])[(-2.85f, 1.3f, 1), (-2.9f, 0.4f, 0.85f), (2.9f, -1.3f, 1)]) place.Barrel(x, 0, cargo + z, size);
        place.Crate(2.75f, 0, cargo, 0.85f, 0.3f);
        // 0.68 is 0.85 * 0.8, the top of the crate underneath; change both together.
        place.Crate(2.8f, 0.68f, cargo, 0.6f, -0.2f);
        for (var i = 0; i < 16; i++)
        {
            // At least 4.6 from the middle, so that rocks start outside the deck's half width of
            // 3.5.
            float x = (i % 2 == 0 ? 1 : -1) * chance.Between(4.6f, 12), z = chance.Between(-20, 1), size = chance.Between(0.12f, 0.5f);
            // One that would stand in a boat lies beside it.
            foreach (var boat in boats)
            {
                Vector2 middle = new(boat.X, boat.Z), away = new Vector2(x, z) - middle;
                // A boat of size 1.15 and a rock of 0.3 need 2.14 between their middles. A rock
                // that is nearer is pushed straight out to that distance, and the next boat is
                // checked against its new spot.
                var clear = 1.6f * boat.Size + size;
                if (away.Length() < clear) (x, z) = (middle.X + away.X * clear / away.Length(), middle.Y + away.Y * clear / away.Length());
            }
            place.Rock(x, z, new(size, size * 0.7f, size), Paint.Of(0x8A7A98), i % 3 == 0 ? Paint.Of(0x6A8A78) : null);
        }

        if (tables) Tables(place);
        else place.Tower(-1.6f, 0, -30, 1.5f, 6.4f, Wall, Roof, 1.7f);
        Town(place);
        return place;
    }

    // Long tables with a cloth each, benches, and lanterns on a rope above them.
    static void Tables(Scenery place)
    {
        // Four tables, two on each side of a free aisle along the middle.
        foreach (var (x, z) in ((float, float)[])[(-1.9f, -3.6f), (1.9f, -3.6f), (-1.9f, -7.4f), (1.9f, -7.4f)])
        {
            place.Block(new(x, 0.74f, z), new(1.15f, 0.09f, 2.6f), Harbour.Wood * 1.12f);
            // 0.1 longer than the board, so the cloth shows at both ends.
            place.Block(new(x, 0.80f, z), new(0.52f, 0.03f, 2.7f), Paint.Of(x < 0 ? 0x4A6FA8u : 0xB8605A), 0);
            // The same sign serves two directions: trestles at the table's ends along Z, and
            // benches at its sides along X.
            foreach (var end in (int[])[-1, 1])
            {
                place.Block(new(x, 0.35f, z + end * 1), new(0.8f, 0.70f, 0.12f), Harbour.Wood * 0.85f);
                place.Block(new(x + end * 0.85f, 0.42f, z), new(0.32f, 0.07f, 2.4f), Harbour.Wood * 1.05f);
                foreach (var leg in (int[])[-1, 1]) place.Block(new(x + end * 0.85f, 0.20f, z + leg * 0.9f), new(0.26f, 0.40f, 0.08f), Harbour.Wood * 0.85f);
            }
            for (var i = 0; i < 4; i++)
            {
                // Cups change sides and stand 0.38 out, on bare wood, since the cloth is only 0.26
                // wide to each side.
                var at = new Vector3(x + (i % 2 == 0 ? 0.38f : -0.38f), 0.79f, z - 0.9f + i * 0.6f);
                place.Things.Add(Solid.Turned(8, new Solid.Ring(0, 0.05f, 0.05f), new(0.15f, 0.06f, 0.06f), new(0.15f, 0.045f, 0.045f), new(0.11f, 0.045f, 0.045f)).Moved(at.X, at.Y, at.Z), Matt(Paint.Of(i % 2 == 0 ? 0xE8D8B8u : 0x7AA0C8)));
            }
            place.Shadow(x, z, 1.4f, 1.7f);
        }
        // These are the depths of the third and fifth posts, 3.2 - 2 * 3.1 and 3.2 - 4 * 3.1, so
        // the ropes seem tied to tall posts.
        foreach (var z in (float[])[-3, -9.2f])
        {
            place.Rope(new(-3.5f, 2.95f, z), new(3.5f, 2.95f, z), 0.7f);
            // Hooks follow a parabola: the outer lanterns hang at about 2.75, the middle one at
            // 2.59. If the rope's ends or slack change, this must follow.
            for (var i = 1; i < 6; i++) place.Lantern(new(-3.5f + i * 7 / 6f, 2.95f - 0.35f * 4 * i / 6f * (1 - i / 6f) * 1.02f, z), 0.7f);
        }
    }

    // Isles with lit windows, and low clouds that come in instead of the sea.
    public static void Town(Scenery place)
    {
        var chance = place.Chance;
        foreach (var (x, y, z, radius) in ((float, float, float, float)[])[(-13, 1.4f, -50, 5.2f), (10.5f, 2.2f, -46, 4), (18, 7.5f, -74, 4), (-20, 9, -84, 4.4f)])
        {
            place.Isle(x, y, z, radius, radius * 1.5f, Paint.Of(0x8A88A0));
            for (var i = 0; i < 8; i++)
            {
                // Houses keep to the near half of their isle, where they face the pier.
                float dx = chance.Between(-0.6f, 0.6f) * radius, dz = chance.Between(0, 0.6f) * radius, high = chance.Between(0.8f, 1.7f), wide = chance.Between(0.7f, 1.1f);
                place.Block(new(x + dx, y + high / 2, z + dz), new(wide, high, 0.9f), Wall * chance.Between(0.9f, 1.06f), 0);
                place.Things.Add(Solid.TurnedFrom(Pi / 4, 4, new Solid.Ring(y + high, wide * 0.85f, 0.8f, z + dz, x + dx), new(y + high + wide * 0.75f, 0.02f, 0.02f, z + dz, x + dx)), Matt(i % 3 == 0 ? Paint.Of(0xC07A70) : Roof));
                // The wall's front is 0.45 from its middle, so at 0.46 the lit window stands a
                // little proud of it and doesn't flicker with it.
                place.Things.Box(new(x + dx + chance.Between(-0.2f, 0.2f), y + high * 0.55f, z + dz + 0.46f), new(0.22f, 0.30f, 0.05f), Paint.Flat(Harbour.Flame, 1), 0);
            }
        }
        // The nearer clouds lie low across the view beyond the pier; the last three hang high,
        // behind the isles.
        foreach (var (x, y, z, size) in ((float, float, float, float)[])[(-12, -1.6f, -34, 3.4f), (0, -2, -38, 3.6f), (12, -1.5f, -36, 3.6f), (-24, 0, -56, 5), (24, 0.4f, -58, 5), (-7, 12.5f, -86, 2.6f), (9, 10.6f, -84, 2.2f), (26, 14, -90, 3)])
            place.Cloud(x, y, z, size, Paint.Of(0xFFC9B8), Paint.Of(0x9A74B0));
    }
}
