namespace Velto.Content;

using static Numbers;

/// <summary>Turns poses into bones.</summary>
sealed class Poser(Skeleton bones)
{
    readonly Quaternion[] _turns = new Quaternion[bones.Count];
    readonly Matrix4x4[] _world = new Matrix4x4[bones.Count];

    /// <summary>Each bone's turn in its parent.</summary>
    public ReadOnlySpan<Quaternion> Turns => _turns;
    public Vector3 Hips { get; private set; }
    public Matrix4x4 World(int bone) => _world[bone];

    public void Take(Pose pose)
    {
        Array.Fill(_turns, Quaternion.Identity);
        Turn("Waist", pose.Waist);
        Turn("Spine", pose.Spine);
        Turn("Chest", pose.Chest);
        Turn("Neck", pose.Neck);
        Turn("Head", pose.Head);
        Take(pose.Left, 1);
        Take(pose.Right, -1);
        Hips = bones.Place("Skl_Waist") + pose.Hips;
        Walk();
        Hips += new Vector3(0, pose.Ground - Lowest(), 0);
        Walk();
    }

    void Turn(string bone, Vector3 degrees) => _turns[bones[$"Skl_{bone}"]] = Turned(degrees.X, degrees.Y, degrees.Z);

    void Take(Limbs limbs, int side)
    {
        var letter = Figure.Letter(side);
        int arm = bones[$"Skl_{letter}_Arm"], foreArm = bones[$"Skl_{letter}_ForeArm"], hand = bones[$"Skl_{letter}_Hand"];
        _turns[arm] = Numbers.Between(bones.Place(foreArm) - bones.Place(arm), limbs.Arm);
        _turns[foreArm] = Numbers.Between(bones.Place(hand) - bones.Place(foreArm), Back(limbs.ForeArm, _turns[arm]));
        if (limbs.Weapon != default) _turns[hand] = Numbers.Between(Grip.Of(bones, side).Thumb, Back(limbs.Weapon, _turns[arm] * _turns[foreArm]));
        int thigh = bones[$"Skl_{letter}_UpLeg"], shin = bones[$"Skl_{letter}_Leg"], foot = bones[$"Skl_{letter}_Foot"];
        _turns[thigh] = Numbers.Between(bones.Place(shin) - bones.Place(thigh), limbs.Thigh);
        _turns[shin] = Numbers.Between(bones.Place(foot) - bones.Place(shin), Back(limbs.Shin, _turns[thigh]));
        _turns[foot] = Quaternion.Inverse(_turns[thigh] * _turns[shin]) * Turned(limbs.FootLift, limbs.FootTurn, 0);

        static Vector3 Back(Vector3 v, Quaternion turn) => Vector3.Transform(v, Quaternion.Inverse(turn));
    }

    /// <summary>Turns one bone after the pose was taken; those below follow at the next <see cref="Walk"/>.</summary>
    public void Set(int bone, Quaternion turn) => _turns[bone] = turn;

    public void Walk()
    {
        var waist = bones["Skl_Waist"];
        for (var i = 0; i < bones.Count; i++)
        {
            var parent = bones.Parent(i);
            var place = i == waist ? Hips : parent < 0 ? bones.Place(i) : bones.Place(i) - bones.Place(parent);
            _world[i] = Matrix4x4.CreateFromQuaternion(_turns[i]) * Matrix4x4.CreateTranslation(place);
            if (parent >= 0) _world[i] *= _world[parent];
        }
    }

    // Heels, toes and knees.
    float Lowest()
    {
        var low = float.MaxValue;
        foreach (var letter in (string[])["L", "R"])
        {
            int foot = bones[$"Skl_{letter}_Foot"], knee = bones[$"Skl_{letter}_Leg"];
            foreach (var z in (float[])[-0.04f, 0.085f]) low = MathF.Min(low, Vector3.Transform(new Vector3(0, -bones.Place(foot).Y, z), _world[foot]).Y);
            low = MathF.Min(low, _world[knee].M42 - 0.048f);
        }
        return low;
    }
}
