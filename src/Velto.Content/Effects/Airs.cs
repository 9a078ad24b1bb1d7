using static Velto.Content.Glow;
using static Velto.Content.Numbers;
using static Velto.Content.Sparks;
using static Velto.Content.Touches;
using static Velto.EffectShape;

namespace Velto.Content;

/// <summary>Weather, fire and light in stories and on maps.</summary>
static class Airs
{
    static Vector3 Anywhere(Sparks s, float wide, float low, float high) => new(s.Any(-wide, wide), s.Any(low, high), s.Any(-wide, wide) * 0.6f);

    public static EffectPlan Rain(Sparks s) => Endless([Streaks(s.Many(Ray, 160, 0, 0.55f, 0.55f, [0.2f], _ => Anywhere(s, 4.5f, 5.5f, 6.5f)).Going(-1.2f, -11).Seen(0.7f), 2),
        s.Many(Ring, 40, 0, 0.45f, 0.45f, [0.03f, 0.16f, 0.22f], _ => Anywhere(s, 4, 0.03f, 0.03f)).Seen(0.7f, 0.4f, 0) with { Facing = EffectFacing.Ground }], lead: 0.6f);

    public static EffectPlan Snow(Sparks s, bool storm)
    {
        var (life, drift) = storm ? (2.2f, 2.6f) : (6, 0);
        return Endless([Falling(Dot, storm ? 220 : 90, 0.09f), Falling(Flake, storm ? 30 : 20, 0.13f)], lead: life);

        Emitter Falling(EffectShape shape, int count, float size) => s.Many(shape, count, 0, life, life, [size], _ => Anywhere(s, 4.5f, 5, 6) - new Vector3(drift * life / 2, 0, 0), _ => new(drift + s.Any(-0.3f, 0.3f), -s.Any(5, 6) / life, 0))
            .Seen(Swell) with { SizeSpread = 0.55f, Spin = 1, Light = 0.1f };
    }

    public static EffectPlan Gale(Sparks s) => Endless([Streaks(s.Many(Ray, 22, 0, 0.9f, 0.9f, [0.16f], _ => Anywhere(s, 3, 0.3f, 4) - new Vector3(3, 0, 0)).Going(8, 0.3f).Seen(0, 0.6f, 0.6f, 0).In(Plain), 7),
        s.Many(Leaf, 22, 0, 1.8f, 1.8f, [0.11f], _ => Anywhere(s, 3, 0.3f, 3.5f) - new Vector3(3.5f, 0, 0), _ => new(s.Any(3, 5), s.Any(-0.4f, 0.6f), 0)).Seen(Swell).Matt with { Spin = 6, AngleSpread = Pi }], lead: 1);

    public static EffectPlan Whirl(Sparks s) =>
        [s.Helix(0, 0.8f, 0, 2, 1.7f, static x => 0.35f + 0.5f * x, 0.14f), s.Helix(0.1f, 0.8f, Pi, 2, 1.7f, static x => 0.35f + 0.5f * x, 0.14f), s.Disc(Swirl, 0, 0.8f, 0.3f, 0.7f, 0.8f).Turned(0, 9), s.Rising(Leaf, 8, 0.1f, 0.3f, 0.6f, 0.1f, 0.7f, 1.8f) with { Spin = 8 }];

    /// <summary>Lines around the middle of the picture, which so rushes forward.</summary>
    public static EffectPlan Rush(Sparks s) => Endless([Streaks(s.Many(Ray, 70, 0, 0.3f, 0.3f, [0.05f, 0.1f, 0.12f], i => Flat(i * 2.4f, s.Any(0.4f, 0.55f)), static i => Flat(i * 2.4f, 1.1f)).Seen(0, 0.85f, 0.6f).Front, 2.4f)], lead: 0.3f);

    public static EffectPlan Bonfire(Sparks s) => Endless([s.Disc(Haze, 0, 0.5f, 1, 1.1f, 1).Seen(0.6f), Matter(s.Rising(Smoke, 6, 0, 1.8f, 1.8f, 0.26f, 0.12f, 0.7f), "8a7c80", "484050").At(0, 0.8f).Seen(0.6f),
        s.Rising(Flame, 14, 0, 0.75f, 0.75f, 0.32f, 0.2f, 0.9f, 0.25f).At(0, 0.15f).Tall(1.4f), s.Rising(Dot, 10, 0, 1.3f, 1.3f, 0.05f, 0.35f, 1.4f)], lead: 1);

    public static EffectPlan Wildfire(Sparks s) => Endless([s.Many(Haze, 8, 0, 1, 1, [1.7f], i => new(i - 3.5f, 0.6f, -1.5f)).Seen(0.3f, 0.5f, 0.3f).In(s.Glow.Deeper),
        s.Many(Flame, 50, 0, 0.9f, 0.9f, [0.2f, 0.6f, 0.45f, 0], _ => new(s.Any(-4, 4), 0.3f, s.Any(-2.2f, -1))).Going(0.2f, 1.5f).Tall(1.6f).Seen(1) with { SizeSpread = 0.5f, Light = 0.1f },
        s.Many(Dot, 50, 0, 2.5f, 2.5f, [0.08f, 0.07f, 0], _ => Anywhere(s, 4, 0, 1), _ => new(s.Any(0, 0.8f), s.Any(1, 2), 0))], lead: 2);

    public static EffectPlan Warp(Sparks s) => Auras.Spell(s).Add(s.Curtain(0.25f, 0.9f, 0.5f, 3)).Add(s.Disc(Ring, 0.3f, 0.6f, 0.65f, 0.6f, 0.3f).Times(4, 0.1f).Going(0, 4));

    public static EffectPlan Orb(Sparks s) => Endless([s.Lasting(Haze, 1.5f, 0.9f), s.Lasting(Dot, 1.5f, 0.35f), s.One(Star, 0, 1.5f, 0.45f, 0.65f, 0.45f).Seen(0.9f), s.Glitter(8, 0, 0.6f, 0.1f, 0.7f, 0.7f)]);

    public static EffectPlan Beacon(Sparks s) => Endless([s.Curtain(0, 2, 0.6f, 3, 0.8f) with { Width = Steady, Alpha = [0.8f, 1, 0.8f] }, s.Disc(Haze, 0, 2, 1.1f).Seen(0.8f), s.Rising(Star, 14, 0, 2, 2, 0.1f, 0.5f, 1)], lead: 1);

    /// <summary>Slanting down from the upper left.</summary>
    public static EffectPlan Sunlight(Sparks s) => Endless([s.Many(Haze, 7, 0, 4, 4, [0.4f], i => new(i * 0.95f - 2.9f, 3.2f, 0)).Turned(0.45f).Tall(11).Seen(0.1f, 0.6f, 0.1f) with { SizeSpread = 0.4f, Light = 0.6f },
        s.Many(Dot, 30, 0, 4, 4, [0, 0.07f, 0], _ => Anywhere(s, 3.5f, 0.5f, 5)).Going(0.1f, -0.1f)], lead: 4);

    public static EffectPlan Lanterns(Sparks s)
    {
        var lanterns = s.Many(Paper, 22, 0, 9, 9, [0.2f], _ => Anywhere(s, 4, 0, 1), _ => new(s.Any(-0.08f, 0.12f), s.Any(0.4f, 0.6f), 0)).Seen(Swell) with { SizeSpread = 0.5f, AngleSpread = 0.15f, Light = 0.05f };
        return Endless([lanterns.Seen(0, 0.55f, 0.55f, 0.55f, 0) with { Shape = Haze, Size = [0.6f], Light = 0.5f }, lanterns], lead: 9);
    }

    /// <summary>White, for the map gives it its colours.</summary>
    public static EffectPlan Miasma(Sparks s) => Endless([s.Lasting(Haze, 2, 0.9f, 0.6f), s.Many(Flame, 16, 0, 1.2f, 1.2f, [0.1f, 0.3f, 0.22f, 0], i => Flat(i * 2.4f, 0.45f)).Going(0, 0.55f).Tall(1.5f).Seen(0.55f).Matt], lead: 1);
}
