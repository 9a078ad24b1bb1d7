namespace Velto.Content;

using static Numbers;
using Keys = (float Time, Beast.Pose Pose, Pace Pace)[];

/// <summary>The motions of one kind of beast, made of its poses. What hangs loose on it follows late.</summary>
static class BeastMotions
{
    const int RATE = 30;
    const string GREAT_BOSS = "mot_boss001";

    public static byte[] Bundle(string set, Beast beast)
    {
        Beast.Pose idle = beast.Idle, wound = beast.WindUp, blow = beast.Attack, high = beast.Rear, slam = beast.Slam, hurt = beast.Hurt, dead = beast.Dead, run = beast.Run;
        var low = Mixed(idle, slam, 0.55f);
        var breath = beast.Breath;
        var bundle = new BundleWriter();
        Sway("idle_loop", idle, Mixed(idle, high, 0.09f), breath);
        Sway("guard_loop", low, Mixed(idle, slam, 0.62f), 1.6f);
        Sway("break_loop", Mixed(hurt, dead, 0.35f), Mixed(Mirrored(hurt), dead, 0.4f), 1.6f);
        Fight("attack1", 1, (0.45f, wound, blow));
        Fight("attack2", 1.5f, (0.42f, wound, blow), (0.86f, Mirrored(wound), Mirrored(blow)));
        Fight("attack3", 2, (0.9f, high, slam));
        Fight("skill", 1.6f, (0.72f, low, high));
        Fight("spAttack1", 2.8f, (0.6f, low, high), (1.9f, high, slam));
        Fight("spAttack2", 2.8f, (0.8f, wound, blow), (1.3f, Mirrored(wound), Mirrored(blow)), (2, high, slam));
        Fight("spAttack3", 3, (0.8f, high, slam), (1.4f, high, slam), (2.1f, low, high));
        // Its entrance is a scene of its own: it wakes, looks to both sides, gathers itself and roars.
        if (set == GREAT_BOSS) Add("appear",
        [
            (0, slam, default), (0.8f, slam, default), (1.4f, Mixed(idle, wound, 0.6f), default), (2, Mixed(idle, Mirrored(wound), 0.6f), default), (2.5f, low, default),
            (2.75f, high, Pace.Slower), (3.3f, Mixed(idle, high, 1.12f), default), (3.9f, high, default), (4.15f, slam, Pace.Faster), (4.8f, idle, default),
        ], (4.6f, "done"));
        else Add("appear", [(0, slam, default), (0.35f, slam, default), (0.6f, high, Pace.Slower), (1.05f, Mixed(idle, high, 1.08f), default), (1.3f, Mixed(idle, slam, 0.25f), default), (1.6f, idle, default)], (1.5f, "done"));
        Add("damage", [(0, idle, default), (0.07f, hurt, Pace.Slower), (0.18f, Mixed(idle, hurt, 0.85f), default), (0.38f, Mixed(idle, hurt, -0.15f), default), (0.5f, idle, default)]);
        Add("dead", [(0, hurt, default), (0.2f, Mixed(idle, hurt, 1.2f), Pace.Slower), (0.55f, dead, Pace.Faster), (0.68f, Mixed(hurt, dead, 0.88f), Pace.Slower), (0.8f, dead, Pace.Faster), (1.1f, dead, default)]);
        var step = breath * 0.1f;
        Add("run_loop", [(0, run, default), (step, Mixed(idle, slam, 0.15f), Pace.Faster), (step * 2, Mirrored(run), Pace.Slower), (step * 3, Mixed(idle, slam, 0.15f), Pace.Faster), (step * 4, run, Pace.Slower)]);
        return bundle.ToArray();

        void Sway(string name, Beast.Pose from, Beast.Pose to, float seconds) => Add(name, [(0, from, default), (seconds / 2, to, default), (seconds, from, default)]);

        // Each blow is wound up a little too far, falls quickly and goes a little too far again.
        void Fight(string name, float length, params (float Hit, Beast.Pose From, Beast.Pose To)[] blows) => Add(name,
        [
            (0, idle, default),
            .. blows.SelectMany(b => new[] { (b.Hit - 0.2f, b.From, Pace.Soft), (b.Hit - 0.1f, Mixed(idle, b.From, 1.1f), Pace.Soft), (b.Hit, b.To, Pace.Faster), (b.Hit + 0.1f, Mixed(idle, b.To, 1.08f), Pace.Slower) }),
            (Mix(blows[^1].Hit + 0.1f, length, 0.35f), blows[^1].To, default), (length - 0.06f, idle, default), (length, idle, default),
        ], [.. blows.Select(static b => (b.Hit, "hit")), (length * 0.95f, "done")]);

        void Add(string name, Keys keys, params (float, string)[] marks)
        {
            var loops = name.EndsWith("_loop", StringComparison.Ordinal);
            var length = MathF.Round(keys[^1].Time * RATE) / RATE;
            var frames = (int)MathF.Round(length * RATE) + (loops ? 0 : 1);
            var tracks = Enumerable.Range(0, beast.Bones.Count).Select(i =>
            {
                var bone = beast.Bones.Name(i);
                var parent = beast.Bones.Parent(i);
                var turns = new Quaternion[frames];
                var places = new Vector3[frames];
                var late = bone switch { "Tail2" => 0.12f, "Tail1" or "WingL" or "WingR" => 0.06f, "Skl_Head" or "HandL" or "HandR" => 0.03f, _ => 0 };
                for (var frame = 0; frame < frames; frame++)
                {
                    var time = (float)frame / RATE;
                    var (turn, move) = At(keys, loops ? (time - late + length) % length : time - late, bone);
                    var flutter = name is "dead" or "break_loop" ? 0 : Sin(time / length * Whole * MathF.Round(length * 2) - late * 12);
                    turn.Y += flutter * bone switch { "Tail1" or "Tail2" or "WingL" => 11, "WingR" => -11, _ => 0 };
                    turns[frame] = Turned(turn.X, turn.Y, turn.Z);
                    places[frame] = beast.Bones.Place(i) - (parent < 0 ? default : beast.Bones.Place(parent)) + move;
                }
                return new MotionTrack(bone, turns, places.Distinct().Count() > 1 ? places : [places[0]]);
            }).ToArray();
            bundle.Motion($"{set}_{name}", MotionFile.Write(length, RATE, loops, marks, tracks));
        }
    }

    static (Vector3 Turn, Vector3 Move) At(Keys keys, float time, string bone)
    {
        var i = 0;
        while (i < keys.Length - 2 && time > keys[i + 1].Time) i++;
        var t = keys[i + 1].Pace.At((time - keys[i].Time) / (keys[i + 1].Time - keys[i].Time));
        var a = keys[i].Pose.GetValueOrDefault(bone);
        var b = keys[i + 1].Pose.GetValueOrDefault(bone);
        return (Mix(a.Turn, b.Turn, t), Mix(a.Move, b.Move, t));
    }

    // Below 0 and above 1 it goes on in the same way.
    static Beast.Pose Mixed(Beast.Pose a, Beast.Pose b, float t)
    {
        var pose = new Beast.Pose();
        foreach (var bone in a.Keys.Union(b.Keys))
        {
            var from = a.GetValueOrDefault(bone);
            var to = b.GetValueOrDefault(bone);
            pose[bone] = (Mix(from.Turn, to.Turn, t), Mix(from.Move, to.Move, t));
        }
        return pose;
    }

    static Beast.Pose Mirrored(Beast.Pose pose)
    {
        var mirrored = new Beast.Pose();
        foreach (var (bone, (turn, move)) in pose)
        {
            var other = bone[^1] switch { 'L' => bone[..^1] + "R", 'R' => bone[..^1] + "L", _ => bone };
            mirrored[other] = (turn * new Vector3(1, -1, -1), move * new Vector3(-1, 1, 1));
        }
        return mirrored;
    }
}
