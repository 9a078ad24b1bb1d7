/*
 * Lays out one skeleton in the rest pose. Places are measured from the ground between the feet and
 * not from the parent, and each bone is added after its parent.
 */
namespace Velto.Content;

/// <summary>The bones that all people share, so that every motion fits everybody.</summary>
static class PeopleBones
{
    /// <summary>
    /// Bulk moves only the arms and legs sideways. Heights and depths stay the same for everybody.
    /// </summary>
    public static Skeleton Of(float bulk)
    {
        var bones = new Skeleton();
        Add("Root", "", 0, 0, 0);
        Add("Waist", "Root", 0, 0.735f, 0);
        Add("Spine", "Waist", 0, 0.84f, 0);
        Add("Chest", "Spine", 0, 0.95f, -0.005f);
        Add("Neck", "Chest", 0, 1.105f, -0.012f);
        Add("Head", "Neck", 0, 1.16f, -0.008f);
        // The sign s puts the left side at positive X.
        foreach (var (s, n) in ((float, string)[])[(1, "L"), (-1, "R")])
        {
            // The arm's further bones add fixed distances to this, so a broad person gets wider
            // shoulders but no longer arms: bulk 1.2 moves the arm to 0.115 and the forearm to
            // 0.218, still 0.103 apart.
            var shoulder = 0.096f * bulk;
            Add($"{n}_Shoulder", "Chest", s * 0.03f, 1.08f, -0.01f);
            Add($"{n}_Arm", $"{n}_Shoulder", s * shoulder, 1.07f, -0.010f);
            Add($"{n}_ForeArm", $"{n}_Arm", s * (shoulder + 0.103f), 0.947f, -0.014f);
            Add($"{n}_Hand", $"{n}_ForeArm", s * (shoulder + 0.199f), 0.832f, -0.002f);
            Add($"{n}_Weapon", $"{n}_Hand", s * (shoulder + 0.214f), 0.789f, 0.001f);
            Add($"{n}_UpLeg", "Waist", s * 0.053f * bulk, 0.70f, 0);
            Add($"{n}_Leg", $"{n}_UpLeg", s * 0.058f * bulk, 0.395f, 0.010f);
            Add($"{n}_Foot", $"{n}_Leg", s * 0.061f * bulk, 0.075f, -0.012f);
            Add($"Hair{n}1", "Head", s * 0.15f, 1.30f, -0.06f);
            Add($"Hair{n}2", $"Hair{n}1", s * 0.22f, 1.08f, -0.08f);
        }
        Add("Cape1", "Chest", 0, 1.06f, -0.075f);
        Add("Cape2", "Cape1", 0, 0.80f, -0.115f);
        Add("Cape3", "Cape2", 0, 0.52f, -0.15f);
        Add("Tail1", "Waist", 0, 0.78f, -0.085f);
        Add("Tail2", "Tail1", 0, 0.755f, -0.24f);
        Add("Tail3", "Tail2", 0.02f, 0.88f, -0.345f);
        Add("Hair1", "Head", 0, 1.20f, -0.13f);
        Add("Hair2", "Hair1", 0, 1.00f, -0.16f);
        Add("Hair3", "Hair2", 0, 0.80f, -0.17f);
        return bones;

        // Callers elsewhere must use the prefixed name, such as "Skl_Chest". An empty parent stays
        // empty, which marks the root.
        void Add(string name, string parent, float x, float y, float z) => bones.Add($"Skl_{name}", parent == "" ? "" : $"Skl_{parent}", new(x, y, z));
    }
}
