using System.Text.Json;

namespace Velto;

/// <summary>Builds a modelled tree: each copy has its own bones and materials and shares the meshes.</summary>
sealed class ModelTemplate : Template
{
    readonly record struct Part(ScenePart Class, (Action<object, object?> Set, object? Value)[] Fields);

    readonly TreePlan _tree;
    readonly Dictionary<TreePlan, Part[]> _parts = [];
    readonly Dictionary<TreePlan, Material[]> _materials = [];

    public ModelTemplate(TreePlan tree, Dictionary<string, Asset> known)
    {
        _tree = tree;
        foreach (var plan in tree.All())
        {
            if (plan.Components.Count > 0)
                _parts[plan] = [.. plan.Components.Select(c => Read(c.Class, c.Fields, known))];
            if (plan.Materials.Count > 0)
                _materials[plan] = [.. plan.Materials.Select(m => Read(m, known))];
        }
    }

    static Part Read(string name, System.Text.Json.Nodes.JsonObject fields, Dictionary<string, Asset> known)
    {
        if (ScenePart.Of(name) is not { New: not null } part)
            throw new InvalidDataException($"no component class '{name}'");
        return new(
            part,
            [
                .. fields.Select(field =>
                {
                    var member =
                        DataFile.Member(part.Type, field.Key) ?? throw new InvalidDataException($"{name} has no field '{field.Key}'");
                    return (
                        member.Set,
                        field.Value is null ? null : DataFile.Value(field.Value.Deserialize<JsonElement>(), member.Type, known)
                    );
                }),
            ]
        );
    }

    static Material Read(MaterialPlan plan, Dictionary<string, Asset> known)
    {
        var made = new Material
        {
            Name = plan.Name,
            Shader = plan.Shader,
            Queue = plan.Queue,
        };
        foreach (var (name, value) in plan.Values)
            made.Set(name, value);
        foreach (var (name, texture) in plan.Textures)
            made.Set(name, known.GetValueOrDefault(texture) as Texture ?? throw new InvalidDataException($"no texture '{texture}'"));
        return made;
    }

    public override Vector2 Size => default;

    public override void Destroy()
    {
        foreach (var plan in _tree.All())
            plan.Mesh?.Destroy();
        base.Destroy();
    }

    internal override SceneObject Build(string? name, SceneObject parent)
    {
        Dictionary<TreePlan, SceneObject> made = [];
        List<(Model, TreePlan)> models = [];
        var root = Make(_tree, name ?? Name);
        foreach (var (model, plan) in models)
        {
            model.Mesh = plan.Mesh;
            model.Bones = [.. plan.Bones.Select(bone => made[bone.Bone])];
            model.Binds = [.. plan.Bones.Select(static bone => bone.Bind)];
        }
        return root;

        SceneObject Make(TreePlan plan, string called)
        {
            var at = new SceneObject(called)
            {
                Position = plan.Position,
                Rotation = plan.Rotation,
                Scale = plan.Scale,
            };
            made[plan] = at;
            if (plan.Mesh is not null)
            {
                var model = new Model { Materials = [.. _materials[plan].Select(static m => m.Copy())] };
                models.Add((model, plan));
                at.AddBare(model);
            }
            foreach (var part in _parts.GetValueOrDefault(plan) ?? [])
            {
                var component = part.Class.New!();
                foreach (var (set, value) in part.Fields)
                    set(component, value);
                at.AddBare(component);
            }
            foreach (var child in plan.Children)
                Make(child, child.Name).Enter(at);
            return at;
        }
    }
}
