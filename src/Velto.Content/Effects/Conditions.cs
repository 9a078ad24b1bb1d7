using static Velto.Content.Glow;
using static Velto.Content.Numbers;
using static Velto.Content.Sparks;
using static Velto.Content.Touches;
using static Velto.EffectShape;

namespace Velto.Content;

/// <summary>What helps and what ails a figure.</summary>
static class Conditions
{
    // Signs of ailments are drawn larger than life: they must be told apart on a figure a tenth of the screen high.
    const float SIGN = 1.35f;

    // ---- from the feet

    public static EffectPlan Heal(Sparks s, int level)
    {
        EffectPlan plan =
        [
            s.Disc(Blob, 0, 1.2f, 0.2f, 0.62f, 0.66f, 0.66f).Seen(0, 0.55f, 0.5f, 0), s.Disc(BrokenRing, 0, 0.8f, 0.15f, 0.6f, 0.78f, 0.85f).Times(1 + level, 0.16f).Turned(0, 2.4f),
            s.Rising(Plus, 7 + 3 * level, 0.1f, 0.5f, 0.75f, 0.14f, 0.48f, 1.1f, 0.6f), s.Rising(Star, 10, 0.1f, 0.5f, 0.5f, 0.1f, 0.55f, 0.5f, 1.4f),
        ];
        for (var i = 0; i < level; i++) plan.Add(s.Helix(0, 1.1f, i * Pi, 1.5f, 1.65f, static x => 0.52f - 0.12f * x, 0.13f));
        return level < 2 ? plan : plan.Add(s.Curtain(0.1f, 1, 0.7f, 1));
    }

    /// <summary>Stronger, or weaker when it points down.</summary>
    public static EffectPlan Change(Sparks s, bool up, bool much)
    {
        var way = up ? 1 : -1;
        var arrows = s.One(Arrow, 0.12f, 0.75f, 0.12f, 0.28f, 0.26f, 0.24f, 0.2f).Times(much ? 3 : 2, 0.16f).Seen(Swell).Turned(up ? 0 : Pi).At(0, up ? 0.3f : 1.5f).Going(0, 2.5f * way, 0, 2.2f).Front with { Light = 0.05f };
        EffectPlan plan = [s.Disc(Ring, 0, 0.7f, 0.85f, 0.55f, 0.5f).Seen(Blink), s.Lines(10, 0.05f, 0.45f, 0.5f, 1.6f * way, up ? 0 : 1), arrows];
        var beside = arrows with { Size = [0.05f, 0.15f, 0.14f, 0.1f], Start = 0.22f, Count = 2 };
        return much ? plan.Add(beside.At(-0.5f, 0), beside.At(0.5f, 0)).Add(s.Curtain(0, 0.9f, 0.6f, 0.8f)) : plan;
    }

    public static EffectPlan Stance(Sparks s, EffectShape sign) =>
        [s.Curtain(0, 0.8f, 0.55f, 0.6f), s.Disc(BrokenRing, 0, 0.8f, 0.3f, 0.7f, 0.72f).Turned(0, 5), s.Halo(0.1f, 0.8f, 0.6f).At(0, 1).Front, s.Wave(0.12f, 0.65f).At(0, 1), s.Sign(sign, 0.1f, 0.85f, 0.36f).At(0, 0.9f).Going(0, 0.3f)];

    public static EffectPlan Revive(Sparks s) =>
    [
        s.Curtain(0, 1.4f, 0.55f, 2.4f), s.Disc(Sunburst, 0, 1.4f, 0.3f, 1, 1.05f, 1.05f).Turned(0, 1), s.Disc(Ring, 0.1f, 0.7f, 0.2f, 0.8f, 1).Times(2, 0.25f),
        Wing(s, 1), Wing(s, -1), s.Disc(Ring, 0.3f, 1, 0.1f, 0.26f, 0.24f, 0.24f).At(0, 1.65f),
        s.Many(Leaf, 10, 0.3f, 0.5f, 0.9f, [0, 0.08f, 0.08f, 0], i => Round(i * 2.4f, 0.65f, s.Any(1.2f, 2))).Going(0.1f, -0.8f) with { Spin = 2, AngleSpread = Pi },
    ];

    static Emitter Wing(Sparks s, int side) => s.Many(Leaf, 5, 0.2f, 0.15f, 1, [0, 0.17f, 0.17f, 0.17f, 0.17f], i => new Vector3(side * Sin(0.6f + i * 0.3f), Cos(0.6f + i * 0.3f), 0) * (0.75f - i * 0.04f) + new Vector3(0, 0.85f, 0))
        .Tall(2.2f) with { Facing = EffectFacing.Wall, Angles = [.. Enumerable.Range(0, 5).Select(i => -side * (0.6f + i * 0.3f))], Light = 0.15f };

    public static EffectPlan Swap(Sparks s) =>
    [
        s.Curtain(0, 0.7f, 0.5f, 1.9f), s.Disc(Swirl, 0, 0.75f, 0.3f, 0.75f, 0.8f).Turned(0, 8), s.Disc(Ring, 0.03f, 0.45f, 0.62f, 0.58f, 0.4f).Times(4, 0.08f).Going(0, 3.8f), s.Lines(8, 0.1f, 0.3f, 0.62f, 2.6f),
    ];

    /// <summary>A beast is gone: a puff, some stars, and what was inside floats home.</summary>
    public static EffectPlan Defeat(Sparks s) =>
    [
        Matter(s.Scatter(Smoke, 14, 0.05f, 0.85f, 0.38f, 2.1f, 0.15f), "e4daf4", "9a8abf").At(0, 0.4f) with { Drag = 4.5f, Gravity = 0.5f, AngleSpread = 0.6f }, s.One(BigStar, 0, 0.16f, 0.3f, 0.7f, 0.5f).At(0, 0.4f).Front,
        s.Fling(FiveStar, 8, 0.12f, 0.75f, 0.11f, 3, 0.4f).At(0, 0.4f).Turned(0, 4),
        s.Many(Flame, 3, 0.4f, 0.24f, 0.75f, [0.03f, 0.13f, 0.11f, 0], static i => new(0.28f * (i - 1), 0.5f, 0)).Going(0, 1.25f, 0, 1).Tall(1.3f).In(Dark).Front,
    ];

    /// <summary>White, for whoever plays it gives it the colour of the ground.</summary>
    public static EffectPlan Puff(Sparks s, int count, float size) => [s.Dust(count, 0, size, size * 9, "ffffff", "c8c4d0")];

    /// <summary>A beast has picked the player as its prey.</summary>
    public static EffectPlan Menace(Sparks s) =>
        [s.Disc(Haze, 0, 0.8f, 0.6f, 1, 1).In(s.Glow.Deeper).Seen(Blink), s.Disc(BrokenRing, 0, 0.7f, 1.1f, 0.7f, 0.62f, 0.62f).Turned(0, 4).Seen(Swell), s.Disc(Burst, 0.15f, 0.5f, 0.3f, 0.6f, 0.62f).Matt.Seen(0.8f, 0.6f, 0), s.Lines(7, 0.15f, 0.2f, 0.6f, 1)];

    public static EffectPlan Dash(Sparks s) =>
        [Streaks(s.Many(Spark, 14, 0, 0.3f, 0.3f, [0.03f, 0.04f, 0], _ => new(s.Any(-0.5f, 0.5f), s.Any(0.1f, 1.2f), 0.4f)).Going(0, 0, -6), 10), s.Dust(6, 0, 0.16f, 1.4f)];

    public static EffectPlan Idea(Sparks s) =>
        [s.Disc(Ring, 0, 0.5f, 0.1f, 0.4f, 0.5f), s.One(Sunburst, 0.05f, 0.7f, 0.1f, 0.4f, 0.42f).At(0, 0.92f).Turned(0, 1.5f).Front, s.Sign(Star, 0.05f, 0.7f, 0.22f).At(0, 0.92f), s.Fling(Star, 8, 0.1f, 0.6f, 0.06f, 1.4f).At(0, 0.92f)];

    public static EffectPlan Frozen(Sparks s)
    {
        return Endless([s.Disc(Flake, 0, 2, 0.8f).Seen(0.9f), Ice(8, 0.42f, 0.17f, 2.4f), Ice(4, 0.25f, 0.24f, 2.9f), s.Rising(Flake, 6, 0, 1.5f, 1.5f, 0.09f, 0.6f, -0.25f).At(0, 1.2f), s.Glitter(3, 0, 0.6f, 0.13f, 0.4f, 0.4f).At(0, 0.6f)]);

        Emitter Ice(int count, float radius, float size, float aspect) => s.Many(Shard, count, 0, 0.15f, 2, [size], i => Round(i * Whole / count + 0.4f, radius, size * aspect * 0.6f)).Tall(aspect).Seen(0.78f)
            with { AngleSpread = 0.35f, SizeSpread = 0.3f, Light = 0.1f };
    }

    // ---- over the head

    public static EffectPlan Cleanse(Sparks s) =>
    [
        s.Disc(Ring, 0, 0.8f, 0.2f, 0.5f, 0.55f, 0.6f).Times(2, 0.16f).Going(0, -1.8f), s.Sign(BigStar, 0, 0.4f, 0.25f).At(0, 0.15f),
        s.Rising(Bubble, 10, 0.15f, 0.45f, 0.7f, 0.12f, 0.5f, 0.6f, 1.1f).At(0, -1.3f), s.Rising(Star, 10, 0.1f, 0.5f, 0.6f, 0.1f, 0.45f, -1.5f),
    ];

    public static EffectPlan Poison(Sparks s) =>
        Endless([s.Rising(Bubble, 8, 0, 1.2f, 1.2f, 0.14f, 0.3f, 0.5f).At(0, -0.2f).Matt, s.Rising(Dot, 7, 0, 1, 1, 0.14f, 0.25f, 0.4f).At(0, -0.15f).Matt, s.One(Skull, 0, 1.8f, 0.1f, 0.18f, 0.19f, 0.2f).Seen(Swell).At(0, 0.15f).Going(0, 0.15f).Front.Matt]).Sized(SIGN);

    public static EffectPlan Blind(Sparks s) => Endless([Matter(s.Orbiting(Smoke, 7, 5, 0.2f, 0.24f, 0.03f), "4a4060", "181228").At(0, -0.2f) with { AngleSpread = 0.4f, SizeSpread = 0.25f },
        Matter(s.Rising(Smoke, 5, 0, 1.2f, 1.2f, 0.12f, 0.3f, 0.3f), "4a4060", "181228").At(0, -0.2f)]).Sized(SIGN);

    public static EffectPlan Confusion(Sparks s) => Endless([s.Disc(Swirl, 0, 1, 0.32f).Turned(0, Whole).Seen(1).At(0, 0.04f), s.Orbiting(Question, 3, 2.4f, 0.17f, 0.36f, 0.04f).At(0, 0.06f).In(s.Glow.Deeper).Matt]).Sized(SIGN);

    public static EffectPlan Charm(Sparks s) => Endless([s.Rising(Heart, 6, 0, 1.3f, 1.3f, 0.12f, 0.36f, 0.45f).At(0, -0.25f) with { AngleSpread = 0.4f },
        s.One(Heart, 0, 0.8f, 0.16f, 0.21f, 0.17f, 0.19f, 0.16f, 0.16f).Seen(1).At(0, 0.1f).Front with { Light = 0 }]).Sized(SIGN);

    // ---- from the middle of the body

    public static EffectPlan Paralysis(Sparks s) => Endless([s.Lasting(Haze, 0.3f, 0.7f, 0.3f),
        s.Many(Bolt, 8, 0, 0.7f, 0.7f, [0.24f], i => new((i % 2 * 2 - 1) * s.Any(0.18f, 0.4f), s.Any(-0.5f, 0.5f), 0)).Seen(1, 0.5f, 1, 0, 0, 0).Front with { AngleSpread = 1, SizeSpread = 0.35f, Light = 0.1f }]).Sized(SIGN);

    public static EffectPlan Curse(Sparks s) => Endless([s.Lasting(Haze, 2, 0.9f, 0.6f).In(s.Glow.Deeper).Matt, s.Rising(Flame, 10, 0, 1.1f, 1.1f, 0.14f, 0.42f, 0.8f).At(0, -0.7f).Tall(1.6f).In(s.Glow.Deeper).Matt,
        s.Orbiting(Skull, 3, 3.5f, 0.14f, 0.55f, 0.2f).At(0, 0.15f).Matt]);

    /// <summary>A lock snaps shut.</summary>
    public static EffectPlan Sealing(Sparks s) => [s.One(MagicCircle, 0, 0.9f, 1.1f, 0.62f, 0.6f, 0.6f, 0.6f).Seen(Swell).Turned(0, 1.5f).Front, s.Sign(Padlock, 0.15f, 0.75f, 0.3f), s.Wave(0.22f, 0.9f)];

    public static EffectPlan Sealed(Sparks s, float slope) => Endless([s.Orbiting(Ring, 18, 6, 0.07f, 0.42f, slope).In(s.Glow.Deeper).Matt, s.Orbiting(Padlock, 3, 6, 0.15f, 0.46f, slope).At(0, -0.08f).In(s.Glow.Deeper)]).Sized(SIGN);

    public static EffectPlan Faint(Sparks s) => Endless([s.Disc(BrokenRing, 0, 1.2f, 0.42f).Turned(0, -Whole / 1.2f).Seen(0.7f).At(0, 0.78f), s.Orbiting(FiveStar, 4, 1.4f, 0.12f, 0.36f, 0.05f).At(0, 0.85f)]);

    public static EffectPlan Burn(Sparks s) => Endless([s.Rising(Flame, 12, 0, 0.7f, 0.7f, 0.22f, 0.3f, 0.9f, 0.6f).At(0, -0.5f, 0.2f).Tall(1.4f), s.Rising(Dot, 8, 0, 1, 1, 0.05f, 0.4f, 1.2f),
        Matter(s.Rising(Smoke, 4, 0, 1.2f, 1.2f, 0.13f, 0.2f, 0.6f), "6a5a5a", "382c30").At(0, 0.45f).Seen(0.7f)]);

    public static EffectPlan Recharging(Sparks s) => Endless([s.Gathering(Star, 9, 0.9f, 0.9f, 0.11f, 0.85f), s.Disc(Ring, 0, 1.3f, 0.55f, 0.42f, 0.4f).Seen(0, 0.8f, 0).At(0, -0.7f).Going(0, 1.1f)]);
}
