namespace Velto.Content;

using static Numbers;

/// <summary>Beasts as bundles: the model of each attribute, and one set of motions for each kind of skeleton.</summary>
static class BeastFile
{
    const int RATE = 30;

    public static readonly IReadOnlyDictionary<string, Func<Hide, Beast>> Kinds = new Dictionary<string, Func<Hide, Beast>>
    {
        ["enem001"] = static hide => new Imp(hide), ["enem002"] = static hide => new Fetch(hide), ["enem003"] = static hide => new Stander(hide),
        ["boss001"] = static hide => new Stander(hide), ["boss002"] = static hide => new Fetch(hide), ["boss003"] = static hide => new Imp(hide),
    };

    /// <summary>The model of "chara_enem001_002_M03", its third attribute, and its pictures.</summary>
    public static IEnumerable<ContentItem> Items(string id)
    {
        if (id.Split('_') is not [_, var kind, _, _]) yield break;
        var make = Kinds.GetValueOrDefault(kind) ?? Kinds[kind[..4] + "001"];
        var hide = Hide.Of[(id[^1] - '1' + Hide.Of.Length) % Hide.Of.Length];
        yield return new($"chara/{id}", ["Geometry", "Beasts"], () => Model(id, make(hide)));
        var negative = new Negative(() => Portrait.Thing($"chara/{id}", Turn.Degrees(0, 155, 0), Kinds.ContainsKey(kind) ? ($"mot_{kind}_clips", $"mot_{kind}_idle_loop") : null));
        foreach (var (ending, size) in ((string, int)[])[("thumb_bust", 256), ("thumb_face", 256), ("body_half", 768)])
            yield return new($"chara/{id}_{ending}", ["Geometry", "Beasts", "Portraits"], () => negative.Print($"{id}_{ending}", size)) { IsPicture = true };
    }

    static byte[] Model(string id, Beast beast)
    {
        var root = new TreePlan(id) { Components = { (nameof(Animator), []) } };
        var bones = beast.Bones.Nodes();
        root.Add(bones[0]);
        var body = root.Add(new("Body") { Mesh = beast.Mesh.Build(id), Materials = { new($"{id}_body", "Velto/Chara/Toon") } });
        for (var i = 0; i < bones.Length; i++) body.Bones.Add((bones[i], Matrix4x4.CreateTranslation(-beast.Bones.Place(i))));
        return new BundleWriter().Template(id, TemplateFile.Write(root)).ToArray();
    }

    public static byte[] Motions(string set, Beast beast)
    {
        Beast.Pose rest = [], idle = beast.Idle, attack = beast.Attack, hurt = beast.Hurt, dead = beast.Dead, run = beast.Run;
        var (windUp, breath) = (Mixed(idle, attack, -0.35f), beast.Breath);
        var bundle = new BundleWriter();
        Add("idle_loop", [(0, Breathing(1)), (breath / 2, Breathing(-1)), (breath, Breathing(1))]);
        Strike("attack1", 1, 1);
        Strike("attack2", 1.5f, 1.15f);
        Strike("attack3", 2, 1.3f);
        Strike("skill", 1.6f, 1.1f);
        Strike("spAttack1", 2.2f, 1.35f);
        Strike("spAttack2", 2.2f, 1.2f);
        Strike("spAttack3", 2.6f, 1.4f);
        Add("appear", [(0, Mixed(idle, hurt, 0.8f)), (0.5f, windUp), (0.7f, Mixed(idle, attack, 0.7f)), (1.4f, idle)], (1.3f, "done"));
        Add("damage", [(0, idle), (0.05f, hurt), (0.14f, hurt), (0.45f, idle)]);
        Add("break_loop", [(0, Mixed(hurt, dead, 0.5f)), (0.6f, Mixed(hurt, dead, 0.62f)), (1.2f, Mixed(hurt, dead, 0.5f))]);
        Add("guard_loop", [(0, Mixed(idle, hurt, 0.45f)), (0.8f, Mixed(idle, hurt, 0.52f)), (1.6f, Mixed(idle, hurt, 0.45f))]);
        Add("dead", [(0, hurt), (0.15f, hurt), (0.55f, dead), (1.0f, dead)]);
        Add("run_loop", [(0, run), (0.18f, rest), (0.36f, Mirrored(run)), (0.54f, rest), (0.72f, run)]);
        return bundle.ToArray();

        void Strike(string name, float length, float force)
        {
            var hit = length * 0.45f;
            Add(name, [(0, idle), (hit - 0.12f, Mixed(idle, attack, -0.35f * force)), (hit - 0.06f, Mixed(idle, attack, -0.38f * force)), (hit, Mixed(idle, attack, force)), (hit + 0.14f, Mixed(idle, attack, force * 0.94f)), (length, idle)],
                (hit, "hit"), (length * 0.95f, "done"));
        }

        Beast.Pose Breathing(int side)
        {
            var pose = new Beast.Pose();
            foreach (var (bone, (turn, move)) in idle) pose[bone] = (turn + new Vector3(2.2f, 1, 1) * side, move);
            foreach (var bone in (string[])["Chest", "Skl_Head", "Tail1", "Tail2"])
                if (!pose.ContainsKey(bone)) pose[bone] = (new Vector3(2, bone[0] == 'T' ? 5 : 0, 0) * side, default);
            return pose;
        }

        void Add(string name, (float Time, Beast.Pose Pose)[] keys, params (float, string)[] marks)
        {
            var loops = name.EndsWith("_loop", StringComparison.Ordinal);
            var frames = (int)MathF.Round(keys[^1].Time * RATE) + (loops ? 0 : 1);
            var tracks = Enumerable.Range(0, beast.Bones.Count).Select(i =>
            {
                var (bone, parent) = (beast.Bones.Name(i), beast.Bones.Parent(i));
                var (turns, places) = (new Quaternion[frames], new Vector3[frames]);
                for (var frame = 0; frame < frames; frame++)
                {
                    var (turn, move) = At(keys, (float)frame / RATE, bone);
                    turns[frame] = Turned(turn.X, turn.Y, turn.Z);
                    places[frame] = beast.Bones.Place(i) - (parent < 0 ? default : beast.Bones.Place(parent)) + move;
                }
                return new MotionTrack(bone, turns, places.Distinct().Count() > 1 ? places : [places[0]]);
            }).ToArray();
            bundle.Motion($"{set}_{name}", MotionFile.Write(keys[^1].Time, RATE, loops, marks, tracks));
        }
    }

    static (Vector3 Turn, Vector3 Move) At((float Time, Beast.Pose Pose)[] keys, float time, string bone)
    {
        var i = 0;
        while (i < keys.Length - 2 && time > keys[i + 1].Time) i++;
        var t = Smooth(keys[i].Time, keys[i + 1].Time, time);
        var (a, b) = (keys[i].Pose.GetValueOrDefault(bone), keys[i + 1].Pose.GetValueOrDefault(bone));
        return (Mix(a.Turn, b.Turn, t), Mix(a.Move, b.Move, t));
    }

    // Below 0 it goes the other way: winding up for the blow.
    static Beast.Pose Mixed(Beast.Pose a, Beast.Pose b, float t)
    {
        var pose = new Beast.Pose();
        foreach (var bone in a.Keys.Union(b.Keys))
        {
            var (from, to) = (a.GetValueOrDefault(bone), b.GetValueOrDefault(bone));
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
