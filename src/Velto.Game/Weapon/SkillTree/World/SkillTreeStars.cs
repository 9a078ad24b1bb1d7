/*
 * Builds three looping emitters and shows them through one Effect, which is added to the object as
 * the component wakes. Spread turns an index into a place within a box, so the places need no
 * random numbers and come out the same each time. The emitters are made once, as a static array
 * that instances of the component share.
 */
namespace Velto;

/// <summary>Stars at many distances around the tree, and motes that rise from it.</summary>
public class SkillTreeStars : Component
{
    const int STARS = 150,
        MOTES = 40;

    static readonly Emitter[] Lights = [Stars(EffectShape.Dot, 0, 0.006f), Stars(EffectShape.Star, 2, 0.016f), Motes()];

    // Multiples of these spread evenly and never look like a pattern.
    static Vector3 Spread(int i, Vector3 from, Vector3 to) =>
        from + (to - from) * new Vector3(i * 0.7549f % 1, i * 0.5698f % 1, i * 0.3819f % 1);

    /// <summary>
    /// The kind thins the layer by halving: 0 gives 150 stars, 2 gives 150 &gt;&gt; 2 = 37. It also
    /// moves the index on, so the second layer takes 1001 to 1037 and doesn't land on the places of
    /// the first, 1 to 150.
    /// </summary>
    static Emitter Stars(EffectShape shape, int kind, float size) =>
        new()
        {
            Shape = shape,
            Count = STARS >> kind,
            Life = 6,
            LifeSpread = 0.6f,
            Gap = 0.05f,
            Loops = true,
            Places =
            [
                .. Enumerable.Range(1, STARS >> kind).Select(i => Spread(i + kind * 500, new(-1.6f, -1.2f, 0.08f), new(1.6f, 2.4f, 1.8f))),
            ],
            Size = [size],
            SizeSpread = 0.6f,
            Alpha = [0, 0.9f, 0.4f, 1, 0],
            Edge = Color.Parse("BFE4FF"),
            Light = 1,
            Seed = 7,
        };

    static Emitter Motes() =>
        new()
        {
            Shape = EffectShape.Dot,
            Count = MOTES,
            Life = 9,
            Gap = 0.22f,
            Loops = true,
            Places = [.. Enumerable.Range(1, MOTES).Select(static i => Spread(i, new(-0.4f, -0.6f, 0.05f), new(0.4f, 0.65f, 0.02f)))],
            Speeds = [new(0.006f, 0.01f, -0.025f), new(-0.008f, 0.004f, -0.03f), new(0.002f, -0.006f, -0.02f)],
            Size = [0.002f, 0.004f, 0.002f],
            Alpha = [0, 0.8f, 0.5f, 0],
            Edge = Color.Parse("FFEDB5"),
            Light = 1,
        };

    protected override void OnWake() =>
        Object.Add(
            new Effect
            {
                Emitters = Lights,
                Loop = true,
                Lead = 20,
            }
        );
}
