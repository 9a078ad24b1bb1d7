namespace Velto.Content;

using static Poses;

/// <summary>How people fight with each kind of weapon. All sets hold the same motions.</summary>
static class WeaponMotions
{
    public static readonly string[] Kinds = ["sword", "bow", "lance", "sling", "wand", "glove"];

    static Vector3 V(float x, float y, float z) => new(x, y, z);

    public static IEnumerable<Script> Of(string kind) => kind switch { "bow" => Bow(), "lance" => Lance(), "sling" => Sling(), "wand" => Wand(), "glove" => Glove(), _ => Sword() };

    /// <summary>A blow: wind up, hold for a blink, through, stay, back.</summary>
    static Script Blow(string name, float length, Pose stance, Pose windUp, Pose blow, float at = 0.45f)
    {
        var hit = length * at;
        return new(name, [new(0, stance), new(hit - 0.18f, windUp), new(hit - 0.09f, windUp), new(hit, blow, Pace.Faster), new(hit + 0.20f, blow), new(length, stance)], (hit - 0.02f, "hit"), (length * 0.95f, "done"));
    }

    static IEnumerable<Script> Set(Pose stance, float breath, params Script[] blows) =>
    [
        Script.Breathing("idle_loop", stance, breath), .. blows,
        new("win_ready", [new(0, stance), new(0.22f, Crouch), new(0.48f, Jump, Pace.Slower), new(0.70f, Crouch, Pace.Faster), new(1.0f, Cheer)]),
        Script.Breathing("win_loop", Cheer, 1.6f, 1.6f), new("win_end", [new(0, Cheer), new(0.5f, Idle)]),
    ];

    static IEnumerable<Script> Sword() => Set(Guard, 2.2f, Blow("attack1", 1, Guard, Ready, Strike), Blow("attack2", 1.5f, Guard, LowLeft, UpRight),
        new("attack3", [new(0, Guard), new(0.24f, Crouch), new(0.62f, Leap, Pace.Slower), new(0.74f, Leap), new(0.90f, Smash, Pace.Faster), new(1.35f, Smash), new(2, Guard)], (0.90f, "hit"), (1.9f, "done")),
        new("skill", [new(0, Guard), new(0.40f, Cast, Pace.Slower), new(0.85f, Cast), new(1.02f, Point, Pace.Faster), new(1.3f, Point), new(1.6f, Guard)], (1.0f, "hit"), (1.52f, "done")),
        new("spAttack1", [new(0, Guard), new(0.5f, Cast, Pace.Slower), new(0.9f, Cast), new(1.1f, Ready), new(1.22f, Strike, Pace.Faster), new(1.4f, LowLeft), new(1.54f, UpRight, Pace.Faster), new(1.8f, Crouch), new(2.1f, Leap, Pace.Slower), new(2.3f, Smash, Pace.Faster), new(2.9f, Smash), new(3.4f, Guard)], (1.22f, "hit"), (1.54f, "hit"), (2.3f, "hit"), (3.3f, "done")),
        new("spAttack2", [new(0, Guard), new(0.5f, Cast, Pace.Slower), new(1.2f, Cast), new(1.4f, Point, Pace.Faster), new(2.2f, Point), new(2.6f, Guard)], (1.4f, "hit"), (2.5f, "done")));

    // The right hand holds the bow, the left one draws.
    static IEnumerable<Script> Bow()
    {
        var stance = Guard with { Right = Guard.Right with { ForeArm = V(-0.30f, -0.20f, 0.92f), Weapon = V(0.10f, 0.96f, 0.20f) } };
        var aim = new Pose
        {
            Waist = V(0, 58, 0), Spine = V(0, 6, 0), Chest = V(0, 8, 0), Neck = V(0, -30, 0), Head = V(0, -42, -4),
            Left = new(V(0.90f, -0.10f, 0.10f), V(-0.80f, 0.20f, 0.45f), V(0.34f, -1, 0.10f), V(0.16f, -1, -0.16f), 0, 16),
            Right = new(V(-0.96f, 0.06f, 0.28f), V(-0.97f, 0.08f, 0.22f), V(-0.36f, -1, 0.06f), V(-0.20f, -1, -0.20f), 0, -16, V(0, 1, 0.04f)),
        };
        var drawn = aim with { Chest = V(-4, 12, 0), Left = aim.Left with { Arm = V(0.95f, 0.16f, -0.28f), ForeArm = V(-0.94f, 0.05f, 0.30f) } };
        var loosed = drawn with { Left = drawn.Left with { ForeArm = V(0.50f, 0.40f, -0.50f) }, Wind = V(0, 0, -3) };
        var high = drawn with { Spine = V(-10, 6, 0), Chest = V(-14, 12, 0), Right = drawn.Right with { Arm = V(-0.80f, 0.55f, 0.24f), ForeArm = V(-0.80f, 0.56f, 0.20f), Weapon = V(0.5f, 0.85f, 0) } };
        return Set(stance, 2.4f, Shot("attack1", 1, drawn), Shot("attack2", 1.5f, drawn), Shot("attack3", 2, high), Shot("skill", 1.6f, high), Shot("spAttack1", 2.8f, high), Shot("spAttack2", 2.4f, drawn));

        Script Shot(string name, float length, Pose pull)
        {
            var hit = length * 0.5f;
            return new(name, [new(0, stance), new(hit * 0.45f, aim), new(hit * 0.85f, pull), new(hit, pull), new(hit + 0.06f, loosed, Pace.Slower), new(hit + 0.30f, loosed), new(length, stance)], (hit, "hit"), (length * 0.95f, "done"));
        }
    }

    static IEnumerable<Script> Lance()
    {
        var stance = Guard with
        {
            Waist = V(6, -34, 0), Head = V(-4, 22, 0), Left = Guard.Left with { Arm = V(0.30f, -0.62f, 0.72f), ForeArm = V(-0.30f, 0.10f, 0.94f) },
            Right = Guard.Right with { Arm = V(-0.60f, -0.70f, -0.40f), ForeArm = V(-0.10f, -0.10f, 0.98f), Weapon = V(0.30f, 0.10f, 0.95f) },
        };
        var back = stance with { Waist = V(2, -56, 0), Chest = V(0, -8, 0), Head = V(0, 52, 0), Right = stance.Right with { Arm = V(-0.60f, -0.30f, -0.74f), ForeArm = V(-0.20f, -0.20f, 0.95f), Weapon = V(0.62f, 0.06f, 0.78f) } };
        var thrust = Strike with { Waist = V(16, 22, 0), Right = Strike.Right with { Arm = V(-0.10f, -0.16f, 0.98f), ForeArm = V(0.02f, 0.02f, 1), Weapon = V(-0.20f, 0.06f, 0.98f) } };
        var sweepFrom = Ready with { Right = Ready.Right with { Arm = V(-0.96f, 0, -0.20f), ForeArm = V(-0.90f, 0.10f, -0.40f), Weapon = V(-0.80f, 0.10f, -0.60f) } };
        var sweepTo = Strike with { Right = Strike.Right with { Arm = V(0.30f, -0.20f, 0.92f), ForeArm = V(0.80f, -0.10f, 0.56f), Weapon = V(0.95f, 0.02f, 0.20f) } };
        return Set(stance, 2.4f, Blow("attack1", 1, stance, back, thrust), Blow("attack2", 1.5f, stance, sweepFrom, sweepTo),
            new("attack3", [new(0, stance), new(0.24f, Crouch), new(0.62f, Leap, Pace.Slower), new(0.74f, Leap), new(0.90f, Smash, Pace.Faster), new(1.35f, Smash), new(2, stance)], (0.90f, "hit"), (1.9f, "done")),
            Blow("skill", 1.6f, stance, Cast, thrust, 0.62f), Blow("spAttack1", 3, stance, Cast, thrust, 0.6f), Blow("spAttack2", 2.6f, stance, Cast, sweepTo, 0.55f));
    }

    static IEnumerable<Script> Sling()
    {
        var stance = Guard with { Right = Guard.Right with { Weapon = V(0.10f, 0.95f, 0.30f) } };
        var aim = Guard with
        {
            Waist = V(0, 30, 0), Neck = V(0, -14, 0), Head = V(-2, -20, 0), Left = Guard.Left with { Arm = V(0.60f, -0.20f, 0.60f), ForeArm = V(-0.60f, 0.20f, 0.76f) },
            Right = Guard.Right with { Arm = V(-0.50f, -0.02f, 0.86f), ForeArm = V(-0.40f, 0.06f, 0.92f), Weapon = V(0, 1, 0.04f) },
        };
        var pull = aim with { Chest = V(-6, 12, 0), Left = aim.Left with { Arm = V(0.90f, 0, -0.30f), ForeArm = V(-0.70f, 0.20f, 0.68f) } };
        var loosed = aim with { Waist = V(6, 18, 0), Left = aim.Left with { Arm = V(0.70f, -0.30f, -0.60f), ForeArm = V(0.40f, -0.20f, -0.80f) } };
        return Set(stance, 2, Blow("attack1", 1, stance, pull, loosed), Blow("attack2", 1.5f, stance, pull, loosed), Blow("attack3", 2, stance, pull with { Ground = 0.25f }, loosed), Blow("skill", 1.6f, stance, Cast, loosed, 0.6f),
            Blow("spAttack1", 2.8f, stance, Cast, loosed, 0.6f), Blow("spAttack2", 2.4f, stance, pull, loosed, 0.6f));
    }

    static IEnumerable<Script> Wand()
    {
        var stance = Staff with { Waist = V(2, -10, 0), Left = Staff.Left with { Thigh = V(0.24f, -1, 0.20f) }, Right = Staff.Right with { Thigh = V(-0.26f, -1, -0.06f), Shin = V(-0.12f, -1, -0.20f) } };
        var swing = Ready with { Right = Ready.Right with { Arm = V(-0.50f, 0.50f, 0.30f), ForeArm = V(-0.40f, 0.86f, 0.10f), Weapon = V(-0.20f, 0.80f, -0.50f) } };
        return Set(stance, 2.8f, Blow("attack1", 1, stance, swing, Point), Blow("attack2", 1.5f, stance, Cast, Point), Blow("attack3", 2, stance, Cast with { Ground = 0.22f }, Point), Blow("skill", 1.6f, stance, Cast, Point, 0.62f),
            Blow("spAttack1", 3, stance, Cast with { Ground = 0.35f }, Point, 0.62f), Blow("spAttack2", 2.6f, stance, Cast, Point, 0.6f));
    }

    static IEnumerable<Script> Glove()
    {
        var stance = Guard with
        {
            Waist = V(8, -20, 0), Left = Guard.Left with { Arm = V(0.44f, -0.56f, 0.68f), ForeArm = V(-0.30f, 0.66f, 0.66f) }, Right = Guard.Right with { Arm = V(-0.50f, -0.68f, 0.40f), ForeArm = V(0.26f, 0.70f, 0.62f), Weapon = default },
        };
        var jab = Strike with { Waist = V(10, 30, 0), Right = Strike.Right with { Arm = V(-0.06f, 0, 0.99f), ForeArm = V(0.04f, 0.04f, 0.99f), Weapon = default }, Left = stance.Left with { Thigh = Strike.Left.Thigh, Shin = Strike.Left.Shin } };
        var cocked = stance with { Waist = V(4, -46, 0), Head = V(-2, 36, 0), Right = stance.Right with { Arm = V(-0.80f, -0.50f, -0.30f), ForeArm = V(-0.10f, 0.30f, 0.90f) } };
        var upper = stance with { Waist = V(-6, 34, 0), Spine = V(-8, 6, 0), Head = V(4, -26, 0), Ground = 0.10f, Right = stance.Right with { Arm = V(0, 0.60f, 0.78f), ForeArm = V(0.10f, 0.98f, 0.10f) } };
        var low = cocked with { Waist = V(24, -30, 0), Left = cocked.Left with { Thigh = V(0.36f, -0.70f, 0.60f) }, Right = cocked.Right with { Arm = V(-0.50f, -0.84f, -0.10f), ForeArm = V(-0.10f, -0.40f, 0.90f), Thigh = V(-0.40f, -0.80f, 0.20f) } };
        return Set(stance, 1.6f, Blow("attack1", 1, stance, cocked, jab), Blow("attack2", 1.5f, stance, low, upper),
            new("attack3", [new(0, stance), new(0.3f, cocked), new(0.42f, jab, Pace.Faster), new(0.55f, cocked.Mirrored()), new(0.66f, jab.Mirrored(), Pace.Faster), new(0.84f, low), new(0.98f, upper, Pace.Faster), new(1.3f, upper), new(2, stance)], (0.42f, "hit"), (0.66f, "hit"), (0.98f, "hit"), (1.9f, "done")),
            Blow("skill", 1.6f, stance, Crouch, upper, 0.55f), Blow("spAttack1", 3, stance, Leap, Smash, 0.6f), Blow("spAttack2", 2.4f, stance, low, upper, 0.6f));
    }
}
