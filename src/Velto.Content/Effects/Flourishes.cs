using static Velto.Content.Glow;
using static Velto.Content.Numbers;
using static Velto.Content.Sparks;
using static Velto.Content.Touches;
using static Velto.EffectShape;

namespace Velto.Content;

/// <summary>What shines on buttons, banners and prizes. Each is flat and reaches about 1 from its middle.</summary>
static class Flourishes
{
    public static EffectPlan Tap(Sparks s) => [s.Halo(0, 0.25f, 0.6f).Front, s.Wave(0, 0.8f) with { Life = 0.38f }, s.Fling(Star, 6, 0, 0.45f, 0.22f, 2.8f)];

    /// <summary>Light is drawn into a button for as long as it is held.</summary>
    public static EffectPlan Drawing(Sparks s) => Endless([s.Lasting(Haze, 0.6f, 0.9f, 0.45f), s.One(Ring, 0, 0.7f, 1.25f, 0.95f, 0.5f).Seen(0, 0.9f, 0.3f).Times(2, 0.35f).Front, s.Gathering(Star, 16, 0.6f, 0.6f, 0.15f, 1.35f)], lead: 0.3f);

    /// <summary>A held button that has more than it can hold.</summary>
    public static EffectPlan Brimming(Sparks s) => Endless([s.Lasting(Sunburst, 5, 1.35f, 0.7f).Turned(0, Whole / 5), s.One(Ring, 0, 0.6f, 0.5f, 1, 1.3f).Seen(0.9f, 0.7f, 0).Times(2, 0.3f).Front, s.Glitter(10, 0, 0.6f, 0.14f, 0.9f, 0.9f)], lead: 0.3f);

    /// <summary>A ring that closes in, to be hit at the right moment.</summary>
    public static EffectPlan Closing(Sparks s, EffectShape ring) => [s.One(ring, 0, 0.6f, 1.1f, 0.75f, 0.6f, 0.55f).Seen(Swell).Turned(0, 5).Front, s.Gathering(Star, 10, 0.2f, 0.45f, 0.13f, 1.1f)];

    public static EffectPlan Twinkling(Sparks s, int count) => Endless([s.Glitter(count, 0, 0.6f, 0.22f, 0.85f, 0.85f), s.Glitter(count, 0, 0.6f, 0.08f, 0.9f, 0.9f).Going(0, 0.3f) with { Shape = Dot }]);

    /// <summary>Something has been won.</summary>
    public static EffectPlan Prize(Sparks s, EffectShape thrown) =>
        [s.One(Sunburst, 0, 0.5f, 0.3f, 0.75f, 0.8f).Turned(0, 1).Front, s.Wave(0, 0.85f), s.Fling(thrown, 12, 0, 0.8f, 0.14f, 2.6f, 0.1f) with { Gravity = -0.7f, Spin = 3, Light = 0.1f }, s.One(Star, 0, 0.3f, 0.3f, 0.7f, 0).Front];

    static IEnumerable<Emitter> Confetti(float start, float speed) => Colourful((sparks, i) =>
        sparks.Fling(Shard, 7, start, 1.5f, 0.08f, speed).Matt with { Speeds = Each(7, k => Flat(k * 0.9f + i * 0.15f, speed * sparks.Any(1, 2.6f)) + Vector3.UnitY), Gravity = -0.7f, Spin = 9, AngleSpread = Pi });

    public static EffectPlan Cheer(Sparks s) => [s.Halo(0, 0.6f, 0.9f, 0.5f).Front, s.Wave(0, 0.95f), Confetti(0, 3), s.Fling(Star, 12, 0, 0.8f, 0.12f, 3)];

    public static EffectPlan Victory(Sparks s) => Endless([s.Lasting(Sunburst, 16, 1, 0.7f).Turned(0, Whole / 16), s.Glitter(12, 0, 0.6f, 0.08f, 0.9f, 0.45f),
        Colourful(static (sparks, i) => sparks.Many(Shard, 7, i * 0.06f, 2.6f, 2.6f, [0.04f], _ => new(sparks.Any(-1, 1), 0.95f, 0), _ => new(sparks.Any(-0.1f, 0.1f), -sparks.Any(0.5f, 0.75f), 0)).Seen(Swell).Front.Matt with { Spin = 6, AngleSpread = Pi })]);

    /// <summary>Turns behind something precious.</summary>
    public static EffectPlan Glory(Sparks s) => Endless([s.Lasting(Haze, 2, 0.7f), s.Lasting(Sunburst, 14, 1, 0.85f).Turned(0, Whole / 14), s.Lasting(Sunburst, 20, 0.75f, 0.6f).Turned(0.2f, -Whole / 20), s.Glitter(5, 0, 0.6f, 0.11f, 0.7f, 0.7f)]);

    public static EffectPlan Unveiling(Sparks s) => [s.Halo(0, 1.2f, 0.8f), s.One(Sunburst, 0, 1.3f, 0.2f, 0.95f, 1, 1).Turned(0, 0.8f), s.Wave(0.05f, 1), s.Glitter(12, 0.1f, 0.7f, 0.15f, 0.75f, 0.75f)];

    public static EffectPlan LevelUp(Sparks s) =>
    [
        s.Halo(0, 0.9f, 0.9f).Tall(0.6f).Front, s.Wave(0, 1).Tall(0.5f), s.Many(Ray, 12, 0, 0.4f, 0.5f, [0, 0.14f, 0], _ => new(s.Any(-0.8f, 0.8f), -0.3f, 0)).Going(0, 1.8f).Tall(2.5f).Front,
        s.Many(Arrow, 5, 0.05f, 0.3f, 0.7f, [0.05f, 0.14f, 0.12f, 0.1f], static i => new((i * 2 % 5 - 2) * 0.36f, -0.2f, 0)).Going(0, 1.8f, 0, 2).Front, s.Glitter(8, 0.1f, 0.5f, 0.13f, 0.85f, 0.5f),
    ];

    /// <summary>Streaks across the screen behind a word.</summary>
    public static EffectPlan Banner(Sparks s) =>
    [
        s.Halo(0, 1.1f, 1.1f).Tall(0.28f).Front, s.One(Ray, 0, 0.9f, 0.1f, 0.3f, 0.2f, 0).Turned(Pi / 2).Tall(4).Times(2, 0.05f).Front with { Places = [new(0, 0.16f, 0), new(0, -0.16f, 0)] },
        Streaks(s.Many(Spark, 22, 0, 0.6f, 0.4f, [0.015f, 0.02f, 0], _ => new(s.Any(-1, 0), s.Any(-0.25f, 0.25f), 0)).Going(2.8f, 0).Front, 9), s.Glitter(8, 0.1f, 0.5f, 0.07f, 0.8f, 0.2f),
    ];

    public static EffectPlan Alarm(Sparks s) => Banner(s).Add(s.Many(Bolt, 8, 0.05f, 0.6f, 0.25f, [0.2f], i => new((i * 3 % 8 - 3.5f) * 0.22f, s.Any(-0.15f, 0.15f), 0)).Front with { AngleSpread = 0.8f }, s.Wave(0, 0.9f).Times(2, 0.2f));

    public static EffectPlan Start(Sparks s) => [s.One(BrokenRing, 0, 1.3f, 1.1f, 0.7f, 0.55f, 0.5f).Turned(0, 6).Seen(Swell).Front, s.Gathering(Spark, 20, 0.9f, 0.4f, 0.07f, 1), s.Wave(1.3f, 1.1f).Times(2, 0.1f), s.Spray(24, 1.3f, 0.04f, 6), Confetti(1.3f, 3)];

    public static EffectPlan Comet(Sparks s) => Endless([s.Lasting(Haze, 0.3f, 0.9f).Front, s.Fling(Star, 10, 0, 0.45f, 0.24f, 2.2f) with { Gap = 0.045f }, s.Lasting(BigStar, 0.6f, 0.5f).Turned(0, Whole / 2.4f).Front]);

    public static EffectPlan Gear(Sparks s, int step) => [s.One(Cog, 0, 0.55f, 0.4f, 0.72f, 0.8f, 0.85f).Turned(0, 3 + 2 * step).Seen(0.9f, 0.8f, 0.5f, 0).Front, s.Wave(0.03f, 1).Times(1 + step / 2, 0.1f), s.Spray(8 + 5 * step, 0, 0.04f, 5.5f)];

    public static EffectPlan Cross(Sparks s) =>
    [
        s.Halo(0, 0.6f, 1, 0.5f).Front, s.Cut(0, 0.45f, static (along, inner) => new(Mix(-1, 1, along), Mix(0.7f, -0.6f, along * along) - inner * 0.5f, 0)),
        s.Cut(0.1f, 0.45f, static (along, inner) => new(Mix(1, -1, along), Mix(0.7f, -0.6f, along * along) - inner * 0.5f, 0)), s.Spray(18, 0.18f, 0.03f, 5).At(0, 0.3f),
    ];

    public static EffectPlan Inspiration(Sparks s) => [s.Halo(0, 0.5f, 0.8f).Front, s.One(Ray, 0, 0.4f, 0.3f, 0.6f, 0).Turned(Pi / 2).Tall(2).Front, s.Sign(Star, 0, 0.45f, 0.55f), s.Fling(Bolt, 5, 0.03f, 0.4f, 0.2f, 3) with { AngleSpread = 1 }];

    /// <summary>Burns around a round button or a face.</summary>
    public static EffectPlan Wreath(Sparks s) => Endless([s.Many(Flame, 22, 0, 0.7f, 0.7f, [0.05f, 0.19f, 0.13f, 0], static i => Flat(i * 2.4f, 0.72f)).Going(0, 0.4f).Tall(1.4f).Seen(0.9f).Front,
        s.Lasting(BrokenRing, 2, 0.84f).Turned(0, Pi).Front], lead: 0.4f);

    public static EffectPlan Crossfire(Sparks s) => Wreath(s).Add(s.Lasting(Ray, 0.6f, 1, 0.9f).Times(2, 0).Front with { Angles = [Pi / 4, -Pi / 4] }).Endless(lead: 0.4f);

    /// <summary>Burns along a gauge.</summary>
    public static EffectPlan Smoulder(Sparks s) => Endless([s.Lasting(Haze, 0.6f, 1.1f, 0.7f).In(s.Glow.Deeper).Tall(0.2f).Front,
        s.Many(Flame, 26, 0, 0.6f, 0.6f, [0.02f, 0.075f, 0.05f, 0], static i => new((i * 11 % 26 - 12.5f) / 14, 0, 0)).Going(0, 0.28f).Tall(1.5f).Seen(0.9f).Front], lead: 0.3f);

    public static EffectPlan Link(Sparks s, int rings) => [s.Halo(0, 0.6f, 1).Tall(0.4f).Front, s.Many(Ring, rings, 0, 0.2f, 0.55f, [0.05f, 0.24f, 0.22f, 0.22f], i => new((i - (rings - 1) / 2f) * 0.32f, 0, 0)).Tall(0.7f).Front, s.Glitter(8, 0.1f, 0.3f, 0.12f, 0.9f, 0.25f)];

    /// <summary>Glass cracks and flies apart.</summary>
    public static EffectPlan Shatter(Sparks s, int level) =>
    [
        s.Halo(0, 0.7f, 1, 0.5f).Front, s.One(Crack, 0, 0.7f + 0.3f * level, 0.6f, 1, 1, 1, 1, 1).Times(1 + level, 0.08f).Front with { Angles = [0, 0.9f], Light = 0.1f },
        s.Fling(Shard, 10 + 14 * level, 0.08f, 0.9f, 0.11f, 2.7f) with { Gravity = -1.5f, Spin = 5, AngleSpread = Pi, Light = 0.1f },
    ];

    public static EffectPlan Gone(Sparks s) => [Matter(s.Scatter(Smoke, 10, 0, 0.7f, 0.36f, 2.4f), "6a5a88", "2c2040"), s.Sign(Skull, 0.08f, 0.8f, 0.36f).Going(0, 0.4f).Matt];

    public static EffectPlan Parry(Sparks s) => [s.Halo(0, 0.5f, 1).Front, s.Wave(0.04f, 1), s.Sign(Shield, 0, 0.55f, 0.5f), s.Spray(10, 0.03f, 0.04f, 5)];

    /// <summary>Light is drawn into a thing, which flashes.</summary>
    public static EffectPlan Infusion(Sparks s) => [s.Gathering(Star, 16, 0.3f, 0.4f, 0.16f, 1), s.One(Ring, 0, 0.5f, 1, 0.7f, 0.1f).Seen(0, 1, 1).Front, s.Halo(0.3f, 0.6f, 0.8f).Front, s.Sign(BigStar, 0.45f, 0.35f, 0.45f), s.Wave(0.5f, 0.9f)];

    // ---- of draws: blue, gold, and all colours for the rarest

    public static EffectPlan Impact(Sparks s, int grade)
    {
        EffectPlan plan = [s.Halo(0, 0.7f, 1), s.One(Sunburst, 0, 0.7f, 0.4f, 1, 1.1f).Turned(0, 0.8f), s.Wave(0, 1).Times(1 + grade, 0.1f), s.Spray(16, 0, 0.04f, 6), s.One(Star, 0, 0.25f, 0.4f, 0.8f, 0).Front];
        return plan.Add(grade < 2 ? [s.Fling(Star, 8 + 8 * grade, 0.03f, 0.8f, 0.13f, 3.2f)] : Colourful(static (sparks, i) => sparks.Fling(FiveStar, 4, 0.03f, 0.9f, 0.12f, 3) with { Speeds = Each(4, k => Flat(k * Pi / 2 + i * 0.26f, sparks.Any(4.5f, 8))), Spin = 3 }));
    }

    /// <summary>From the ground: the light in which a prize comes.</summary>
    public static EffectPlan Arrival(Sparks s, int grade) =>
    [
        s.Curtain(0.15f, 0.9f, 0.45f, 1.4f, 1.6f), s.Disc(Ring, 0, 0.22f, 1, 0.3f, 0.1f).Seen(0, 1, 1), s.Column(0.15f, 0.7f, 0.2f, 2.8f), s.Disc(Ring, 0.18f, 0.55f, 0.2f, 0.85f, 1.1f).Times(1 + grade, 0.12f), s.Lines(8, 0.2f, 0.4f, 0.6f, 2.4f), Rewards(s, grade, 0.25f, 0.4f),
    ];

    /// <summary>Around a prize that waits to be opened, the same from any side.</summary>
    public static EffectPlan Waiting(Sparks s, int grade) => Endless([s.Lasting(Haze, 1.5f, 0.7f), s.Lasting(Sunburst, 10, 0.8f + 0.1f * grade, 0.8f).Turned(0, Whole / 10), s.Glitter(4 + 2 * grade, 0, 0.6f, 0.13f, 0.65f, 0.65f),
        grade < 2 ? [] : Colourful(static (sparks, i) => sparks.Lasting(Ray, 10, 1.05f, 0.8f).Turned(i * Pi / 6, -Whole / 10).Matt)]);

    static IEnumerable<Emitter> Rewards(Sparks s, int grade, float start, float spread) => grade < 2 ? [s.Rising(Star, 8 + 6 * grade, start, spread, 0.7f, 0.14f, 0.65f, 1.8f, 0.8f)]
        : Colourful((sparks, i) => sparks.Rising(Star, 4, start + i * 0.02f, spread, 0.8f, 0.17f, 0.5f + 0.07f * i, 1.8f, 1.2f));

    public static EffectPlan Recolour(Sparks s) => [s.Halo(0, 0.8f, 0.9f), Colourful(static (sparks, i) => sparks.One(Ring, i * 0.05f, 0.55f, 0.1f, 0.75f, 1, 1.05f).Front.Matt), s.Glitter(10, 0.1f, 0.4f, 0.16f, 0.8f, 0.8f)];

    public static EffectPlan Crystals(Sparks s) => Twinkling(s, 6).Add(s.Glitter(8, 0, 1.5f, 0.12f, 0.8f, 0.7f).Going(0, 0.25f).Tall(1.5f) with { Shape = Shard, Life = 1.5f, AngleSpread = 0.5f }).Endless();

    public static EffectPlan Runes(Sparks s) => Endless([s.Lasting(Haze, 2, 1, 0.5f), s.Lasting(MagicCircle, 12, 0.9f).Turned(0, Whole / 12), s.Lasting(BrokenRing, 6, 1.08f, 0.7f).Turned(0, -Whole / 6)]);

    public static EffectPlan Coins(Sparks s) =>
        [s.Disc(Ring, 0, 0.4f, 0.1f, 0.5f, 0.6f), s.Many(Coin, 10, 0, 0.15f, 0.85f, [0.08f, 0.11f, 0.11f, 0.11f, 0.05f], static _ => new(0, 0.15f, 0), i => Round(i * 2.4f, s.Any(0.4f, 1), s.Any(3, 4))).Seen(1) with { Gravity = -8, Spin = 4, Light = 0 }, s.Glitter(6, 0.15f, 0.4f, 0.12f, 0.5f, 0.4f).At(0, 0.7f)];
}
