namespace Velto;

/// <summary>Rings and motes of light around a node that waits to be learnt.</summary>
public class SkillTreeSparkle : Component
{
    const int MOTES = 6;

    // In the node's own units, of which it is two wide; it lies on its back, so that the viewer is at -z.
    static readonly Emitter[] Light =
    [
        new()
        {
            Shape = EffectShape.MagicCircle,
            Facing = EffectFacing.Wall,
            Life = 24,
            Loops = true,
            Spin = MathF.Tau / 24,
            Size = [1.5f],
            Alpha = [0.6f],
            Edge = Color.Parse("9FE6E4"),
            Light = 1,
        },
        new()
        {
            Shape = EffectShape.Ring,
            Facing = EffectFacing.Wall,
            Life = 2.4f,
            Loops = true,
            Size = [0.8f, 1.5f, 1.7f],
            Alpha = [0, 0.35f, 0],
            Edge = Color.Parse("9FE6E4"),
            Light = 1,
        },
        new()
        {
            Shape = EffectShape.Star,
            Count = MOTES,
            Gap = 0.33f,
            Life = 2,
            Loops = true,
            Places =
            [
                .. Enumerable
                    .Range(0, MOTES)
                    .Select(static i => new Vector3(MathF.Cos(i * 2.4f), MathF.Sin(i * 2.4f), 0) * (0.7f + i % 3 * 0.25f)),
            ],
            Speeds = [new(0, 0, -0.6f), new(0, 0.15f, -0.9f)],
            Size = [0, 0.14f, 0.1f, 0],
            Alpha = [1],
            Edge = Color.Parse("FFEDB5"),
            Light = 1,
        },
    ];

    protected override void OnWake() => Object.Add(new Effect { Emitters = Light, Loop = true });
}
