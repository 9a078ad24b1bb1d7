namespace Velto.Content;

/// <summary>Everything that can be made, by path.</summary>
public static class Catalogue
{
    public static IReadOnlyDictionary<string, ContentItem> All { get; } = List().ToDictionary(static item => item.Path);

    static byte[] Motions(string set, IEnumerable<Script> scripts)
    {
        var bundle = new BundleWriter();
        foreach (var script in scripts) bundle.Motion($"{set}_{script.Name}", MotionBaker.Bake(script));
        return bundle.ToArray();
    }

    static IEnumerable<ContentItem> List()
    {
        foreach (var (id, person) in Troupe.All)
            yield return new($"chara/{id}", ["Geometry", "Pictures", "People"], () => PersonFile.Make(id, person, 0.6f));
        foreach (var kind in WeaponMotions.Kinds)
            yield return new($"mot_human_{kind}_clips", ["Geometry", "People/Motions"], () => Motions($"mot_human_{kind}", WeaponMotions.Of(kind)));
    }
}
