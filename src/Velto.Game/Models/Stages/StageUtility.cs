namespace Velto;

/// <summary>Gives the materials of a stage the shaders and queues that its settings name.</summary>
public static class StageUtility
{
    public static void ApplyMaterialWithStageProperty(SceneObject go, StageProperty? prop)
    {
        foreach (var model in go.AllBelow<Model>(inactive: true))
        foreach (var material in model.Materials)
            ApplyMaterial(model.Object.Name, material, prop);
    }

    /// <summary>Of several rules that fit the last one holds.</summary>
    public static void ApplyMaterial(string meshName, Material mat, StageProperty? prop)
    {
        if (prop is not { stageMaterialParams: [_, ..] rules })
            Log.Error($"Invalid prop is null {meshName}");
        else if (rules.FindLast(rule => mat.Name.Contains(rule.materialName, StringComparison.Ordinal)) is { } last)
        {
            mat.Shader = ShaderDefine.GetShaderName(last.stageShaderType);
            mat.Queue = last.RenderQ;
        }
    }
}
