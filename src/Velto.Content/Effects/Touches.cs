using static Velto.Content.Glow;
using static Velto.Content.Numbers;
using static Velto.Content.Sparks;
using static Velto.EffectShape;

namespace Velto.Content;

/// <summary>Short words for what effects say again and again about their particles.</summary>
static class Touches
{
    public static readonly float[] Blink = [0, 1, 0.8f, 0], Steady = [1];

    extension(Emitter e)
    {
        public Emitter At(float x, float y, float z = 0) => e with { Places = [.. e.Places.Select(place => place + new Vector3(x, y, z))] };
        public Emitter Going(float x, float y, float z = 0, float drag = 0) => e with { Speeds = [new(x, y, z)], Drag = drag };
        public Emitter In(Glow glow) => e with { Core = glow.Core, Edge = glow.Edge };
        public Emitter Seen(params float[] alpha) => e with { Alpha = alpha };
        public Emitter Turned(float angle, float spin = 0) => e with { Angles = [angle], Spin = spin };
        public Emitter Tall(float aspect) => e with { Aspect = aspect };
        public Emitter Times(int count, float gap) => e with { Count = count, Gap = gap };
        public Emitter Front => e with { OnTop = true };
        public Emitter Inside => e with { OnTop = false };
        /// <summary>All colour and no white heat.</summary>
        public Emitter Matt => e with { Solid = true };
    }

    extension(Sparks s)
    {
        /// <summary>Soft light behind the rest.</summary>
        public Emitter Halo(float start, float life, float size, float alpha = 0.7f) => s.One(Haze, start, life, size * 0.7f, size, size, size).Seen(0, alpha, alpha * 0.8f, 0) with { Core = s.Glow.Edge, Light = 0.35f };

        /// <summary>Something that stays and breathes.</summary>
        public Emitter Lasting(EffectShape shape, float period, float size, float alpha = 1) => s.One(shape, 0, period, size, size * 1.06f, size).Seen(alpha);

        /// <summary>A sign that springs up, stands and fades.</summary>
        public Emitter Sign(EffectShape shape, float start, float life, float size) =>
            s.One(shape, start, life, size * 0.2f, size * 1.15f, size, size, size, size, size * 1.1f).Seen(1, 1, 1, 1, 1, 1, 0).Front with { Light = 0.05f };

        /// <summary>Up from a circle on the ground, one golden angle after the other.</summary>
        public Emitter Rising(EffectShape shape, int count, float start, float spread, float life, float size, float radius, float speed, float high = 0.3f) =>
            s.Many(shape, count, start, spread, life, [0, size, size * 0.85f, size * 0.6f, 0], i => Round(i * 2.4f + radius * 17, radius * s.Any(0.8f, 1.1f), s.Any(0.05f, high))).Going(0, speed).Seen(1)
                with { LifeSpread = 0.25f, SizeSpread = 0.4f, Light = 0.15f };

        /// <summary>Thin lines of light that run up, or down, around a figure.</summary>
        public Emitter Lines(int count, float start, float spread, float radius, float speed, float from = 0) =>
            s.Many(Ray, count, start, spread, 0.5f, [0, 0.3f, 0.26f, 0], i => Round(i * 2.4f, radius, from + s.Any(0.2f, 0.5f))).Going(0, speed).Seen(1).Tall(1.3f) with { Light = 0.1f };

        /// <summary>Stars that come and go all over a rectangle in the picture's plane.</summary>
        public Emitter Glitter(int count, float start, float spread, float size, float wide, float high) =>
            s.Many(Star, count, start, spread, 0.6f, [0, size, size * 0.6f, 0], _ => new(s.Any(-wide, wide), s.Any(-high, high), 0)).Seen(1).Front with { LifeSpread = 0.3f, SizeSpread = 0.5f };

        /// <summary>A ring that is gone before what flies with it.</summary>
        public Emitter Wave(float start, float size) => s.Shock(start, size).Seen(1, 0.7f, 0.25f, 0) with { Life = 0.32f, Light = 0.15f };

        /// <summary>Thrown out hard, so that it hangs around the middle for most of its life.</summary>
        public Emitter Fling(EffectShape shape, int count, float start, float life, float size, float speed, float lift = 0) =>
            s.Scatter(shape, count, start, life, size, speed * 2.9f, lift) with { Drag = 7.5f, Light = 0.15f };

        /// <summary>Flying apart as what the light is made of: flames rise, drops and rocks fall, leaves whirl.</summary>
        public Emitter Motes(int count, float start, float size, float speed)
        {
            var motes = s.Fling(s.Glow.Mote, count, start, 0.6f, size, speed, 0.25f) with { Light = 0.1f };
            return s.Glow.Mote switch
            {
                Flame => motes with { Gravity = 2.6f, AngleSpread = 0.3f },
                Drop => Streaks(motes, 1.4f) with { Gravity = -5, Drag = 6 },
                Rock => Matter(motes, "c89a68", "5a3420") with { Gravity = -6, Spin = 7 },
                Star => motes,
                _ => motes with { AngleSpread = Pi, Spin = 8 },
            };
        }

        public Emitter Spray(int count, float start, float size, float speed) => Streaks(s.Fling(Spark, count, start, 0.42f, size * 1.4f, speed * 0.55f), 3.6f);

        /// <summary>In towards the middle from all around it in the picture's plane.</summary>
        public Emitter Gathering(EffectShape shape, int count, float spread, float life, float size, float radius) =>
            s.Many(shape, count, 0, spread, life, [0, size, size * 0.7f, 0], i => Flat(i * 2.4f, radius * s.Any(0.75f, 1))).Seen(1).Front with { Reach = [1, 0.8f, 0.45f, 0] };

        /// <summary>A ring of things that turns around the figure for ever.</summary>
        public Emitter Orbiting(EffectShape shape, int count, float period, float size, float radius, float wave = 0) =>
            s.Many(shape, count, 0, 0, period, [size], i => Round(i * Whole / count, radius, wave * Sin(i * Whole / count))).Seen(1) with { Orbit = Whole / period, Facing = EffectFacing.Upright, Light = 0.1f };

        /// <summary>Clouds that roll away over the ground.</summary>
        public Emitter Dust(int count, float start, float size, float speed, string core = "f2e6d0", string edge = "b8a080") =>
            Matter(s.Many(Smoke, count, start, 0.04f, 0.7f, [size * 0.4f, size, size * 0.95f, size * 0.7f, 0], i => Round(i * Whole / count, 0.2f, size * 0.6f),
                i => Round(i * Whole / count, speed * s.Any(0.8f, 1.1f), s.Any(0, 0.6f))), core, edge) with { Drag = 4, AngleSpread = 0.5f, LifeSpread = 0.25f };

        /// <summary>A wall of light on a circle that fades upwards.</summary>
        public Ribbon Curtain(float start, float life, float radius, float height, float flare = 1) => new()
        {
            Shape = Veil, Start = start, Life = life, Outer = Each(33, i => Round(i * Whole / 32, radius)), Inner = Each(33, i => Round(i * Whole / 32, radius * flare, height)),
            Width = [0, 0.85f, 1, 1, 1], Alpha = [1, 1, 1, 0.8f, 0], Core = Color.Mix(s.Glow.Core, s.Glow.Edge, 0.5f), Edge = s.Glow.Edge, Light = 0.15f,
        };

        /// <summary>A blade's way along a curve, its darker wake behind it. Its width belongs to the place on the whole way, or it would be a thin worm.</summary>
        /// <param name="way">From 0 to 1 along it, and from 0 on the edge to 1 at the inner side.</param>
        public Ribbon[] Cut(float start, float life, Func<float, float, Vector3> way)
        {
            const int STEPS = 32;
            return [Band(0.012f, 1.15f) with { Core = s.Glow.Edge, Edge = s.Glow.Deep, Light = 0 }, Band(0, 0.9f)];

            Ribbon Band(float later, float wide) => new()
            {
                Start = start + later, Life = life, Outer = Each(STEPS + 1, i => way((float)i / STEPS, 0)),
                Inner = Each(STEPS + 1, i => way((float)i / STEPS, wide * MathF.Pow(MathF.Max(0, Sin(Pi * MathF.Pow((float)i / STEPS, 1.25f))), 0.85f))),
                Head = Over(static x => x * 2.6f), Tail = Over(static x => (x - 0.34f) * 1.5f), Width = [1, 1, 0.85f, 0.6f, 0.55f], Alpha = [1, 1, 1, 1, 0],
                Core = s.Glow.Core, Edge = s.Glow.Edge, Light = 0.15f,
            };
        }
    }

    public static EffectPlan Endless(EffectPlan plan, float lead = 0) => plan.Endless(lead);
    public static Vector3 Flat(float angle, float radius) => new(Cos(angle) * radius, Sin(angle) * radius, 0);

    /// <summary>The same thing in each colour of the rainbow.</summary>
    public static IEnumerable<Emitter> Colourful(Func<Sparks, int, Emitter> make)
    {
        var sparks = new Sparks(Plain);
        return [.. Rainbow.Select((glow, i) => make(sparks, i).In(glow) with { Seed = (uint)i + 5 })];
    }

    static float[] Over(Func<float, float> share) => [.. Enumerable.Range(0, 13).Select(i => 1 - MathF.Pow(1 - Math.Clamp(share(i / 12f), 0, 1), 3))];
}
