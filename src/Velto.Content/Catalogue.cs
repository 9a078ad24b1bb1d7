namespace Velto.Content;

/// <summary>Everything that can be made, by path.</summary>
public static class Catalogue
{
    // Kept, because the prints of one picture share its negative.
    static readonly System.Collections.Concurrent.ConcurrentDictionary<string, ContentItem[]> Belongings = [];

    public static IReadOnlyDictionary<string, ContentItem> All { get; } = List().ToDictionary(static item => item.Path);

    /// <summary>Also what belongs to a person or thing that only the data names: a picture's name is its owner's with something behind it.</summary>
    public static ContentItem? Find(string path)
    {
        if (All.TryGetValue(path, out var listed))
            return listed;
        var parts = path.Split('/')[^1].Replace("_L01_", "_L00_", StringComparison.Ordinal).Split('_');
        for (var length = 2; length <= parts.Length; length++)
            if (
                Belongings
                    .GetOrAdd(string.Join('_', parts[..length]), static id => [.. Of(id)])
                    .FirstOrDefault(item => item.Path == path) is
                { } found
            )
                return found;
        return null;
    }

    public static ContentItem Get(string path) => Find(path) ?? throw new KeyNotFoundException($"Nobody can make '{path}'.");

    /// <summary>What the game asks for when its data names a person, a beast or a thing: the model and its pictures.</summary>
    public static IEnumerable<ContentItem> Of(string assetId) =>
        assetId.Split('_') switch
        {
            ["chara", var kind, ..]
                when kind.StartsWith("enem", StringComparison.Ordinal) || kind.StartsWith("boss", StringComparison.Ordinal) =>
                BeastFile.Items(assetId),
            ["chara", ..] => PersonFile.Items(assetId),
            ["prop" or "item", ..] => WeaponFile.Items(assetId),
            ["spsg", ..] => SpecialSettings.Items(assetId),
            _ => [],
        };

    /// <summary>The soft disc under people.</summary>
    static byte[] Shadow()
    {
        var disc = new Solid();
        disc.Points.AddRange([new(-0.42f, 0.02f, -0.34f), new(-0.42f, 0.02f, 0.34f), new(0.42f, 0.02f, 0.34f), new(0.42f, 0.02f, -0.34f)]);
        disc.Square(0, 1, 2, 3);
        var mesh = new PaintedMesh().Add(
            disc,
            Paint.Flat(new Vector3(0.20f, 0.22f, 0.38f)) with
            {
                Uv = static p => new(p.X / 0.84f + 0.5f, p.Z / 0.68f + 0.5f),
            }
        );
        var material = new MaterialPlan("character_shadow", "Velto/Common/Transparent")
        {
            Queue = 2996,
            Textures = new() { ["_MainTex"] = "blob" },
        };
        return new BundleWriter()
            .Texture("blob", Scenery.Blob(), inner: true)
            .Template(
                "CharacterShadow",
                TemplateFile.Write(new("CharacterShadow") { Mesh = mesh.Build("CharacterShadow"), Materials = { material } })
            )
            .ToArray();
    }

    static IEnumerable<ContentItem> List()
    {
        yield return Runner.Item;
        foreach (var id in Troupe.All.Keys)
            yield return Of(id).First();
        foreach (var (kind, make) in BeastFile.Kinds)
            yield return new($"mot_{kind}_clips", ["Geometry", "Beasts"], () => BeastMotions.Bundle($"mot_{kind}", make(Hide.Of[0])));
        foreach (var item in EffectList.Items())
            yield return item;
        foreach (var (id, make) in Finishers.All().Concat(Wonders.All()))
            yield return new($"ef/{id}", ["Effects", "Specials"], () => make().Bundle(id));
        yield return Chests.Item;
        yield return new("CharacterShadow", ["Geometry", "Stages"], Shadow);
        foreach (
            var item in (IEnumerable<ContentItem>)
                [
                    .. Places.Items(),
                    .. Arenas.Items(),
                    GachaHall.Tablets,
                    .. Gallery.All(),
                    .. OutingPosters.All(),
                    .. MapPictures.All(),
                    .. SkillTreePictures.All(),
                ]
        )
            yield return item;
        foreach (
            var item in (IEnumerable<ContentItem>)
                [
                    .. Properties.All(),
                    .. SoundEffects.All(),
                    .. Voices.All(),
                    .. Repertoire.All(),
                    .. SkillSettings.All(),
                    .. SpecialSettings.Packaged(),
                    .. PropPoses.All(),
                    Gull.Motion,
                    .. MotionFiles.All(),
                ]
        )
            yield return item;
        foreach (
            var item in Opening
                .Items()
                .Concat(FirstDayPictures.Items())
                .Concat(StoryPictures.All())
                .Concat(StorySounds.All())
                .Concat(DebugLists.Items())
        )
            yield return item;
        var stories = GameDataFolder.Of("stories");
        foreach (var id in StoryScript.In(stories))
        {
            var json = StoryScript.Load(stories, id).Json;
            yield return new(id, ["Stories"], () => new BundleWriter().Text(id, json).ToArray()) { Data = json };
        }
    }
}
