namespace Velto.Content;

/// <summary>A person as a bundle: one skinned mesh beside its bones, with materials for body, hair and face.</summary>
static class PersonFile
{
    // In the face's picture, from its lower left: where the game moves eyes and mouth to change the expression.
    static readonly Vector4 Eyes = new(0, 820, 408, 1024), Mouth = new(0, 104, 170, 208);

    // Warm: the blue shadow of clothes makes skin look ill.
    static readonly Vector4 SkinShade = new(0.95f, 0.85f, 0.84f, 1);

    static readonly string[] Models = ["Geometry", "Pictures", "People"], Portraits = [.. Models, "Portraits", "Weapons"];

    /// <summary>The most triangles that a person has in scenes.</summary>
    public const int TRIANGLES = 12000;

    /// <summary>The model and its pictures; for those who can join a party also after a limit break (L01).</summary>
    public static IEnumerable<ContentItem> Items(string id)
    {
        if (id.EndsWith("_999_L99_M99", StringComparison.Ordinal)) return [Model(id, Townsfolk.StandIn(id.Split('_')[1]))];
        if (!Troupe.All.TryGetValue(id, out var person)) return [];
        return id.Contains("_npc_", StringComparison.Ordinal) ? Of(id, person) : [.. Of(id, person), .. Of(id.Replace("L00", "L01", StringComparison.Ordinal), person.Awakened())];
    }

    static IEnumerable<ContentItem> Of(string id, Person person)
    {
        yield return Model(id, person);
        var fine = new Lazy<byte[]>(() => Make(id, person, int.MaxValue));
        foreach (var sizes in Portrait.OfPeople.GroupBy(static picture => picture.Frame))
        {
            var negative = new Negative(() => Portrait.Person(fine.Value, person, sizes.Key));
            foreach (var (ending, size, _) in sizes) yield return new($"chara/{id}_{ending}", Portraits, () => negative.Print($"{id}_{ending}", size)) { IsPicture = true, Own = Own(person) };
        }
    }

    static ContentItem Model(string id, Person person) => new($"chara/{id}", Models, () => Make(id, person, TRIANGLES)) { Own = Own(person) };

    // Some are dressed over another: the queen over Aria.
    static string[] Own(Person person) => [.. ((Type[])[person.GetType(), person.GetType().BaseType!]).Where(static type => type != typeof(Person)).Select(static type => $"People/Cast/{type.Name}")];

    /// <summary>Who wears more is cut a little coarser.</summary>
    public static Figure Within(Person person, int triangles, out Hair hair)
    {
        for (var detail = triangles > TRIANGLES ? 1 : 0.9f; ; detail -= 0.04f)
        {
            var figure = person.Make(detail, out hair);
            if (figure.Mesh.Triangles <= triangles || detail < 0.3f) return figure;
            figure.Dispose();
        }
    }

    static byte[] Make(string id, Person person, int triangles)
    {
        using var figure = Within(person, triangles, out var hair);
        using var hairPicture = hair.Paint();
        // Even from very near a face in a scene is no wider on the screen than here, and a battle unpacks eight of them at once.
        using var face = new FacePainter(person.Look, triangles > TRIANGLES ? 2 : 1).Paint();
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
                Values = new() { ["_UVRectEye"] = Eyes / FacePainter.SIZE, ["_UVRectMouth"] = Mouth / FacePainter.SIZE, ["_UVOfstEye"] = default, ["_UVOfstMouth"] = default, ["_Gaze"] = EyePainter.Gaze(figure.Look), ["_Shade"] = SkinShade },
            },
        ]);
        return root;

        MaterialPlan Material(string picture, string shader) => new($"{id}_{picture}", shader) { Textures = new() { ["_MainTex"] = picture } };
    }
}
