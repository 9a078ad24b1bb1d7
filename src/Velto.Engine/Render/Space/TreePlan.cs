using System.Text.Json.Nodes;

namespace Velto;

/// <summary>A node of a modelled tree: what content writes into a template and what the template builds.</summary>
/// <remarks>Content makes it with x to the left (right-handed, +z forward); reading mirrors it to the scene's axes.</remarks>
public sealed class TreePlan(string name)
{
    public string Name => name;
    public Vector3 Position { get; set; }
    public Quaternion Rotation { get; set; } = Quaternion.Identity;
    public Vector3 Scale { get; set; } = Vector3.One;
    public List<TreePlan> Children { get; } = [];

    public Mesh? Mesh { get; set; }

    /// <summary>One for each part of the mesh.</summary>
    public List<MaterialPlan> Materials { get; } = [];

    /// <summary>What moves the mesh, with the way from the mesh's space into each bone's; none: the node itself.</summary>
    public List<(TreePlan Bone, Matrix4x4 Bind)> Bones { get; } = [];

    /// <summary>Class and fields of each component to attach.</summary>
    public List<(string Class, JsonObject Fields)> Components { get; } = [];

    public TreePlan Add(TreePlan child)
    {
        Children.Add(child);
        return child;
    }

    /// <summary>This node and all below, parents first.</summary>
    public IEnumerable<TreePlan> All() => [this, .. Children.SelectMany(static child => child.All())];
}

/// <summary>A material as the file describes it; textures by the name of an asset in the same bundle.</summary>
public sealed record MaterialPlan(string Name, string Shader)
{
    public int Queue { get; init; } = 2000;
    public Dictionary<string, Vector4> Values { get; init; } = [];
    public Dictionary<string, string> Textures { get; init; } = [];
}
