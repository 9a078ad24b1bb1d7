namespace Velto.Content;

/// <summary>How a pose is reached: softly, ever faster like a blow, or ever slower like a landing.</summary>
enum Pace { Soft, Faster, Slower }

readonly record struct Key(float Time, Pose Pose, Pace Pace = Pace.Soft);

/// <summary>One motion: poses in time, with marks such as "hit". It loops when its name says so.</summary>
sealed record Script(string Name, Key[] Keys, params (float Time, string Text)[] Marks)
{
    public bool Loops => Name.EndsWith("_loop", StringComparison.Ordinal);
    public float Length => Keys[^1].Time;

    public Pose At(float time)
    {
        var i = 0;
        while (i < Keys.Length - 2 && time > Keys[i + 1].Time) i++;
        var t = Math.Clamp((time - Keys[i].Time) / (Keys[i + 1].Time - Keys[i].Time), 0, 1);
        t = Keys[i + 1].Pace switch { Pace.Faster => t * t, Pace.Slower => 1 - (1 - t) * (1 - t), _ => t * t * (3 - 2 * t) };
        return Pose.Between(Keys[i].Pose, Keys[i + 1].Pose, t);
    }

    /// <summary>Stands in the pose and breathes.</summary>
    public static Script Breathing(string name, Pose pose, float seconds = 3, float depth = 1) => new(name,
    [
        new(0, pose), new(seconds / 2, pose with
        {
            Chest = pose.Chest + new Vector3(-1.6f, 0, 0) * depth, Spine = pose.Spine + new Vector3(1, 0.6f, 0) * depth, Head = pose.Head + new Vector3(1.4f, -1, 0) * depth,
            Left = pose.Left with { Arm = pose.Left.Arm + new Vector3(0.025f, 0.01f, 0.02f) * depth }, Right = pose.Right with { Arm = pose.Right.Arm + new Vector3(-0.025f, 0.01f, 0.02f) * depth },
        }), new(seconds, pose),
    ]);
}
