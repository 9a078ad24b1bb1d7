namespace Velto;

/// <summary>A spark with a tail; it flies along its own +x.</summary>
public class SkillTreeFlare : Component
{
    const int TAIL = 6;

    static readonly Emitter[] Light =
    [
        Spark(EffectShape.Dot, 0, 0.34f, 1),
        .. Enumerable.Range(1, TAIL).Select(static i => Spark(EffectShape.Dot, -0.17f * i, 0.27f - 0.035f * i, 0.8f - 0.11f * i)),
        Spark(EffectShape.Star, 0, 0.6f, 0.9f),
    ];

    static Emitter Spark(EffectShape shape, float behind, float size, float alpha) =>
        new()
        {
            Shape = shape,
            Life = 1,
            Loops = true,
            Places = [new(behind, 0, 0)],
            Size = [size],
            Alpha = [alpha],
            Edge = Color.Parse("BFF4FF"),
            Light = 1,
        };

    protected override void OnWake() => Object.Add(new Effect { Emitters = Light, Loop = true });
}
