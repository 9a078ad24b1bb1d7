namespace Velto.Content;

using static Numbers;

/// <summary>Turns poses into bones.</summary>
/// <param name="reach">How far the weapon reaches behind the fist and before it: it is kept out of the body and the floor.</param>
sealed class Poser(Skeleton bones, Vector2 reach = default)
{
    // The body as a weapon meets it.
    static readonly (string Bone, Vector3 Middle, float Radius)[] Balls = [("Skl_Head", new(0, 0.16f, 0), 0.23f), ("Skl_Chest", new(0, 0.04f, 0), 0.13f), ("Skl_Waist", default, 0.15f), ("Skl_R_Leg", new(0, 0.08f, 0), 0.10f), ("Skl_L_Leg", new(0, 0.08f, 0), 0.10f)];

    readonly Quaternion[] _turns = new Quaternion[bones.Count];
    readonly Matrix4x4[] _world = new Matrix4x4[bones.Count];
    readonly int _waist = bones["Skl_Waist"];

    /// <summary>Each bone's turn in its parent.</summary>
    public ReadOnlySpan<Quaternion> Turns => _turns;
    public Vector3 Hips { get; private set; }
    public Matrix4x4 World(int bone) => _world[bone];

    public void Take(Pose pose)
    {
        Array.Fill(_turns, Quaternion.Identity);
        var spin = Turned(0, pose.Spin, 0);
        _turns[_waist] = spin * Turned(pose.Waist.X, pose.Waist.Y, pose.Waist.Z);
        _turns[bones["Skl_Spine"]] = _turns[bones["Skl_Chest"]] = pose.HalfChest;
        _turns[bones["Skl_Neck"]] = _turns[bones["Skl_Head"]] = Turned(pose.Head.X / 2, pose.Head.Y / 2, pose.Head.Z / 2);
        Arm(pose.Left, 1);
        Arm(pose.Right, -1);
        Hips = bones.Place(_waist) + Vector3.Transform(pose.Hips, spin);
        Walk();
        Hips -= new Vector3(0, MathF.Max(Lack(pose.Left, 1, spin), Lack(pose.Right, -1, spin)), 0);
        Walk();
        Leg(pose.Left, 1, spin);
        Leg(pose.Right, -1, spin);
        if (reach != default) KeepClear();
        if (pose.ShowsWeapon) ShowWeapon();
        if (pose.Grasp > 0) Grasp(pose.Grasp, pose.GraspAt);
    }

    int Bone(int side, string name) => bones[$"Skl_{Figure.Letter(side)}_{name}"];
    Quaternion TurnOf(int bone) => Quaternion.CreateFromRotationMatrix(_world[bone]);
    static Vector3 Back(Vector3 v, Quaternion turn) => Vector3.Transform(v, Quaternion.Inverse(turn));

    void Arm(Limbs limbs, int side)
    {
        int arm = Bone(side, "Arm"), foreArm = Bone(side, "ForeArm"), hand = Bone(side, "Hand");
        _turns[arm] = Between(bones.Place(foreArm) - bones.Place(arm), limbs.Arm);
        _turns[foreArm] = Between(bones.Place(hand) - bones.Place(foreArm), Back(limbs.ForeArm, _turns[arm]));
        if (limbs.Firm == 0) return;

        // The knuckles stay in line with the forearm as far as they can: so an edge leads the blow and a bow faces its aim.
        var grip = Grip.Of(bones, side);
        var weapon = Vector3.Normalize(Back(limbs.Weapon, _turns[arm] * _turns[foreArm]));
        var turn = Between(grip.Thumb, weapon);
        var knuckles = Vector3.Transform(grip.Along, turn);
        var wanted = grip.Along - weapon * Vector3.Dot(grip.Along, weapon);
        var twist = MathF.Atan2(Vector3.Dot(Vector3.Cross(knuckles, wanted), weapon), Vector3.Dot(knuckles, wanted) + 0.25f);
        _turns[hand] = Quaternion.Slerp(Quaternion.Identity, Quaternion.CreateFromAxisAngle(weapon, twist) * turn, limbs.Firm);
    }

    // A foot rolls over its toes or its heel, which stay where they are.
    Vector3 Ankle(Limbs limbs, int side, Quaternion spin)
    {
        var pivot = new Vector3(0, 0, limbs.Heel > 0 ? 0.085f : -0.04f);
        var ankle = pivot + Vector3.Transform(new Vector3(0, bones.Place(Bone(side, "Foot")).Y, 0) - pivot, Turned(limbs.Heel, 0, 0));
        return Vector3.Transform(limbs.Foot + Vector3.Transform(ankle, Turned(0, limbs.FootTurn, 0)), spin);
    }

    float Lack(Limbs limbs, int side, Quaternion spin)
    {
        const float LEG = 0.624f;
        var way = _world[Bone(side, "UpLeg")].Translation - Ankle(limbs, side, spin);
        return MathF.Max(0, way.Y - MathF.Sqrt(MathF.Max(0.01f, LEG * LEG - way.X * way.X - way.Z * way.Z)));
    }

    void Leg(Limbs limbs, int side, Quaternion spin)
    {
        var foot = Bone(side, "Foot");
        var sole = spin * Turned(limbs.Heel, limbs.FootTurn, 0);
        var knee = Vector3.Transform(Vector3.UnitZ, spin * Turned(0, limbs.FootTurn, 0)) + Vector3.Transform(new Vector3(0, 0.3f, 0.6f), _turns[_waist]);
        Reach(Bone(side, "UpLeg"), Bone(side, "Leg"), foot, Ankle(limbs, side, spin), knee);
        _turns[foot] = Quaternion.Inverse(TurnOf(bones.Parent(foot))) * sole;
        Walk();
    }

    void Reach(int upper, int lower, int end, Vector3 aim, Vector3 bend)
    {
        Vector3 first = bones.Place(lower) - bones.Place(upper), second = bones.Place(end) - bones.Place(lower), way = aim - _world[upper].Translation;
        float a = first.Length(), b = second.Length(), far = Math.Clamp(way.Length(), 0.05f, a + b - 1e-4f), along = (a * a - b * b + far * far) / (2 * far);
        way = Vector3.Normalize(way);
        var joint = way * along + Across(bend, way) * MathF.Sqrt(MathF.Max(0, a * a - along * along));
        var parent = TurnOf(bones.Parent(upper));
        _turns[upper] = Between(first, Back(joint, parent));
        _turns[lower] = Between(second, Back(way * far - joint, parent * _turns[upper]));
        Walk();
    }

    /// <summary>Where the right fist is and where its weapon points.</summary>
    public (Vector3 Fist, Vector3 Along) Weapon => (_world[Bone(-1, "Weapon")].Translation, Vector3.TransformNormal(Grip.Of(bones, -1).Thumb, _world[Bone(-1, "Hand")]));

    void KeepClear()
    {
        var (fist, from) = Weapon;
        var along = from;
        for (var round = 0; round < 6; round++)
            foreach (var length in (ReadOnlySpan<float>)[reach.X, reach.Y])
            {
                foreach (var (bone, middle, radius) in Balls)
                {
                    var ball = Vector3.Transform(middle, _world[bones[bone]]) - fist;
                    var nearest = Math.Clamp(Vector3.Dot(ball, along) / length, 0, 1) * length;
                    var away = along * nearest - ball;
                    if (MathF.Abs(nearest) > 0.06f && away.Length() < radius) along = Vector3.Normalize(along + Vector3.Normalize(away) * (radius - away.Length()) / nearest * 0.6f);
                }
                if (fist.Y + along.Y * length is < 0 and var under) along = Vector3.Normalize(along - new Vector3(0, under / length, 0));
            }
        TurnHand(Between(from, along));
    }

    void ShowWeapon()
    {
        Vector3 along = Weapon.Along, knuckles = Vector3.TransformNormal(Grip.Of(bones, -1).Along, _world[Bone(-1, "Hand")]), aside = Vector3.Cross(Vector3.UnitZ, along);
        TurnHand(Quaternion.CreateFromAxisAngle(along, MathF.Atan2(Vector3.Dot(Vector3.Cross(knuckles, aside), along), Vector3.Dot(knuckles, aside))));
    }

    void TurnHand(Quaternion by)
    {
        var hand = Bone(-1, "Hand");
        _turns[hand] = Quaternion.Inverse(TurnOf(bones.Parent(hand))) * by * TurnOf(hand);
        Walk();
    }

    void Grasp(float share, float at)
    {
        int arm = Bone(1, "Arm"), foreArm = Bone(1, "ForeArm");
        var free = _turns[arm];
        var freeFore = _turns[foreArm];
        var (fist, along) = Weapon;
        var aim = fist + along * at;
        Reach(arm, foreArm, Bone(1, "Hand"), aim - Vector3.Normalize(aim - _world[arm].Translation) * 0.035f, Vector3.TransformNormal(new(1, -0.8f, 0.3f), _world[bones["Skl_Chest"]]));
        (_turns[arm], _turns[foreArm]) = (Quaternion.Slerp(free, _turns[arm], share), Quaternion.Slerp(freeFore, _turns[foreArm], share));
        Walk();
    }

    /// <summary>Turns one bone after the pose was taken.</summary>
    public void Set(int bone, Quaternion turn) => _turns[bone] = turn;

    void Walk()
    {
        for (var i = 0; i < bones.Count; i++)
        {
            var parent = bones.Parent(i);
            var place = i == _waist ? Hips : parent < 0 ? bones.Place(i) : bones.Place(i) - bones.Place(parent);
            _world[i] = Matrix4x4.CreateFromQuaternion(_turns[i]) * Matrix4x4.CreateTranslation(place);
            if (parent >= 0) _world[i] *= _world[parent];
        }
    }
}
