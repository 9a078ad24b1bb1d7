/*
 * Describes particle effects as EffectPlans, each a set of emitters with start, life, sizes,
 * places and speeds. All pairs every id with a function that builds its plan from a Sparks of one
 * colour, so nothing is made until it is asked for. The emitters of a plan meet only through
 * shared numbers: start and life times, and places drawn once by chance and used by several. What
 * goes down the field moves along +z, while hits are laid around the middle of the target. Gate
 * serves twice, standing still and, through Ram, running forward.
 */
namespace Velto.Content;

using static EffectShape;
using static Numbers;
using static Sparks;

/// <summary>The effects that belong to one person's special skill: what gathers around them, what goes down the field, and what happens to the target.</summary>
static class Wonders
{
    /// <summary>
    /// These end in a digit, so Staging.Show does not ask for the colour of the attribute and they
    /// keep the colours chosen here.
    /// </summary>
    public const string WHIRLPOOL = "ef_sp_whirlpool_00", TIDE = "ef_sp_tide_00", CLOCK = "ef_sp_clock_00", STARFALL = "ef_sp_starfall_00", GATE = "ef_sp_gate_00", RAM = "ef_sp_ram_00",
        BILLS = "ef_sp_bills_00", SUMMONS = "ef_sp_summons_00", PAYMENT = "ef_sp_payment_00", HOIST = "ef_sp_hoist_00", SACKS = "ef_sp_sacks_00";

    /// <summary>Hits: the game adds their number.</summary>
    public const string GEYSER = "ef_sp_geyser", ECLIPSE = "ef_sp_eclipse", BOLT = "ef_sp_bolt", STAMP = "ef_sp_stamp", HOOK = "ef_sp_hook";

    /// <summary>Seconds until the clock's last lamp goes out, and between two lamps.</summary>
    public const float CLOCK_RUNS = 1.8f, TICK = 0.09f;

    /// <summary>
    /// A property and not a field: every read makes a new Sparks, so no two plans share one.
    /// </summary>
    static Sparks Water => new(Glow.Of[2]);
    static Sparks Earth => new(Glow.Of[4]);
    static Sparks Light => new(Glow.Of[5]);
    static Sparks Dark => new(Glow.Of[6]);

    /// <summary>
    /// The ids of hits are completed with _00 here, while the constants stay without it for the
    /// stagings.
    /// </summary>
    public static IEnumerable<(string Id, Func<EffectPlan> Make)> All() =>
    [
        (WHIRLPOOL, static () => Whirlpool(Water)), (TIDE, static () => Tide(Water)), (GEYSER + "_00", static () => Geyser(Water)),
        (CLOCK, static () => Clock(Dark)), (STARFALL, static () => Starfall(Dark)), (ECLIPSE + "_00", static () => Eclipse(Dark)),
        (GATE, static () => Gate(Light, 0.5f, 1.75f, 0)), (RAM, static () => Ram(Light)), (BOLT + "_00", static () => Bolt(Light)),
        (BILLS, static () => Bills(Dark)), (SUMMONS, static () => Summons(Dark)), (PAYMENT, static () => Payment(Light)), (STAMP + "_00", static () => Stamp(Dark)),
        (HOIST, static () => Hoist(Earth)), (SACKS, static () => Sacks(Earth)), (HOOK + "_00", static () => Hook(Earth)),
    ];

    // ---- High Water

    static Emitter Foam(Emitter emitter) => Matter(emitter, "f2fcff", "8fd8f8");

    /// <summary>
    /// Five strands start 0.22 s apart, each 2.5 radians further round, and widen from 0.85 at one
    /// end to 1.55 at the other.
    /// </summary>
    static EffectPlan Whirlpool(Sparks s) => new EffectPlan()
        .Add([.. Enumerable.Range(0, 5).Select(i => s.Helix(i * 0.22f, 1.2f, i * 2.5f, 1.7f, 2.9f, static x => 0.85f + x * x * 0.7f, 0.34f))])
        .Add(s.Disc(Blob, 0, 2.2f, 0.4f, 2.2f, 2.4f, 2.4f) with { Core = s.Glow.Edge, Alpha = [0.6f, 0.6f, 0.6f, 0] }, s.Disc(BrokenRing, 0, 0.9f, 2.2f, 1.5f, 0.9f) with { Count = 7, Gap = 0.2f, Spin = 5, Alpha = Swell },
            s.Many(Drop, 50, 0.1f, 1.6f, 0.9f, [0, 0.08f, 0.07f, 0], i => Round(i * 2.4f, s.Any(0.9f, 1.7f)), _ => new(0, s.Any(1.8f, 3.2f), 0)) with { SizeSpread = 0.5f });

    // Rows of water, each higher and farther forward than the one below, so that the crest hangs over.
    static EffectPlan Tide(Sparks s)
    {
        // Odd, so that one column stands exactly in the middle: i - ACROSS / 2 runs from -7 to 7.
        const int ACROSS = 15;
        // Together they give the way of the wave, 11.7 m. The blobs and foam on the ground are
        // strewn over the same length in the same time, to keep up with it.
        const float LIFE = 1.3f, SPEED = 9;
        var plan = new EffectPlan().Add(s.Many(Blob, 14, 0, LIFE, 1.1f, [2, 3.6f, 3.8f], static i => new(0, 0.04f, 1 + i * SPEED * LIFE / 14)) with { Facing = EffectFacing.Ground, Core = s.Glow.Edge, Alpha = [0.5f, 0.4f, 0] });
        for (var row = 4; row >= 0; row--)
        {
            // A for loop has one variable for all its turns; the copy gives the functions in Row a
            // level that stays.
            var level = row;
            // Each level adds 0.25 to the forward speed, so after 1.3 s the top row is 1.3 m ahead
            // of the lowest. The rise falls off by 0.09 for each column from the middle, which
            // lowers the crest at the sides.
            Emitter Row(EffectShape shape, float size) => s.Many(shape, ACROSS, 0, 0.04f, LIFE, [size * 0.2f, size * 0.8f, size, size * 1.1f, size * 1.1f, 0], i => new((i - ACROSS / 2) * 0.2f + s.Any(-0.1f, 0.1f), 0.1f, 1.4f),
                i => new((i - ACROSS / 2) * 0.42f, level * (1.7f - MathF.Abs(i - ACROSS / 2) * 0.09f) + s.Any(0, 0.4f), SPEED + level * 0.25f)) with { Gravity = -level * 1.7f, Alpha = [1] };
            // The top row is foam. Below it row / 3 runs from 1 in row 3 to 0 in row 0, so the
            // water darkens downwards, and the two lowest rows are solid.
            plan.Add(row == 4 ? Foam(Row(Smoke, 0.85f)) with { Spin = 2 } : Row(Flame, 0.95f) with { Core = Color.Mix(s.Glow.Edge, s.Glow.Core, row / 3f), Edge = Color.Mix(s.Glow.Deep, s.Glow.Edge, row / 3f), Solid = row < 2, Light = 0, AngleSpread = 0.25f });
        }
        return plan.Add(Foam(s.Many(Smoke, 36, 0, LIFE, 0.5f, [0.15f, 0.42f, 0.35f, 0], i => new(s.Any(-1, 1) * (1.2f + i * 0.09f), 0.15f, 1.2f + i * SPEED * LIFE / 36))),
            Streaks(s.Many(Drop, 60, 0.1f, LIFE - 0.2f, 0.7f, [0.14f, 0.14f, 0], i => new(s.Any(-2.5f, 2.5f), 2, 2 + i * SPEED / 60), _ => new(s.Any(-2, 2), s.Any(4, 7), 3)), 1.5f) with { Gravity = -12 });
    }

    /// <summary>
    /// Three strands a third of a turn apart wind round the column. It starts 4 below the point
    /// that is hit, so that its foot is not seen in the air.
    /// </summary>
    static EffectPlan Geyser(Sparks s) => new EffectPlan()
        .Add([.. Enumerable.Range(0, 3).Select(i => s.Helix(0, 0.9f, i * Whole / 3, 2, 7, static x => 1.5f + x, 0.9f))])
        .Add(s.Column(0, 0.95f, 1.5f, 13, new(0, -4, 0)), Foam(s.Many(Smoke, 22, 0, 0.4f, 0.7f, [0.4f, 0.9f, 0.8f, 0], _ => new(s.Any(-0.8f, 0.8f), -1, 0), _ => new(s.Any(-3, 3), s.Any(8, 15), 0))) with { Drag = 2.2f },
            Streaks(s.Scatter(Drop, 46, 0.05f, 1.05f, 0.3f, 10, 0.9f), 1.5f) with { Gravity = -12, Drag = 1.6f }, s.Shock(0, 3.8f), s.Flash(0, 2.6f));

    // ---- The Ninth Hour

    // Lies flat like every circle; the staging stands it up.
    static EffectPlan Clock(Sparks s)
    {
        // A little longer than the clock runs, so the face is still there when the last lamp goes.
        const float LIFE = CLOCK_RUNS + 0.1f;
        var plan = new EffectPlan().Add(s.Disc(Blob, 0, LIFE, 0, 1.9f, 2, 2, 2, 2, 2, 2.4f) with { Core = Color.Parse("12062a"), Edge = Color.Parse("12062a"), Solid = true, Alpha = [0.9f, 0.9f, 0.9f, 0.9f, 0.9f, 0] },
            s.Disc(MagicCircle, 0, LIFE, 0, 1.2f, 1.25f, 1.25f, 1.25f, 1.25f, 1.25f, 1.7f) with { Spin = -0.5f, Alpha = [1, 1, 1, 1, 1, 0] }, s.Disc(BrokenRing, 0.1f, LIFE - 0.1f, 0, 1.9f, 1.9f, 1.9f, 1.9f, 2.3f) with { Spin = 0.8f },
            s.Disc(Spark, 0.2f, CLOCK_RUNS - 0.2f, 0.5f) with { Aspect = 2.4f, Spin = 7, Alpha = [0, 1, 1, 1, 1, 1] });
        for (var lamp = 0; lamp < 9; lamp++)
        {
            // Nine steps of 40 degrees. The count starts one step past -Pi / 2, so the ninth lamp
            // closes the circle there; 0.1 lifts them off the face.
            var place = Round(-Pi / 2 + (lamp + 1) * Whole / 9, 1.42f, 0.1f);
            var lit = 0.15f + lamp * 0.04f;
            // They go in the order in which they were lit: the first at 0.99 s, the ninth at 1.71
            // s, one TICK before CLOCK_RUNS.
            var gone = CLOCK_RUNS - (9 - lamp) * TICK;
            // The lamp's life is the time between the two, and a star flashes in its place the
            // moment it ends. The uneven sizes make it flicker.
            plan.Add(Light.One(Flame, lit, gone - lit, 0, 0.24f, 0.2f, 0.23f, 0.2f, 0.24f, 0.2f, 0.22f) with { Places = [place], Alpha = [1], Aspect = 1.2f }, s.One(Star, gone, 0.3f, 0.45f, 0.3f, 0) with { Places = [place] });
        }
        return plan;
    }

    static EffectPlan Starfall(Sparks s)
    {
        const int COUNT = 26;
        // Drawn once and shared, so that star, streak and ring of the same number belong together.
        // The 2.4 makes up for the drift to the side during the fall.
        var places = Each(COUNT, _ => new(s.Any(-2.6f, 2.6f) + 2.4f, 9, s.Any(4, 10)));
        // A star lives 0.5 s. The rings start 0.5 s later at the place reached after 0.497 s: 9 -
        // 18 * 0.497 is about 0.05, just above the ground.
        var speed = new Vector3(-4.8f, -18, 2);
        // The streaks start 0.04 s after the stars and so trail behind them.
        Emitter Falling(EffectShape shape, float start, float size) => s.Many(shape, COUNT, start, 0.9f, 0.5f, [size], i => places[i], _ => speed) with { Alpha = [0, 1, 1, 1] };
        return new EffectPlan().Add(s.Disc(MagicCircle, 0, 1.6f, 1, 4.4f, 4.6f, 4.6f, 4.8f) with { Places = [new(0.6f, 7, 8)], Spin = 0.8f },
            Streaks(Falling(Spark, 0.04f, 0.45f), 4), Light.Many(Star, COUNT, 0, 0.9f, 0.5f, [0.55f], i => places[i], _ => speed) with { Spin = 8, Alpha = [0, 1, 1, 1], Edge = s.Glow.Core },
            s.Many(Ring, COUNT, 0.5f, 0.9f, 0.35f, [0.2f, 1, 1.3f], i => places[i] + speed * 0.497f) with { Facing = EffectFacing.Ground });
    }

    /// <summary>
    /// Nine rays, 20 degrees apart, need only half a turn because each crosses the middle. The
    /// second shock and the stars burst out at about 0.7 s, while the dark disc shrinks away.
    /// </summary>
    static EffectPlan Eclipse(Sparks s) => new EffectPlan().Add(
        s.One(Ray, 0, 0.9f, 2, 4.6f, 4.8f, 4.4f, 0) with { Count = 9, Angles = [.. Enumerable.Range(0, 9).Select(static i => i * Pi / 9)], Spin = 0.7f, OnTop = true },
        s.One(BigStar, 0, 0.85f, 1, 3.3f, 3.1f, 3.2f, 0) with { Spin = -1, OnTop = true, Alpha = [1] },
        s.One(Dot, 0, 0.85f, 0.8f, 3.3f, 3.4f, 3.3f, 0) with { Core = Color.Parse("0c0420"), Edge = Color.Parse("0c0420"), Solid = true, OnTop = true, Alpha = [1] },
        s.Shock(0, 4.2f), s.Shock(0.7f, 3.4f), s.Scatter(Star, 24, 0.72f, 0.6f, 0.4f, 11), Streaks(s.Scatter(Shard, 20, 0, 0.7f, 0.25f, 13), 2));

    // ---- Nobody Passes

    // Bars under a round arch, from the outside in.
    static EffectPlan Gate(Sparks s, float build, float life, float speed)
    {
        const int BARS = 9;
        const float HALF = 1.25f, POSTS = 2.2f;
        var plan = new EffectPlan();
        // Whatever starts later lives shorter, so that the whole gate vanishes at once; the life
        // of 0 given below is replaced here. No start may reach life.
        Emitter Moving(Emitter emitter) => emitter with { Life = life - emitter.Start, Speeds = [new(0, 0, speed)], Alpha = [1, 1, 1, 1, 1, 1, 0] };
        // Twelve sizes: a quick growth in the first step, then no change.
        float[] Stays(float size) => [size * 0.3f, .. Enumerable.Repeat(size, 11)];
        // Moving sets an Alpha of its own, so the fainter one has to be given after it.
        plan.Add(Moving(s.One(Blob, 0, 0, Stays(1.7f)) with { Aspect = 1.4f, Places = [new(0, 1.6f, 0)], Core = s.Glow.Edge, Light = 0.8f }) with { Alpha = [0.3f, 0.3f, 0.3f, 0] });
        for (var i = 0; i < BARS; i++)
        {
            // From post to post in even steps; at i = 2 x is -0.625 and the bar 3.28 high.
            var x = Mix(-HALF, HALF, i / (BARS - 1f));
            // The height of the round arch above x. The small term keeps rounding from putting a
            // negative number under the root at the posts, which would give NaN.
            var height = POSTS + MathF.Sqrt(HALF * HALF - x * x + 1e-4f);
            var width = i is 0 or BARS - 1 ? 0.2f : 0.08f;
            // Outer bars start at 0, the middle one at build. Aspect is relative to the width, so
            // dividing by it keeps thin bars as tall as the arch.
            plan.Add(Moving(s.One(Beam, build * (1 - MathF.Abs(x) / HALF), 0, Stays(width)) with { Facing = EffectFacing.Beam, Aspect = height * 1.15f / width / 2, Places = [new(x, 0, 0)] }));
        }
        // Thirteen stones from both feet upwards: the start grows from 0.4 to 1 of build, and the
        // largest, i = 6, closes the arch last.
        for (var i = 0; i <= 12; i++)
            plan.Add(Moving(s.One(Shard, build * (0.4f + 0.1f * Math.Min(i, 12 - i)), 0, Stays(i == 6 ? 0.42f : 0.28f)) with { Places = [new(Cos(i * Pi / 12) * (HALF + 0.1f), POSTS + Sin(i * Pi / 12) * (HALF + 0.1f), 0)], Angles = [speed > 0 ? i * Pi / 12 - Pi / 2 : Pi / 2 - i * Pi / 12] }));
        return plan.Add(Moving(s.One(Ray, build, 0, Stays(0.6f)) with { Count = 2, Aspect = 2.6f, Angles = [Pi / 2], Places = [new(0, 0.7f, 0), new(0, POSTS, 0)] }),
            Moving(s.One(MagicCircle, build, 0, Stays(0.75f)) with { Places = [new(0, POSTS, 0)], Spin = 1 }));
    }

    /// <summary>
    /// The build is short because parts that start later also set off later: 0.06 s at a speed of
    /// 11 leaves them 0.66 m behind. Beams and sparks spring up left and right by turns, strewn
    /// over 11 m in 1 s to keep pace with the gate.
    /// </summary>
    static EffectPlan Ram(Sparks s) => Gate(s, 0.06f, 1.05f, 11).Add(s.Disc(Ring, 0, 0.5f, 0.4f, 2.6f, 3.4f) with { Count = 2, Gap = 0.1f },
        s.Many(Beam, 28, 0, 1, 0.6f, [0.05f, 0.2f, 0.14f, 0], static i => new((i % 2 * 2 - 1) * 1.3f, 0, i * 11f / 28)) with { Facing = EffectFacing.Beam, Aspect = 4 },
        Streaks(s.Many(Spark, 40, 0, 1, 0.4f, [0.09f, 0.07f, 0], static i => new((i % 2 * 2 - 1) * 1.3f, 0.1f, i * 11f / 40), i => new((i % 2 * 2 - 1) * s.Any(1, 5), s.Any(2, 6), 0)), 4));

    static EffectPlan Bolt(Sparks s) => new EffectPlan().Add(s.Column(0, 0.9f, 0.9f, 14, new(0, -4, 0)), s.One(MagicCircle, 0, 0.95f, 4, 2.5f, 2.4f, 2.4f, 2.8f) with { Spin = 0.8f, OnTop = true },
        s.One(Star, 0, 0.8f, 2, 4.4f, 4, 3.6f, 0) with { Aspect = 1.4f, OnTop = true }, s.Shock(0, 4.2f), s.Shock(0.15f, 3.2f), Streaks(s.Scatter(Shard, 26, 0.05f, 0.9f, 0.26f, 12), 1.8f), s.Flash(0, 2.8f));

    // ---- Final Demand

    static EffectPlan Bills(Sparks s) => new EffectPlan().Add(s.Disc(MagicCircle, 0, 2, 0.3f, 1.6f, 1.7f, 1.7f, 1.7f) with { Spin = -1.2f },
        s.Many(Spark, 12, 0, 0.5f, 1.5f, [0, 0.2f, 0.2f, 0.2f, 0.2f, 0], static i => Round(i * Whole / 12, 1.15f, 0.5f), static _ => new(0, 0.25f, 0)) with { Facing = EffectFacing.Beam, Aspect = 3.4f, Orbit = 3, Alpha = [1] },
        Matter(s.Many(Leaf, 44, 0, 1.2f, 1.1f, [0, 0.1f, 0.1f, 0.1f, 0], i => Round(i * 2.4f, s.Any(0.7f, 1.6f), 0.1f), _ => new(0, s.Any(1.2f, 2.4f), 0)), "f6f0e0", "b8a8c8") with { Facing = EffectFacing.Stretched, Aspect = 1.2f, Orbit = 4 });

    /// <summary>
    /// The sparks rise at 30 and close in at 3, the negative radius pointing at the axis. In 0.42 s
    /// that is 1.26 inwards from 1.25, so they meet at the top. Steps of 2.4 radians, near the
    /// golden angle, spread them evenly.
    /// </summary>
    static EffectPlan Summons(Sparks s) => new EffectPlan()
        .Add([.. Enumerable.Range(0, 2).Select(i => s.Helix(0, 0.8f, i * Pi, 6, 14, static x => 0.7f - x * 0.4f, 1.1f))])
        .Add(s.Disc(MagicCircle, 0, 1, 0.3f, 1.3f, 1.35f, 1.35f, 1.5f) with { Spin = 3, Places = [new(0, 0.5f, 0)] }, s.Column(0, 0.9f, 0.22f, 17),
            Streaks(s.Many(Spark, 24, 0.02f, 0.6f, 0.42f, [0.25f, 0.34f, 0.34f], static i => Round(i * 2.4f, 1.25f), static i => Round(i * 2.4f, -3, 30)), 4) with { Light = 0.1f, Alpha = [1] });

    static EffectPlan Payment(Sparks s)
    {
        // Kept in an array because place and speed must come from the same draw.
        var from = Each(24, _ => new(s.Any(-2, 2), s.Any(0.5f, 3.2f), s.Any(5, 7)));
        // The speed is the way to a point 1 m above the performer's feet, divided by the life, so
        // each coin arrives just as it ends.
        return new EffectPlan().Add(s.Many(Dot, from.Length, 0, 0.35f, 0.55f, [0.1f, 0.22f, 0.16f, 0.06f], i => from[i], i => (new Vector3(0, 1, 0) - from[i]) / 0.55f) with { Alpha = [1] });
    }

    /// <summary>
    /// The ring shrinks from 4.5 to 2.3 and so seems to come down on the target; then two strokes
    /// cross it, 0.09 s apart. Its reds are fixed, whatever Sparks is given.
    /// </summary>
    static EffectPlan Stamp(Sparks s) => new EffectPlan().Add(
        s.One(Ring, 0, 0.9f, 4.5f, 2.3f, 2.3f, 2.3f, 2.3f, 2.4f) with { Core = Color.Parse("ff6a7a"), Edge = Color.Parse("d81e48"), Light = 0, OnTop = true },
        s.One(Ray, 0.04f, 0.85f, 1, 2.3f, 2.2f, 2.1f, 2) with { Count = 2, Gap = 0.09f, Aspect = 2, Angles = [0.75f, -0.75f], Light = 0.1f, OnTop = true },
        s.Shock(0.12f, 4), Matter(s.Scatter(Leaf, 30, 0.1f, 1.1f, 0.24f, 10), "f6f0e0", "b8a8c8") with { Spin = 6, Gravity = -2 }, Streaks(s.Scatter(Shard, 18, 0, 0.6f, 0.22f, 13), 2.2f), s.Flash(0, 2.2f));

    // ---- Let Go

    static Emitter Stone(Emitter emitter) => Matter(emitter, "c8a070", "5a3a22") with { Spin = 1.5f };
    static Emitter Dust(Emitter emitter) => Matter(emitter, "f0dab4", "b08a5c");

    /// <summary>
    /// Place and speed of the dust share an angle, so it is driven straight outwards. Gravity is
    /// positive for the large stones: they are lifted ever faster.
    /// </summary>
    static EffectPlan Hoist(Sparks s) => new EffectPlan().Add(s.Disc(BigStar, 0, 1.8f, 0.3f, 1.8f, 1.9f, 1.9f, 1.9f), s.Disc(Ring, 0, 0.6f, 0.3f, 1.8f, 2.4f) with { Count = 3, Gap = 0.45f },
        Dust(s.Many(Smoke, 16, 0, 0.1f, 0.7f, [0.05f, 0.22f, 0.2f, 0], static i => Round(i * Whole / 16, 0.7f, 0.08f), static i => Round(i * Whole / 16, 3, 0.3f))) with { Drag = 3 },
        Stone(s.Many(Rock, 9, 0.1f, 0.6f, 1.7f, [0.1f, 0.3f, 0.3f, 0.3f, 0.3f], static i => Round(i * 2.4f, 1.35f, -0.1f), static _ => new(0, 0.5f, 0))) with { Gravity = 3 },
        Stone(s.Many(Rock, 40, 0, 1.4f, 1, [0.07f, 0.07f, 0], i => Round(i * 2.4f, s.Any(0.6f, 1.8f)), _ => new(0, s.Any(1, 2.6f), 0))));

    static EffectPlan Sacks(Sparks s)
    {
        // The speed is HIGH / FALL, 20 down, so a sack covers the height exactly in its life;
        // rings and dust start at FALL, when the first one lands.
        const float FALL = 0.5f, HIGH = 10;
        // As 4 and 9 have no common divisor, i * 4 % 9 takes each of the nine columns once, but
        // not side by side: -4, 0, 4, -1 and so on.
        var places = Each(9, i => new((i * 4 % 9 - 4) * 0.62f, 0.5f, s.Any(5.5f, 9)));
        Emitter Falling(EffectShape shape, float above, float size) => s.Many(shape, 9, 0, 0.9f, FALL, [size], i => places[i] + new Vector3(0, HIGH + above, 0), static _ => new(0, -HIGH / FALL, 0)) with { Alpha = [1] };
        // The flame hangs 0.9 above its sack and falls with it as a tail.
        return new EffectPlan().Add(Falling(Flame, 0.9f, 1.15f) with { Aspect = 1.7f }, Stone(Falling(Rock, 0, 1.15f)) with { SizeSpread = 0.2f, Spin = 4 },
            s.Many(Ring, 9, FALL, 0.9f, 0.4f, [0.4f, 1.7f, 2.1f], i => places[i] with { Y = 0.05f }) with { Facing = EffectFacing.Ground },
            Dust(s.Many(Smoke, 45, FALL, 0.9f, 0.6f, [0.3f, 0.7f, 0.6f, 0], i => places[i / 5], i => new((i % 5 - 2) * 2, s.Any(0.5f, 3), -1))) with { Drag = 4 });
    }

    /// <summary>
    /// The claws appear out of order, at -3, 0, 3, -1 and so on, and the same formula gives place
    /// and angle, so that each leans the way it stands.
    /// </summary>
    static EffectPlan Hook(Sparks s) => new EffectPlan().Add(s.Column(0, 0.6f, 1.3f, 12, new(0, -4, 0)),
        s.Many(Shard, 7, 0, 0.12f, 0.9f, [0, 1.5f, 1.35f, 1.35f, 1.3f, 0], static i => new((i * 3 % 7 - 3) * 0.6f, -0.4f, 0)) with { Aspect = 1.7f, Angles = [.. Enumerable.Range(0, 7).Select(static i => (i * 3 % 7 - 3) * 0.24f)], Light = 0, Alpha = [1], OnTop = true },
        Dust(s.Many(Smoke, 16, 0, 0.05f, 0.95f, [0.3f, 0.95f, 0.85f, 0], static _ => new(0, -1.2f, 0), i => new((i - 7.5f) * 1.5f, s.Any(0, 3), 0))) with { Drag = 3.5f, OnTop = true },
        Stone(s.Scatter(Rock, 26, 0, 1.05f, 0.42f, 10, 0.8f)) with { Gravity = -14, Drag = 1.2f, Spin = 7 }, s.Shock(0, 4.2f), s.Flash(0, 2.8f));
}
