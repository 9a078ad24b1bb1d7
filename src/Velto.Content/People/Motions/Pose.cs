namespace Velto.Content;

using static Numbers;

/// <summary>How a person stands: where hips and feet are, how the trunk is turned by degrees (lean, turn, tilt), and where the arms point.</summary>
/// <remarks>x left, y up, z forward. Knees find their own way, so feet stay where they were put whatever the body does.</remarks>
sealed record Pose
{
    /// <summary>From their place at rest; they sink further when a foot would be out of reach.</summary>
    public Vector3 Hips { get; init; }
    public Vector3 Waist { get; init; }
    public Vector3 Chest { get; init; }
    public Vector3 Head { get; init; }

    public Limbs Left { get; init; } = Limbs.AtEase;
    public Limbs Right { get; init; } = Limbs.AtEase.Mirrored();

    /// <summary>0 to 1: the left hand goes to the weapon, that far along it from the right one.</summary>
    public float Grasp { get; init; }
    public float GraspAt { get; init; } = -0.07f;

    /// <summary>Degrees that the whole person has turned; a whole turn counts as none for what follows.</summary>
    public float Spin { get; init; }

    /// <summary>For pictures: the right wrist turns until the weapon shows its flat side to the front.</summary>
    public bool ShowsWeapon { get; init; }

    /// <summary>Blows through hair and cape, beside what their own movement does to them.</summary>
    public Vector3 Wind { get; init; }

    /// <summary>The chest's turn is shared by two bones.</summary>
    public Quaternion HalfChest => Turned(Chest.X / 2, Chest.Y / 2, Chest.Z / 2);

    /// <summary>The trunk leaning and turned as a whole, the face still towards the enemy.</summary>
    public Pose Body(float lean, float turn, float tilt = 0) =>
        this with { Waist = new(lean * 0.55f, turn * 0.5f, tilt * 0.3f), Chest = new(lean * 0.45f, turn * 0.5f, tilt * 0.7f), Head = new(-lean * 0.7f, -turn * 0.85f, -tilt * 0.5f) };

    public Pose At(float x, float y, float z) => this with { Hips = new(x, y, z) };
    public Pose Facing(float lean, float turn, float tilt) => this with { Head = Head + new Vector3(lean, turn, tilt) };
    public Pose Blown(float x, float y, float z) => this with { Wind = new(x, y, z) };
    public Pose BothHands(float at = -0.07f) => this with { Grasp = 1, GraspAt = at };

    /// <summary>Where the soles are, and by how many degrees the right heel is lifted.</summary>
    public Pose Feet(float leftX, float leftZ, float rightX, float rightZ, float heel = 0) =>
        this with { Left = Left with { Foot = new(leftX, 0, leftZ), Heel = 0 }, Right = Right with { Foot = new(rightX, 0, rightZ), Heel = heel } };

    /// <summary>Off the ground, with the feet drawn up by some metres more.</summary>
    public Pose Aloft(float high, float left = 0.2f, float right = 0.08f) => this with
    {
        Hips = Hips with { Y = high }, Left = Left with { Foot = new(0.08f, high + left, Hips.Z - 0.02f), Heel = 40 }, Right = Right with { Foot = new(-0.08f, high + right, Hips.Z - 0.18f), Heel = 55 },
    };

    /// <summary>Upper arm, forearm and weapon as an onlooker sees them, however the trunk is turned by now.</summary>
    public Pose RightArm(Vector3 arm, Vector3 foreArm, Vector3 weapon = default) => this with { Right = Aimed(Right, arm, foreArm, weapon) };
    public Pose LeftArm(Vector3 arm, Vector3 foreArm, Vector3 weapon = default) => this with { Left = Aimed(Left, arm, foreArm, weapon), Grasp = 0 };

    Limbs Aimed(Limbs limbs, Vector3 arm, Vector3 foreArm, Vector3 weapon)
    {
        var back = Quaternion.Inverse(Turned(Waist.X, Waist.Y, Waist.Z) * HalfChest * HalfChest);
        return limbs with { Arm = Seen(arm), ForeArm = Seen(foreArm), Weapon = weapon == default ? limbs.Weapon : Seen(weapon), Firm = weapon == default ? 0 : 1 };
        Vector3 Seen(Vector3 direction) => Vector3.Transform(Vector3.Normalize(direction), back);
    }

    /// <summary>Below 0 and above 1 it goes on in the same way, but for the feet.</summary>
    public static Pose Between(Pose a, Pose b, float t) => new()
    {
        Hips = Mix(a.Hips, b.Hips, t), Waist = Mix(a.Waist, b.Waist, t), Chest = Mix(a.Chest, b.Chest, t), Head = Mix(a.Head, b.Head, t),
        Left = Limbs.Between(a.Left, b.Left, t), Right = Limbs.Between(a.Right, b.Right, t), Wind = Mix(a.Wind, b.Wind, t),
        Grasp = Mix(a.Grasp, b.Grasp, Math.Clamp(t, 0, 1)), GraspAt = Mix(a.GraspAt, b.GraspAt, t), Spin = Mix(a.Spin % 360, b.Spin, Math.Clamp(t, 0, 1)),
    };
}
