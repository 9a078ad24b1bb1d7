namespace Velto.Content;

/// <summary>Plays a script on the bones all people share and writes down how each of them turns.</summary>
static class MotionBaker
{
    const int RATE = 30, SWINGS = 4;                        // steps of hair and cape in each frame

    /// <summary>One bundle of motions, each named with the same beginning.</summary>
    public static byte[] Bundle(string beginning, params IEnumerable<Script> scripts)
    {
        var bundle = new BundleWriter();
        foreach (var script in scripts) bundle.Motion(beginning + script.Name, Bake(script));
        return bundle.ToArray();
    }

    static byte[] Bake(Script script)
    {
        var bones = PeopleBones.Of(1);
        var poser = new Poser(bones, script.Reach);
        Dangling[] dangling =
        [
            new(bones, ["Skl_Cape1", "Skl_Cape2", "Skl_Cape3"], 0.012f, clear: true), new(bones, ["Skl_Hair1", "Skl_Hair2", "Skl_Hair3"], 0.016f, clear: true),
            new(bones, ["Skl_HairL1", "Skl_HairL2"], 0.014f, clear: false), new(bones, ["Skl_HairR1", "Skl_HairR2"], 0.014f, clear: false),
            new(bones, ["Skl_Tail1", "Skl_Tail2", "Skl_Tail3"], 0.04f, clear: false),
        ];
        var frames = Math.Max(2, (int)MathF.Round(script.Length * RATE));
        var turns = Enumerable.Range(0, bones.Count).Select(_ => new Quaternion[script.Loops ? frames : frames + 1]).ToArray();
        var hips = new Vector3[turns[0].Length];

        // What swings needs a while to find its place; a loop must also meet its own beginning.
        var lead = script.Loops ? frames * (int)MathF.Ceiling(45f / frames) : 20;
        for (var frame = -lead; frame < hips.Length; frame++)
        {
            var time = script.Loops ? (frame % frames + frames) % frames : Math.Max(0, frame);
            var pose = script.At(script.Length * time / frames);
            poser.Take(pose);
            foreach (var part in dangling) part.Swing(poser, pose.Wind, SWINGS);
            if (frame < 0) continue;
            for (var i = 0; i < bones.Count; i++) turns[i][frame] = poser.Turns[i];
            hips[frame] = poser.Hips;
        }
        var tracks = new MotionTrack[bones.Count - 1];
        for (var i = 1; i < bones.Count; i++)
        {
            var still = turns[i].All(turn => MathF.Abs(Quaternion.Dot(turn, turns[i][0])) > 0.999999f);
            tracks[i - 1] = new(bones.Name(i), still ? turns[i][..1] : turns[i], bones.Name(i) == "Skl_Waist" ? hips : []);
        }
        return MotionFile.Write((float)frames / RATE, RATE, script.Loops, script.Marks, tracks);
    }
}
