namespace Velto.Content;

/// <summary>Everything that can be made, by path.</summary>
public static class Catalogue
{
    // The game's own code asks for these.
    static readonly string[] FixedNames =
    [
        "prop_sword_301_sr_li", "prop_glove_302_sr_li", "prop_glove_302_ssr_li", "prop_axe_303_sr_li", "prop_axe_303_ssr_li", "prop_bow_304_sr_li", "prop_bow_304_ssr_li", "prop_wand_305_sr_li", "prop_wand_305_ssr_li",
        "prop_lance_306_sr_li", "prop_lance_306_ssr_li", "prop_sling_307_sr_li", "prop_sling_307_ssr_li",
        "prop_sword_fallback", "prop_axe_fallback", "prop_lance_fallback", "prop_bow_fallback", "prop_sling_fallback", "prop_wand_fallback", "prop_bio_fallback",
        "chara_human_999_L99_M99", "chara_giant_999_L99_M99", "chara_zoo_999_L99_M99", "chara_irvanthe_999_L99_M99", "chara_enem999_999_M99", "chara_boss999_999_M99", "quest_chara", "gacha_end_main", "gacha_special_ticket_main", "guild_top_bg",
    ];

    // Motions turn bones; only the hips' height depends on how tall people are, and their models are scaled as a whole.
    static readonly (string Name, float Size)[] Skeletons = [("human", 1), ("irvanthe", 1), ("zoo", 1)];

    public static IReadOnlyDictionary<string, ContentItem> All { get; } = List().ToDictionary(static item => item.Path);

    public static ContentItem? Find(string path) => All.GetValueOrDefault(path) ?? AlongWith(path).FirstOrDefault(item => item.Path == path);

    /// <summary>A file by its path, and what else belongs to the same person or thing: a picture's name is its owner's with something behind it.</summary>
    public static IEnumerable<ContentItem> AlongWith(string path)
    {
        var parts = path.Split('/')[^1].Split('_');
        for (var length = 2; length <= parts.Length; length++)
            if (Of(string.Join('_', parts[..length])).ToArray() is var items && items.Any(item => item.Path == path)) return items;
        return [];
    }

    /// <summary>What the game asks for when its data names a person, a beast or a thing: the model and its pictures.</summary>
    public static IEnumerable<ContentItem> Of(string assetId) => assetId.Split('_') switch
    {
        ["chara", var kind, ..] when kind.StartsWith("enem", StringComparison.Ordinal) || kind.StartsWith("boss", StringComparison.Ordinal) => BeastFile.Items(assetId),
        ["chara", ..] => PersonFile.Items(assetId),
        ["prop" or "item", ..] => WeaponFile.Items(assetId),
        ["spsg", ..] => SpecialSettings.Items(assetId),
        ["emblem", ..] => Postcard.Emblem(assetId),
        ["stamp", ..] => Lettering.Items(assetId),
        ["event", ..] => [.. Postcard.Items(assetId), .. Lettering.Items(assetId)],
        ["quest" or "city" or "banner" or "gacha" or "map" or "campaign" or "guild", ..] => Postcard.Items(assetId),
        _ => [],
    };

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
        foreach (var id in (IEnumerable<string>)[.. Troupe.All.Keys, .. FixedNames])
            foreach (var item in Of(id)) yield return item;
        foreach (var (kind, make) in BeastFile.Kinds)
        {
            for (var attribute = 1; attribute <= Hide.Of.Length; attribute++)
                foreach (var item in Of($"chara_{kind}_001_M0{attribute}")) yield return item;
            yield return new($"mot_{kind}_clips", ["Geometry", "Beasts"], () => BeastFile.Motions($"mot_{kind}", make(Hide.Of[0])));
        }
        foreach (var item in EffectList.Items()) yield return item;
        foreach (var (id, make) in Finishers.All().Concat(Wonders.All())) yield return new($"ef/{id}", ["Effects", "Specials"], () => make().Bundle(id));
        yield return new("CharacterShadow", ["Geometry", "Stages"], Shadow);
        foreach (var (id, make) in Places.All) yield return new(id, ["Geometry", "Stages"], () => make().Bundle(id));
        foreach (var item in (IEnumerable<ContentItem>)[.. Properties.All(), .. SoundEffects.All(), .. Voices.All(), .. Repertoire.All(), .. SkillSettings.All(), .. SpecialSettings.Packaged(), .. PropPoses.All(), Gull.Motion]) yield return item;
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
        foreach (var item in Opening.Items().Concat(FirstDayPictures.Items())) yield return item;
        var stories = GameDataFolder.Of("stories");
        foreach (var id in StoryScript.In(stories))
        {
            var json = StoryScript.Load(stories, id).Json;
            yield return new(id, ["Stories"], () => new BundleWriter().Text(id, json).ToArray()) { Data = json };
        }
    }
}
