namespace Velto.Content;

using static Numbers;

/// <summary>The particles that effects are put together from, in one colour.</summary>
sealed class Sparks(Glow glow)
{
    public static readonly float[] Fade = [1, 1, 0.8f, 0], Swell = [0, 1, 1, 1, 0];

    readonly Chance _chance = new(17);

    public Glow Glow => glow;
    public float Any(float from, float to) => _chance.Between(from, to);
    public static Vector3[] Each(int count, Func<int, Vector3> place) => [.. Enumerable.Range(0, count).Select(place)];
    public static Vector3 Round(float angle, float radius, float height = 0) => new(Cos(angle) * radius, height, Sin(angle) * radius);

    public Emitter One(EffectShape shape, float start, float life, params float[] size) =>
        new() { Shape = shape, Start = start, Life = life, Size = size, Alpha = Fade, Core = glow.Core, Edge = glow.Edge, Light = 0.3f };

    /// <summary>One after the other within the spread of time, each from its place at its speed.</summary>
    public Emitter Many(EffectShape shape, int count, float start, float spread, float life, float[] size, Func<int, Vector3> place, Func<int, Vector3>? speed = null) =>
        One(shape, start, life, size) with { Count = count, Gap = spread / count, Places = Each(count, place), Speeds = speed is null ? [default] : Each(count, speed), Seed = (uint)count };

    /// <summary>Lying across the effect's y.</summary>
    public Emitter Disc(EffectShape shape, float start, float life, params float[] size) => One(shape, start, life, size) with { Facing = EffectFacing.Ground, Places = [new(0, 0.04f, 0)] };

    /// <summary>Along the effect's y; it keeps its length while it thins out.</summary>
    public Emitter Column(float start, float life, float width, float length, Vector3 at = default) =>
        One(EffectShape.Beam, start, life, width * 0.3f, width * 1.1f, width, width * 0.95f, width * 0.8f) with { Facing = EffectFacing.Beam, Aspect = length / width / 2, Places = [at] };

    /// <summary>Out from the middle in all directions.</summary>
    public Emitter Scatter(EffectShape shape, int count, float start, float life, float size, float speed, float lift = 0) =>
        Many(shape, count, start, 0.05f, life, [size * 0.6f, size, size * 0.8f, 0], _ => default, i => new Vector3(Cos(i * 2.4f), Sin(i * 2.4f) + lift, Any(-0.5f, 0.5f)) * Any(0.45f, 1) * speed)
            with { Drag = 3, LifeSpread = 0.3f, SizeSpread = 0.4f, Alpha = [1], OnTop = true };

    public Emitter Flash(float start, float size) => One(EffectShape.Burst, start, 0.2f, size * 0.6f, size, size * 0.9f) with { OnTop = true, Light = 0.4f };
    public Emitter Shock(float start, float size) => One(EffectShape.Ring, start, 0.5f, size * 0.15f, size * 0.75f, size * 0.93f, size) with { Alpha = [1, 0.9f, 0.4f, 0], OnTop = true };
    public static Emitter Streaks(Emitter emitter, float aspect) => emitter with { Facing = EffectFacing.Stretched, Aspect = aspect };
    public static Emitter Matter(Emitter emitter, string core, string edge) => emitter with { Solid = true, Core = Color.Parse(core), Edge = Color.Parse(edge), AngleSpread = Pi, SizeSpread = 0.45f, Alpha = [1] };

    /// <summary>A band that winds up around the effect's y and runs off its end.</summary>
    public Ribbon Helix(float start, float life, float phase, float turns, float length, Func<float, float> radius, float width)
    {
        const int STEPS = 72;
        Vector3 At(int i, float down) => Round(phase + i * turns * Whole / STEPS, radius((float)i / STEPS), length * i / STEPS - down * Sin(Pi * i / STEPS));
        return new()
        {
            Start = start, Life = life, Outer = Each(STEPS + 1, i => At(i, 0)), Inner = Each(STEPS + 1, i => At(i, width)), Head = [0, 0.55f, 0.85f, 1, 1], Tail = [0, 0, 0.15f, 0.5f, 1],
            Core = glow.Core, Edge = glow.Edge, Light = 0.3f,
        };
    }
}
