namespace Velto.Content;

/// <summary>How weapons stand when they are shown by themselves: out of the fist that they were made for, and aslant.</summary>
static class PropPoses
{
    /// <summary>What makes each kind fill the same frame.</summary>
    public static readonly Dictionary<string, float> Sizes = new() { ["sword"] = 1.3f, ["axe"] = 1.15f, ["lance"] = 1.5f, ["bow"] = 1.1f, ["sling"] = 0.66f, ["glove"] = 1.4f, ["wand"] = 0.95f };

    public static IEnumerable<ContentItem> All() => Armoury.Kinds.Keys.Where(static kind => PropFactory.ConvertPropCategory(kind) == kind).Select(static kind =>
    {
        var path = PropFactory.CreatePoseClipAssetBundleName($"prop_{kind}")[..^".dat".Length];
        return new ContentItem(path, ["Geometry", "Weapons", "People/PeopleBones"], () => new BundleWriter().Motion(Path.GetFileName(path), MotionFile.Write(1, 1, true, [], Pose(kind))).ToArray());
    });

    // The game's layout tables reckon with these slants, and with the grip near the origin.
    static MotionTrack[] Pose(string kind) => kind switch
    {
        "glove" => [Track(kind, -1, 14, new(0.065f, -0.02f, 0.03f)), Track(kind, 1, -14, new(-0.065f, 0.01f, -0.03f))],
        "sling" => [Track(kind, -1, 45, new(-0.07f, 0.13f, 0))],
        "bow" => [Track(kind, -1, -37, new(0.1f, -0.12f, 0))],
        _ => [Track(kind, -1, -45, default)],
    };

    static MotionTrack Track(string kind, int side, float slant, Vector3 at)
    {
        var held = WeaponFile.Held(kind, side);
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Numbers.Radians(slant)) * Quaternion.Inverse(Numbers.TurnOf(held));
        return new(WeaponFile.Bone(kind, side), [turn], [at - Vector3.Transform(held.Translation, turn)]);
    }
}
