namespace Velto.Content;

/// <summary>All motions of people by the names that the game asks for.</summary>
static class MotionFiles
{
    static readonly string[] From = ["Geometry", "People/Motions", "People/PeopleBones", "People/Grip"];

    // All of them have the same bones and are scaled as a whole; giants ask for those of humans.
    static readonly string[] Skeletons = ["human", "irvanthe", "zoo"];

    public static IEnumerable<ContentItem> All()
    {
        foreach (var skeleton in Skeletons)
        {
            foreach (var kind in WeaponMotions.Kinds) yield return new($"mot_{skeleton}_{kind}_clips", From, () => MotionBaker.Bundle($"mot_{skeleton}_{kind}_", WeaponMotions.Of(kind)));
            foreach (var script in CommonMotions.All) yield return new($"mot_{skeleton}_common_{script.Name}", From, () => MotionBaker.Bundle($"mot_{skeleton}_common_", script));
        }
        foreach (var script in SpecialMotions.All) yield return new(script.Name, From, () => MotionBaker.Bundle("", script));
    }
}
