namespace Velto.Content;

using static Numbers;

/// <summary>A pose that is reached at some time; with "hit" a blow lands there.</summary>
readonly record struct Key(float Time, Pose Pose, Pace Pace = Pace.Soft, bool Hit = false);

/// <summary>One motion: a pose for each time, with marks such as "hit". It loops when its name says so.</summary>
sealed record Script(string Name, float Length, Func<float, Pose> At)
{
    public bool Loops => Name.EndsWith("_loop", StringComparison.Ordinal);
    public (float Time, string Text)[] Marks { get; init; } = [];

    /// <summary>How far the weapon reaches behind the fist and before it; when nobody knows which is held, the longest counts.</summary>
    public Vector2 Reach { get; init; } = new(-0.6f, 0.95f);

    /// <summary>From pose to pose. The waist leads and the head follows, so nothing arrives all at once.</summary>
    public static Script Of(string name, params Key[] keys)
    {
        var length = keys[^1].Time;
        (float, string)[] hits = [.. keys.Where(static key => key.Hit).Select(static key => (key.Time, "hit"))];
        return new(name, length, time =>
        {
            var late = Math.Clamp(MathF.Min(time, length - time) * 0.3f, 0, 0.035f);
            return Keyed(time) with { Waist = Keyed(time + late).Waist, Head = Keyed(time - late * 0.5f).Head };
        }) { Marks = hits.Length == 0 ? [] : [.. hits, (length * 0.95f, "done")] };

        Pose Keyed(float time)
        {
            var i = 0;
            while (i < keys.Length - 2 && time > keys[i + 1].Time) i++;
            return Pose.Between(keys[i].Pose, keys[i + 1].Pose, keys[i + 1].Pace.At((time - keys[i].Time) / (keys[i + 1].Time - keys[i].Time)));
        }
    }

    /// <summary>Stands in the pose, breathes, and shifts the weight from foot to foot.</summary>
    public static Script Breathing(string name, Pose pose, float seconds = 3, float depth = 1) => new(name, seconds, time =>
    {
        float angle = time / seconds * Whole, breath = (0.5f - 0.5f * Cos(angle)) * depth, sway = Sin(angle) * depth;
        return pose with
        {
            Hips = pose.Hips + new Vector3(0.006f * sway, -0.008f * breath, 0), Chest = pose.Chest + new Vector3(2.4f * breath, sway, 0.8f * sway), Head = pose.Head + new Vector3(-1.6f * breath - sway, -sway, -0.6f * sway),
            Left = pose.Left with { Arm = pose.Left.Arm + new Vector3(0.03f, 0, 0.02f) * breath }, Right = pose.Right with { Arm = pose.Right.Arm + new Vector3(-0.03f, 0, 0.02f) * breath },
            Wind = pose.Wind + new Vector3(4 * sway, 0, -5 * breath),
        };
    });

    /// <summary>Two steps on the spot: a foot on the ground goes back at an even speed, as the ground would.</summary>
    /// <param name="down">The share of its time that a foot is on the ground: more than half walks, less runs.</param>
    /// <param name="swing">How far the arms swing.</param>
    public static Script Gait(string name, Pose upper, float seconds, float stride, float down, float lift, float swing) => new(name, seconds, time =>
    {
        float phase = time / seconds, ahead = Cos(phase * Whole), carried = Cos((phase - down / 2) * Whole * 2), aside = Sin(phase * Whole), bounce = down < 0.5f ? -0.035f * carried - 0.03f : 0.012f * carried - 0.02f;
        return upper with
        {
            Hips = upper.Hips + new Vector3(0.012f * aside, bounce, 0), Waist = upper.Waist + new Vector3(0, -9 * ahead, 2 * aside), Chest = upper.Chest + new Vector3(1.5f * carried, (9 + 14 * swing) * ahead, -3 * aside),
            Head = upper.Head + new Vector3(-carried, -12 * swing * ahead, aside), Left = Side(upper.Left, 1, phase, ahead * swing), Right = Side(upper.Right, -1, (phase + 0.5f) % 1, -ahead * swing * 0.5f),
        };

        Limbs Side(Limbs limbs, int side, float at, float back)
        {
            float flown = MathF.Max(0, at - down) / (1 - down), z = at < down ? 0.45f - at / down : Mix(-0.55f, 0.45f, Smooth(0, 1, flown)), arc = Sin(MathF.Pow(flown, 0.7f) * 3.14f);
            var heel = at < down ? 38 * Smooth(0.55f, 1, at / down) - 14 * Smooth(0.25f, 0, at / down) : Mix(38 + lift * 160 * arc, -14, Smooth(0.3f, 1, flown));
            var turn = Turned(back * 50, 0, 0);
            return limbs with { Foot = new(side * 0.06f, lift * arc, z * stride), Heel = heel, FootTurn = side * 6, Arm = Vector3.Transform(limbs.Arm, turn), ForeArm = Vector3.Transform(limbs.ForeArm, turn) };
        }
    });
}
