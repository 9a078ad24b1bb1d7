using static Velto.Content.Glow;
using static Velto.Content.Numbers;
using static Velto.Content.Sparks;
using static Velto.Content.Touches;
using static Velto.EffectShape;

namespace Velto.Content;

/// <summary>The light around those who gather their strength, from their feet, and on their weapons.</summary>
static class Auras
{
    public static EffectPlan Charge(Sparks s) =>
        [s.Curtain(0, 0.95f, 0.45f, 1.2f, 1.6f), s.Disc(Ring, 0, 0.4f, 1.2f, 0.7f, 0.45f).Times(2, 0.15f).Seen(Blink), s.Disc(Burst, 0.1f, 0.85f, 0.4f, 0.75f, 0.8f).In(s.Glow.Deeper).Matt.Seen(0.6f, 0.5f, 0).Turned(0, 2), s.Lines(14, 0.1f, 0.5f, 0.58f, 2.2f)];

    public static EffectPlan Spell(Sparks s) =>
    [
        s.Curtain(0.2f, 0.9f, 0.84f, 0.6f), s.Disc(Blob, 0, 1.1f, 0, 0.9f, 0.98f, 0.95f, 0.95f).In(s.Glow.Deeper).Matt.Seen(0.45f, 0.45f, 0.45f, 0.45f, 0),
        s.Disc(MagicCircle, 0, 1.1f, 0, 0.88f, 0.95f, 0.9f, 0.9f, 0.9f).Seen(1, 1, 1, 1, 1, 0).Turned(0, 0.9f), s.Disc(BrokenRing, 0.16f, 0.9f, 0, 0.5f, 0.55f, 0.55f).Turned(0, -3).Going(0, 0.9f),
        s.Rising(s.Glow.Mote, 10, 0.25f, 0.35f, 0.6f, 0.11f, 0.75f, 1.5f),
    ];

    /// <summary>Flames in the attribute's colour with its own motes among them.</summary>
    public static EffectPlan Blaze(Sparks s, int level)
    {
        EffectPlan plan =
        [
            s.Disc(Haze, 0, 1, 0.9f, 1, 0.9f).In(s.Glow.Deeper).Seen(0.8f), s.Disc(level > 1 ? MagicCircle : BrokenRing, 0, 5, 0.7f + 0.1f * level).Turned(0, Whole / 5).Seen(1),
            s.Rising(Flame, 18 + 5 * level, 0, 0.7f, 0.7f, 0.14f + 0.025f * level, 0.58f, 0.6f + 0.4f * level, 0.15f).Tall(1.8f).Seen(1, 0.9f, 0.6f) with { AngleSpread = 0.15f, Light = 0.05f },
            s.Rising(s.Glow.Mote, 6 + 3 * level, 0, 1.2f, 1.2f, 0.11f, 0.68f, 1.2f) with { AngleSpread = 0.5f },
        ];
        if (level > 0) plan.Add(s.Lines(6 * level, 0, 0.5f, 0.7f, 2.4f));
        return plan.Endless();
    }

    /// <summary>It stands a little in the ground.</summary>
    public static EffectPlan Mantle(Sparks s) => Endless([s.Lasting(Haze, 1.6f, 0.85f, 0.55f).In(s.Glow.Deeper).Tall(1.4f).At(0, 1.15f), s.Disc(Swirl, 0, 2, 0.65f).Turned(0, Pi).At(0, 0.36f).Seen(0.8f),
        s.Rising(Flame, 14, 0, 1, 1, 0.16f, 0.42f, 0.8f, 0.9f).At(0, 0.4f).Tall(1.9f).Seen(0.5f).Matt, s.Rising(s.Glow.Mote, 7, 0, 1.4f, 1.4f, 0.1f, 0.55f, 0.9f).At(0, 0.4f)]);

    public static EffectPlan Rage(Sparks s, int level) => Blaze(s, level).Add(s.Many(Bolt, 2 + 3 * level, 0, 0.9f, 0.9f, [0.26f], i => Round(i * 2.4f, 0.6f, s.Any(0.4f, 1.3f))).Seen(1, 1, 0, 0, 0) with { AngleSpread = 0.8f }).Endless();

    /// <summary>Before a special skill; grander with the character's rarity.</summary>
    public static EffectPlan Resolve(Sparks s, int grade)
    {
        EffectPlan plan = [s.Disc(Sunburst, 0, 4, 0.9f + 0.15f * grade).Turned(0, Whole / 4).Seen(0.8f), s.Disc(Ring, 0, 0.8f, 0.3f, 0.8f, 1).Times(2, 0.4f), s.Lines(8 + 3 * grade, 0, 0.5f, 0.62f, 2.4f)];
        if (grade > 0) plan.Add(s.Helix(0, 1, 0, 1.4f, 1.8f, static x => 0.7f - 0.15f * x, 0.1f), s.Helix(0.5f, 1, Pi, 1.4f, 1.8f, static x => 0.7f - 0.15f * x, 0.1f));
        return plan.Add(grade > 1 ? Colourful(static (sparks, i) => sparks.Rising(Star, 4, i * 0.04f, 1, 1, 0.15f, 0.55f + 0.07f * i, 1.5f, 0.8f)) : [s.Rising(Star, 8, 0, 1, 1, 0.11f, 0.7f, 1.4f)]).Endless();
    }

    /// <summary>The floor of a special skill's own world. It is played large.</summary>
    public static EffectPlan Realm(Sparks s) => Endless([s.Disc(Haze, 0, 3, 1.2f).In(s.Glow.Deeper).Matt.Seen(0.7f), s.Disc(MagicCircle, 0, 20, 0.55f).Turned(0, Whole / 20).Seen(0.55f),
        s.Disc(Ring, 0, 2, 0.5f, 0.9f, 1.1f).Times(2, 1).Seen(0, 0.4f, 0), s.Rising(Dot, 30, 0, 2.5f, 2.5f, 0.022f, 0.85f, 0.35f)], lead: 1);

    /// <summary>Along the weapon, which points along +z from the hand.</summary>
    public static EffectPlan OnWeapon(Sparks s, float from, float to, float wide)
    {
        Vector3 Along(int i, int count) => new(0, 0, Mix(from, to, (i * 7 % count + 0.5f) / count));
        return Endless(
        [
            s.Many(Haze, 6, 0, 0.5f, 0.5f, [wide * 1.7f, wide * 2, wide * 1.7f], i => Along(i, 6)).Seen(0.5f) with { Core = s.Glow.Edge },
            s.Many(s.Glow.Mote, 10, 0, 0.6f, 0.6f, [0, 0.08f, 0.06f, 0], i => Along(i, 10) + Flat(i * 2.4f, wide * 0.6f), static i => Flat(i * 2.4f, 0.25f)).Seen(1) with { AngleSpread = 0.5f, Light = 0.1f },
            s.One(Star, 0, 0.7f, 0, 0.18f, 0.05f, 0).At(0, 0, to).Turned(0, 2),
        ], lead: 0.3f);
    }
}
