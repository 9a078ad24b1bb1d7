namespace Velto.Content;

using static Numbers;

/// <summary>How a person stands. The trunk is turned by degrees (lean, turn, tilt), limbs point in directions: so a pose can be written down by looking at it.</summary>
/// <remarks>Arms and weapons point as seen from the chest, legs from the hips: x left, y up, z forward. A key to good poses: weight on one leg, head towards the viewer.</remarks>
sealed record Pose
{
    /// <summary>The hips' place beside the middle; their height comes from <see cref="Ground"/>.</summary>
    public Vector3 Hips { get; init; }
    public Vector3 Waist { get; init; }
    public Vector3 Spine { get; init; }
    public Vector3 Chest { get; init; }
    public Vector3 Neck { get; init; }
    public Vector3 Head { get; init; }

    public Limbs Left { get; init; } = new(new(0.40f, -0.91f, -0.06f), new(0.22f, -0.94f, 0.22f), new(0.05f, -1, 0), new(0.01f, -1, -0.05f), 0, 12);
    public Limbs Right { get; init; } = new(new(-0.40f, -0.91f, -0.06f), new(-0.22f, -0.94f, 0.22f), new(-0.05f, -1, 0), new(-0.01f, -1, -0.05f), 0, -12);

    /// <summary>How far the lowest foot or knee is above the floor.</summary>
    public float Ground { get; init; }

    /// <summary>Blows through hair and cape, beside what their own movement does to them.</summary>
    public Vector3 Wind { get; init; }

    /// <summary>The same pose, left and right exchanged.</summary>
    public Pose Mirrored()
    {
        return this with { Hips = F(Hips), Waist = T(Waist), Spine = T(Spine), Chest = T(Chest), Neck = T(Neck), Head = T(Head), Left = Right.Mirrored(), Right = Left.Mirrored(), Wind = F(Wind) };
        static Vector3 F(Vector3 v) => v * new Vector3(-1, 1, 1);
        static Vector3 T(Vector3 v) => v * new Vector3(1, -1, -1);
    }

    public static Pose Between(Pose a, Pose b, float t) => new()
    {
        Hips = Mix(a.Hips, b.Hips, t), Waist = Mix(a.Waist, b.Waist, t), Spine = Mix(a.Spine, b.Spine, t), Chest = Mix(a.Chest, b.Chest, t),
        Neck = Mix(a.Neck, b.Neck, t), Head = Mix(a.Head, b.Head, t), Left = Limbs.Between(a.Left, b.Left, t), Right = Limbs.Between(a.Right, b.Right, t),
        Ground = Mix(a.Ground, b.Ground, t), Wind = Mix(a.Wind, b.Wind, t),
    };
}

/// <summary>Arm and leg of one side, and where the hand's weapon points; none lets the hand follow the arm.</summary>
readonly record struct Limbs(Vector3 Arm, Vector3 ForeArm, Vector3 Thigh, Vector3 Shin, float FootLift = 0, float FootTurn = 0, Vector3 Weapon = default)
{
    public Limbs Mirrored() => new(F(Arm), F(ForeArm), F(Thigh), F(Shin), FootLift, -FootTurn, F(Weapon));
    static Vector3 F(Vector3 v) => v * new Vector3(-1, 1, 1);

    public static Limbs Between(Limbs a, Limbs b, float t) => new(D(a.Arm, b.Arm, t), D(a.ForeArm, b.ForeArm, t), D(a.Thigh, b.Thigh, t), D(a.Shin, b.Shin, t),
        Mix(a.FootLift, b.FootLift, t), Mix(a.FootTurn, b.FootTurn, t), a.Weapon == default ? b.Weapon : b.Weapon == default ? a.Weapon : D(a.Weapon, b.Weapon, t));

    // Directions that are nearly opposite would pass through nothing; they swing round in front.
    static Vector3 D(Vector3 a, Vector3 b, float t)
    {
        (a, b) = (Vector3.Normalize(a), Vector3.Normalize(b));
        if (Vector3.Dot(a, b) > -0.5f) return Vector3.Normalize(Mix(a, b, t));
        var over = Vector3.Normalize((a + b) / 2 + new Vector3(0, 0.2f, 1));
        return t < 0.5f ? Vector3.Normalize(Mix(a, over, t * 2)) : Vector3.Normalize(Mix(over, b, t * 2 - 1));
    }
}
