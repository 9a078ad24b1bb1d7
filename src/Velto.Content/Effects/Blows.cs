using static Velto.Content.Glow;
using static Velto.Content.Numbers;
using static Velto.Content.Sparks;
using static Velto.Content.Touches;
using static Velto.EffectShape;

namespace Velto.Content;

/// <summary>Blows as they are dealt, along +z from the middle of the body, and as they land.</summary>
static class Blows
{
    /// <summary>A skill lands: a flash and a streak for a blink, and then what names the attribute.</summary>
    public static EffectPlan Spell(Sparks s, int level)
    {
        EffectPlan plan = [s.Halo(0, 0.45f, 1.1f).Front, s.Wave(0.03f, 1)];
        if (level > 0) plan.Add(s.Wave(0.1f, 1.3f).In(s.Glow.Deeper));
        plan.Add(s.One(Sunburst, 0, 0.2f + 0.03f * level, 0.6f, 1.1f + 0.2f * level, 1.2f + 0.2f * level).Turned(0, 1).Front);
        var more = 3 * level;
        switch (s.Glow.Mote)
        {
            case Flame:
                plan.Add(s.Motes(7 + more, 0.02f, 0.3f, 3), s.One(Flame, 0.04f, 0.42f, 0.3f, 0.62f, 0.5f, 0.1f).Going(0, 1).Tall(1.2f).Front with { Light = 0.1f });
                break;
            case Drop:
                plan.Add(s.One(Swirl, 0.03f, 0.46f, 0.2f, 0.68f, 0.8f).Turned(1, -7).Front with { Light = 0.1f }, s.Motes(13 + more, 0, 0.14f, 2.8f), s.Fling(Bubble, 6, 0.1f, 0.6f, 0.13f, 2.4f));
                break;
            case Leaf:
                plan.Add(Circling(4, 1.1f, -6, [0.3f, 0.75f, 0.95f, 1]), Circling(3, 0.5f, -9, [0.3f, 0.75f, 0.95f, 1]), s.Motes(8 + more, 0.04f, 0.14f, 3.2f));
                break;
            case Rock:
                plan.Add(Matter(s.Scatter(Smoke, 9, 0.03f, 0.6f, 0.3f, 3.4f), "f2dcb4", "bf9060"), s.One(Crack, 0.02f, 0.4f, 0.5f, 0.9f, 0.92f).In(s.Glow.Deeper).Front.Matt, s.Motes(10 + more, 0, 0.21f, 3.2f));
                break;
            case Star:
                plan.Add(s.One(Ray, 0, 0.36f, 0.6f, 1.25f, 1.35f).Times(4, 0.02f).Front with { Angles = [0, Pi / 2, Pi / 4, -Pi / 4] }, s.Motes(10 + more, 0.03f, 0.24f, 3.2f));
                break;
            case Moon:
                plan.Add(s.One(Dot, 0.04f, 0.46f, 0.3f, 1.05f, 0.9f, 0).Front.Matt with { Core = Color.Parse("16062c") }, Circling(6, 0.85f, 5, [1, 0.66f, 0.56f, 0.5f]), Streaks(s.Fling(Shard, 8 + more, 0.05f, 0.5f, 0.11f, 3.2f), 1.7f));
                break;
            default:
                plan.Add(s.One(Hex, 0.02f, 0.4f, 0.3f, 0.7f, 0.8f).Turned(0, 2).Front, s.Motes(8 + more, 0.02f, 0.13f, 3.4f));
                break;
        }
        // The streak is what reads from the battle's camera, ten metres away.
        var streak = s.One(Ray, 0, 0.26f, 1.1f, 1.5f, 1.55f, 1.5f).Turned(0.95f).Front with { Light = 0.1f };
        plan.Add(streak.In(s.Glow.Deeper).Matt with { Size = [2.4f, 3, 2.6f, 1.2f], Aspect = 0.55f }, streak);
        return plan.Add(s.Spray(8 + more, 0, 0.06f, 6), s.One(Burst, 0, 0.12f, 0.4f, 0.62f, 0.5f).Front.Matt, s.One(Star, 0, 0.18f, 0.5f, 0.8f, 0.1f).Turned(0.12f).Front).Sized(1 + 0.12f * level);

        Emitter Circling(int count, float radius, float orbit, float[] reach) => s.Many(Moon, count, 0.02f, 0, 0.52f, [0.2f, 0.44f, 0.46f, 0.3f], i => Flat(i * Whole / count, radius)).Front
            with { Orbit = orbit, Reach = reach, Light = 0.1f, Angles = [.. Enumerable.Range(0, count).Select(i => i * Whole / count + 2.3f)] };
    }

    /// <summary>A weapon lands: one gash for each level.</summary>
    public static EffectPlan Gash(Sparks s, int level)
    {
        float[] angles = [-0.9f, 0.8f, Pi / 2];
        var gash = s.One(Ray, 0, 0.36f, 0.9f, 1.25f, 1.3f, 1.3f).Times(level + 1, 0.05f).Front with { Angles = angles, Light = 0.1f };
        EffectPlan plan =
        [
            s.Halo(0, 0.4f, 0.9f).Front, s.One(Burst, 0, 0.24f, 0.35f, 0.6f, 0.5f, 0.1f).Front.Matt.Seen(1), s.Wave(0.04f, 0.85f).Tall(0.55f).Turned(0.6f),
            gash.In(s.Glow.Deeper).Matt with { Size = [2, 2.6f, 2.2f, 1], Aspect = 0.55f }, gash, s.Spray(12 + 4 * level, 0, 0.06f, 6), s.Motes(6 + 2 * level, 0, 0.2f, 3.4f),
        ];
        return plan.Sized(0.7f + 0.12f * level);
    }

    // A shallow cone, since a flat arc vanishes when it is seen from its edge.
    static Vector3 Sweep(float along, float inner, float radius, float width) => Round(-0.5f + 3.9f * along, radius * (1 - width * inner), -0.7f * width * inner);

    public static EffectPlan Sword(Sparks s) => Swing(s, 1.15f, 0.55f, 0.42f);

    public static EffectPlan Axe(Sparks s) => Swing(s, 1.3f, 0.72f, 0.5f).Add(s.Wave(0.1f, 0.6f).At(0, 0, 1.3f), s.Motes(7, 0.1f, 0.14f, 2).At(0, 0, 1.3f));

    static EffectPlan Swing(Sparks s, float radius, float width, float life) =>
    [
        s.Cut(0, life, (along, inner) => Sweep(along, inner, radius, width)),
        s.Many(s.Glow.Mote, 8, 0.04f, 0.12f, 0.42f, [0.05f, 0.11f, 0.09f, 0], i => Sweep(0.15f + i * 0.1f, 0, radius, 0), i => Sweep(0.3f + i * 0.1f, 0, 1.3f, 0)).Seen(1) with { Drag = 3, AngleSpread = 0.6f, Light = 0.1f },
    ];

    public static EffectPlan Lance(Sparks s) =>
    [
        s.Cut(0, 0.4f, static (along, inner) => Flat(along * 14, 0.3f * (1 - along) + 0.03f) + new Vector3(0, 0, 0.3f + along * 1.9f - inner * 0.3f)),
        Streaks(s.One(Spark, 0, 0.3f, 0.2f, 0.26f, 0.1f).At(0, 0, 0.6f).Going(0, 0, 9, 6), 3.5f), Hoops(s, 3, 0.7f, 0.45f, 0.42f), s.Motes(5, 0.12f, 0.11f, 2).At(0, 0, 2),
    ];

    public static EffectPlan Bow(Sparks s) => Shot(s, Streaks(s.One(Spark, 0, 0.3f, 0.16f), 4.5f), 13, 0).Add(Hoops(s, 2, 0.6f, 0.4f, 0.34f));

    public static EffectPlan Sling(Sparks s) => Shot(s, s.One(FiveStar, 0, 0.42f, 0.17f).Turned(0, 14), 8, 2.2f).Add(s.One(BrokenRing, 0, 0.3f, 0.2f, 0.4f, 0.45f).Turned(0, 16).At(0, 0, 0.4f));

    public static EffectPlan Wand(Sparks s) => Shot(s, s.One(Dot, 0, 0.45f, 0.25f, 0.4f, 0.4f), 7, 0).Add(s.One(MagicCircle, 0, 0.5f, 0.1f, 0.45f, 0.48f, 0.48f).Turned(0, 3).At(0, 0, 0.7f) with { Facing = EffectFacing.Wall });

    // What flies leaves motes along its way.
    static EffectPlan Shot(Sparks s, Emitter missile, float speed, float lift)
    {
        var life = missile.Life;
        var fall = -lift * 2 / missile.Life;
        Vector3 After(float time) => new(0, lift * time + fall * time * time / 2, 0.5f + speed * time);
        Emitter Flying(Emitter e) => e.At(0, 0, 0.5f).Going(0, lift, speed).Seen(1, 1, 1, 0.6f) with { Gravity = fall };
        return
        [
            s.Many(s.Glow.Mote, 12, 0, life, 0.32f, [0.12f, 0.09f, 0], i => After(life * i / 12), _ => new(s.Any(-0.6f, 0.6f), s.Any(-0.3f, 0.6f), 0)).Seen(1) with { AngleSpread = 0.6f, Light = 0.1f },
            Flying(s.Halo(0, life, 0.42f)), Flying(missile), s.One(Star, 0, 0.16f, 0.2f, 0.4f, 0).At(0, 0, 0.5f),
        ];
    }

    public static EffectPlan Glove(Sparks s) =>
    [
        Hoops(s, 3, 0.55f, 0.22f, 0.6f), s.One(Burst, 0, 0.22f, 0.2f, 0.48f, 0.4f).At(0, 0, 0.9f).Matt, s.Motes(6, 0.03f, 0.12f, 1.8f).At(0, 0, 0.9f).Inside,
        Streaks(s.Many(Spark, 8, 0, 0.08f, 0.24f, [0.04f, 0.05f, 0], i => Flat(i * 2.4f, 0.3f), static i => Flat(i * 2.4f, 1) + new Vector3(0, 0, 5)), 6),
    ];

    static Emitter Hoops(Sparks s, int count, float first, float apart, float size) =>
        s.Many(Ring, count, 0, 0.04f * count, 0.32f, [size * 0.3f, size * 0.85f, size], i => new(0, 0, first + apart * i)) with { Facing = EffectFacing.Wall };

    public static EffectPlan Scratch(Sparks s)
    {
        EffectPlan plan = [s.Motes(5, 0.1f, 0.1f, 2).At(0, -0.1f, 0.7f)];
        foreach (var claw in (int[])[-1, 0, 1])
            plan.Add(s.Cut(0.02f * (claw + 1), 0.4f, (along, inner) => new(claw * 0.32f + 0.35f - 0.7f * along * along + inner * 0.24f, 0.65f - along * 1.25f, 0.6f + (0.3f - 0.2f * inner) * Sin(along * Pi))));
        return plan;
    }

    public static EffectPlan Bite(Sparks s)
    {
        return [s.Halo(0, 0.5f, 0.75f).At(0, 0, 0.7f), Jaw(1), Jaw(-1), s.Wave(0.12f, 0.75f).At(0, 0, 0.7f), s.Motes(6, 0.12f, 0.11f, 2.6f).At(0, 0, 0.7f)];

        Emitter Jaw(int side) => s.Many(Drop, 5, 0, 0, 0.45f, [0.1f], i => new((i - 2) * 0.17f + side * 0.04f, side * (0.55f - 0.03f * (i - 2) * (i - 2)), 0.7f))
            .Going(0, -side * 5.5f, 0, 14).Turned(side > 0 ? Pi : 0).Tall(1.9f).Front with { Light = 0 };
    }

    /// <summary>The last blow of a chain, around the one who deals it.</summary>
    public static EffectPlan Finale(Sparks s) =>
    [
        s.Disc(Ring, 0, 0.5f, 0.3f, 1.1f, 1.3f), s.Disc(Sunburst, 0, 0.7f, 0.5f, 1.3f, 1.4f).Turned(0, 2), s.Helix(0, 0.6f, 0, 1.3f, 1.6f, static x => 0.75f - 0.2f * x, 0.2f), s.Helix(0, 0.6f, Pi, 1.3f, 1.6f, static x => 0.75f - 0.2f * x, 0.2f),
        s.Rising(Star, 12, 0.1f, 0.3f, 0.5f, 0.13f, 0.8f, 2),
    ];

    /// <summary>A wall of plates takes the blow; broken, it flies apart.</summary>
    public static EffectPlan Guard(Sparks s, bool holds)
    {
        var plates = Plates(s, 0.55f) with { Size = [0.1f, 0.27f, 0.25f, 0.25f, 0.25f], Gap = 0.012f };
        return holds ? [s.Halo(0, 0.5f, 1).Front, plates, s.Wave(0.04f, 1.05f), s.Spray(10, 0, 0.05f, 5)]
            : [plates with { Speeds = [.. plates.Places.Select(static place => place * 2.2f)], Gravity = -3, Spin = 3, AngleSpread = 0.6f }, s.One(Crack, 0, 0.4f, 0.6f, 0.85f, 0.85f).Front, s.Motes(12, 0.05f, 0.1f, 4)];
    }

    static Emitter Plates(Sparks s, float life) => s.Many(Hex, 7, 0, 0, life, [0.25f], static i => i == 0 ? default : Flat(i * Whole / 6, 0.41f)).Front with { Light = 0.2f };

    public static EffectPlan Guarding(Sparks s) => Endless([s.Lasting(Bubble, 1.2f, 1, 0.6f).Front, Plates(s, 1.4f).Times(7, 0.2f).Seen(0.1f, 0.65f, 0.1f)]);

    public static EffectPlan Mirror(Sparks s) =>
        [s.Sign(Hex, 0, 0.6f, 0.72f), s.Sign(Hex, 0.05f, 0.55f, 0.45f).Turned(Pi / 6), s.One(Ray, 0.1f, 0.3f, 0.7f, 1, 0.7f).Turned(-0.6f).At(-0.3f, 0).Going(2, 0).Front, s.Spray(10, 0.08f, 0.05f, 5)];

    public static EffectPlan Mirroring(Sparks s) =>
        Endless([s.Lasting(Hex, 1.6f, 0.7f, 0.55f).Front, s.One(Ray, 0, 1.6f, 0.5f, 0.75f, 0.5f).Turned(-0.6f).At(-0.35f, 0).Going(0.45f, 0).Seen(Blink).Front, s.Glitter(4, 0, 0.6f, 0.12f, 0.5f, 0.5f)]);

    /// <summary>A boss's guard gives way.</summary>
    public static EffectPlan Break(Sparks s) =>
    [
        s.Disc(Crack, 0, 0.9f, 0.6f, 1.1f, 1.1f, 1.1f), s.Disc(Ring, 0, 0.5f, 0.2f, 1.1f, 1.4f), s.One(Crack, 0, 0.35f, 0.5f, 0.85f, 0.9f).At(0, 0.7f).Front, s.Wave(0.08f, 1.2f).At(0, 0.7f),
        s.Fling(Shard, 22, 0.08f, 0.9f, 0.16f, 3.6f, 0.4f).At(0, 0.7f) with { Gravity = -3.5f, Spin = 6, AngleSpread = Pi, Light = 0.1f },
    ];

    /// <summary>It is played at a sixth of its speed.</summary>
    public static EffectPlan Shockwave(Sparks s) =>
    [
        s.Curtain(0, 0.22f, 0.7f, 0.7f, 1.7f), s.Disc(Crack, 0, 0.25f, 0.5f, 1.1f, 1.1f), s.Disc(Ring, 0, 0.16f, 0.2f, 1.2f, 1.7f).Times(3, 0.035f),
        s.Dust(14, 0, 0.24f, 22) with { Life = 0.2f, Drag = 16, Gap = 0 },
    ];

    public static EffectPlan Roar(Sparks s) => [s.One(Ring, 0, 0.5f, 0.15f, 0.8f, 1.3f).Times(4, 0.13f).Seen(0.9f, 0.6f, 0).Front, s.Spray(24, 0, 0.05f, 7) with { Gap = 0.02f }];
}
