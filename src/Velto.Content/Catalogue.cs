namespace Velto.Content;

/// <summary>Everything that can be made, by path.</summary>
public static class Catalogue
{
    static readonly string[] Grades = ["r", "sr", "ssr"];

    // Motions turn bones; only the hips' height depends on how tall people are, and their models are scaled as a whole.
    static readonly (string Name, float Size)[] Skeletons = [("human", 1), ("irvanthe", 1), ("zoo", 1)];

    public static IReadOnlyDictionary<string, ContentItem> All { get; } = List().ToDictionary(static item => item.Path);

    /// <summary>The soft disc under people.</summary>
    static byte[] Shadow()
    {
        var disc = new Solid();
        disc.Points.AddRange([new(-0.42f, 0.02f, -0.34f), new(-0.42f, 0.02f, 0.34f), new(0.42f, 0.02f, 0.34f), new(0.42f, 0.02f, -0.34f)]);
        disc.Square(0, 1, 2, 3);
        var mesh = new PaintedMesh().Add(disc, Paint.Flat(new Vector3(0.20f, 0.22f, 0.38f)) with { Uv = static p => new(p.X / 0.84f + 0.5f, p.Z / 0.68f + 0.5f) });
        var material = new MaterialPlan("character_shadow", "Velto/Common/Transparent") { Queue = 2996, Textures = new() { ["_MainTex"] = "blob" } };
        return new BundleWriter().Texture("blob", Scenery.Blob(), inner: true)
            .Template("CharacterShadow", TemplateFile.Write(new("CharacterShadow") { Mesh = mesh.Build("CharacterShadow"), Materials = { material } })).ToArray();
    }

    static byte[] Motions(string set, IEnumerable<Script> scripts, float size)
    {
        var bundle = new BundleWriter();
        foreach (var script in scripts) bundle.Motion($"{set}_{script.Name}", MotionBaker.Bake(script, size));
        return bundle.ToArray();
    }

    static IEnumerable<ContentItem> List()
    {
        foreach (var (id, person) in Troupe.All)
            yield return new($"chara/{id}", ["Geometry", "Pictures", "People"], () => PersonFile.Make(id, person, 0.6f));
        foreach (var (kind, make) in BeastFile.Kinds)
        {
            for (var attribute = 0; attribute < Hide.Of.Length; attribute++)
            {
                var (id, hide) = ($"chara_{kind}_001_M0{attribute + 1}", Hide.Of[attribute]);
                yield return new($"chara/{id}", ["Geometry", "Beasts"], () => BeastFile.Model(id, make(hide)));
            }
            yield return new($"mot_{kind}_clips", ["Geometry", "Beasts"], () => BeastFile.Motions($"mot_{kind}", make(Hide.Of[0])));
        }
        foreach (var (id, make) in EffectList.All()) yield return new($"ef/{id}", ["Effects"], () => make().Bundle(id));
        yield return new("Effects/shapes", ["Effects"], static () => new BundleWriter().Texture("shapes", EffectSheet.Make()).ToArray());
        yield return new("CharacterShadow", ["Geometry", "Stages"], Shadow);
        foreach (var (number, make) in Places.All)
        {
            var id = $"stage_battle_{number:000}_M00";
            yield return new(id, ["Geometry", "Stages"], () => make().Bundle(id));
        }
        for (var attribute = 0; attribute < Metals.Of.Length; attribute++)
            foreach (var kind in Armoury.Kinds.Keys)
                for (var grade = 0; grade < Grades.Length; grade++)
                {
                    var (id, g, a) = ($"prop_{kind}_{attribute + 1}0{grade + 1}_{Grades[grade]}", grade, attribute);
                    yield return new($"{kind}/{id}", ["Geometry", "Weapons"], () => WeaponFile.Make(id, kind, g, a));
                }
        foreach (var (skeleton, size) in Skeletons)
        {
            foreach (var kind in WeaponMotions.Kinds)
                yield return new($"mot_{skeleton}_{kind}_clips", ["Geometry", "People/Motions"], () => Motions($"mot_{skeleton}_{kind}", WeaponMotions.Of(kind), size));
            foreach (var script in CommonMotions.All)
            {
                var name = $"mot_{skeleton}_common_{script.Name}";
                yield return new(name, ["Geometry", "People/Motions"], () => new BundleWriter().Motion(name, MotionBaker.Bake(script, size)).ToArray());
            }
        }
    }
}
