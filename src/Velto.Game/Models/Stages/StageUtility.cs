namespace Velto;

/// <summary>Gives the materials of a stage the shaders and queues that its settings name.</summary>
public static class StageUtility
{
    /// <summary>Everything below an object, children before their parents.</summary>
    public static IEnumerable<SceneObject> GetAllChildren(SceneObject go) =>
        go.Children.SelectMany(static child => GetAllChildren(child).Append(child));

    public static void ApplyMaterialWithStageProperty(SceneObject go, StageProperty? prop, ShaderReference sref)
    {
        foreach (var part in GetAllChildren(go).Append(go))
        foreach (var material in part.Get<Model>()?.Materials ?? [])
            ApplyMaterial(part.Name, material, prop, sref);
    }

    /// <summary>Of several rules that fit the last one holds.</summary>
    public static void ApplyMaterial(string meshName, Material mat, StageProperty? prop, ShaderReference sref)
    {
        if (prop is not { stageMaterialParams: [_, ..] rules })
            Log.Error($"Invalid prop is null {meshName}");
        else if (rules.FindLast(rule => mat.Name.Contains(rule.materialName, StringComparison.Ordinal)) is { } last)
        {
            mat.Shader = ResolveShader(last.stageShaderType, sref) ?? mat.Shader;
            mat.Queue = last.RenderQ;
        }
    }

    public static string? ResolveShader(ShaderType type, ShaderReference sref) => sref.FindShader(ShaderDefine.GetShaderName(type));
}
