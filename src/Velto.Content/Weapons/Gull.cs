/*
 * Makes a gull's skinned model and, separately, the looping hover that moves it. Both start from
 * the same Bones, so the names and resting places in the motion tracks agree with those in the
 * model. Model binds each painted solid to one bone by its number, then writes the bone tree and
 * the mesh into a bundle. Hovering samples sine curves into one track for each bone. Nothing is
 * kept between calls; the skeleton is made anew each time.
 */
namespace Velto.Content;

using static Numbers;

/// <summary>The companion that flies beside its owner in battle: a round gull with a satchel of good intentions. A plain grey one stands in for any that is missing.</summary>
static class Gull
{
    /// <summary>
    /// 48 frames at 30 a second last 1.6 seconds, so each of the two wingbeats takes 0.8.
    /// </summary>
    const int RATE = 30, FRAMES = 48, BEATS = 2;
    const string Idle = $"mot_{PropFactory.FALLBACK_BIO_SKELETONTYPE}_idle";
    /// <summary>
    /// Side is the sign of x, so L lies at positive x.
    /// </summary>
    static readonly (int Side, string Name)[] Wings = [(1, "L"), (-1, "R")];

    public static ContentItem Motion => new($"motion/{Idle}", ["Geometry", "Weapons"], static () => new BundleWriter().Motion(Idle, Hovering()).ToArray());

    /// <summary>
    /// Places are measured from the model's origin, not from the parent: the tip's x of 0.23
    /// already includes the wing's 0.09. Parents are added before their children, and the waist
    /// comes first because Model takes node 0 as the root.
    /// </summary>
    static Skeleton Bones()
    {
        var bones = new Skeleton();
        bones.Add("Skl_Waist", "", new(0, 0.19f, 0));
        bones.Add("Skl_Head", "Skl_Waist", new(0, 0.28f, 0.05f));
        bones.Add("Tail", "Skl_Waist", new(0, 0.16f, -0.10f));
        foreach (var (side, name) in Wings)
        {
            bones.Add($"Wing{name}", "Skl_Waist", new(side * 0.09f, 0.24f, 0));
            bones.Add($"Tip{name}", $"Wing{name}", new(side * 0.23f, 0.29f, 0));
        }
        return bones;
    }

    public static byte[] Model(string id, bool isPlain)
    {
        var bones = Bones();
        var mesh = new PaintedMesh(bones);
        Vector3 white = Paint.Of(isPlain ? 0xC9D0DCu : 0xFCFCFF), grey = Paint.Of(isPlain ? 0x8792A6u : 0xB4C6E4), dark = Paint.Of(0x39426A), orange = Paint.Of(0xF7A531), gold = Paint.Of(0xF2C562);
        int body = bones["Skl_Waist"], head = bones["Skl_Head"];
        // The grey begins where y passes 0.22 + 1.1 z: at 0.11 towards the tail (z -0.1) but at
        // 0.33 towards the chest (z 0.1). That colours the back and leaves the front white.
        mesh.Add(Solid.Ball(new(0, 0.18f, -0.01f), new(0.115f, 0.115f, 0.14f), 18, 12), new(white) { Second = grey, Mask = static (p, _) => 0.5f + (p.Y - 0.22f - p.Z * 1.1f) * 12 }, body)
            .Add(Solid.Ball(new(0, 0.34f, 0.06f), new(0.105f, 0.095f, 0.10f), 18, 12), new(white) { Finish = new(0.3f, 1) }, head)
            .Add(Solid.Swept([new(0, 0.325f, 0.14f), new(0, 0.325f, 0.20f), new(0, 0.305f, 0.245f)], [0.03f, 0.023f, 0.003f], [0.024f, 0.018f, 0.003f], Vector3.UnitY, 8, 6), new(orange), head);
        // Three tail feathers and three tufts on the head, fanned by i; the outer tufts end 0.015
        // lower than the middle one.
        for (var i = -1; i <= 1; i++)
        {
            Feather(new(i * 0.02f, 0.165f, -0.11f), new(i * 0.075f, 0.15f, -0.28f), 0.034f, Vector3.UnitY, bones["Tail"]);
            mesh.Add(Solid.Swept([new(0, 0.42f, 0.07f), new(i * 0.015f, 0.455f, 0.05f), new(i * 0.04f, 0.475f - MathF.Abs(i) * 0.015f, 0.01f)], [0.012f, 0.014f, 0.002f], null, null, 6, 5), new(white), head);
        }
        // Builds what comes in twos: eye, cheek, leg and wing. The glint's shift of -0.005 isn't
        // multiplied by side, so both eyes catch the light from the same direction.
        foreach (var (side, name) in Wings)
        {
            mesh.Add(Solid.Ball(new(side * 0.055f, 0.355f, 0.137f), new(0.018f, 0.025f, 0.013f), 10, 8), Paint.Flat(0x241E38), head)
                .Add(Solid.Ball(new(side * 0.055f - 0.005f, 0.365f, 0.148f), new(0.0065f), 6, 5), Paint.Flat(Vector3.One, 1), head)
                .Add(Solid.Ball(new(side * 0.078f, 0.322f, 0.118f), new(0.016f, 0.010f, 0.010f), 8, 5), Paint.Flat(0xFFB9B0), head)
                .Add(Solid.Swept([new(side * 0.045f, 0.09f, 0), new(side * 0.05f, 0.035f, 0.005f), new(side * 0.058f, 0.005f, 0.05f)], [0.008f, 0.009f, 0.028f], [0.008f, 0.008f, 0.004f], Vector3.UnitZ, 6, 6), new(orange), body)
                .Add(Solid.Swept([new(side * 0.08f, 0.225f, 0), new(side * 0.16f, 0.255f, 0), new(side * 0.25f, 0.28f, 0)], [0.045f, 0.052f, 0.035f], [0.024f, 0.02f, 0.014f], Vector3.UnitZ, 8, 6), new(grey), bones[$"Wing{name}"]);
            // Three feathers follow the wing bone and end in white; three follow the tip bone and
            // end in the default dark, so the outer part of the wing can bend by itself.
            for (var i = 0; i < 3; i++)
            {
                Feather(new(side * (0.12f + i * 0.045f), 0.235f + i * 0.012f, -0.005f), new(side * (0.15f + i * 0.062f), 0.135f + i * 0.014f, -0.04f), 0.03f, Vector3.UnitZ, bones[$"Wing{name}"], white);
                Feather(new(side * 0.225f, 0.285f - i * 0.012f, -i * 0.004f), new(side * (0.42f - i * 0.028f), 0.335f - i * 0.068f, -0.02f - i * 0.008f), 0.032f, Vector3.UnitZ, bones[$"Tip{name}"]);
            }
        }
        // The halo is bound to the head and nods with it, while the scarf and satchel follow the
        // body.
        if (!isPlain)
            mesh.Add(Hoop(new(0, 0.265f, 0.04f), 0.088f, 0.016f), new(0x2F7FC0), body).Add(Hoop(new(0, 0.52f, 0.05f), 0.062f, 0.007f), Paint.Flat(Paint.Of(0xFFE58A), 1), head)
                .Box(new(0, 0.185f, 0.135f), new(0.10f, 0.07f, 0.03f), new(0xA8683A), 0.008f, bone: body).Add(Solid.Ball(new(0, 0.19f, 0.153f), new(0.013f), 8, 6), Paint.Metal(gold), body);

        var root = new TreePlan(id);
        var nodes = bones.Nodes();
        root.Add(nodes[0]);
        var skin = root.Add(new("Body") { Mesh = mesh.Build(id), Materials = { new($"{id}_body", "Velto/Chara/Toon") } });
        // The solids were bound by bone number, so this list must keep the skeleton's order. The
        // bones rest unturned, so moving back by the resting place is the whole inverse.
        for (var i = 0; i < nodes.Length; i++) skin.Bones.Add((nodes[i], Matrix4x4.CreateTranslation(-bones.Place(i))));
        return new BundleWriter().Template(id, TemplateFile.Write(root)).ToArray();

        // The second colour is full over the outer 23 percent of the length and gone by about 49
        // percent. from and to must differ, as their distance is a divisor.
        void Feather(Vector3 from, Vector3 to, float width, Vector3 flat, int bone, Vector3? end = null) =>
            mesh.Add(Solid.Swept([from, to], [width * 0.6f, width, width * 0.9f, 0.003f], [0.008f, 0.009f, 0.007f, 0.002f], flat, 6, 8),
                new(grey) { Second = end ?? dark, Mask = (p, _) => 0.5f + (0.36f - Vector3.Distance(p, to) / Vector3.Distance(from, to)) * 4 }, bone);
    }

    /// <summary>
    /// Seventeen points at sixteenths of a turn: the last falls on the first and closes the ring,
    /// which lies level.
    /// </summary>
    static Solid Hoop(Vector3 at, float radius, float thick) =>
        Solid.Swept([.. Enumerable.Range(0, 17).Select(i => at + new Vector3(Cos(i * Whole / 16), 0, Sin(i * Whole / 16)) * radius)], [thick], null, Vector3.UnitY, 6, 24);

    // The tips trail behind the wings, and the body rises on each downstroke.
    static byte[] Hovering()
    {
        var rest = Bones().Place("Skl_Waist");
        // The head's pitch is the exact opposite of the waist's, so the gaze stays level while the
        // body rocks. Dividing by BEATS makes the slow sways run once in the whole clip, so they
        // also meet at the loop. Only the waist has places, given as rest plus offset; the others
        // only turn.
        List<MotionTrack> tracks =
        [
            new("Skl_Waist", Over(static beat => Turned(6 + 3 * Cos(beat), 0, 2 * Sin(beat / BEATS))), Over(beat => rest + new Vector3(0, -0.018f * Sin(beat - 0.6f), 0))),
            new("Skl_Head", Over(static beat => Turned(-6 - 3 * Cos(beat), 9 * Sin(beat / BEATS), 4 * Cos(beat / BEATS))), []), new("Tail", Over(static beat => Turned(10 * Sin(beat - 1.4f), 0, 0)), []),
        ];
        // Multiplying the turns about y and z by side makes the wings mirror each other. The tip's
        // lag of 1 radian is about 0.13 seconds.
        foreach (var (side, name) in Wings)
            tracks.AddRange(new($"Wing{name}", Over(beat => Turned(0, side * 8 * Cos(beat), side * 30 * Sin(beat))), []), new($"Tip{name}", Over(beat => Turned(0, 0, side * 24 * Sin(beat - 1))), []));
        // Without the cast, 48 / 30 would be 1 and cut the loop short.
        return MotionFile.Write((float)FRAMES / RATE, RATE, true, [], tracks);

        // The last frame stands at 47/48 of the cycle, not at its end, because the end equals
        // frame 0 and would be held twice in the loop.
        static T[] Over<T>(Func<float, T> at) => [.. Enumerable.Range(0, FRAMES).Select(frame => at(frame * BEATS * Whole / FRAMES))];
    }
}
