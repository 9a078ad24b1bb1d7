/*
 * Raises the isles of a chart as meshes in a scenery, in metres, with y up and the viewer at +z.
 * Build lays the ground first, then town squares and roads, then each isle's features followed by
 * its plants, and the chains last. Squares, roads, features and trees enter their circles in
 * _taken, and Plant asks IsFree before it sets anything down, so whatever plants must keep off has
 * to be entered before them. Shore gives an isle's outline and Inland measures against it; ground,
 * cliffs, roads, rivers and plants go by these two.
 */
using static Velto.Content.Chart;

namespace Velto.Content;

using static Numbers;
using static Scenery;

/// <summary>Builds the isles of a chart with all that lies on them, except the towns themselves.</summary>
sealed class Landscaper(Scenery place, Chart chart)
{
    /// <summary>
    /// Points in a closed outline, one every 5 degrees. Isle, Cliff and Patch index their meshes by
    /// it.
    /// </summary>
    const int AROUND = 72;
    /// <summary>
    /// Lands and features are given in hundredths of a metre. Towns come from MetresOf in metres
    /// already and must not be scaled by this.
    /// </summary>
    const float CENTI = 0.01f;

    readonly Builder _builder = new(place);
    /// <summary>
    /// Circles of ground in use, in metres. They may overlap, and none is removed during Build.
    /// </summary>
    readonly List<(Vector2 At, float Radius)> _taken = [];
    /// <summary>
    /// Raised flat ground: within Radius of At, the scenery's height is at least High.
    /// </summary>
    readonly List<(Vector2 At, float Radius, float High)> _hills = [];

    /// <summary>
    /// Draws from the scenery's own Chance, whereas Chance.Hills and Chance.Spot are asked for a
    /// position.
    /// </summary>
    float Any(float low, float high) => place.Chance.Between(low, high);

    /// <summary>
    /// The chart's y points away from the viewer and the scenery's z towards it, so the sign turns
    /// and depth is stretched by 1 / SLANT: (100, 80) becomes (1, -1).
    /// </summary>
    static Vector2 Ground(float x, float y) => MapPictures.Ground(new Vector2(x, y) * CENTI);

    static Vector2 Round(float angle) => new(Cos(angle), Sin(angle));

    static Vector3 Up(Vector2 at, float y) => new(at.X, y, at.Y);

    /// <summary>
    /// The noise is read along a circle, through Cos and Sin, so the outline closes without a jump
    /// after a full turn. Adding middle gives outlines in different places different shapes.
    /// </summary>
    static float Ragged(Vector2 middle, float angle) =>
        0.8f + 0.4f * Chance.Hills(Cos(angle) * 1.9f + middle.X + 40, Sin(angle) * 1.9f + middle.Y + 40);

    /// <summary>
    /// Wide and Deep are half-extents, Deep stretched as Ground stretches positions. Where the
    /// noise gives 0.5, Ragged is 1 and the shore lies at 1.02 times the half-extent.
    /// </summary>
    static Vector2 Shore(Land land, float angle) =>
        Ground(land.X, land.Y)
        + Round(angle)
            * new Vector2(land.Wide, land.Deep / MapPictures.SLANT)
            * CENTI
            * (0.25f + 0.77f * Ragged(Ground(land.X, land.Y), angle));

    /// <summary>Metres to the edge; below 0 over the sea.</summary>
    static float Inland(Land land, Vector2 at)
    {
        var middle = Ground(land.X, land.Y);
        // Dividing by the extents undoes the ellipse and gives back the angle that Shore takes;
        // CENTI can be left out because it scales both axes alike. The distance is then measured
        // along the line from the middle, not to the nearest bit of shore.
        var way = (at - middle) / new Vector2(land.Wide, land.Deep / MapPictures.SLANT);
        return Vector2.Distance(Shore(land, MathF.Atan2(way.Y, way.X)), middle) - Vector2.Distance(at, middle);
    }

    /// <summary>
    /// The first isle that holds the point, or null over the sea.
    /// </summary>
    Land? LandAt(Vector2 at) => Array.Find(chart.Lands, land => Inland(land, at) > 0);

    /// <summary>
    /// Room is kept beyond the edge of the circle: with 0.2, a plant stays more than 0.42 m from
    /// the middle of a tree, whose circle is 0.22.
    /// </summary>
    bool IsFree(Vector2 at, float room) => _taken.TrueForAll(other => Vector2.Distance(other.At, at) > other.Radius + room);

    public void Build()
    {
        // Reads _hills only when asked, so it can be set before any hill exists. Where hills
        // overlap the highest counts, and off the hills the height is 0.
        place.Height = (x, z) =>
            _hills
                .Where(hill => Vector2.Distance(hill.At, new(x, z)) < hill.Radius)
                .Select(static hill => hill.High)
                .DefaultIfEmpty()
                .Max();
        foreach (var land in chart.Lands)
            Isle(land);
        foreach (var town in chart.Places)
            Square(town);
        foreach (var (from, to) in chart.Roads)
            Road(MapPictures.Ground(chart.MetresOf(chart.Places[from])), MapPictures.Ground(chart.MetresOf(chart.Places[to])));
        foreach (var land in chart.Lands)
        {
            foreach (var feature in land.Features)
                Add(land, feature);
            Plant(land);
        }
        Chain([.. chart.Lands.Where(static land => land.Climate.IsChained)]);
    }

    // ---- the isles

    void Isle(Land land)
    {
        var climate = land.Climate;
        var middle = Ground(land.X, land.Y);
        // Shrinks beach, cliffs and clouds with the isle: a Wide of 130 gives 0.5, and 390 or more
        // gives 1.
        var size = MathF.Min(1, 0.25f + land.Wide / 520);
        var grass = Paint.Of(climate.Grass);
        var sand = Paint.Of(climate.Sand);
        var rings = Math.Max(4, (int)(land.Wide / 38));
        var top = new Solid();
        for (var k = 0; k <= rings; k++)
        for (var i = 0; i < AROUND; i++)
        {
            // The 0.001 keeps ring 0 from falling into a single point, which would leave triangles
            // without area. Ring k fills indices k * AROUND to k * AROUND + 71, on which the
            // squares below rely.
            top.Points.Add(Up(Vector2.Lerp(middle, Shore(land, i * Whole / AROUND), (k + 0.001f) / rings), 0));
            if (k < rings)
                top.Square(k * AROUND + (i + 1) % AROUND, (k + 1) * AROUND + (i + 1) % AROUND, (k + 1) * AROUND + i, k * AROUND + i);
        }
        // The mask rises towards the shore, where Second, the sand, shows. With noise at 0.5 it
        // crosses 0.5 at 0.33 m inland for size 1, and at about 0.17 m for size 0.5. Shade darkens
        // the grass by the same Woods noise that Plant asks, so dark ground lies where trees
        // gather.
        place.Things.Add(
            top,
            Paint.Flat(grass, 0.75f) with
            {
                Second = sand,
                Mask = (p, _) =>
                    0.5f + (Chance.Hills(p.X * 0.35f + 50, p.Z * 0.35f + 50) * 1.9f - 0.62f) * size - Inland(land, new(p.X, p.Z)),
                Shade = (p, _, _) =>
                    Mix(
                        Mix(Paint.Of(climate.Meadow), grass, Smooth(0.25f, 0.5f, Woods(new(p.X, p.Z)))),
                        Paint.Of(climate.Wood),
                        0.42f * Smooth(0.45f, 0.7f, Woods(new(p.X, p.Z)))
                    ),
            }
        );
        // One colour for each band between two layers: the six layers below need five.
        Vector3[] strata = climate.IsSoft
            ? [Paint.Of(0xFFFFFF), Paint.Of(0xE6E0FA), Paint.Of(0xD0C8F2), Paint.Of(0xBAB2E8), Paint.Of(0xA8A4E0)]
            : [Mix(grass, Paint.Of(climate.Wood), 0.7f), Paint.Of(0xD8B08C), Paint.Of(0xBC9280), Paint.Of(0x9A7C8C), Paint.Of(0x7E6E98)];
        Cliff(
            angle => Shore(land, angle),
            middle,
            0,
            [
                (0, 0),
                (0.18f, -0.03f),
                (0.75f * size, 0.06f),
                (1.5f * size, 0.26f * size),
                (2.4f * size, 0.62f * size),
                (3.7f * size, 1.4f * size),
            ],
            strata
        );
        // Between 0 and Pi the shore lies on the viewer's side, so clouds hang only under the edge
        // that is seen. Soft climates get a dense row, and smaller isles get fewer because the
        // step is divided by size.
        for (var angle = Any(0.1f, 0.5f); angle < Pi; angle += climate.IsSoft ? 0.2f / size : Any(0.7f, 1.3f) / size)
        {
            var at = Shore(land, angle);
            place.Cloud(at.X, -2.9f * size, at.Y + 0.1f, Any(0.45f, 0.75f) * size, Vector3.One, Paint.Of(0xC6DCF6));
        }
    }

    /// <summary>Walls in layers of colour, each some way down and some way in.</summary>
    void Cliff(Func<float, Vector2> edge, Vector2 middle, float top, (float Down, float In)[] layers, Vector3[] colors)
    {
        // Band k joins layer k - 1 to layer k and is painted colors[k - 1], so colors needs one
        // entry fewer than layers. Each band is a mesh of its own because each has its own paint.
        for (var k = 1; k < layers.Length; k++)
        {
            var wall = new Solid();
            for (var i = 0; i < AROUND; i++)
            {
                var at = edge(i * Whole / AROUND);
                foreach (var row in (int[])[k - 1, k])
                {
                    // Rows 0 and 1 stay even, so the top follows the edge it hangs from. Below
                    // that, roughness depends only on point, row and middle, so the foot of one
                    // band and the head of the next get the same points and no gap opens.
                    var rough = row > 1 ? Chance.Spot(i + middle.X, row) - 0.5f : 0;
                    wall.Points.Add(
                        Up(
                            at + Vector2.Normalize(middle - at) * (layers[row].In + rough * 0.24f),
                            top - layers[row].Down * (1 + rough * 0.1f * row)
                        )
                    );
                }
                // Each step around adds an upper point at i * 2 and a lower one at i * 2 + 1; the
                // modulo joins the last step to the first.
                wall.Square(i * 2, (i + 1) % AROUND * 2, (i + 1) % AROUND * 2 + 1, i * 2 + 1);
            }
            place.Things.Add(wall, Paint.Flat(colors[k - 1], 0.15f) with { Faceted = 1 });
        }
    }

    /// <summary>
    /// Shared by the ground's colour and by Plant, so a change here moves both together.
    /// </summary>
    static float Woods(Vector2 at) => Chance.Hills(at.X * 0.36f + 31, at.Y * 0.36f + 30);

    /// <summary>
    /// With ragged at 0 the patch is a plain ellipse, at 1 it has the full wobble of Ragged.
    /// Stacked patches need different y, as the higher hides the lower and equal ones would compete
    /// for the same pixels; on level ground callers use 0.008 for a road's edge up to 0.044 for
    /// glints on a lake.
    /// </summary>
    void Patch(Vector2 middle, Vector2 radius, float y, Vector3 color, float ragged = 1)
    {
        var patch = new Solid();
        for (var i = 0; i < AROUND; i++)
        {
            patch.Points.Add(Up(middle + Round(i * Whole / AROUND) * radius * Mix(1, Ragged(middle, i * Whole / AROUND), ragged), y));
            // AROUND is the index of the middle point, which is added after the loop. The rim has
            // to fill 0 to AROUND - 1 first.
            patch.Triangles.AddRange([AROUND, (i + 1) % AROUND, i]);
        }
        patch.Points.Add(Up(middle, y));
        place.Things.Add(patch, Paint.Flat(color, 1));
    }

    /// <summary>
    /// Lays one round patch on each point, so points must lie closer together than the patches are
    /// wide. Roads step about 0.12 m and rivers under 0.07 m.
    /// </summary>
    void Ribbon(IReadOnlyList<Vector2> way, float half, float y, Vector3 color)
    {
        foreach (var at in way)
            Patch(at, new(half * (0.9f + 0.25f * Chance.Hills(at.X + 20, at.Y + 20))), y, color, 0);
    }

    // ---- what people have made

    void Square(Place town)
    {
        // A town's picture is centred Rise above its square, so the sand goes lower on the map,
        // nearer the viewer. For a Side of 3.2 that is 0.512 + 0.15 = 0.662 m in the picture and
        // about 0.83 m on the ground.
        var at = MapPictures.Ground(chart.MetresOf(town) - new Vector2(0, town.Town.Rise + 0.15f));
        // The middle of a square must lie on an isle, since LandAt gives null over the sea.
        var sand = Paint.Of(LandAt(at)!.Climate.Sand);
        var radius = new Vector2(1, 0.8f) * town.Town.Side * 0.46f;
        Patch(at, radius * 1.07f, 0.010f, sand * 0.9f, 0.3f);
        Patch(at, radius, 0.016f, sand, 0.3f);
        _taken.Add((at, radius.X));
        _taken.Add((at + new Vector2(0, 1.2f), radius.X * 0.8f)); // trees there would stand behind its name
    }

    void Road(Vector2 from, Vector2 to)
    {
        var steps = (int)(Vector2.Distance(from, to) / 0.12f);
        var along = Vector2.Normalize(to - from);
        var across = new Vector2(-along.Y, along.X);
        // Turns the z axis to run along the road, so that the 0.8 m of a plank lies across it.
        var turn = MathF.Atan2(along.X, along.Y);
        for (var i = 0; i <= steps; i++)
        {
            var at = Vector2.Lerp(from, to, (float)i / steps);
            // The bridge takes over while still 0.3 m inside the shore, so its ends rest on land.
            if (LandAt(at) is { } land && Inland(land, at) > 0.3f)
            {
                Ribbon([at], 0.36f, 0.008f, Paint.Of(land.Climate.Sand) * 0.9f);
                Ribbon([at], 0.29f, 0.014f, Paint.Of(land.Climate.Sand));
                // The queue takes every second step and stays about 1.5 m or more from both towns.
                // CopySign makes the offset's z negative whichever way the road runs, so people
                // stand on its far side.
                if (chart.HasQueue && i % 2 == 0 && i > 14 && i < steps - 12)
                    Waiter(at + across * MathF.CopySign(Any(0.46f, 0.56f), -across.Y));
            }
            else if (i % 2 == 0)
            {
                place.Block(Up(at, 0), new(0.8f, 0.07f, 0.2f), Paint.Of(0xC89A62) * Any(0.88f, 1.08f), 0, turn);
                foreach (var side in (Vector2[])[across * 0.4f, across * -0.4f])
                {
                    // Each piece of rail is 0.26 m long and the next starts about 0.24 m on, so
                    // they overlap into one line. Posts come at every second plank.
                    _builder.Pole(Up(at + side - along * 0.13f, 0.28f), Up(at + side + along * 0.13f, 0.28f), 0.025f, Builder.Timber);
                    if (i % 4 == 0)
                        _builder.Pole(Up(at + side, -0.1f), Up(at + side, 0.36f), 0.04f, Builder.Timber);
                }
            }
            // Moved towards the viewer, because a tree on the near side would rise in front of the
            // road.
            _taken.Add((at + new Vector2(0, 0.2f), 0.62f));
        }
    }

    void Waiter(Vector2 at)
    {
        place.Things.Add(
            Solid.Turned(6, (0, 0.085f), (0.22f, 0.05f)).Moved(at.X, 0, at.Y),
            Paint.Flat(place.Chance.Of<uint>([0xE0524A, 0x3F74CC, 0xF0B040, 0x8F6AD0, 0xFAF2E2]), 0.3f)
        );
        place.Things.Add(Solid.Ball(Up(at, 0.28f), new(0.06f), 6, 4), Paint.Flat(0xFFE3D0, 0.5f));
    }

    // Each isle hangs on the nearest one before it.
    void Chain(Land[] lands)
    {
        for (var k = 1; k < lands.Length; k++)
        {
            var from = Ground(lands[k].X, lands[k].Y);
            var to = lands[..k].Select(static land => Ground(land.X, land.Y)).MinBy(other => Vector2.Distance(other, from));
            var links = (int)(Vector2.Distance(from, to) / 0.3f);
            // Scale, roll and turn work about the link's own middle and so come before the
            // translation. Every second link is rolled a quarter turn to sit in its neighbours.
            // The sag runs from -0.35 at the ends, beneath the isles' ground, to -1.25 halfway.
            for (var i = 0; i < links; i++)
                place.Things.Add(
                    Hoop(0.13f, 0.045f)
                        .Moved(
                            Matrix4x4.CreateScale(1.5f, 1, 1)
                                * Matrix4x4.CreateRotationX(i % 2 * Pi / 2)
                                * Matrix4x4.CreateRotationY(-MathF.Atan2(to.Y - from.Y, to.X - from.X))
                        )
                        .Moved(
                            Matrix4x4.CreateTranslation(Up(Vector2.Lerp(from, to, (float)i / links), -0.35f - 0.9f * Sin(i * Pi / links)))
                        ),
                    Matt(Builder.Iron)
                );
        }
    }

    // ---- features

    void Add(Land land, Feature feature)
    {
        var at = Ground(feature.X, feature.Y);
        // In metres. Mill and Jetty have a fixed size and ignore it.
        var size = feature.Size * CENTI;
        var climate = land.Climate;
        switch (feature.Is)
        {
            case Kind.Lake:
                Lake(at, size, climate);
                break;
            case Kind.Fall:
                // The river starts at the lake's middle. Its water at 0.030 covers the lake's foam
                // at 0.026 and so opens the rim, while the lake's own water at 0.034 and 0.038
                // covers the river's start.
                Fall(land, at, size);
                Lake(at, size, climate);
                break;
            case Kind.Peaks:
                Peaks(at, size, climate);
                break;
            case Kind.Crater:
                Crater(at, size, climate);
                break;
            case Kind.Hill:
                Hill(at, size, climate);
                break;
            case Kind.Fields:
                Fields(at, size, climate);
                break;
            case Kind.Mill:
                _builder.Mill(at.X, at.Y, 0.85f, 0xE0744A);
                _taken.Add((at + new Vector2(0, 0.3f), 0.7f));
                break;
            case Kind.Jetty:
                Jetty(at);
                break;
        }
    }

    void Lake(Vector2 at, float size, Climate climate)
    {
        var water = Paint.Of(climate.Water);
        var radius = new Vector2(1.25f, 1) * size;
        Patch(at, radius + new Vector2(0.2f), 0.018f, climate.IsChained ? Paint.Of(climate.Cap) : Paint.Of(climate.Sand));
        Patch(at, radius + new Vector2(0.05f), 0.026f, Foam(climate));
        Patch(at, radius, 0.034f, Mix(water, Foam(climate), 0.35f));
        Patch(at, radius * 0.72f, 0.038f, water);
        for (var i = 0; i < 7; i++)
            Patch(at + Round(Any(0, Whole)) * radius * Any(0.1f, 0.62f), new(Any(0.08f, 0.2f), 0.025f), 0.044f, Foam(climate), 0);
        if (size > 1)
            _builder.Boat(at.X + 0.3f, 0.04f, at.Y, 0.4f, 0xE0524A);
        _taken.Add((at, radius.X * 1.08f));
    }

    static Vector3 Foam(Climate climate) => Paint.Of(climate.IsChained ? 0xFFE278u : 0xF0FFFC);

    void Fall(Land land, Vector2 from, float size)
    {
        List<Vector2> river = [];
        // Each step goes 0.06 m towards the viewer with a slight swing, so the river leaves over
        // the near shore. It must start more than 0.12 m inland, or there is no point to take as
        // lip.
        for (var at = from; Inland(land, at) > 0.12f; at += new Vector2(0.03f * Sin(river.Count * 0.2f), 0.06f))
            river.Add(at);
        var half = 0.14f + size * 0.14f;
        var water = Paint.Of(land.Climate.Water);
        var foam = Foam(land.Climate);
        Ribbon(river, half + 0.05f, 0.022f, foam);
        Ribbon(river, half, 0.030f, Mix(water, foam, 0.35f));
        _taken.AddRange(river.Select(at => (at, half + 0.1f)));
        var lip = river[^1];
        // Five strands, set closer than they are wide, merge into one sheet. They bend outwards to
        // fall in front of the cliff and end in the cloud below.
        for (var i = -2; i <= 2; i++)
        {
            var x = lip.X + i * half * 0.4f;
            place.Things.Add(
                Solid.Swept(
                    [new(x, -0.02f, lip.Y), new(x, -0.2f, lip.Y + 0.4f), new(x, -1.2f, lip.Y + 0.55f), new(x, -2.7f, lip.Y + 0.6f)],
                    [half * 0.28f],
                    null,
                    Vector3.UnitX,
                    5,
                    12
                ),
                Paint.Flat(water, 1) with
                {
                    Shade = (p, _, c) => Mix(c, foam, (i % 2 == 0 ? 0.3f : 0.6f) + 0.4f * Smooth(0, -2.6f, p.Y)),
                }
            );
        }
        place.Cloud(lip.X, -2.7f, lip.Y + 0.85f, 0.42f, Vector3.One, Paint.Of(0xD6ECFA));
    }

    void Peaks(Vector2 at, float size, Climate climate)
    {
        foreach (
            var (x, z, high) in ((float, float, float)[])[(0, -0.3f, 3), (-0.85f, 0.1f, 2.1f), (0.8f, 0.2f, 1.9f), (-0.1f, 0.7f, 1.3f)]
        )
        {
            var tall = high * size;
            var peak = Solid.TurnedFrom(
                Any(0, 1),
                7,
                (0, tall * 0.42f),
                (tall * 0.35f, tall * 0.29f),
                (tall * 0.68f, tall * 0.15f),
                (tall, 0.02f)
            );
            // These are the three lower rings of 7 points; the tip stays as it is. The shaking
            // comes before Moved, while the peak stands at the origin, so points shift from its
            // own foot and not from the map's middle.
            for (var k = 0; k < 21; k++)
                peak.Points[k] *= Any(0.84f, 1.14f);
            // The mask divides by the tallest peak's height, 3 * size, so the cap begins at a like
            // level on all four and lower peaks show less of it.
            place.Things.Add(
                peak.Moved(at.X + x * size, -0.02f, at.Y + z * size),
                Matt(Paint.Of(climate.Rock), 1, 0.88f, 1.1f, 0, tall) with
                {
                    Second = Paint.Of(climate.Cap),
                    Mask = (p, _) => p.Y / (size * 3) + 0.25f * Chance.Spot(p.X, p.Z) - 0.12f,
                }
            );
        }
        place.Shadow(at.X - size * 0.3f, at.Y + size * 0.15f, size * 1.9f, size * 1.3f);
        _taken.Add((at, size * 1.35f));
    }

    void Crater(Vector2 at, float size, Climate climate)
    {
        var cone = Solid.Turned(
            11,
            (0, size * 1.15f),
            (size * 0.6f, size * 0.76f),
            (size * 1.3f, size * 0.48f),
            (size * 1.8f, size * 0.36f)
        );
        // Shakes the three lower rings of 11 and leaves the rim even, because the patch laid at
        // 1.81 * size has to fit the opening at 1.8 * size.
        for (var k = 0; k < 33; k++)
            cone.Points[k] *= Any(0.9f, 1.1f);
        place.Things.Add(
            cone.Moved(at.X, 0, at.Y),
            Matt(Paint.Of(climate.Rock)) with
            {
                Second = Paint.Of(climate.Water),
                Mask = (p, _) => p.Y / size * 0.26f + 0.36f * Chance.Spot(p.X, p.Z) - 0.06f,
            }
        );
        Patch(at, new(size * 0.28f), size * 1.81f, Foam(climate), 0.4f);
        _builder.Smoke(Up(at, size * 2.2f), size * 0.24f);
        _taken.Add((at, size * 1.15f));
    }

    void Hill(Vector2 at, float size, Climate climate)
    {
        const float HIGH = 0.6f;
        var radius = new Vector2(1.25f, 1) * size;
        Patch(at, radius, HIGH, Paint.Of(climate.Meadow));
        // The edge is the same formula that Patch uses with ragged at 1; change one alone and the
        // wall parts from the top. The wall goes 0.72 down from a height of 0.6, so its foot is
        // buried.
        Cliff(
            angle => at + Round(angle) * radius * Ragged(at, angle),
            at,
            HIGH,
            [(0, 0), (0.12f, -0.02f), (HIGH * 1.2f, -0.16f)],
            [Paint.Of(climate.Grass) * 0.85f, Mix(Paint.Of(0xD8B08C), Paint.Of(climate.Rock), 0.4f)]
        );
        // Must come before the trees, since a fir asks place.Height for its footing. They stand
        // within 0.62 * size, well inside this circle.
        _hills.Add((at, size, HIGH));
        for (var i = 0; i < 5; i++)
            Tree(at + Round(i * 1.3f) * size * Any(0.3f, 0.62f), climate);
        _taken.Add((at, radius.X * 1.1f));
    }

    void Fields(Vector2 at, float size, Climate climate)
    {
        const float TURN = 0.35f;
        uint[] crops = [0xF2D36A, 0x6FBE5E, 0xD9B06A, climate.Bloom];
        for (var i = 0; i < crops.Length; i++)
        for (var row = 0; row < 6; row++)
        {
            // i % 2 picks the column and i / 2 the row of a two by two block. Six ridges of 0.15
            // fill 0.9 of the 0.96 pitch, which leaves a narrow path. Position and box are both
            // turned by TURN, so the block turns as one.
            var from = new Vector3((i % 2 - 0.5f) * 1.04f, 0, (i / 2 - 1) * 0.96f + 0.1f + row * 0.15f) * size;
            place.Things.Box(
                Up(at, 0.02f) + Vector3.Transform(from, Matrix4x4.CreateRotationY(TURN)),
                new(size * 0.96f, row % 2 == 0 ? 0.1f : 0.04f, size * 0.15f),
                Paint.Flat(Paint.Of(crops[i]) * (row % 2 == 0 ? 1 : 0.84f), 0.5f),
                0,
                new(0, TURN, 0)
            );
        }
        _taken.Add((at, size * 1.2f));
    }

    // It leads out to the left, where the boats lie on the air and wait.
    void Jetty(Vector2 at)
    {
        // Planks run from 0.6 m right of the point to 1.6 m left of it, with posts at the third,
        // sixth, ninth and twelfth.
        for (var i = 0; i < 12; i++)
        {
            place.Block(new(at.X - i * 0.2f + 0.6f, 0.03f, at.Y), new(0.17f, 0.07f, 0.62f), Paint.Of(0xC89A62) * Any(0.88f, 1.08f), 0);
            if (i % 3 == 2)
                _builder.Pole(
                    new(at.X - i * 0.2f + 0.6f, -0.6f, at.Y + 0.33f),
                    new(at.X - i * 0.2f + 0.6f, 0.3f, at.Y + 0.33f),
                    0.05f,
                    Builder.Timber
                );
        }
        _builder.Boat(at.X - 1.2f, -0.2f, at.Y - 0.85f, 0.75f, 0x2F7FC0);
        _taken.Add((at, 0.8f));
    }

    // ---- what grows

    void Plant(Land land)
    {
        var climate = land.Climate;
        // Counts tries, not plants, as many land on taken ground or outside the woods. An isle of
        // 400 by 300 gets 285 + 30 = 315.
        var tries = (int)(land.Wide * land.Deep / 420) + 30;
        for (var i = 0; i < tries; i++)
        {
            // The square root spreads the points evenly over the area; without it they would crowd
            // around the middle.
            var at = Vector2.Lerp(Ground(land.X, land.Y), Shore(land, Any(0, Whole)), MathF.Sqrt(Any(0, 1)));
            if (Inland(land, at) < 0.4f || !IsFree(at, 0.2f))
                continue;
            // The more Woods a climate has, the lower the bar: 0.72 at 0, 0.17 at 1. Isles under
            // 200 wide get nothing but trees, and every 23rd try gives a lone tree in the open.
            // The rest is taken in order, so try 44 is a bush although 4 divides it too.
            if (Woods(at) > 0.72f - climate.Woods * 0.55f || land.Wide < 200 || i % 23 == 0)
                Tree(at, climate);
            else if (i % 19 == 0)
                place.Rock(at.X, at.Y, new Vector3(1.3f, 1, 1) * Any(0.1f, 0.22f), Paint.Of(climate.Rock) * 1.1f);
            else if (i % 11 == 0)
                place.Bush(at.X, at.Y, Any(0.2f, 0.3f), Mix(Paint.Of(climate.Wood), Paint.Of(climate.Grass), 0.5f));
            else if (i % 4 == 0)
                Flowers(at, i % 8 == 0 ? Vector3.One : Paint.Of(climate.Bloom));
        }
    }

    void Tree(Vector2 at, Climate climate)
    {
        var size = Any(0.4f, 0.6f);
        var wood = Paint.Of(climate.Wood);
        // One draw serves two choices from opposite ends: umbrellas below 0.3, blossom above 0.86.
        // Fir or round tree goes by position instead, so each kind stands in groves.
        var luck = Any(0, 1);
        if (climate.IsSoft && luck < 0.3f)
            _builder.Umbrella(at.X, at.Y, size * 1.1f, place.Chance.Of<uint>([0xF0607A, 0x4AA8E0, 0xF0B04A, 0x4FB68E]));
        else if (Chance.Hills(at.X * 0.3f + 20, at.Y * 0.3f + 20) > 0.5f)
            place.Fir(at.X, place.Height(at.X, at.Y), at.Y, size, wood * Any(0.9f, 1.2f));
        else
            place.RoundTree(
                at.X,
                at.Y,
                size * 0.9f,
                luck > 0.86f ? Paint.Of(climate.Bloom) : Mix(wood * 1.1f, Paint.Of(climate.Grass), Any(0.05f, 0.45f))
            );
        // Rocks, bushes and flowers enter no circle, so later tries may still use their ground.
        _taken.Add((at, 0.22f));
    }

    void Flowers(Vector2 at, Vector3 color)
    {
        for (var i = 0; i < 4; i++)
            place.Flower(Up(at + Round(Any(0, Whole)) * Any(0.05f, 0.25f), 0.05f), 0.04f, color);
    }
}
