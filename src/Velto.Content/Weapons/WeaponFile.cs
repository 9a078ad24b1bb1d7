namespace Velto.Content;

/// <summary>A weapon as a bundle: it hangs on the right hand as it is; gloves and twin blades hold the left hand's part too.</summary>
static class WeaponFile
{
    public static IEnumerable<ContentItem> Items(string id)
    {
        if (ThingName.Parse(id) is not { } name || !Armoury.Kinds.ContainsKey(name.Kind) && !Keepsakes.Kinds.ContainsKey(name.Kind)) yield break;
        var model = $"{name.Kind}/{id}";
        yield return new(model, ["Geometry", "Weapons"], () => Make(id, name));
        var negative = new Negative(() => Portrait.Thing(model, Shown(name.Kind)));
        foreach (var (ending, size) in ((string, int)[])[("thumb", 256), ("detail", 512)])
            yield return new($"{model}_{ending}", ["Geometry", "Weapons", "Portraits"], () => negative.Print($"{id}_{ending}", size)) { IsPicture = true };
    }

    // Lying from lower left to upper right, as on a cushion.
    public static Quaternion Shown(string kind) => Keepsakes.Kinds.ContainsKey(kind) ? Turn.Degrees(-12, 158, 0) : Turn.Degrees(0, 168, kind == "glove" ? 20 : 42) * Laid(kind);

    // Undoes the way the right hand holds it; the scene's axes are the mirror of ours.
    static Quaternion Laid(string kind)
    {
        Matrix4x4.Decompose(kind == "glove" ? Worn(-1) : InFist(kind, -1), out _, out var held, out _);
        return Quaternion.Inverse(new(held.X, -held.Y, -held.Z, held.W));
    }

    static byte[] Make(string id, ThingName name)
    {
        var isStandIn = PropFactory.FALLBACK_BIO.Contains(id);
        if (isStandIn || WeaponFactory.IsSSRBiometrics(id)) return Gull.Model(id, isStandIn);
        var forge = new Forge(name.Grade, name.Metals);
        var kind = name.Kind;
        if ((Heirlooms.All.GetValueOrDefault(string.Join('_', id.Split('_')[1..^1])) ?? Armoury.Kinds.GetValueOrDefault(kind)) is { } make) make(forge);
        else Keepsakes.Kinds[kind](forge, name.Number);
        var root = new TreePlan(id);
        if (PropPoses.Sizes.TryGetValue(kind, out var size)) root.Components.Add((nameof(PropDisplaySize), new() { [nameof(PropDisplaySize.scale)] = size }));
        var hold = root.Add(new("Skl_Root"));
        var mesh = forge.Mesh.Build(id);
        root.Add(Part($"{id}_model", -1));
        if (kind == "glove" || forge.IsPair) root.Add(Part($"{id}_L_model", 1));
        return new BundleWriter().Template(id, TemplateFile.Write(root)).ToArray();

        // One bone, so that it can be hidden with the hand; how a fist holds it lies in the way from mesh to bone.
        TreePlan Part(string name, int side) => new(name)
        {
            Mesh = mesh, Materials = { new($"{id}_weapon", "Velto/Chara/Toon") }, Bones = { (kind == "glove" ? hold.Add(new(Bone(kind, side))) : hold, Held(kind, side)) },
        };
    }

    /// <summary>Each glove has a bone of its own, so that a pair can be shown side by side.</summary>
    public static string Bone(string kind, int side) => kind == "glove" ? $"Glove_{Figure.Letter(side)}" : "Skl_Root";

    public static Matrix4x4 Held(string kind, int side) => Keepsakes.Kinds.ContainsKey(kind) ? Matrix4x4.Identity : kind == "glove" ? Worn(side) : InFist(kind, side);

    // Blades point their edge along the fingers, a bow its string back at the archer, and so does a sling its band.
    static Matrix4x4 InFist(string kind, int side)
    {
        var grip = Grip.Of(PeopleBones.Of(1), side);
        var across = Vector3.Cross(grip.Along, grip.Thumb);
        var (x, z) = kind switch { "bow" => (-grip.Along, -across), "sling" => (across, -grip.Along), _ => (grip.Along, across) };
        return Axes(x, grip.Thumb, z, grip.Palm * 0.016f);
    }

    static Matrix4x4 Worn(int side)
    {
        const float SIZE = 0.25f;                                // the game makes gloves half as large again
        var grip = Grip.Of(PeopleBones.Of(1), side);
        return Axes(Vector3.Cross(grip.Along, -grip.Palm) * SIZE, grip.Along * SIZE, -grip.Palm * SIZE, grip.Along * -0.030f);
    }

    static Matrix4x4 Axes(Vector3 x, Vector3 y, Vector3 z, Vector3 at) => new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, at.X, at.Y, at.Z, 1);
}
