namespace Velto.Content;

using static Numbers;

/// <summary>A person in the making: bones, mesh and picture, and where on the body things are.</summary>
/// <remarks>Metres, the person's left is +x, +z is forward, soles at 0. <c>side</c> is +1 left and -1 right throughout.</remarks>
sealed class Figure : IDisposable
{
    public const int BODY = 0, HAIR = 1, FACE = 2;

    // Height, half width, depth in front and behind, squareness.
    static readonly Table Woman = new([0.62f, 0.030f, 0.030f, 0.030f, 2], [0.645f, 0.082f, 0.052f, 0.062f, 2.2f], [0.69f, 0.103f, 0.066f, 0.078f, 2.3f],
        [0.735f, 0.103f, 0.068f, 0.076f, 2.3f], [0.79f, 0.090f, 0.064f, 0.062f, 2.2f], [0.845f, 0.076f, 0.058f, 0.052f, 2.1f], [0.875f, 0.074f, 0.057f, 0.051f, 2.1f],
        [0.93f, 0.084f, 0.064f, 0.055f, 2.2f], [0.985f, 0.094f, 0.070f, 0.059f, 2.3f], [1.04f, 0.098f, 0.062f, 0.060f, 2.3f], [1.075f, 0.094f, 0.050f, 0.054f, 2.2f],
        [1.10f, 0.070f, 0.042f, 0.046f, 2], [1.118f, 0.044f, 0.036f, 0.040f, 2], [1.135f, 0.034f, 0.032f, 0.034f, 2]);
    static readonly Table Man = new([0.62f, 0.030f, 0.030f, 0.030f, 2], [0.645f, 0.082f, 0.052f, 0.062f, 2.2f], [0.69f, 0.100f, 0.068f, 0.074f, 2.4f],
        [0.735f, 0.100f, 0.069f, 0.072f, 2.4f], [0.79f, 0.094f, 0.066f, 0.062f, 2.3f], [0.845f, 0.087f, 0.063f, 0.056f, 2.3f], [0.90f, 0.091f, 0.066f, 0.058f, 2.3f],
        [0.96f, 0.101f, 0.072f, 0.063f, 2.4f], [1.02f, 0.109f, 0.070f, 0.066f, 2.4f], [1.06f, 0.106f, 0.058f, 0.061f, 2.3f], [1.09f, 0.088f, 0.048f, 0.052f, 2.1f],
        [1.115f, 0.052f, 0.040f, 0.044f, 2], [1.138f, 0.037f, 0.034f, 0.036f, 2]);

    public Look Look { get; }
    public Skeleton Bones { get; }
    public ModelBuilder Mesh { get; }
    public Sheet Sheet { get; } = new(1024);
    /// <summary>1 for illustrations, less for play.</summary>
    public float Detail { get; }

    public Figure(Look look, float detail)
    {
        Look = look;
        Detail = detail;
        Bones = PeopleBones.Of(look.Bulk);
        Mesh = new(Bones, 3);
    }

    public static string Letter(int side) => side > 0 ? "L" : "R";
    public Vector3 Place(string bone) => Bones.Place($"Skl_{bone}");

    /// <summary>A new surface in this figure's detail.</summary>
    public Surface New((Func<Vector3, Vector3>, float)? softened = null, Func<Vector2, float>? line = null, Func<Vector3, float>? ahead = null) =>
        new() { Detail = Detail, Softened = softened, Line = line, Ahead = ahead };

    // ---- the body

    /// <summary>A place on the torso, 0 in front, growing to the left, lifted off the skin by some metres.</summary>
    public Vector3 Torso(float height, float angle, float off = 0)
    {
        var body = Look.Woman ? Woman : Man;
        var (sin, cos) = MathF.SinCos(angle);
        off += Look.Belly * Bell(height - 0.87f, 0.11f);
        var round = 2 / body.At(height, 4);
        var x = Power(sin, round) * (body.At(height) * Look.Bulk + off);
        var z = Power(cos, round) * (body.At(height, cos > 0 ? 2 : 3) * (0.5f + 0.5f * Look.Bulk) + off);
        if (Look.Woman && cos > 0) z += 0.017f * Bell(MathF.Abs(x) - 0.038f, 0.034f) * Bell(height - 0.995f, 0.038f) * Smooth(0, 0.3f, cos);
        return new(x, height, z);
    }

    /// <summary>Shoulder, elbow and wrist.</summary>
    public Vector3[] Arm(int side) => [Place($"{Letter(side)}_Arm"), Place($"{Letter(side)}_ForeArm"), Place($"{Letter(side)}_Hand")];
    /// <summary>Hip, knee and ankle.</summary>
    public Vector3[] Leg(int side) => [Place($"{Letter(side)}_UpLeg"), Place($"{Letter(side)}_Leg"), Place($"{Letter(side)}_Foot")];

    /// <summary>A place in a limb: 0 at its first joint, 1 at the bend, which stays round, 2 at its last; also beyond.</summary>
    public static Vector3 Inside(Vector3[] joints, float t)
    {
        const float BEND = 0.12f;
        if (t < 0) return joints[0] + (joints[0] - joints[1]) * -t;
        if (t > 2) return joints[2] + (joints[2] - joints[1]) * (t - 2);
        if (MathF.Abs(t - 1) >= BEND) return t <= 1 ? Mix(joints[0], joints[1], t) : Mix(joints[1], joints[2], t - 1);
        var through = (t - 1 + BEND) / (2 * BEND);
        Vector3 before = Mix(joints[0], joints[1], 1 - BEND), after = Mix(joints[1], joints[2], BEND);
        return Mix(Mix(before, joints[1], through), Mix(joints[1], after, through), through);
    }

    /// <summary>Around a limb, at a distance from its middle.</summary>
    public static Vector3 Around(Vector3[] joints, float t, float turn, float radius)
    {
        var direction = Vector3.Normalize(Inside(joints, t + 0.01f) - Inside(joints, t - 0.01f));
        var front = Across(Vector3.UnitZ, direction);
        var angle = (turn - 0.5f) * Whole;
        return Inside(joints, t) + (Vector3.Cross(front, direction) * Sin(angle) + front * Cos(angle)) * radius;
    }

    // ---- what moves with what

    public Weighing WithTorso => Bones.Chain(0.05f, "Skl_Waist", "Skl_Spine", "Skl_Chest");
    public Weighing WithHead => Bones.One("Skl_Head");
    public Weighing WithCape => Bones.Chain(0.10f, "Skl_Chest", "Skl_Cape1", "Skl_Cape2", "Skl_Cape3");
    public Weighing WithHand(int side) => Bones.One($"Skl_{Letter(side)}_Hand");
    public Weighing WithArm(int side) => Bones.Chain(0.026f, "Skl_Chest", $"Skl_{Letter(side)}_Arm", $"Skl_{Letter(side)}_ForeArm", $"Skl_{Letter(side)}_Hand");
    public Weighing WithLeg(int side) => Bones.Chain(0.035f, "Skl_Waist", $"Skl_{Letter(side)}_UpLeg", $"Skl_{Letter(side)}_Leg", $"Skl_{Letter(side)}_Foot");

    /// <summary>Everything that hangs from the hips follows one rule, or an inner skirt would tear through the outer.</summary>
    public Weighing WithHips
    {
        get
        {
            int waist = Bones["Skl_Waist"], left = Bones["Skl_L_UpLeg"], right = Bones["Skl_R_UpLeg"];
            return (place, weights) =>
            {
                float low = 0.675f * Smooth(0.80f, 0.50f, place.Y), isLeft = Smooth(-0.09f, 0.09f, place.X);
                weights[waist] = 1 - low;
                weights[left] = low * isLeft;
                weights[right] = low * (1 - isLeft);
            };
        }
    }

    // ---- the head has measures of its own: chin at 0, crown at 0.276

    public Vector3 OnHead(Vector3 inHead) => new Vector3(0, 1.152f, 0.004f) + inHead * Look.Head;
    public Vector3 FromHead(Vector3 place) => (place - new Vector3(0, 1.152f, 0.004f)) / Look.Head;

    public void Dispose() => Sheet.Dispose();
}
