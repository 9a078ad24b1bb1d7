/*
 * Builds the plans for the game's effects as data: emitters of particles and ribbons with two
 * edges, using shapes drawn by EffectSheet. A method takes its colours from Glow.Of or names them
 * itself, makes a new EffectPlan and returns it through the chained Add. Helpers such as Ground
 * and Twinkles give an emitter its usual values, and callers change single ones using with. Start
 * and Life are tuned against each other within a plan, so changing one part can pull it out of
 * step with the rest. Places have y pointing up from the effect's origin.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>What blows, healing, magic and defeat look like. Attributes: 0 none, 1 fire, 2 water, 3 wind, 4 earth, 5 light, 6 dark.</summary>
static class Effects
{
    /// <summary>
    /// A strength list of one value, for a part that does not fade.
    /// </summary>
    static readonly float[] Full = [1];

    /// <summary>A blow lands: a bright star for a blink, sparks, and then what names the attribute.</summary>
    public static EffectPlan Hit(int attribute, int level)
    {
        // The attribute is used directly as an index, so it must have an entry in Glow.Of; 0 needs
        // one too.
        var (glow, plan) = (Glow.Of[attribute], new EffectPlan());
        // Level 1 gives 1.0 and level 3 gives 1.4. It reaches sizes through Times and speeds
        // through Flying; starting distances and the radius in Circling stay as they are.
        var size = 0.8f + 0.2f * level;
        plan.Add(new Emitter { Shape = EffectShape.Ring, Start = 0.03f, Life = 0.36f, Size = Times(0.15f, 0.80f, 1.0f, 1.06f), Alpha = [1, 0.8f, 0.4f, 0], Core = glow.Core, Edge = glow.Edge, Light = 0.3f, OnTop = true });
        // The count grows with the level, 16 at level 1 and 24 at level 3. Flying already scales
        // the speeds, so only the sizes need Times here.
        plan.Add(Flying(EffectShape.Spark, 12 + 4 * level, 0.25f, 2.8f, 5) with { Facing = EffectFacing.Stretched, Aspect = 5, Life = 0.34f, LifeSpread = 0.35f, Drag = 5, Size = Times(0.075f, 0.065f, 0.04f, 0), Light = 0.2f });
        // Attribute 0 matches no case and keeps just the common parts: ring, sparks, burst and
        // star.
        switch (attribute)
        {
            case 1:
                // Gravity is positive here but -6 for the drops and -7 for the rocks, so flames
                // are driven the opposite way from them.
                plan.Add(Flying(EffectShape.Flame, 10, 0.16f, 1.3f, 2.7f, 0.2f) with { Start = 0.02f, Life = 0.54f, LifeSpread = 0.25f, Drag = 4.5f, Gravity = 2.6f, Size = Times(0.16f, 0.42f, 0.34f, 0.18f, 0), SizeSpread = 0.35f, AngleSpread = 0.4f, Light = 0.15f });
                break;
            case 2:
                plan.Add(new Emitter { Shape = EffectShape.BrokenRing, Start = 0.05f, Life = 0.46f, Size = Times(0.2f, 0.64f, 0.80f), Alpha = [1, 1, 0.8f, 0], Angles = [1], Spin = 3, Core = glow.Core, Edge = glow.Edge, Light = 0.1f, OnTop = true });
                plan.Add(Flying(EffectShape.Drop, 15, 0.15f, 1.3f, 2.9f, 0.45f) with { Facing = EffectFacing.Stretched, Aspect = 1.45f, Life = 0.58f, LifeSpread = 0.25f, Drag = 1.6f, Gravity = -6, Size = Times(0.15f, 0.16f, 0.12f, 0.04f), SizeSpread = 0.5f, Light = 0.05f });
                break;
            case 3:
                // Two rings of moons on 0.72 and 0.40 of the radius, the inner one 0.03 later.
                // Reach grows from 0.30 to 1, so they widen as they circle.
                plan.Add(Circling(4, 1.15f, -6, 2.3f, [0.30f, 0.75f, 0.95f, 1], 0.72f), Circling(5, 1.15f, -6, 2.3f, [0.30f, 0.75f, 0.95f, 1], 0.40f) with { Start = 0.05f });
                break;
            case 4:
                // Nine puffs make a low fan of dust: sideways speed runs from -3.4 to 3.4, while
                // the upward limit falls from 2.4 in the middle to 0.48 at the ends. Places draw
                // from plan.Chance before Speeds do, so another draw in between changes the later
                // values.
                plan.Add(new Emitter
                {
                    Shape = EffectShape.Smoke, Count = 9, Start = 0.03f, Life = 0.60f, Drag = 5, Size = Times(0.10f, 0.34f, 0.30f, 0.04f), SizeSpread = 0.45f, AngleSpread = 0.8f, Solid = true, OnTop = true,
                    Core = Color.Parse("f2dcb4"), Edge = Color.Parse("bf9060"), Places = [.. Enumerable.Range(0, 9).Select(_ => new Vector3(plan.Chance.Between(-0.1f, 0.1f), plan.Chance.Between(-0.42f, -0.22f), 0))],
                    Speeds = [.. Enumerable.Range(0, 9).Select(i => new Vector3((i - 4) * 0.85f + plan.Chance.Between(-0.3f, 0.3f), plan.Chance.Between(0, 2.4f) * (1 - MathF.Abs(i - 4) / 5f), 0))],
                });
                // Earth names its own browns for dust and stones in place of the glow colours that
                // Flying sets.
                plan.Add(Flying(EffectShape.Rock, 13, 0.2f, 1.5f, 3.1f, 0.5f) with { Life = 0.64f, LifeSpread = 0.25f, Drag = 0.9f, Gravity = -7, Spin = 7, AngleSpread = Pi, Size = Times(0.19f, 0.19f, 0.17f, 0.04f), SizeSpread = 0.6f, Solid = true, Core = Color.Parse("c89a68"), Edge = Color.Parse("5a3420") });
                break;
            case 5:
                // A Ray has two opposite tips, so six of them 30 degrees apart over half a turn
                // show twelve. A full turn would lay them on top of each other in pairs.
                plan.Add(new Emitter { Shape = EffectShape.Ray, Count = 6, Life = 0.30f, Size = Times(0.6f, 1.25f, 1.35f), Alpha = [1, 0.9f, 0], Angles = [.. Enumerable.Range(0, 6).Select(static i => i * Pi / 6 + 0.2f)], Core = glow.Core, Edge = glow.Edge, Light = 0.4f, OnTop = true });
                plan.Add(Flying(EffectShape.Star, 11, 0.2f, 1.7f, 3.4f) with { Start = 0.03f, Life = 0.58f, LifeSpread = 0.35f, Drag = 4, Size = Times(0.10f, 0.34f, 0.24f, 0), SizeSpread = 0.55f, Light = 0.2f });
                break;
            case 6:
                // A nearly black core, marked Solid, gives the dark attribute a dark middle, where
                // the other cases add bright parts.
                plan.Add(new Emitter { Shape = EffectShape.Dot, Start = 0.04f, Life = 0.46f, Size = Times(0.3f, 0.98f, 0.85f, 0), Core = Color.Parse("16062c"), Edge = glow.Edge, Solid = true, OnTop = true });
                // The reverse of wind: Reach shrinks from 1 to 0.5 and Orbit has the other sign,
                // so the moons are drawn inwards.
                plan.Add(Circling(6, 0.80f, 5, 2.3f, [1, 0.66f, 0.56f, 0.5f], 1) with { Start = 0.03f, Life = 0.56f });
                plan.Add(Flying(EffectShape.Shard, 10, 0.3f, 1.6f, 3) with { Start = 0.05f, Life = 0.52f, Drag = 3, Facing = EffectFacing.Stretched, Aspect = 1.7f, Size = Times(0.11f, 0.11f, 0), SizeSpread = 0.4f, Light = 0.1f });
                break;
        }
        // Shared by all attributes and the shortest parts, at 0.15 and 0.20 against 0.36 for the
        // ring, so the flash is over before the coloured parts are. Add hands back the plan, which
        // is returned.
        return plan.Add(new Emitter { Shape = EffectShape.Burst, Life = 0.15f, Size = Times(0.62f, 0.95f, 0.80f), Alpha = [1, 1, 0.9f], Core = glow.Core, Edge = glow.Edge, Light = 0.1f, OnTop = true },
            new Emitter { Shape = EffectShape.Star, Life = 0.20f, Size = Times(0.5f, 1.0f, 0.75f, 0.1f), Aspect = 1.25f, Angles = [0.12f], Core = glow.Core, Edge = glow.Edge, Light = 0.3f, OnTop = true });

        // Scales a whole list by the level's size. A list written without it would stay the same
        // at every level.
        float[] Times(params float[] sizes) => [.. sizes.Select(s => s * size)];
        Emitter Flying(EffectShape shape, int count, float from, float slow, float fast, float lift = 0)
        {
            // Slow and fast are scaled by size here; from and lift are passed on unscaled.
            var (places, speeds) = plan.Apart(count, from, slow * size, fast * size, lift);
            // Seed comes from the count, so two emitters of equal count get the same one. Use with
            // to set another.
            return new() { Shape = shape, Count = count, Places = places, Speeds = speeds, Core = glow.Core, Edge = glow.Edge, OnTop = true, Seed = (uint)count };
        }
        // Spreads count moons evenly on a circle and turns each by its own angle plus turn, so
        // that all of them face the circle in the same way. With 4 moons the step is 90 degrees.
        Emitter Circling(int count, float radius, float orbit, float turn, float[] reach, float share) => new()
        {
            Shape = EffectShape.Moon, Count = count, Life = 0.52f, Start = 0.02f, Size = Times(0.2f, 0.48f, 0.50f, 0.3f), Alpha = [1, 1, 1, 0], Orbit = orbit, Reach = reach, Core = glow.Core, Edge = glow.Edge, Light = 0.1f, OnTop = true,
            Places = [.. Enumerable.Range(0, count).Select(i => new Vector3(Cos(i * Whole / count), Sin(i * Whole / count), 0) * radius * share)], Angles = [.. Enumerable.Range(0, count).Select(i => i * Whole / count + turn)],
        };
    }

    /// <summary>A blade's way through the air.</summary>
    public static EffectPlan Slash(int attribute, float roll = 0.55f)
    {
        // In radians: the blow runs from -2.75 to 0.85, a little over half a turn, anticlockwise
        // before the plane is tilted.
        const float FROM = -2.75f, SWEEP = 3.6f;
        var glow = Glow.Of[attribute];
        // The left matrix acts first: the arc is tilted back about x and then rolled about z.
        // Swapped, the roll would change the direction of the tilt.
        var plane = Matrix4x4.CreateRotationX(-0.72f) * Matrix4x4.CreateRotationZ(roll);
        // A wider arc in deeper colours follows the bright one 0.025 later and frames it. The
        // sparks start along the arc from -1.9 to 0.76, one every 0.008, so they trail the blade.
        // Their speed is the difference of two points, one further along and further out, so they
        // fly onwards and away from the arc.
        return new EffectPlan().Add(Arc(0.025f, 1.20f, 0.78f) with { Core = glow.Edge, Edge = glow.Deep, Light = 0, Alpha = [0.9f, 0.9f, 0.9f, 0.9f, 0] }, Arc(0, 1.14f, 0.64f) with { Core = glow.Core, Edge = glow.Edge, Light = 0.15f })
            .Add(new Emitter
            {
                Shape = EffectShape.Spark, Count = 15, Start = 0.10f, Gap = 0.008f, Life = 0.36f, LifeSpread = 0.3f, Facing = EffectFacing.Stretched, Aspect = 3.6f, Drag = 3, Size = [0.06f, 0.055f, 0], Core = glow.Core, Edge = glow.Edge, Light = 0.2f, OnTop = true,
                Places = [.. Enumerable.Range(0, 15).Select(i => At(-1.9f + i * 0.19f, 1.05f))], Speeds = [.. Enumerable.Range(0, 15).Select(i => (At(-1.8f + i * 0.19f, 1.05f) - At(-1.9f + i * 0.19f, 0.97f)) * 12)],
            }, new Emitter { Shape = EffectShape.Star, Start = 0.13f, Life = 0.26f, Size = [0.1f, 0.55f, 0.40f, 0.05f], Places = [At(0.72f, 1.05f)], Core = glow.Core, Edge = glow.Edge, Light = 0.4f, OnTop = true });

        // The shift of the centre is added before the turn, so it rolls along with the arc. It
        // cancels out where two points are subtracted, as for the sparks' speeds.
        Vector3 At(float angle, float radius) => Vector3.TransformNormal(new(Cos(angle) * radius - 0.42f, Sin(angle) * radius + 0.28f, 0), plane);

        // Width belongs to the place on the whole arc, not to the visible piece, or it would be a thin worm.
        Ribbon Arc(float start, float radius, float width)
        {
            // 48 steps need 49 points, and the two edges must have the same number, since they are
            // filled in pairs.
            const int STEPS = 48;
            Vector3[] outer = new Vector3[STEPS + 1], inner = new Vector3[STEPS + 1];
            for (var i = 0; i <= STEPS; i++)
            {
                var s = (float)i / STEPS;
                // Zero at both ends and widest at s = 0.57, past the middle, because of the power
                // 1.25. Max is needed: the sine of Pi can round to just below zero, and a negative
                // number to the power 0.85 is NaN.
                var wide = width * MathF.Pow(MathF.Max(0, Sin(Pi * MathF.Pow(s, 1.25f))), 0.85f);
                (outer[i], inner[i]) = (At(FROM + SWEEP * s, radius), At(FROM + SWEEP * s, radius * (1 - wide)));
            }
            // The head has covered the arc after 1 / 2.6, about 0.38 of the life. The tail sets
            // off at 0.34 and ends at 0.98, so it never quite catches up and a sliver is left for
            // Alpha to fade.
            return new() { Start = start, Life = 0.40f, Outer = outer, Inner = inner, Head = Over(static x => Ease(x * 2.6f)), Tail = Over(static x => Ease((x - 0.34f) * 1.55f) * 0.98f), Width = [1, 1, 0.85f, 0.6f, 0.55f], Alpha = [1, 1, 1, 1, 0], OnTop = true };
        }
    }

    /// <summary>
    /// Fast at first and slow at the end: 0.5 gives 0.875. Input is clamped, so callers may pass
    /// values below 0 or above 1 to delay a motion or end it early.
    /// </summary>
    static float Ease(float x) { x = 1 - Math.Clamp(x, 0, 1); return 1 - x * x * x; }
    /// <summary>
    /// Samples a curve at 13 even points from 0 to 1, both ends included, because ribbons take
    /// lists and not functions.
    /// </summary>
    static float[] Over(Func<float, float> value) => [.. Enumerable.Range(0, 13).Select(i => value(i / 12f))];

    /// <summary>
    /// Two bands wind up around the body while rings spread on the ground and pluses and stars
    /// rise.
    /// </summary>
    public static EffectPlan Heal()
    {
        Color core = Color.Parse("c8ffb0"), edge = Color.Parse("2ad07a");
        var plan = new EffectPlan();
        // The second band is the first turned by half a turn, so they stay on opposite sides all
        // the way up.
        for (var k = 0; k < 2; k++)
        {
            const int STEPS = 48;
            Vector3[] outer = new Vector3[STEPS + 1], inner = new Vector3[STEPS + 1];
            for (var i = 0; i <= STEPS; i++)
            {
                // 9.5 radians are about one and a half turns. The radius narrows from 0.46 at the
                // foot to 0.345 at the top.
                float high = (float)i / STEPS, angle = high * 9.5f + k * Pi, radius = 0.46f * (1 - 0.25f * high);
                var at = new Vector3(Cos(angle) * radius, 0.08f + high * 1.62f, Sin(angle) * radius);
                // Half the band's height, 0.055 at mid-way and zero at both ends, so the band runs
                // out in points.
                var half = new Vector3(0, 0.055f * Sin(high * Pi), 0);
                (outer[i], inner[i]) = (at + half, at - half);
            }
            // The head arrives at about 0.87 of the life. The tail waits until 0.55 / 1.6, about
            // 0.34, and is at the end by 0.97, so the band has drawn itself in before its life is
            // over.
            plan.Add(new Ribbon { Shape = EffectShape.Beam, Life = 1.1f, Outer = outer, Inner = inner, Head = Over(static x => Ease(x * 1.15f)), Tail = Over(static x => Math.Clamp(x * 1.6f - 0.55f, 0, 1)), Alpha = [1, 1, 1, 1, 0], Core = core, Edge = edge });
        }
        // Three rings follow each other at 0.16. The pluses start at four heights from 0.25 to
        // 0.55, repeating every four, so they do not rise in one row.
        return plan.Add(Ground(EffectShape.Blob, edge, edge, 0, 1.2f, [0.2f, 0.62f, 0.66f, 0.66f, 0.5f], [0, 0.55f, 0.5f, 0.35f, 0]),
            Ground(EffectShape.BrokenRing, Color.White, edge, 0, 0.8f, [0.15f, 0.6f, 0.78f, 0.85f], [1, 1, 0.6f, 0]) with { Count = 3, Gap = 0.16f, Spin = 2.4f },
            new Emitter { Shape = EffectShape.Plus, Count = 9, Start = 0.12f, Gap = 0.06f, Life = 0.72f, LifeSpread = 0.2f, Drag = 1.4f, Size = [0.03f, 0.125f, 0.115f, 0.10f, 0], SizeSpread = 0.45f, Core = core, Edge = edge, Light = 0.15f, Places = EffectPlan.Around(9, 0.42f, static i => 0.25f + 0.1f * (i % 4)), Speeds = [new(0, 1.35f, 0)] },
            Twinkles(12, 0.1f, core, 0.5f));
    }

    /// <summary>
    /// Lies flat, 0.03 above the origin. A caller who wants another height replaces Places, as the
    /// small circle in MagicCircle does with 0.10.
    /// </summary>
    static Emitter Ground(EffectShape shape, Color core, Color edge, float start, float life, float[] size, float[] alpha) =>
        new() { Shape = shape, Facing = EffectFacing.Ground, Start = start, Life = life, Size = size, Alpha = alpha, Core = core, Edge = edge, Places = [new(0, 0.03f, 0)] };

    /// <summary>
    /// Heights step by 0.37 and wrap at 1.2, so stars that follow each other lie apart: number 3 is
    /// at 1.31, number 4 at 0.48. A negative speed makes them sink, as in Status.
    /// </summary>
    static Emitter Twinkles(int count, float start, Color edge, float speed, float radius = 0.5f) => new()
    {
        Shape = EffectShape.Star, Count = count, Start = start, Gap = 0.04f, Life = 0.5f, Size = [0, 0.10f, 0], Core = Color.White, Edge = edge, Places = EffectPlan.Around(count, radius, static i => 0.2f + i * 0.37f % 1.2f), Speeds = [new(0, speed, 0)],
    };

    /// <summary>Stronger, or weaker when it points down.</summary>
    public static EffectPlan Status(bool up)
    {
        Color core = Color.Parse(up ? "ffe27a" : "a8c8ff"), edge = Color.Parse(up ? "ff6a1e" : "3a4ae0");
        // Multiplies the vertical speeds, so one plan serves both ways. The starting heights need
        // their own choice below, since a sinking part has to begin high up.
        var way = up ? 1 : -1;
        // The ring closes in from 0.8 to 0.45. Going up, beams begin at 0 and arrows at 0.30;
        // going down, at 0.6 and 1.4, with the arrows turned by Pi.
        return new EffectPlan().Add(Ground(EffectShape.Ring, core, edge, 0, 0.5f, [0.8f, 0.5f, 0.45f], [0, 1, 0]),
            new Emitter { Shape = EffectShape.Beam, Facing = EffectFacing.Beam, Count = 12, Start = 0.05f, Gap = 0.035f, Aspect = 9, Life = 0.55f, Size = [0.02f, 0.05f, 0.045f, 0], Alpha = [0.9f], Core = core, Edge = edge, Places = EffectPlan.Around(12, 0.44f, _ => up ? 0 : 0.6f), Speeds = [new(0, 1.1f * way, 0)] },
            new Emitter { Shape = EffectShape.Arrow, Count = 3, Start = 0.14f, Gap = 0.13f, Life = 0.78f, Drag = 2.2f, Size = [0.12f, 0.30f, 0.27f, 0.25f, 0.2f], Alpha = [0, 1, 1, 1, 0], Angles = [up ? 0 : Pi], Core = core, Edge = edge, Light = 0.1f, OnTop = true, Places = [new(0, up ? 0.30f : 1.4f, 0.3f)], Speeds = [new(0, 2.6f * way, 0)] },
            Twinkles(10, 0.25f, core, 0.9f * way));
    }

    /// <summary>
    /// Runs without end, so both the plan and its emitters are marked as looping; a new emitter
    /// here needs Loops as well.
    /// </summary>
    public static EffectPlan Aura(int attribute, int level)
    {
        // Level 1 gives 1.0 and each level adds 0.15. It widens the places and sizes, but not the
        // speeds.
        var (glow, size) = (Glow.Of[attribute], 0.85f + 0.15f * level);
        // The ground sizes end on the value they began with, so the loop has no jump. Whole / 5 is
        // 72 degrees, the step between the five arcs of BrokenRing. In Flames, from acts as a
        // switch: above zero it takes up to 0.6 off the rise at the left and right, so the 22 tall
        // flames climb at 1.15 to 1.75; the 10 low ones all rise at 0.55.
        return new EffectPlan(loops: true).Add(Ground(EffectShape.Blob, glow.Edge, glow.Edge, 0, 1, [0.62f * size, 0.70f * size, 0.62f * size], [0.6f]) with { Loops = true },
            Ground(EffectShape.BrokenRing, Color.White, glow.Edge, 0, 1, [0.60f * size, 0.64f * size, 0.60f * size], Full) with { Loops = true, Spin = Whole / 5 }, Flames(22, Pi, 0.16f, 1.75f), Flames(10, 0, 0.05f, 0.55f),
            new Emitter { Shape = EffectShape.Dot, Loops = true, Count = 14, Gap = 0.09f, Life = 1.1f, LifeSpread = 0.3f, Size = [0, 0.035f, 0.03f, 0], Core = glow.Core, Edge = glow.Edge, Places = EffectPlan.Around(14, 0.5f * size, static _ => 0.1f), Speeds = [new(0, 1.5f, 0)] });

        // High behind the figure, low before it.
        Emitter Flames(int count, float from, float low, float rise) => new()
        {
            Shape = EffectShape.Flame, Loops = true, Count = count, Gap = 0.0731f, Life = 0.80f, LifeSpread = 0.25f, Aspect = 1.75f, Size = [.. ((float[])[0.08f, 0.27f, 0.25f, 0.15f, 0]).Select(s => s * size)], SizeSpread = 0.35f, AngleSpread = 0.16f, Core = glow.Core, Edge = glow.Edge, Light = 0.12f, Seed = (uint)count,
            Places = [.. Enumerable.Range(0, count).Select(i => Way(i) is var (sin, cos) ? new Vector3(cos * 0.46f, low, sin * 0.38f) * size : default)],
            Speeds = [.. Enumerable.Range(0, count).Select(i => new Vector3(-Way(i).Cos * 0.12f, rise - (from > 0 ? 0.6f * MathF.Abs(Way(i).Cos) : 0), 0))],
            Angles = [0], Drag = 0,
        };
        (float Sin, float Cos) Way(int i) => MathF.SinCos((i + 0.5f) * 0.61f);
    }

    /// <summary>
    /// Two circles turn against each other on the ground, inside a shaft of light that stands on
    /// their rim.
    /// </summary>
    public static EffectPlan MagicCircle(int attribute)
    {
        var glow = Glow.Of[attribute];
        const int STEPS = 48;
        Vector3[] low = new Vector3[STEPS + 1], high = new Vector3[STEPS + 1];
        // Sets both edges at once, the upper one 0.75 above the lower. The last point repeats the
        // angle of the first, which closes the wall.
        for (var i = 0; i <= STEPS; i++) high[i] = (low[i] = new(Cos(i * Whole / STEPS) * 0.93f, 0, Sin(i * Whole / STEPS) * 0.93f)) + new Vector3(0, 0.75f, 0);
        // The shaft ends at 0.30 + 0.9 = 1.2, together with the large circle; the small one does
        // too, at 0.16 + 1.04. Whoever moves a Start has to adjust its Life to keep the common
        // end.
        return new EffectPlan().Add(new Ribbon { Shape = EffectShape.Shaft, Start = 0.30f, Life = 0.9f, Outer = low, Inner = high, Width = [0, 0.8f, 1, 1, 0.8f, 0], Alpha = [0.95f], Core = glow.Edge, Edge = glow.Edge, Light = 0.6f })
            .Add(Ground(EffectShape.Blob, glow.Deep, glow.Deep, 0, 1.2f, [0, 1, 1.08f, 1.05f, 1.05f], [0.45f, 0.45f, 0.45f, 0.45f, 0]) with { Light = 0.2f },
                Ground(EffectShape.MagicCircle, glow.Core, glow.Edge, 0, 1.2f, [0, 0.96f, 1.04f, 0.98f, 0.98f, 0.98f], [1, 1, 1, 1, 1, 0]) with { Spin = 0.9f, Light = 0.35f },
                Ground(EffectShape.MagicCircle, Color.White, glow.Core, 0.16f, 1.04f, [0, 0.45f, 0.5f, 0.5f, 0.5f], [1, 1, 1, 1, 0]) with { Spin = -1.6f, Places = [new(0, 0.10f, 0)], Speeds = [new(0, 0.12f, 0)] },
                Twinkles(14, 0.35f, glow.Core, 1.5f, 0.9f),
                new Emitter { Shape = EffectShape.Shard, Count = 8, Start = 0.42f, Gap = 0.02f, Life = 0.66f, Drag = 2, Aspect = 1.5f, Size = [0, 0.085f, 0.08f, 0], Core = glow.Core, Edge = glow.Edge, Light = 0.3f, Places = EffectPlan.Around(8, 0.72f, static _ => 0.05f), Speeds = [new(0, 1.9f, 0)] });
    }

    /// <summary>
    /// A ring closes in as a warning, then the column opens and throws rings, a star and thin beams
    /// outwards and up.
    /// </summary>
    public static EffectPlan Pillar(int attribute)
    {
        var glow = Glow.Of[attribute];
        // The column's width over its life: it springs open, wavers between 0.45 and 0.50, and
        // closes. Both columns read it, so they waver in step.
        float[] open = [0.04f, 0.50f, 0.46f, 0.48f, 0.45f, 0.47f, 0.3f, 0.02f];
        // The first ring lasts until 0.26 and the columns start at 0.18, so there is no empty
        // moment between them. The outer column is 1.55 times as wide, up to 0.775, and fainter,
        // so it shows as a glow around the inner one.
        return new EffectPlan().Add(Ground(EffectShape.Ring, glow.Core, glow.Edge, 0, 0.26f, [1, 0.3f, 0.1f], [0, 1, 1]), Column(glow.Edge, 1.55f, 0.55f, 2.4f) with { Light = 0.6f }, Column(glow.Core, 1, 1, 5.8f) with { Light = 0.4f },
            Ground(EffectShape.Ring, Color.White, glow.Edge, 0.2f, 0.55f, [0.2f, 0.85f, 1.1f, 1.2f], [1, 0.9f, 0.4f, 0]) with { Count = 3, Gap = 0.12f },
            new Emitter { Shape = EffectShape.BigStar, Start = 0.18f, Life = 0.5f, Size = [0.2f, 0.75f, 0.55f, 0], Aspect = 0.5f, Core = Color.White, Edge = glow.Core, Places = [new(0, 0.08f, 0.5f)] },
            new Emitter { Shape = EffectShape.Beam, Facing = EffectFacing.Beam, Count = 12, Start = 0.2f, Gap = 0.035f, Aspect = 14, Life = 0.5f, Size = [0.01f, 0.035f, 0], Core = Color.White, Edge = glow.Core, Places = EffectPlan.Around(12, 0.58f, static _ => 0, 0.7f), Speeds = [new(0, 1.4f, 0)] }, Twinkles(16, 0.3f, glow.Core, 1.7f, 0.6f));

        // Only the core colour changes; the edge is always glow.Edge. The outer column passes that
        // colour as its core too and so has a single hue. The foot is set 0.05 below the origin.
        Emitter Column(Color core, float wide, float alpha, float aspect) => new()
        {
            Shape = EffectShape.Beam, Facing = EffectFacing.Beam, Start = 0.18f, Life = 0.75f, Size = [.. open.Select(s => s * wide)], Alpha = [alpha], Aspect = aspect, Core = core, Edge = glow.Edge, Places = [new(0, -0.05f, 0)],
        };
    }

    /// <summary>A beast is gone: a puff, some stars, and what was inside floats home.</summary>
    public static EffectPlan Smoke() => new EffectPlan().Add(
        new Emitter { Shape = EffectShape.BigStar, Start = 0.08f, Life = 0.2f, Size = [0.3f, 0.75f, 0.5f], Alpha = [1, 1, 0], Edge = Color.Parse("ffe28a"), Light = 0.4f, OnTop = true, Places = [new(0, 0.38f, 0)] },
        new Emitter
        {
            Shape = EffectShape.Smoke, Count = 13, Start = 0.12f, Gap = 0.006f, Life = 0.80f, LifeSpread = 0.25f, Drag = 4.5f, Gravity = 0.5f, Spin = 0.6f, Size = [0.10f, 0.33f, 0.31f, 0.22f, 0], SizeSpread = 0.35f, AngleSpread = 0.6f, Solid = true, Core = Color.Parse("e4daf4"), Edge = Color.Parse("9a8abf"),
            Places = [.. Enumerable.Range(0, 13).Select(static i => new Vector3(Cos(i * Whole / 13) * 0.12f, 0.36f + Sin(i * Whole / 13) * 0.12f, Sin(i * 3f) * 0.15f))],
            Speeds = [.. Enumerable.Range(0, 13).Select(static i => new Vector3(Cos(i * Whole / 13) * 1.7f, Sin(i * Whole / 13) * 1.25f + 0.25f, 0))],
        },
        new Emitter { Shape = EffectShape.Star, Count = 10, Start = 0.2f, Life = 0.75f, LifeSpread = 0.3f, Drag = 2, Size = [0.04f, 0.13f, 0.10f, 0], SizeSpread = 0.4f, Spin = 2, Edge = Color.Parse("ffd04a"), Light = 0.3f, OnTop = true, Places = [new(0, 0.4f, 0.3f)], Speeds = [.. Enumerable.Range(0, 10).Select(static i => new Vector3(Cos(i * 0.63f), Sin(i * 0.63f) + 0.5f, 0) * 1.5f)] },
        new Emitter { Shape = EffectShape.Flame, Count = 3, Start = 0.42f, Gap = 0.08f, Life = 0.75f, Drag = 1, Size = [0.03f, 0.12f, 0.10f, 0], Aspect = 1.3f, Core = Color.Parse("e0c8ff"), Edge = Color.Parse("7a4ae0"), Light = 0.4f, OnTop = true, Places = [new(-0.28f, 0.45f, 0.3f), new(0, 0.45f, 0.3f), new(0.28f, 0.45f, 0.3f)], Speeds = [new(-0.1f, 1.25f, 0), new(0, 1.25f, 0), new(0.1f, 1.25f, 0)] });
}
