using SkiaSharp;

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

    /// <summary>How much lower their eyes lie in their pictures than people's, in shares of the height.</summary>
    static readonly Dictionary<string, float> LowerEyes = new()
    {
        ["boss001_001"] = 0.12f, ["boss001_002"] = 0.13f, ["boss002_001"] = -0.09f, ["boss003_002"] = -0.07f,
    };

    /// <summary>The model of "chara_enem001_002_M03", its third attribute, and its pictures.</summary>
    public static IEnumerable<ContentItem> Items(string id)
    {
        if (id.Split('_') is not [_, var kind, var number, _]) yield break;
        var rig = Kinds.ContainsKey(kind) ? kind : kind[..4] + "001";
        var hide = Hide.Of[(id[^1] - '1' + Hide.Of.Length) % Hide.Of.Length];
        yield return new($"chara/{id}", Models, () => Model(id, Kinds[rig], hide));
        var negative = new Negative(() => Portrait.Thing($"chara/{id}", Turn.Degrees(0, 155, 0), ($"mot_{rig}_clips", $"mot_{rig}_idle_loop")));
        foreach (var ending in (string[])["thumb_bust", "thumb_face"])
            yield return new($"chara/{id}_{ending}", [.. Models, "Portraits"], () => negative.Print($"{id}_{ending}", 256)) { IsPicture = true };
        // A cut-in shows only a narrow band of it, in which people have their eyes.
        var part = SKRect.Create(0, LowerEyes.GetValueOrDefault($"{kind}_{number}"), 1, 1);
        yield return new($"chara/{id}_body_half", [.. Models, "Portraits"], () => negative.Print($"{id}_body_half", 768, 768, part)) { IsPicture = true };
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
