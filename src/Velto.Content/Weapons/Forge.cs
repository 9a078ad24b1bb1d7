/*
 * Builds one weapon as a painted mesh. Static helpers make flat outlines; the part methods turn
 * outlines or profiles into solids, paint them and add them to the one Mesh, and return the same
 * Forge so that calls chain. Grade and metals are fixed at construction and choose the default
 * colours, so a recipe only names a colour to depart from them. Mesh and IsPair hold the result
 * once a recipe has run, and nothing here takes a part away again.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>The parts that weapons share. Handles lie along y with the grip at 0, blades point up, about one unit long.</summary>
/// <param name="grade">0 plain, 1 with gold and one ornament, 2 with wings, light and a large gem: a player sees it at 60 pixels.</param>
sealed class Forge(int grade, Metals metals)
{
    static readonly Vector3 White = Vector3.One, Silver = Paint.Of(0xB9C3D2);

    public int Grade => grade;
    public Metals Metals => metals;
    public PaintedMesh Mesh { get; } = new();
    /// <summary>One for each hand.</summary>
    public bool IsPair { get; private set; }
    /// <summary>
    /// Returns nothing, unlike the parts, so it can only end a chain.
    /// </summary>
    public void Paired() => IsPair = true;

    /// <summary>Fittings: nearly silver on plain weapons, gold on all others.</summary>
    public Vector3 Fitting { get; } = grade == 0 ? Mix(Silver, metals.Gold, 0.35f) : metals.Gold;
    public static Vector3 Bright(Vector3 color, float share = 0.4f) => Mix(color, White, share);

    // ---- outlines

    /// <summary>Both sides of a blade from half widths and heights, from the bottom up.</summary>
    public static Vector2[] Even(params (float Half, float Y)[] points) =>
        [.. points.Select(static p => new Vector2(p.Half, p.Y)), .. points.Reverse().Where(static p => p.Half > 1e-5f).Select(static p => new Vector2(-p.Half, p.Y))];

    /// <summary>A smooth line through points.</summary>
    public static Vector2[] Curve(int steps, params (float X, float Y)[] points)
    {
        var way = new Way([.. points.Select(static p => new Vector3(p.X, p.Y, 0))]);
        // Both ends are sampled: 12 steps give 13 points, at 0, 1/12 and so on up to 1. With 0
        // steps the division would be 0/0, so steps must be at least 1.
        return [.. Enumerable.Range(0, steps + 1).Select(i => way.At((float)i / steps)).Select(static p => new Vector2(p.X, p.Y))];
    }

    /// <summary>One outline of several lines, each beginning where the last ended.</summary>
    public static Vector2[] Joined(params Vector2[][] lines)
    {
        List<Vector2> all = [];
        // A point within 0.001 of the last one kept is dropped, so a joint named by both of its
        // lines appears once.
        foreach (var p in lines.SelectMany(static line => line)) if (all.Count == 0 || (all[^1] - p).Length() > 1e-3f) all.Add(p);
        // A last point that meets the first is dropped too, so the outline never repeats its
        // start. An empty input throws here, and a lone point is removed as its own duplicate.
        if ((all[0] - all[^1]).Length() < 1e-3f) all.RemoveAt(all.Count - 1);
        return [.. all];
    }

    /// <summary>
    /// Keeps the order of the points, so the direction round the outline flips. To carry on down
    /// the other side of a shape the result must be reversed, as HighWaterMark does.
    /// </summary>
    public static Vector2[] Mirrored(Vector2[] outline) => [.. outline.Select(static p => new Vector2(-p.X, p.Y))];

    /// <summary>
    /// Sizes are measured from the centre: y 0.53 with high 0.14 reaches from 0.39 to 0.67.
    /// </summary>
    public static Vector2[] Oblong(float x, float y, float wide, float high) => [new(x - wide, y - high), new(x + wide, y - high), new(x + wide, y + high), new(x - wide, y + high)];
    public static Vector2[] Round(float x, float y, float wide, float high, int corners = 16) => [.. Enumerable.Range(0, corners).Select(i => new Vector2(x + Cos(i * Whole / corners) * wide, y + Sin(i * Whole / corners) * high))];
    /// <summary>
    /// Points alternate between reach and waist, beginning with a tip straight up: 5 tips give 10
    /// points, 36 degrees apart.
    /// </summary>
    public static Vector2[] Star(float x, float y, int tips, float reach, float waist) =>
        [.. Enumerable.Range(0, tips * 2).Select(i => new Vector2(x + Sin(i * Pi / tips) * (i % 2 == 0 ? reach : waist), y + Cos(i * Pi / tips) * (i % 2 == 0 ? reach : waist)))];

    // ---- parts

    public Forge Blade(Vector2[] outline, float half, float bevel)
    {
        Mesh.Add(Plate.Of(outline, half, bevel), Metal(metals.Steel * 0.93f) with { Shade = Forged }, Metal(Bright(metals.Steel, 0.5f), 0.1f));
        return this;

        // Steel near the grip is darker and takes a tenth of the gem's colour; between heights 0.1
        // and 0.8 it changes to slightly brighter than its base.
        Vector3 Forged(Vector3 at, Vector3 normal, Vector3 color) => Mix(Mix(color * 0.86f, metals.Gem, 0.10f), color * 1.02f, Smooth(0.1f, 0.8f, at.Y));
    }

    /// <summary>A line of light in the steel; plain weapons have a groove.</summary>
    public Forge Inlay(Vector2[] outline, float half)
    {
        var light = grade == 0 ? 0 : 0.7f;
        var color = grade == 0 ? metals.Steel * new Vector3(0.64f, 0.67f, 0.77f) : metals.Gem;
        // The half given must exceed that of the blade below, or the plate stays inside the steel:
        // sword_005_sr lays 0.018 over 0.014.
        Mesh.Add(Plate.Of(outline, half, 0.004f, half * 0.7f), Paint.Flat(color, light), Paint.Flat(grade == 0 ? color * 1.16f : Bright(color), light));
        return this;
    }

    public Forge Golden(Vector2[] outline, float half, float bevel, float rim = 0.008f, Vector3? color = null, Matrix4x4? place = null)
    {
        var gold = color ?? Fitting;
        // The plate is put in place before it is added. The shade goes by distance from the middle
        // line, turning darker and redder from x 0.05 to 0.26 on either side.
        Mesh.Add(Plate.Of(outline, half, bevel, rim).Moved(place ?? Matrix4x4.Identity), Metal(gold) with { Shade = static (at, _, c) => Mix(c * 1.04f, c * new Vector3(0.86f, 0.70f, 0.58f), Smooth(0.05f, 0.26f, MathF.Abs(at.X))) },
            Metal(Bright(gold), 0.1f));
        return this;
    }

    /// <summary>The same on both sides.</summary>
    public Forge GoldenPair(Vector2[] outline, float half, float bevel, float rim = 0.008f, Vector3? color = null, Matrix4x4? place = null) =>
        Golden(outline, half, bevel, rim, color, place).Golden(Mirrored(outline), half, bevel, rim, color, place);

    static Paint Metal(Vector3 color, float bias = 0) => new(color) { Faceted = 1, Finish = new(bias, 1, 0.5f) };

    public Forge Gem(float x, float y, float front, float radius, Vector3? color = null, bool behind = true)
    {
        // The quarter turn about x points the profile out of the front or the back. Scaling z
        // before that turn makes the gem 1.2 times as high as it is wide, because z then becomes
        // the vertical. Multiplying normal.Z by side lets the highlight face outwards on both.
        foreach (var side in behind ? (float[])[1, -1] : [1])
            Mesh.Add(Solid.Turned(6, (0, radius), (radius * 0.45f, radius * 0.62f), (radius * 0.5f, radius * 0.55f))
                .Moved(Matrix4x4.CreateScale(1, 1, 1.2f) * Matrix4x4.CreateRotationX(side * Pi / 2) * Matrix4x4.CreateTranslation(x, y, side * front)),
                new Paint(color ?? metals.Gem)
                {
                    Faceted = 1, Glow = 0.42f, Finish = new(0, 1, 0.5f),
                    Shade = (_, normal, c) => c * (0.74f + 0.34f * (normal.Y * 0.6f - normal.X * 0.5f + 0.5f)) + new Vector3(MathF.Max(0, normal.Z * side - 0.9f) * 1.6f),
                });
        return this;
    }

    public Forge Crystal(Vector3 at, float radius, float half, float roll = 0)
    {
        // Widest between a quarter of half below the centre and 0.30 of it above, with near points
        // at both ends. The roll comes before the move, so the crystal turns about its own centre.
        Mesh.Add(Solid.Turned(6, (-half, 0.001f), (-half * 0.25f, radius), (half * 0.30f, radius), (half, 0.001f)).Moved(Matrix4x4.CreateRotationZ(roll) * Matrix4x4.CreateTranslation(at)),
            new Paint(metals.Gem)
            {
                Faceted = 1, Glow = 0.42f, Finish = new(0, 1, 0.5f),
                Shade = static (_, normal, c) => c * (0.72f + 0.42f * (normal.Y * 0.5f - normal.X * 0.6f + 0.5f)) + new Vector3(normal.Z > 0.8f ? 0.12f : 0),
            });
        return this;
    }

    public Forge Knob(Vector3 at, float radius, Vector3? color = null, float glow = 0.25f)
    {
        // glow counts only when a colour is given; a knob in the fitting colour stays unlit.
        Mesh.Add(Solid.Ball(at, new(radius), 12, 9), new Paint(color ?? Fitting) { Finish = new(0, 1, 0.9f), Glow = color is null ? 0 : glow });
        return this;
    }

    /// <summary>Wound with two colours of leather.</summary>
    public Forge Wound(float low, float high, float radius, Vector3? leather = null)
    {
        const int TURNS = 14;
        var dark = leather ?? metals.Grip;
        // Fifteen rings alternate between 0.90 and 1.12 of the radius to form ridges, and both
        // ends are narrow ones.
        var rings = Enumerable.Range(0, TURNS + 1).Select(i => (Solid.Ring)(Mix(low, high, (float)i / TURNS), radius * (i % 2 == 0 ? 0.90f : 1.12f))).ToArray();
        // The height term makes seven full waves from low to high, and the angle term slants them
        // into a spiral. The angle jumps by a whole turn at one side, which leaves the sine
        // unchanged, so no seam shows. low and high must differ.
        Mesh.Add(Solid.Turned(10, rings), new Paint(dark)
        {
            Second = dark * 1.5f + new Vector3(0.05f), Mask = (at, _) => 0.5f + Sin((at.Y - low) / (high - low) * TURNS * Pi + MathF.Atan2(at.Z, at.X)) * 0.6f,
        });
        return this;
    }

    public Forge Ring(float y, float radius, float half, float x = 0)
    {
        // half is measured up and down from y: y 0.07 with half 0.01 spans 0.06 to 0.08. Both rims
        // narrow to 0.92 of the radius.
        Mesh.Add(Solid.Turned(12, (y - half, radius * 0.92f), (y - half * 0.6f, radius), (y + half * 0.6f, radius), (y + half, radius * 0.92f)).Moved(x, 0, 0), Paint.Metal(Fitting, 0.55f));
        return this;
    }

    public Forge Shaft(float low, float high, float radius, float radiusTop, Paint wood)
    {
        Mesh.Add(Solid.Turned(10, (low, radius), (high, radiusTop)), wood);
        return this;
    }

    public Forge Rod(Vector3 color, float gloss, float[] widths, params Vector3[] points)
    {
        // The last argument grows with the path, five for each point, so long paths don't get
        // coarser. There may be fewer widths than points.
        Mesh.Add(Solid.Swept(points, widths, null, null, 10, points.Length * 5), Paint.Metal(color, gloss));
        return this;
    }
}
