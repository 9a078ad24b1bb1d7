/*
 * Builds floating land as seen from above. Make sets up the sky, has Build shape each Land, then
 * adds stray islets and clouds; Build lays the ground, cliffs, road, lake glints, peaks and woods,
 * and calls Settle for the towns. Shore, Dry and Woods are functions of position alone, so mesh,
 * paint and planting agree on where coast, lake and forest lie. Other variation is drawn in turn
 * from the scenery's one Chance, so a draw added early changes what comes after it.
 */
namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>The Lysse Shallows in the round, for the opening film and a poster: woods, a lake, peaks, and a road from town to town.</summary>
static class Isles
{
    /// <summary>How its picture looks down: 72 pixels to a metre.</summary>
    public static readonly Vector3 Eye = new(0, 60, 45);
    public const float ANGLE = 20;
    /// <summary>
    /// SLANT is 60 / 75, the height of Eye over its distance from the origin: ground depth looks
    /// that much shorter from there.
    /// </summary>
    const float PIXELS = 72.6f, SLANT = 0.8f;

    public enum Landmark { Houses, Tree, Castle, Tower }

    /// <summary>By its place in that picture.</summary>
    public sealed record Town(float X, float Y, uint Roof, Landmark Has)
    {
        /// <summary>
        /// Picture Y points up and world Z towards the viewer, hence the minus; the result's Y is a
        /// world Z. The castle at (90, 210) comes to about (1.24, -3.62).
        /// </summary>
        public Vector2 At => new(X / PIXELS, -Y / PIXELS / SLANT);
    }

    /// <param name="Peaks">How many; the lake is of <paramref name="Water"/>.</param>
    public sealed record Land(Vector2 At, Vector2 Radius, uint Grass, uint Wood, uint Water, int Peaks, params Town[] Towns);

    /// <summary>
    /// Peaks does more than count: it also shifts the noise for coast and woods and the place of
    /// the lake, so changing it reshapes the land. The order of the towns is the order in which the
    /// road visits them.
    /// </summary>
    static readonly Land Lysse = new(new(0, -0.8f), new(6.5f, 9.4f), 0x8FD478, 0x3F9A68, 0x4FC4DC, 4,
        new(-210, -130, 0x4FA67E, Landmark.Tree), new(-40, 40, 0xE0744A, Landmark.Houses), new(190, -60, 0x6A5AA0, Landmark.Tower), new(90, 210, 0x2F78C8, Landmark.Castle));

    /// <summary>
    /// Places puts "stage_" before a key to get the id of the scene. A map needs at least one Land,
    /// since Make colours the strays from the first.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Land[]> Maps = new Dictionary<string, Land[]> { ["map_lysse"] = [Lysse] };

    public static Scenery Make(Land[] lands)
    {
        var place = new Scenery(31, new() { Top = Paint.Of(0x2F7FD0), Middle = Paint.Of(0x6FB9EA), Horizon = Paint.Of(0xBFE6F2), Below = Paint.Of(0x4A9AD8), Haze = Paint.Of(0x7FC0EA), Shade = Paint.Of(0xA9ABDC), Depth = (76, 94, 0.7f) });
        var chance = place.Chance;
        foreach (var land in lands) Build(place, land);
        (float X, float Z, float Radius)[] strays = [(-5.6f, -13.4f, 1.2f), (5.2f, -13, 0.9f), (-4.9f, 11.8f, 1), (4.9f, 12.2f, 0.7f)];
        foreach (var (x, z, radius) in strays)
        {
            // Strays lie 0.6 below the main land, and their firs stand at that same height.
            place.Isle(x, -0.6f, z, radius, radius * 2.2f, Paint.Of(lands[0].Grass));
            for (var i = 0; i < 4; i++) place.Fir(x + chance.Between(-0.5f, 0.5f) * radius, -0.6f, z + chance.Between(-0.5f, 0.5f) * radius, chance.Between(0.3f, 0.5f), Paint.Of(lands[0].Wood));
        }
        // Clouds alternate left and right and come nearer by 1.5 each, from Z -27 to 10.5, at
        // heights well under the land.
        for (var i = 0; i < 26; i++) place.Cloud((i % 2 * 2 - 1) * chance.Between(1.5f, 9), chance.Between(-11, -6), -27 + i * 1.5f, chance.Between(1.3f, 2.4f), Vector3.One, Paint.Of(0xBFD8F4));
        return place;
    }

    static void Build(Scenery place, Land land)
    {
        const int AROUND = 96;
        var chance = place.Chance;
        var grass = Paint.Of(land.Grass);
        var wood = Paint.Of(land.Wood);
        var water = Paint.Of(land.Water);
        // For Lysse the lake's middle is near (1.50, 4.65), on the side nearer to Eye.
        var lake = land.At + land.Radius * new Vector2(0.24f * Cos(land.Peaks * 1.5f), 0.58f);
        var rings = (int)(land.Radius.Y * 5);
        // Each pair of neighbouring towns gives 24 points. The sine is 0 at a leg's start, so the
        // bends still pass through the towns. The last point stops one step short of the last
        // town, within its round plaza, and with fewer than two towns the road is empty.
        Vector2[] road = [.. land.Towns.Zip(land.Towns.Skip(1)).SelectMany(static way => Enumerable.Range(0, 24).Select(i => Vector2.Lerp(way.First.At, way.Second.At, i / 24f) + new Vector2(0.3f * Sin(i * Whole / 24))))];

        var top = new Solid();
        for (var k = 0; k <= rings; k++)
            for (var i = 0; i < AROUND; i++)
            {
                // The 0.01 keeps the innermost ring from collapsing into a single point.
                var at = Shore(i * Whole / AROUND, (k + 0.01f) / rings);
                top.Points.Add(new(at.X, 0, at.Y));
                // Joins ring k to ring k + 1, whose points the next pass adds. The remainder ties
                // the last point of a ring to its first; the outermost ring has nothing further
                // out to join.
                if (k < rings) top.Square(k * AROUND + (i + 1) % AROUND, (k + 1) * AROUND + (i + 1) % AROUND, (k + 1) * AROUND + i, k * AROUND + i);
            }
        // Dry is 0 on the lake's edge, where the mask is 0.5. The shade passes any colour but the
        // exact grass through, so water stays as it is, while grass goes from sand at the shore to
        // meadow and then to wood.
        place.Things.Add(top, Paint.Flat(grass) with
        {
            Second = water, Mask = (p, _) => 0.5f - Dry(new(p.X, p.Z)) * 1.2f,
            Shade = (p, _, c) => c != grass ? c : Mix(Paint.Of(0xF4E2B0), Mix(grass * 1.06f, Mix(grass, wood, 0.6f), Smooth(0.42f, 0.62f, Woods(new(p.X, p.Z)))), Smooth(0.15f, 0.45f, Dry(new(p.X, p.Z)))),
        });
        (float Down, float Wide, uint Color)[] layers = [(0, 1, land.Wood), (0.2f, 1.005f, 0xCFA98C), (1.2f, 0.97f, 0xB58F80), (2.6f, 0.90f, 0x9A7C86), (4.6f, 0.72f, 0x83708F), (7, 0.3f, 0x6A5D8C)];
        // Starts at 1 because a band joins row k - 1 to row k and is painted with the upper row's
        // colour.
        for (var k = 1; k < layers.Length; k++)
        {
            var cliff = new Solid();
            for (var i = 0; i < AROUND; i++)
            {
                foreach (var row in (int[])[k - 1, k])
                {
                    // Two neighbouring bands work out their common row separately. Spot is given
                    // the same numbers both times, so the edges meet; a draw from chance would
                    // tear them apart. Row 0 has depth 0 and no jitter, which keeps it at the
                    // coast.
                    var at = Shore(i * Whole / AROUND, layers[row].Wide + (row > 1 ? (Chance.Spot(i, row) - 0.5f) * 0.05f : 0));
                    cliff.Points.Add(new(at.X, -layers[row].Down * (0.8f + 0.4f * Chance.Spot(row, i)), at.Y));
                }
                cliff.Square(i * 2, (i + 1) % AROUND * 2, (i + 1) % AROUND * 2 + 1, i * 2 + 1);
            }
            place.Things.Add(cliff, Paint.Flat(layers[k - 1].Color) with { Faceted = 1 });
        }
        if (road.Length > 0) place.Things.Add(Solid.Swept([.. road.Select(static p => new Vector3(p.X, 0, p.Y))], [0.13f], [0.02f], Vector3.UnitY, 6, road.Length * 2), Paint.Flat(0xF8EAC0, 0.5f));

        for (var i = 0; i < 160; i++)
        {
            var at = lake + new Vector2(chance.Between(-3, 3), chance.Between(-2.4f, 2.4f));
            // Glints are tried in a box around the lake and kept only well inside the shore.
            if (Dry(at) < -0.25f) place.Things.Add(Solid.Ball(new(at.X, 0, at.Y), new(chance.Between(0.12f, 0.34f), 0.01f, 0.04f), 6, 3), Paint.Flat(Mix(water, Paint.Of(0xFFFBD8), chance.Between(0.3f, 0.8f)), 1));
        }

        List<Vector2> taken = [.. land.Towns.Select(static town => town.At)];
        for (var i = 0; i < land.Peaks; i++)
        {
            // Angle -Pi / 2 is the far coast. Peaks step out from it by turns, at -0.12, +0.205,
            // -0.29 and +0.375, so they stand behind the towns and hide little.
            var at = Shore(-Pi / 2 + (i % 2 * 2 - 1) * (0.12f + i * 0.085f), i % 3 == 2 ? 0.68f : 0.80f);
            var high = chance.Between(2, 3.2f) * MathF.Min(1, land.Radius.X / 4);
            var peak = Solid.TurnedFrom(chance.Next(), 7, (0, high * 0.46f), (high * 0.45f, high * 0.27f), (high, 0.02f));
            // This scales points about the origin, so it has to come before Moved; afterwards it
            // would push them across the land. The tip is left alone.
            for (var k = 0; k < 14; k++) peak.Points[k] *= chance.Between(0.84f, 1.14f);
            // Snow begins around 0.68 of the height, where the mask reaches 0.5.
            place.Things.Add(peak.Moved(at.X, -0.02f, at.Y), Matt(Mix(Paint.Of(0xA99FB8), wood, 0.2f)) with { Second = Vector3.One, Mask = (p, _) => p.Y / high - 0.18f });
            taken.Add(at);
        }
        for (var i = 0; i < land.Radius.X * land.Radius.Y * 14; i++)
        {
            // The root spreads the tries evenly by area; a plain share would crowd them at the
            // middle.
            var at = Shore(chance.Next() * Whole, MathF.Sqrt(chance.Next()) * 0.95f);
            // Keeps plants off the lake and its beach, 1.35 from towns and peaks and 0.45 from the
            // road. Outside the woods every ninth try may still pass, which leaves lone trees in
            // the meadows.
            if (Dry(at) < 0.5f || Woods(at) < 0.47f && i % 9 != 0 || taken.Any(other => Vector2.Distance(other, at) < 1.35f) || road.Any(way => Vector2.Distance(way, at) < 0.45f)) continue;
            var size = chance.Between(0.32f, 0.5f);
            if (i % 17 == 0) place.Rock(at.X, at.Y, new(size * 0.6f), Paint.Of(0xB0ADB4));
            else if (Chance.Hills(at.X * 0.3f + 20, at.Y * 0.3f) > 0.5f) place.Fir(at.X, 0, at.Y, size, wood * chance.Between(0.9f, 1.15f));
            else place.RoundTree(at.X, at.Y, size * 0.9f, i % 11 == 0 ? Paint.Of(0xF7B6C8) : Mix(wood, grass, chance.Between(0.1f, 0.5f)));
        }
        foreach (var town in land.Towns) Settle(place, town, wood);

        // Noise is read along a circle, so the outline closes without a step after a whole turn. A
        // share of 1 is the coast and 0 the middle.
        Vector2 Shore(float angle, float share) => land.At + new Vector2(Cos(angle), Sin(angle)) * land.Radius * share * (0.78f + 0.42f * Chance.Hills(Cos(angle) * 1.7f + land.Peaks + 9, Sin(angle) * 1.7f + 4));
        // Below 0 in the lake, above 0 on land, growing with distance from the shore; X is
        // squeezed by 1.3 to make the lake wider than deep.
        float Dry(Vector2 at) => ((at - lake) / new Vector2(1.3f, 1)).Length() - land.Radius.X * (0.10f + 0.30f * Chance.Hills(at.X * 0.6f + 40, at.Y * 0.6f + 40));
        float Woods(Vector2 at) => Chance.Hills(at.X * 0.42f + land.Peaks + 30, at.Y * 0.42f + 30);
    }

    static void Settle(Scenery place, Town town, Vector3 wood)
    {
        var chance = place.Chance;
        var x = town.At.X;
        var z = town.At.Y;
        var roof = Paint.Of(town.Roof);
        var wall = Paint.Of(0xFAF2E2);
        place.Things.Add(Solid.Turned(14, (0, 1.02f), (0.03f, 0.98f)).Moved(x, 0, z), Paint.Flat(0xEFE0BC, 0.3f));
        switch (town.Has)
        {
            // A castle fills its plaza, so it returns before the ring of houses.
            case Landmark.Castle: place.Castle(x, 0, z + 0.1f, 0.72f, wall, roof); return;
            case Landmark.Tree: place.RoundTree(x, z - 0.1f, 0.95f, wood * 1.2f); break;
            case Landmark.Tower: place.Tower(x, 0, z, 0.28f, 1.4f, wall, roof, 2.4f); break;
            default: House(x, z, 0.62f); break;
        }
        // Seven steps of 0.9 make 6.3, almost a whole turn, so the houses stand evenly and inside
        // the plaza's 1.02.
        for (var i = 0; i < 7; i++) House(x + Cos(i * 0.9f + 0.2f) * 0.74f, z + Sin(i * 0.9f + 0.2f) * 0.74f, chance.Between(0.30f, 0.40f));

        void House(float atX, float atZ, float size)
        {
            place.Block(new(atX, size * 0.5f, atZ), new(size, size, size * 0.8f), wall, 0);
            place.Block(new(atX, size * 0.3f, atZ + size * 0.4f), new(size * 0.26f, size * 0.55f, 0.02f), Paint.Of(0x35557F), 0);
            // Starting at Pi / 4 turns the four corners to those of the walls. The eaves reach
            // about 0.58 of the size sideways against the wall's 0.5, so they overhang.
            place.Things.Add(Solid.TurnedFrom(Pi / 4, 4, new Solid.Ring(size, size * 0.82f, size * 0.66f, atZ, atX), new(size * 1.6f, size * 0.3f, 0.01f, atZ, atX)), Matt(roof * chance.Between(0.9f, 1.1f), 1, 0.85f, 1.1f, size, size * 1.6f));
        }
    }
}
