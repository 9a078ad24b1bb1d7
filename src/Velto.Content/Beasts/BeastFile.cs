namespace Velto.Content;

/// <summary>Beasts as bundles: the model of each attribute, and one set of motions for each kind of skeleton.</summary>
static class BeastFile
{
    public static readonly IReadOnlyDictionary<string, Func<Hide, Beast>> Kinds = new Dictionary<string, Func<Hide, Beast>>
    {
        ["enem001"] = static hide => new Imp(hide), ["enem002"] = static hide => new Fetch(hide), ["enem003"] = static hide => new Stander(hide),
        ["boss001"] = static hide => new Imp(hide), ["boss002"] = static hide => new Fetch(hide), ["boss003"] = static hide => new Stander(hide),
    };

    // Motions and skills go by the body alone: a new beast changes none of them.
    static readonly string[] Models = ["Geometry", "Beasts", nameof(Bestiary)];

    /// <summary>The model of "chara_enem001_002_M03", its third attribute, and its pictures.</summary>
    public static IEnumerable<ContentItem> Items(string id)
    {
        if (id.Split('_') is not [_, var kind, _, _]) yield break;
        var rig = Kinds.ContainsKey(kind) ? kind : kind[..4] + "001";
        var hide = Hide.Of[(id[^1] - '1' + Hide.Of.Length) % Hide.Of.Length];
        yield return new($"chara/{id}", Models, () => Model(id, Kinds[rig], hide));
        var negative = new Negative(() => Portrait.Thing($"chara/{id}", Turn.Degrees(0, 155, 0), ($"mot_{rig}_clips", $"mot_{rig}_idle_loop")));
        foreach (var (ending, size) in ((string, int)[])[("thumb_bust", 256), ("thumb_face", 256), ("body_half", 768)])
            yield return new($"chara/{id}_{ending}", [.. Models, "Portraits"], () => negative.Print($"{id}_{ending}", size)) { IsPicture = true };
    }

    static byte[] Model(string id, Func<Hide, Beast> plain, Hide hide)
    {
        var (make, broad, tall, dress) = Bestiary.All.GetValueOrDefault(id["chara_".Length..], (plain, 1, 1, static _ => { }));
        var beast = make(hide);
        dress(new(beast));
        var root = new TreePlan(id) { Components = { (nameof(Animator), []) } };
        var bones = beast.Bones.Nodes();
        root.Add(new("Build") { Scale = new(broad, tall, (broad + tall) / 2) }).Add(bones[0]);
        var body = root.Add(new("Body") { Mesh = beast.Mesh.Build(id), Materials = { new($"{id}_body", "Velto/Chara/Toon") } });
        for (var i = 0; i < bones.Length; i++) body.Bones.Add((bones[i], Matrix4x4.CreateTranslation(-beast.Bones.Place(i))));
        return new BundleWriter().Template(id, TemplateFile.Write(root)).ToArray();
    }
}
