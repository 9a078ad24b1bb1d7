/*
 * Composes the shared effects of special skills as plans of layered emitters, ribbons and discs.
 * Makers ties each base id to the method that builds it, and All crosses those ids with the glows,
 * handing each build a new Sparks that carries the colours and the random numbers. REACH and SPEED
 * set a common pace, so that shards, hoops and crescents advance together with the blow. The ids
 * for which PointsUp is true are built along y and need to be turned by whoever places them.
 */
namespace Velto.Content;

using static EffectShape;
using static Numbers;
using static Sparks;

/// <summary>The effects of special skills that anybody can have, each in every attribute's colour. They leave the performer along z and reach the farthest enemy.</summary>
static class Finishers
{
    /// <summary>
    /// Base names without the attribute. All appends the attribute's index and a 0, so GATHER for
    /// the third glow becomes ef_sp_gather_20.
    /// </summary>
    public const string GATHER = "ef_sp_gather", HALO = "ef_sp_halo", SWING = "ef_sp_swing", SHOT = "ef_sp_shot", WAVE = "ef_sp_wave", QUAKE = "ef_sp_quake", DRILL = "ef_sp_drill",
        COMET = "ef_sp_comet", VOLLEY = "ef_sp_volley", HAIL = "ef_sp_hail", RAY = "ef_sp_ray", BLESSING = "ef_sp_blessing", ROAR = "ef_sp_roar", BURST = "ef_sp_burst", SMITE = "ef_sp_smite";

    /// <summary>
    /// Together they give the travel time that many plans use: 14 / 20 = 0.7 seconds. Changing
    /// either one shifts when things appear along the way, and stagings that time their hits
    /// separately do not follow.
    /// </summary>
    const float REACH = 14, SPEED = 20;

    /// <summary>
    /// An id is produced by All only if it has an entry here. RAY is built by Cannon, while Ray in
    /// the plans is a shape; BURST and SMITE are one explosion in two sizes.
    /// </summary>
    static readonly Dictionary<string, Func<Sparks, EffectPlan>> Makers = new()
    {
        [GATHER] = Gather, [HALO] = Halo, [SWING] = Swing, [SHOT] = Shot, [WAVE] = Wave, [QUAKE] = Quake, [DRILL] = Drill, [COMET] = Comet, [VOLLEY] = Volley, [HAIL] = Hail, [RAY] = Cannon,
        [BLESSING] = Blessing, [ROAR] = Roar, [BURST] = static s => Explosion(s, 1), [SMITE] = static s => Explosion(s, 0.45f),
    };

    /// <summary>
    /// Nothing is built while listing: each Make creates its own Sparks and plan when it is called.
    /// </summary>
    public static IEnumerable<(string Id, Func<EffectPlan> Make)> All() =>
        Makers.SelectMany(static maker => Glow.Of.Select((glow, attribute) => ($"{maker.Key}_{attribute}0", (Func<EffectPlan>)(() => maker.Value(new(glow))))));

    /// <summary>Made along y, because rings and spirals turn about that; the staging lays them forwards.</summary>
    public static bool PointsUp(string id) => id is DRILL or COMET or RAY;

    /// <summary>
    /// Draws light in towards the performer while three broken rings rise around the body.
    /// </summary>
    static EffectPlan Gather(Sparks s)
    {
        // The points are stored because place and speed both need the same one; drawing random
        // numbers again would give a speed that misses the centre. At -2.5 times the place, a
        // spark covers 85% of the way in its 0.34 seconds, so it stops just short of the middle.
        var from = Each(44, i => new Vector3(Cos(i * 2.4f), s.Any(-0.4f, 1), Sin(i * 2.4f)) * s.Any(1.4f, 2.2f));
        return new EffectPlan().Add(
            Streaks(s.Many(Spark, from.Length, 0, 0.9f, 0.34f, [0.02f, 0.05f, 0.03f], i => from[i], i => from[i] * -2.5f), 7) with { Alpha = Swell },
            s.Disc(BrokenRing, 0, 0.5f, 1.7f, 1, 0.55f, 0.3f) with { Count = 3, Gap = 0.25f, Spin = 6, Alpha = Swell, Places = [new(0, -0.4f, 0)], Speeds = [new(0, 1.2f, 0)] });
    }

    // Stages have little to show behind the players. This fills it, and is gone before the camera turns round.
    static EffectPlan Halo(Sparks s) => new EffectPlan().Add(
        s.One(Blob, 0, 2, 5, 7, 7) with { Core = s.Glow.Deep, Edge = s.Glow.Deep, Light = 0.5f, Alpha = [0.5f, 0.6f, 0.6f, 0.6f, 0.6f, 0.6f, 0.6f, 0] },
        s.One(Ray, 0, 2, 6, 9, 9, 9) with { Count = 11, Angles = [.. Enumerable.Range(0, 11).Select(static i => i * Pi / 11)], Spin = 0.35f, SizeSpread = 0.4f, Core = s.Glow.Edge, Edge = s.Glow.Deep, Light = 0.8f, Alpha = [0.25f, 0.3f, 0.3f, 0.3f, 0.3f, 0.3f, 0.3f, 0] },
        Streaks(s.Many(Spark, 90, 0, 1.6f, 0.35f, [0.05f, 0.12f], _ => new(s.Any(-5, 5), s.Any(-1.5f, 1), 0), _ => new(0, s.Any(10, 16), 0)), 9) with { Alpha = Swell, Light = 0.8f });

    /// <summary>
    /// A blade's sweep as one ribbon, with sparks thrown off its edge.
    /// </summary>
    static EffectPlan Swing(Sparks s)
    {
        // Turns step i of 0 to 40 into a point on the arc, from -0.7 to 3.9 radians, about 264
        // degrees in all.
        Vector3 At(int i, float radius) => Round(-0.7f + i * 4.6f / 40, radius, 0.2f);
        // The inner edge is 1.5 less a sine, so the ribbon has no width at its ends and is 1 wide
        // at step 20. Each spark's speed points to a place six steps further along the arc, which
        // throws it outwards and with the swing.
        return new EffectPlan().Add(new Ribbon
        {
            Life = 0.34f, Outer = Each(41, i => At(i, 1.5f)), Inner = Each(41, i => At(i, 1.5f - Sin(i * Pi / 40))), Head = [0, 0.8f, 1, 1], Tail = [0, 0, 0.4f, 1], Core = s.Glow.Core, Edge = s.Glow.Edge, Light = 0.2f,
        }).Add(Streaks(s.Many(Spark, 14, 0.06f, 0.12f, 0.3f, [0.06f, 0.05f, 0], i => At(8 + i * 2, 1.3f), i => At(14 + i * 2, 5)), 4));
    }

    /// <summary>
    /// Unlike the ids in PointsUp, this one already flies along z, with its sparks at SPEED.
    /// </summary>
    static EffectPlan Shot(Sparks s) => new EffectPlan().Add(s.One(Ring, 0.1f, 0.25f, 0.1f, 0.45f, 0.55f) with { Count = 2, Gap = 0.05f, Places = [new(0, 0, 0.6f)], Speeds = [new(0, 0, 2)] },
        Streaks(s.Many(Spark, 6, 0.1f, 0.06f, 0.4f, [0.1f], _ => new(s.Any(-0.2f, 0.2f), s.Any(-0.2f, 0.2f), 0.6f), static _ => new(0, 0, SPEED)), 6));

    // Two crescents, crossed, that cut a line of light into the ground.
    static EffectPlan Wave(Sparks s) => new EffectPlan().Add(
        s.Many(Beam, 22, 0.02f, REACH / SPEED, 0.6f, [0.1f, 0.3f, 0.22f, 0], static i => new(0, 0, 1 + i * REACH / 22)) with { Facing = EffectFacing.Beam, Aspect = 3.5f, SizeSpread = 0.4f },
        Crescents(s, 0.06f, 2.0f, 0.5f), Crescents(s, 0.03f, 2.2f, 0.7f), Crescents(s, 0, 2.4f, 1),
        Streaks(s.Many(Spark, 40, 0, REACH / SPEED, 0.45f, [0.1f, 0.08f, 0], static i => new(0, 0.4f, 1 + i * REACH / 40), _ => new(s.Any(-6, 6), s.Any(1, 6), 2)), 4) with { Drag = 3 },
        s.Disc(Ring, 0, 0.4f, 0.3f, 1.8f, 2.3f));

    /// <summary>
    /// Two moons at different angles make the cross. At SPEED for REACH / SPEED seconds they cover
    /// exactly REACH. Wave stacks three such pairs: a start 0.03 later leaves a pair 0.6 behind the
    /// one before, and the late pairs are smaller and fainter, which reads as a trail.
    /// </summary>
    static Emitter Crescents(Sparks s, float start, float size, float alpha) =>
        s.Many(Moon, 2, start, 0.1f, REACH / SPEED, [size * 0.5f, size, size * 1.15f, size * 1.3f], static _ => new(0, 1, 1), static _ => new(0, 0.6f, SPEED)) with { Angles = [0.25f, -1.2f], Alpha = [alpha, alpha, alpha, 0], Light = 0.15f };

    // The ground bursts open, ever higher, from the blow to the enemy.
    static EffectPlan Quake(Sparks s)
    {
        const int COUNT = 26;
        // The 0.7 seconds in which the eruption runs from the performer to the far end.
        const float TIME = REACH / SPEED;
        // Farthest first, so that the nearer ones cover them.
        var plan = new EffectPlan().Add(s.Disc(BigStar, 0, 0.7f, 0.5f, 1.9f, 2, 2) with { Places = [new(0, 0.04f, 1)] }, s.Disc(Ring, 0, 0.45f, 0.4f, 2.4f, 3.2f) with { Count = 2, Gap = 0.1f });
        // Counting down changes only the order in which shards are added; their start times still
        // rise with i.
        for (var i = COUNT - 1; i >= 0; i--)
        {
            // Stays below 1, as the last i is 25 of 26. It drives start, distance and size
            // together: at i = 13 it is 0.5, so the shard starts at 0.35 seconds, stands at z =
            // 8.3 and has a size of 0.975.
            var share = (float)i / COUNT;
            // Even shards go to the left value -1 and odd ones to 1, so they alternate about the
            // line of the blow.
            var side = i % 2 * 2 - 1;
            var size = Mix(0.45f, 1.5f, share);
            // The sizes shoot past the final one by 15%, hold, and sink to 0. As alpha stays at 1,
            // the shard vanishes by shrinking and not by fading.
            plan.Add(s.One(Shard, share * TIME, 0.85f, 0, size * 1.15f, size, size, size, size * 0.9f, 0) with
            {
                Aspect = 1.5f, Places = [new(side * Mix(0.25f, 1.1f, share) * s.Any(0.3f, 1), size * 0.6f, 1.3f + share * REACH)], Angles = [side * s.Any(0.1f, 0.45f)], Alpha = [1], Light = 0.05f,
            });
        }
        // Rocks and sparks are spread over the same TIME and the same REACH as the shards, so they
        // spring up where the ground is just breaking. Gravity of -16 stops a rock thrown up at 8
        // after half a second.
        return plan.Add(
            Matter(s.Many(Rock, 34, 0, TIME, 0.8f, [0.22f, 0.22f, 0.2f, 0], static i => new(0, 0.2f, 1 + i * REACH / 34), _ => new(s.Any(-3.5f, 3.5f), s.Any(4, 8), 0)), "b08a64", "4a3020") with { Gravity = -16, Spin = 6 },
            Streaks(s.Many(Spark, 30, 0, TIME, 0.4f, [0.1f, 0.08f, 0], static i => new(0, 0.2f, 1 + i * REACH / 30), _ => new(s.Any(-4, 4), s.Any(6, 11), 0)), 5));
    }

    /// <summary>
    /// Three helices, a third of a turn apart and 0.04 seconds after one another. Their radius
    /// swells from 0.25 to 1.05 at half length and narrows again, which gives the spindle shape.
    /// </summary>
    static EffectPlan Drill(Sparks s) => new EffectPlan()
        .Add([.. Enumerable.Range(0, 3).Select(i => s.Helix(i * 0.04f, 0.75f, i * Whole / 3, 4, REACH, static x => 0.25f + Sin(Pi * x) * 0.8f, 1.6f))])
        .Add(s.Column(0, 0.6f, 0.3f, REACH * 1.2f), Hoops(s, 6, 1.3f), Slipstream(s, 30, 0.4f));

    /// <summary>
    /// Time and distance are both cut to 0.7 of the full run, so the hoops keep pace with something
    /// moving at SPEED. Six of them stand about 1.63 apart along y.
    /// </summary>
    static Emitter Hoops(Sparks s, int count, float size) =>
        s.Many(Ring, count, 0, REACH / SPEED * 0.7f, 0.5f, [size * 0.3f, size, size * 1.2f, size * 1.3f], i => new(0, 0.3f + i * REACH * 0.7f / count, 0)) with { Facing = EffectFacing.Ground };

    /// <summary>
    /// Sparks that rush past at 1.4 times SPEED. They move along y, so this fits only plans that
    /// are built upright and laid down later.
    /// </summary>
    static Emitter Slipstream(Sparks s, int count, float spread) =>
        Streaks(s.Many(Spark, count, 0, spread, 0.45f, [0.07f, 0.1f, 0.1f], i => Round(i * 2.4f, s.Any(0.4f, 1.3f)), static _ => new(0, SPEED * 1.4f, 0)), 7);

    // A fist of light with a tail of flames.
    static EffectPlan Comet(Sparks s) => new EffectPlan().Add(Hoops(s, 5, 1.5f),
        s.Many(Flame, 40, 0, REACH / SPEED, 0.45f, [0.75f, 0.6f, 0.35f, 0], i => Round(i * 2.4f, 0.3f, i * REACH / 40), i => Round(i * 2.4f, 1.6f)) with { AngleSpread = 0.6f, SizeSpread = 0.3f, Light = 0.15f },
        s.One(EffectShape.Burst, 0, REACH / SPEED, 0.6f, 1.4f, 1.6f, 1.7f) with { Speeds = [new(0, SPEED, 0)], Spin = 14, Light = 0.15f }, Slipstream(s, 20, 0.3f));

    // One arrow becomes thirty, which fan out and close in again.
    static EffectPlan Volley(Sparks s)
    {
        // Drawn once and shared by both layers of arrows; separate random speeds would tear each
        // ray away from its spark.
        var speeds = Each(30, i => new(s.Any(-3.2f, 3.2f), s.Any(1, 6), SPEED));
        // Every arrow leaves from the same point, and only its speed sets it apart. Gravity bends
        // the paths down while z stays at SPEED, about 13 in 0.65 seconds.
        Emitter Arrows(EffectShape shape, float start, float size, float aspect) => Streaks(s.Many(shape, speeds.Length, start, 0.55f, 0.65f, [size * 0.6f, size, size], static _ => new(0, 1.1f, 0.7f), i => speeds[i]), aspect) with { Gravity = -14 };
        return new EffectPlan().Add(s.One(MagicCircle, 0, 0.85f, 0.2f, 0.85f, 0.9f, 0.9f, 1) with { Places = [new(0, 1.1f, 0.9f)], Spin = 3 }, Arrows(Ray, 0.03f, 0.5f, 3.2f), Arrows(Spark, 0, 0.3f, 3.4f),
            s.One(Ring, 0, 0.35f, 0.2f, 1.1f, 1.4f) with { Count = 4, Gap = 0.13f, Places = [new(0, 1.1f, 1)], Speeds = [new(0, 0, 5)] });
    }

    // Lobbed high, so that it comes down like the post.
    static EffectPlan Hail(Sparks s)
    {
        // One set of speeds for all the layers of stones. With gravity at -28, a stone thrown up
        // at 8.5 is highest after 0.3 seconds and near the ground again at about 0.7, when its
        // life ends.
        var speeds = Each(14, i => new(s.Any(-3, 3), s.Any(7, 10), s.Any(12, 18)));
        // The layers fly the same paths, so a later start puts a dot behind the star. The latest
        // are the smallest, which makes a tapering tail.
        Emitter Stones(EffectShape shape, float start, float size) => s.Many(shape, speeds.Length, start, 0.4f, 0.7f, [size * 0.5f, size, size * 1.2f], static _ => new(0, 0.8f, 0.6f), i => speeds[i]) with { Gravity = -28, Spin = 9, Alpha = [1] };
        return new EffectPlan().Add(Stones(Dot, 0.09f, 0.16f), Stones(Dot, 0.06f, 0.26f), Stones(Dot, 0.03f, 0.38f), Stones(BigStar, 0, 0.55f),
            s.One(Ring, 0, 0.3f, 0.2f, 0.8f, 1) with { Count = 4, Gap = 0.1f, Places = [new(0, 0.8f, 0.7f)], Speeds = [new(0, 2, 4)] });
    }

    /// <summary>
    /// Built along y like Drill. The dots run at 24 for 0.7 seconds, so the beam ends at about 17,
    /// past REACH. The three circles lie 1.1 apart, grow with distance and spin by -3, 3 and -3,
    /// neighbours against each other.
    /// </summary>
    static EffectPlan Cannon(Sparks s) => new EffectPlan()
        .Add([.. Enumerable.Range(0, 2).Select(i => s.Helix(0.05f, 0.9f, i * Pi, 5, REACH, static _ => 0.85f, 0.9f))])
        .Add([.. Enumerable.Range(0, 3).Select(i => s.Disc(MagicCircle, i * 0.05f, 1.1f, 0, 0.8f + i * 0.35f, 0.8f + i * 0.35f, 0.8f + i * 0.35f, 0.9f + i * 0.4f) with { Places = [new(0, 0.2f + i * 1.1f, 0)], Spin = i % 2 * 6 - 3 })])
        .Add(s.Many(Dot, 60, 0.05f, 0.7f, REACH / SPEED, [0.5f, 1.1f, 1.2f, 1.2f], static _ => new(0, 0.3f, 0), static _ => new(0, SPEED * 1.2f, 0)) with { Light = 0.6f, SizeSpread = 0.25f }, Slipstream(s, 36, 0.7f));

    /// <summary>
    /// Here y really is upwards: the effect rises about the one who receives it and is not laid
    /// forwards. The helices widen from 0.8 to 2 over a height of 4.
    /// </summary>
    static EffectPlan Blessing(Sparks s) => new EffectPlan()
        .Add([.. Enumerable.Range(0, 3).Select(i => s.Helix(0, 1.3f, i * Whole / 3, 1.6f, 4, static x => 0.8f + x * 1.2f, 0.5f))])
        .Add(s.Disc(MagicCircle, 0, 1.4f, 0.4f, 2.6f, 2.8f, 2.8f, 2.9f) with { Spin = 1 }, s.Disc(Ring, 0, 0.9f, 1, 2, 2.4f) with { Count = 3, Gap = 0.2f, Speeds = [new(0, 2.5f, 0)] },
            s.Many(Star, 40, 0.1f, 0.7f, 0.8f, [0, 0.22f, 0.16f, 0], i => Round(i * 2.4f, s.Any(0.6f, 2.6f), s.Any(0, 1.5f)), static _ => new(0, 2.4f, 0)));

    // For a beast of size 1, whose enemies stand about two of its lengths away.
    static EffectPlan Roar(Sparks s) => new EffectPlan().Add(
        s.Disc(Ring, 0, 0.8f, 0.3f, 1.6f, 2.4f, 2.8f) with { Count = 4, Gap = 0.14f, Places = [new(0, 0.01f, 0)] },
        s.Many(Flame, 54, 0, 0.6f, 0.55f, [0, 0.15f, 0.13f, 0], i => Round(Pi / 2 + s.Any(-0.55f, 0.55f), 0.5f + i * 0.034f, 0.1f), static _ => new(0, 0.5f, 0)) with { Aspect = 1.8f, SizeSpread = 0.4f, Light = 0.1f },
        Streaks(s.Many(Spark, 36, 0, 0.6f, 0.45f, [0.02f, 0.025f, 0.01f], static _ => new(0, 0.5f, 0.3f), _ => new(s.Any(-1.6f, 1.6f), s.Any(-1, 0.6f), 4.5f)), 7),
        s.One(BrokenRing, 0, 0.5f, 0.1f, 0.6f, 0.9f) with { Count = 3, Gap = 0.14f, Spin = 3, Places = [new(0, 0.55f, 0.4f)], Speeds = [new(0, -0.3f, 1.6f)] });

    // On the target; players stand near the camera and get a smaller one.
    static EffectPlan Explosion(Sparks s, float size) => new EffectPlan().Add(s.Column(0.03f, 0.75f, 1.1f * size, 12, new(0, -4, 0)),
        s.One(Ray, 0, 0.5f, 1.5f * size, 4.2f * size, 4.8f * size) with { Count = 7, Angles = [.. Enumerable.Range(0, 7).Select(static i => i * Pi / 7)], OnTop = true }, s.Shock(0.02f, 3.4f * size), s.Shock(0.16f, 2.6f * size),
        Streaks(s.Scatter(Spark, 30, 0, 0.7f, 0.2f * size, 13 * size), 5), s.Scatter(Star, 18, 0.08f, 0.95f, 0.4f * size, 9 * size), s.Flash(0, 2.6f * size));
}
