namespace Velto.Content;

/// <summary>The poses that all motions are made of.</summary>
static class Poses
{
    static Vector3 V(float x, float y, float z) => new(x, y, z);

    /// <summary>At ease, the weapon's point on the ground.</summary>
    public static readonly Pose Idle = new()
    {
        Waist = V(0, -6, 1.5f), Spine = V(-2, 3, -1.5f), Chest = V(-2, 3, -1), Neck = V(3, 0, 0), Head = V(1, 2, 2.5f),
        Left = new(V(0.44f, -0.89f, -0.12f), V(0.20f, -0.90f, 0.38f), V(0.11f, -1, 0.06f), V(0.05f, -1, -0.02f), 0, 12),
        Right = new(V(-0.46f, -0.88f, -0.10f), V(-0.30f, -0.86f, 0.40f), V(-0.09f, -1, -0.04f), V(-0.06f, -1, -0.10f), 0, -12, V(-0.12f, -0.84f, 0.53f)),
    };

    /// <summary>One hand on the hip, the weapon upright.</summary>
    public static readonly Pose Hip = new()
    {
        Waist = V(0, 8, -2.5f), Spine = V(-2, -3, 2.5f), Chest = V(-2, -4, 2), Neck = V(3, 0, -1), Head = V(0, -2, -4),
        Left = new(V(0.78f, -0.60f, -0.22f), V(-0.66f, -0.56f, 0.50f), V(0.13f, -1, 0.05f), V(0.07f, -1, -0.04f), 0, 12),
        Right = new(V(-0.46f, -0.88f, -0.06f), V(-0.30f, -0.72f, 0.62f), V(-0.06f, -1, 0), V(-0.02f, -1, -0.06f), 0, -12, V(-0.10f, 0.98f, 0.16f)),
    };

    /// <summary>Leaning on a long weapon.</summary>
    public static readonly Pose Staff = new()
    {
        Waist = V(0, -6, 1), Spine = V(-2, 2, -1), Chest = V(-2, 3, 0), Neck = V(3, 0, 0), Head = V(2, 3, 4),
        Left = new(V(0.42f, -0.90f, 0.05f), V(-0.42f, -0.28f, 0.86f), V(0.06f, -1, 0.05f), V(0.02f, -1, -0.02f), 0, 12),
        Right = new(V(-0.55f, -0.82f, 0.10f), V(-0.38f, -0.20f, 0.90f), V(-0.06f, -1, -0.03f), V(-0.02f, -1, -0.08f), 0, -12, V(-0.06f, 1, 0.04f)),
    };

    // ---- fighting

    public static readonly Pose Guard = new()
    {
        Waist = V(4, -14, 0), Spine = V(3, 3, 0), Chest = V(2, 4, 0), Neck = V(0, 3, 0), Head = V(-3, 4, 0),
        Left = new(V(0.50f, -0.80f, 0.25f), V(-0.25f, -0.05f, 0.95f), V(0.34f, -1, 0.26f), V(0.16f, -1, -0.16f), 0, 12),
        Right = new(V(-0.62f, -0.74f, -0.10f), V(-0.20f, 0.02f, 0.95f), V(-0.36f, -1, -0.06f), V(-0.20f, -1, -0.34f), 8, -12, V(0.12f, 0.78f, 0.62f)),
    };

    /// <summary>Weapon far back over the right shoulder.</summary>
    public static readonly Pose Ready = new()
    {
        Hips = V(0, 0, -0.02f), Waist = V(-2, -38, 0), Spine = V(-4, -14, 0), Chest = V(-4, -14, 0), Neck = V(2, 22, 0), Head = V(4, 34, 0),
        Left = new(V(0.55f, -0.40f, 0.74f), V(0.05f, 0.12f, 0.98f), V(0.26f, -1, 0.20f), V(0.12f, -1, -0.14f), 0, 12),
        Right = new(V(-0.62f, 0.62f, -0.40f), V(-0.05f, 0.92f, -0.38f), V(-0.24f, -1, 0.10f), V(-0.12f, -1, -0.34f), 0, -12, V(0.30f, 0.42f, -0.85f)),
    };

    /// <summary>A long step, the blow has gone through to the left.</summary>
    public static readonly Pose Strike = new()
    {
        Waist = V(18, 36, 0), Spine = V(8, 12, 0), Chest = V(6, 14, 0), Neck = V(-8, -18, 0), Head = V(-12, -34, 0),
        Left = new(V(0.56f, -0.46f, -0.70f), V(0.52f, -0.50f, -0.60f), V(0.20f, -0.50f, 0.84f), V(0.06f, -0.99f, -0.10f), 0, 12),
        Right = new(V(0.05f, -0.36f, 0.93f), V(0.34f, -0.40f, 0.85f), V(-0.30f, -0.72f, -0.62f), V(-0.20f, -0.70f, -0.68f), 34, -12, V(0.60f, -0.34f, 0.72f)),
    };

    /// <summary>Weapon low on the left, the body wound up for the way back.</summary>
    public static readonly Pose LowLeft = Strike with
    {
        Waist = V(10, 44, 0), Head = V(-8, -44, 0),
        Right = Strike.Right with { Arm = V(0.45f, -0.66f, 0.60f), ForeArm = V(0.80f, -0.40f, 0.30f), Weapon = V(0.92f, -0.30f, -0.24f) },
    };

    /// <summary>The blade has risen to the upper right.</summary>
    public static readonly Pose UpRight = Guard with
    {
        Waist = V(-4, -34, 0), Spine = V(-6, -12, 0), Chest = V(-8, -12, 0), Neck = V(2, 18, 0), Head = V(6, 30, 0),
        Left = Guard.Left with { Arm = V(0.80f, -0.50f, -0.20f), ForeArm = V(0.70f, -0.50f, 0.40f), Thigh = V(0.24f, -0.92f, 0.30f) },
        Right = Guard.Right with { Arm = V(-0.72f, 0.42f, 0.50f), ForeArm = V(-0.60f, 0.66f, 0.46f), Weapon = V(-0.70f, 0.66f, 0.28f) },
    };

    /// <summary>Both hands over the head, off the ground.</summary>
    public static readonly Pose Leap = new()
    {
        Waist = V(-10, 0, 0), Spine = V(-8, 0, 0), Chest = V(-10, 0, 0), Neck = V(4, 0, 0), Head = V(12, 0, 0), Ground = 0.42f,
        Left = new(V(0.34f, 0.80f, 0.30f), V(-0.40f, 0.86f, -0.10f), V(0.16f, -0.62f, 0.74f), V(0.04f, -0.60f, -0.78f), 40, 8),
        Right = new(V(-0.34f, 0.80f, 0.30f), V(0.30f, 0.90f, -0.16f), V(-0.16f, -0.90f, -0.10f), V(-0.04f, -0.34f, -0.94f), 50, -8, V(0.06f, 0.30f, -0.95f)),
    };

    /// <summary>Landed deep in the knees, the weapon driven into the ground.</summary>
    public static readonly Pose Smash = new()
    {
        Waist = V(34, 6, 0), Spine = V(12, 2, 0), Chest = V(8, 4, 0), Neck = V(-14, 0, 0), Head = V(-26, -4, 0),
        Left = new(V(0.12f, -0.62f, 0.78f), V(-0.36f, -0.40f, 0.84f), V(0.42f, -0.34f, 0.84f), V(0.06f, -0.98f, -0.16f), 0, 20),
        Right = new(V(-0.12f, -0.62f, 0.78f), V(0.18f, -0.44f, 0.88f), V(-0.50f, -0.60f, 0.10f), V(-0.20f, -0.50f, -0.84f), 42, -20, V(0.10f, -0.36f, 0.92f)),
    };

    /// <summary>The weapon raised to the sky.</summary>
    public static readonly Pose Cast = new()
    {
        Waist = V(-4, -10, 0), Spine = V(-5, 4, 0), Chest = V(-6, 6, 0), Neck = V(-3, 2, 0), Head = V(-8, 2, 0), Wind = V(0, 5, -3),
        Left = new(V(0.72f, -0.10f, 0.68f), V(0.35f, 0.42f, 0.84f), V(0.14f, -1, 0.16f), V(0.05f, -1, -0.10f), 0, 12),
        Right = new(V(-0.50f, 0.74f, 0.45f), V(-0.18f, 0.94f, 0.30f), V(-0.14f, -1, -0.10f), V(-0.08f, -1, -0.22f), 10, -12, V(0.05f, 0.98f, 0.20f)),
    };

    /// <summary>The weapon thrown forward at the enemy.</summary>
    public static readonly Pose Point = Guard with
    {
        Waist = V(8, 24, 0), Spine = V(4, 8, 0), Chest = V(4, 10, 0), Neck = V(-4, -12, 0), Head = V(-6, -26, 0), Wind = V(0, 1, -6),
        Left = Guard.Left with { Arm = V(0.66f, -0.52f, -0.50f), ForeArm = V(0.52f, -0.62f, -0.30f), Thigh = V(0.20f, -0.78f, 0.60f) },
        Right = Guard.Right with { Arm = V(-0.16f, 0.06f, 0.98f), ForeArm = V(-0.04f, 0.12f, 0.99f), Thigh = V(-0.30f, -0.86f, -0.44f), Shin = V(-0.20f, -0.80f, -0.56f), FootLift = 24, Weapon = V(0.02f, 0.20f, 0.98f) },
    };

    public static readonly Pose Hurt = new()
    {
        Hips = V(0, 0, -0.05f), Waist = V(-14, 14, 4), Spine = V(-8, 6, 3), Chest = V(16, 8, 4), Neck = V(10, 4, 4), Head = V(14, 10, 8),
        Left = new(V(0.62f, -0.50f, 0.60f), V(-0.30f, 0.35f, 0.88f), V(0.16f, -0.90f, 0.42f), V(0.06f, -1, -0.06f), -14, 12),
        Right = new(V(-0.86f, -0.48f, 0.10f), V(-0.62f, -0.30f, 0.72f), V(-0.14f, -1, 0.06f), V(-0.06f, -0.94f, -0.36f), 0, -12, V(-0.80f, -0.10f, 0.60f)),
    };

    /// <summary>On one knee, head bowed.</summary>
    public static readonly Pose Down = new()
    {
        Waist = V(10, 0, 0), Spine = V(10, 4, 0), Chest = V(10, 4, 2), Neck = V(8, 2, 3), Head = V(14, 4, 6),
        Left = new(V(0.34f, -0.80f, 0.50f), V(-0.16f, -0.50f, 0.85f), V(0.20f, 0.10f, 0.98f), V(0.03f, -0.98f, 0.10f), 0, 12),
        Right = new(V(-0.42f, -0.86f, 0.34f), V(-0.14f, -0.62f, 0.78f), V(-0.16f, -0.97f, 0.12f), V(-0.04f, -0.10f, -0.99f), 82, -12, V(-0.46f, -0.54f, 0.70f)),
    };

    /// <summary>Behind the crossed weapon, small.</summary>
    public static readonly Pose Block = Guard with
    {
        Waist = V(12, -18, 0), Spine = V(8, 4, 0), Chest = V(6, 4, 0), Head = V(-2, 8, 0),
        Left = Guard.Left with { Arm = V(0.40f, -0.50f, 0.78f), ForeArm = V(-0.62f, 0.40f, 0.68f), Thigh = V(0.38f, -0.86f, 0.44f) },
        Right = Guard.Right with { Arm = V(-0.44f, -0.50f, 0.74f), ForeArm = V(0.40f, 0.42f, 0.80f), Thigh = V(-0.42f, -0.90f, 0.10f), Weapon = V(0.80f, 0.55f, 0.22f) },
    };

    // ---- running and walking, one half of each step; the other is its mirror

    public static readonly Pose Run = new()
    {
        Waist = V(14, 12, 0), Spine = V(5, -10, 0), Chest = V(3, -14, 0), Neck = V(-6, 5, 0), Head = V(-10, 7, 0), Ground = 0.05f, Wind = V(0, 1, -7),
        Left = new(V(0.36f, -0.60f, -0.72f), V(0.12f, -0.74f, 0.66f), V(0.05f, -0.55f, 0.84f), V(0.02f, -0.94f, -0.34f), -14, 12),
        Right = new(V(-0.34f, -0.80f, 0.50f), V(0.10f, 0.05f, 0.99f), V(-0.04f, -0.80f, -0.60f), V(-0.02f, -0.30f, -0.95f), 62, -12, V(-0.30f, 0.86f, 0.42f)),
    };

    public static readonly Pose RunPass = new()
    {
        Waist = V(12, 2, 0), Spine = V(4, 0, 0), Chest = V(3, 0, 0), Neck = V(-6, 0, 0), Head = V(-9, 0, 0), Wind = V(0, 0, -7),
        Left = new(V(0.42f, -0.90f, -0.12f), V(0.05f, -0.50f, 0.86f), V(0.04f, -1, 0.06f), V(0.02f, -0.97f, -0.24f), 6, 12),
        Right = new(V(-0.42f, -0.90f, -0.10f), V(-0.05f, -0.35f, 0.93f), V(-0.05f, -0.86f, 0.50f), V(-0.02f, -0.30f, -0.95f), 48, -12, V(-0.36f, 0.84f, 0.44f)),
    };

    public static readonly Pose Walk = new()
    {
        Waist = V(3, 7, 0), Spine = V(1, -5, 0), Chest = V(0, -7, 0), Neck = V(-1, 2, 0), Head = V(-2, 3, 1), Wind = V(0, 0, -2),
        Left = new(V(0.34f, -0.90f, -0.34f), V(0.20f, -0.96f, 0.02f), V(0.05f, -0.92f, 0.40f), V(0.02f, -0.99f, 0.10f), -16, 10),
        Right = new(V(-0.34f, -0.90f, 0.26f), V(-0.12f, -0.80f, 0.58f), V(-0.05f, -0.94f, -0.34f), V(-0.02f, -0.82f, -0.58f), 34, -10, V(-0.16f, -0.70f, 0.70f)),
    };

    public static readonly Pose WalkPass = new()
    {
        Waist = V(2, 0, -2), Spine = V(1, 0, 1), Chest = V(0, 0, 1), Head = V(-1, 0, 0), Wind = V(0, 0, -2),
        Left = new(V(0.38f, -0.92f, -0.04f), V(0.20f, -0.94f, 0.24f), V(0.04f, -1, 0.02f), V(0.02f, -1, -0.04f), 0, 10),
        Right = new(V(-0.38f, -0.92f, 0.02f), V(-0.20f, -0.90f, 0.34f), V(-0.05f, -0.95f, 0.30f), V(-0.02f, -0.74f, -0.66f), 20, -10, V(-0.16f, -0.74f, 0.66f)),
    };

    // ---- joy

    public static readonly Pose Cheer = Idle with
    {
        Waist = V(-4, -8, 0), Spine = V(-4, 4, 0), Chest = V(-6, 6, 0), Head = V(-6, 4, 4),
        Left = Idle.Left with { Arm = V(0.72f, -0.56f, 0.10f), ForeArm = V(-0.50f, -0.40f, 0.76f) },
        Right = Idle.Right with { Arm = V(-0.56f, 0.78f, 0.26f), ForeArm = V(-0.16f, 0.98f, 0.10f), Weapon = V(-0.10f, 0.98f, 0.10f) },
    };

    public static readonly Pose Jump = Cheer with
    {
        Ground = 0.30f, Waist = V(-6, 0, 0), Head = V(-10, 0, 0),
        Left = new(V(0.70f, 0.62f, 0.20f), V(0.20f, 0.96f, 0.10f), V(0.14f, -0.80f, 0.50f), V(0.06f, -0.50f, -0.86f), 46, 10),
        Right = new(V(-0.70f, 0.62f, 0.20f), V(-0.20f, 0.96f, 0.10f), V(-0.14f, -0.96f, 0.10f), V(-0.06f, -0.60f, -0.78f), 46, -10, V(-0.10f, 0.98f, 0.10f)),
    };

    public static readonly Pose Crouch = Idle with
    {
        Waist = V(22, 0, 0), Spine = V(6, 0, 0), Head = V(-16, 0, 0),
        Left = new(V(0.40f, -0.80f, -0.46f), V(0.20f, -0.90f, -0.20f), V(0.22f, -0.66f, 0.72f), V(0.04f, -0.88f, -0.46f), 0, 12),
        Right = new(V(-0.40f, -0.80f, -0.46f), V(-0.20f, -0.90f, -0.20f), V(-0.22f, -0.66f, 0.72f), V(-0.04f, -0.88f, -0.46f), 0, -12, V(-0.16f, -0.60f, 0.76f)),
    };
}
