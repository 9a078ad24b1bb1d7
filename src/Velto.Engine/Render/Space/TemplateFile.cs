using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Nodes;
using SharpGLTF.Schema2;
using SharpGLTF.Validation;

namespace Velto;

/// <summary>Templates with models as binary glTF. What the format has no word for (components, shader values) lies in its "extras".</summary>
public static class TemplateFile
{
    const int MOST_BONES = 64,
        MOST_CORNERS = 1 << 20;

    // Name in the file, place in a vertex, format.
    // csharpier-ignore
    static readonly (string Name, int Offset, DimensionType Size, EncodingType Kind, bool Normalized)[] Attributes =
    [
        ("POSITION", 0, DimensionType.VEC3, EncodingType.FLOAT, false), ("NORMAL", 12, DimensionType.VEC3, EncodingType.FLOAT, false),
        ("TEXCOORD_0", 24, DimensionType.VEC2, EncodingType.FLOAT, false), ("_MASK", 32, DimensionType.SCALAR, EncodingType.FLOAT, false),
        ("_OUTLINE", 36, DimensionType.VEC4, EncodingType.BYTE, true), ("_STYLE", 40, DimensionType.VEC4, EncodingType.BYTE, true),
        ("COLOR_0", 44, DimensionType.VEC4, EncodingType.UNSIGNED_BYTE, true), ("_COLOR_B", 48, DimensionType.VEC4, EncodingType.UNSIGNED_BYTE, true),
        ("JOINTS_0", 52, DimensionType.VEC4, EncodingType.UNSIGNED_BYTE, false), ("WEIGHTS_0", 56, DimensionType.VEC4, EncodingType.UNSIGNED_BYTE, true),
    ];

    /// <summary>A value as the fields of components are written.</summary>
    public static JsonNode Json<T>(T value) => JsonSerializer.SerializeToNode(value, DataFile.Json)!;

    public static byte[] Write(TreePlan tree)
    {
        var file = ModelRoot.CreateModel();
        var scene = file.UseScene(0);
        Dictionary<TreePlan, Node> nodes = [];
        Place(tree, null);
        foreach (var (plan, node) in nodes)
        {
            if (plan.Mesh is not { } mesh)
                continue;
            node.Mesh = Write(file, mesh, plan.Materials, plan.Bones.Count > 0);
            if (plan.Bones.Count == 0)
                continue;
            node.Skin = file.CreateSkin();
            node.Skin.BindJoints([.. plan.Bones.Select(bone => (nodes[bone.Bone], bone.Bind))]);
        }
        file.MergeBuffers();
        using var bytes = new MemoryStream();
        file.WriteGLB(bytes, new WriteSettings { Validation = ValidationMode.Skip });
        return bytes.ToArray();

        void Place(TreePlan plan, Node? parent)
        {
            var node = parent is null ? scene.CreateNode(plan.Name) : parent.CreateNode(plan.Name);
            node.LocalTransform = new(plan.Scale, plan.Rotation, plan.Position);
            if (plan.Components.Count > 0)
                node.Extras = new JsonArray([
                    .. plan.Components.Select(static c => (JsonNode)new JsonArray(c.Class, c.Fields.DeepClone())),
                ]);
            nodes[plan] = node;
            foreach (var child in plan.Children)
                Place(child, node);
        }
    }

    static SharpGLTF.Schema2.Mesh Write(ModelRoot file, Mesh mesh, List<MaterialPlan> materials, bool skinned)
    {
        var made = file.CreateMesh(mesh.Name);
        var stride = Marshal.SizeOf<MeshVertex>();
        var corners = file.UseBufferView(MemoryMarshal.AsBytes(mesh.Vertices.AsSpan()).ToArray(), 0, null, stride, BufferMode.ARRAY_BUFFER);
        var accessors = Attributes
            .Where(a => skinned || a.Name is not ("JOINTS_0" or "WEIGHTS_0"))
            .Select(a =>
            {
                var accessor = file.CreateAccessor();
                accessor.SetVertexData(
                    corners,
                    a.Offset,
                    mesh.Vertices.Length,
                    new SharpGLTF.Memory.AttributeFormat(a.Size, a.Kind, a.Normalized)
                );
                return (a.Name, accessor);
            })
            .ToArray();
        for (var i = 0; i < mesh.Parts.Length; i++)
        {
            var part = made.CreatePrimitive();
            foreach (var (name, accessor) in accessors)
                part.SetVertexAccessor(name, accessor);
            var indices = file.CreateAccessor();
            var view = file.UseBufferView(
                MemoryMarshal.AsBytes(mesh.Parts[i].AsSpan()).ToArray(),
                0,
                null,
                0,
                BufferMode.ELEMENT_ARRAY_BUFFER
            );
            indices.SetIndexData(view, 0, mesh.Parts[i].Length, IndexEncodingType.UNSIGNED_INT);
            part.SetIndexAccessor(indices);
            part.Material = file.CreateMaterial(materials[i].Name);
            part.Material.Extras = JsonSerializer.SerializeToNode(materials[i], DataFile.Json);
        }
        return made;
    }

    internal static Template Read(string name, byte[] bytes, Dictionary<string, Asset> known)
    {
        var file = ModelRoot.ParseGLB(bytes, new ReadSettings { Validation = ValidationMode.Skip });
        if (file.DefaultScene?.VisualChildren.ToArray() is not [var root])
            throw new InvalidDataException("a template has one root");
        Dictionary<Node, TreePlan> plans = [];
        var tree = Take(root);
        foreach (var (node, plan) in plans)
        {
            if (node.Mesh is null)
                continue;
            plan.Mesh = Read(node.Mesh);
            plan.Materials.AddRange(
                node.Mesh.Primitives.Select(static p =>
                    p.Material?.Extras.Deserialize<MaterialPlan>(DataFile.Json) ?? throw new InvalidDataException("a mesh without material")
                )
            );
            if (node.Skin is not { } skin)
                continue;
            if (skin.JointsCount > MOST_BONES)
                throw new InvalidDataException($"{skin.JointsCount} bones are more than {MOST_BONES}");
            for (var i = 0; i < skin.JointsCount; i++)
                plan.Bones.Add((plans[skin.Joints[i]], Mirror(skin.InverseBindMatrices[i])));
        }
        return new ModelTemplate(tree, known) { Name = name, Kind = name };

        TreePlan Take(Node node)
        {
            var place = node.LocalTransform.GetDecomposed();
            var plan = new TreePlan(node.Name ?? "")
            {
                Position = place.Translation * new Vector3(-1, 1, 1),
                Scale = place.Scale,
                Rotation = new(place.Rotation.X, -place.Rotation.Y, -place.Rotation.Z, place.Rotation.W),
            };
            if (node.Extras is JsonArray components)
                foreach (var component in components)
                    plan.Components.Add(((string)component![0]!, component[1]!.AsObject()));
            plans[node] = plan;
            foreach (var child in node.VisualChildren)
                plan.Children.Add(Take(child));
            return plan;
        }
    }

    // As it was written: the corners lie there as the graphics card wants them. A battle reads dozens of models while the player waits.
    static Mesh Read(SharpGLTF.Schema2.Mesh mesh)
    {
        var first = mesh.Primitives[0];
        if (
            Attributes.Any(a =>
                first.GetVertexAccessor(a.Name) is { } accessor
                    ? accessor.SourceBufferView.ByteStride != Marshal.SizeOf<MeshVertex>() || accessor.ByteOffset != a.Offset
                    : a.Name is not ("JOINTS_0" or "WEIGHTS_0")
            )
        )
            throw new InvalidDataException("corners of another make");
        var vertices = Content<MeshVertex>(first.GetVertexAccessor("POSITION"));
        if (vertices.Length > MOST_CORNERS)
            throw new InvalidDataException($"{vertices.Length} corners are too many");
        var hasBones = first.GetVertexAccessor("JOINTS_0") is not null;
        foreach (ref var vertex in vertices.AsSpan())
        {
            vertex.Position.X *= -1;
            vertex.Normal.X *= -1;
            vertex.Outline = vertex.Outline & ~0xFFu | (byte)-(sbyte)vertex.Outline;
            if (!hasBones)
            {
                vertex.Bones = 0;
                vertex.Weights = 255;
            }
        }
        var parts = mesh.Primitives.Select(static part => Content<int>(part.IndexAccessor)).ToArray();
        if (parts.Any(part => part.Length % 3 != 0 || part.Any(i => i < 0 || i >= vertices.Length)))
            throw new InvalidDataException("triangles without corners");
        return new()
        {
            Name = mesh.Name ?? "",
            Vertices = vertices,
            Parts = parts,
        };
    }

    static T[] Content<T>(Accessor accessor)
        where T : unmanaged => MemoryMarshal.Cast<byte, T>(accessor.SourceBufferView.Content.AsSpan())[..accessor.Count].ToArray();

    // Left and right change places: M = F m F with F = scale(-1, 1, 1).
    static Matrix4x4 Mirror(Matrix4x4 m) => m with { M12 = -m.M12, M13 = -m.M13, M21 = -m.M21, M31 = -m.M31, M41 = -m.M41 };
}
