namespace Velto.Content;

using static Poses;

/// <summary>How people fight with each kind of weapon. All sets hold the same motions.</summary>
static class WeaponMotions
{
    public static readonly string[] Kinds = ["sword", "bow", "lance", "sling", "wand", "glove"];

    public static IEnumerable<Script> Of(string kind) => kind switch
    {
        _ => Sword(),
    };

    static IEnumerable<Script> Sword() =>
    [
        Script.Breathing("idle_loop", Guard, 2.2f),
        new("attack1", [new(0, Guard), new(0.26f, Ready), new(0.34f, Ready), new(0.44f, Strike, Pace.Faster), new(0.66f, Strike), new(1, Guard)], (0.42f, "hit"), (0.95f, "done")),
        new("attack2", [new(0, Guard), new(0.34f, LowLeft), new(0.48f, LowLeft), new(0.62f, UpRight, Pace.Faster), new(0.95f, UpRight), new(1.5f, Guard)], (0.60f, "hit"), (1.42f, "done")),
        new("attack3", [new(0, Guard), new(0.24f, Crouch), new(0.62f, Leap, Pace.Slower), new(0.74f, Leap), new(0.90f, Smash, Pace.Faster), new(1.35f, Smash), new(2, Guard)], (0.90f, "hit"), (1.9f, "done")),
        new("skill", [new(0, Guard), new(0.40f, Cast, Pace.Slower), new(0.85f, Cast), new(1.02f, Point, Pace.Faster), new(1.3f, Point), new(1.6f, Guard)], (1.0f, "hit"), (1.52f, "done")),
        .. Victory(Guard),
    ];

    static IEnumerable<Script> Victory(Pose from) =>
    [
        new("win_ready", [new(0, from), new(0.22f, Crouch), new(0.48f, Jump, Pace.Slower), new(0.70f, Crouch, Pace.Faster), new(1.0f, Cheer)]),
        Script.Breathing("win_loop", Cheer, 1.6f, 1.6f),
        new("win_end", [new(0, Cheer), new(0.5f, Idle)]),
    ];
}
