namespace Velto.Content;

/// <summary>A person as a bundle: one skinned mesh beside its bones, with materials for body, hair and face.</summary>
static class PersonFile
{
    // In the face's picture, from its lower left: where the game moves eyes and mouth to change the expression.
    static readonly Vector4 Eyes = new(0, 820, 408, 1024), Mouth = new(0, 104, 170, 208);

    static readonly string[] Models = ["Geometry", "Pictures", "People"], Portraits = [.. Models, "Portraits", "Weapons"];

    /// <summary>The model, its pictures, and those of the same person after a limit break (L01).</summary>
    public static IEnumerable<ContentItem> Items(string id)
    {
        var isKnown = Troupe.All.TryGetValue(id, out var person);
        if (!isKnown && !id.EndsWith("_999_L99_M99", StringComparison.Ordinal)) yield break;
        person ??= new Townsfolk(Townsfolk.Stranger);
        yield return new($"chara/{id}", Models, () => Make(id, person, 0.6f));
        if (!isKnown) yield break;
        var after = id.Replace("L00", "L01", StringComparison.Ordinal);
        yield return new($"chara/{after}", Models, () => Make(after, person, 0.6f));
        foreach (var awake in (bool[])[false, true])
            foreach (var sizes in Portrait.OfPeople.GroupBy(static picture => picture.Frame))
            {
                var negative = new Negative(() => Portrait.Person($"chara/{id}", person.Weapon, sizes.Key, awake));
                foreach (var (ending, size, _) in sizes)
                {
                    var name = $"{(awake ? after : id)}_{ending}";
                    yield return new($"chara/{name}", Portraits, () => negative.Print(name, size)) { IsPicture = true };
                }
            }
    }

    static byte[] Make(string id, Person person, float detail)
    {
        using var figure = person.Make(detail, out var hair);
        using var hairPicture = hair.Paint();
        using var face = new FacePainter(person.Look).Paint();
        return new BundleWriter()
            .Texture("body", figure.Sheet.Picture.Png(), inner: true).Texture("hair", hairPicture.Png(), inner: true).Texture("face", face.Png(), inner: true)
            .Template(id, TemplateFile.Write(Tree(id, figure)))
            .ToArray();
    }

    static TreePlan Tree(string id, Figure figure)
    {
        // The game gives all models of a kind one size; what a person differs from that lies a step below.
        var size = Properties.SizeOf(id.Split('_')[1]);
        var root = new TreePlan(id) { Scale = new(size), Components = { (nameof(Animator), []) } };
        var bones = figure.Bones.Nodes();
        bones[0].Scale = new(figure.Look.Scale / size);
        root.Add(bones[0]);
        var body = root.Add(new("Body") { Mesh = figure.Mesh.Build(id) });
        for (var i = 0; i < bones.Length; i++) body.Bones.Add((bones[i], Matrix4x4.CreateTranslation(-figure.Bones.Place(i))));
        body.Materials.AddRange(
        [
            Material("body", "Velto/Chara/Toon"), Material("hair", "Velto/Chara/Toon"),
            Material("face", "Velto/Chara/FaceChange") with
            {
                Name = $"{id}_face_tex",
                Values = new() { ["_UVRectEye"] = Eyes / FacePainter.SIZE, ["_UVRectMouth"] = Mouth / FacePainter.SIZE, ["_UVOfstEye"] = default, ["_UVOfstMouth"] = default },
            },
        ]);
        return root;

        MaterialPlan Material(string picture, string shader) => new($"{id}_{picture}", shader) { Textures = new() { ["_MainTex"] = picture } };
    }
}
