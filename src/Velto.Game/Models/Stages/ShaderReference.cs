namespace Velto;

/// <summary>The shaders that stages may use.</summary>
public sealed class ShaderReference : DataAsset
{
    public static readonly ShaderReference Default = new();

    readonly string[] _shaders = Array.ConvertAll(Enum.GetValues<ShaderType>(), ShaderDefine.GetShaderName);

    /// <summary>None for one that isn't among them.</summary>
    public string? FindShader(string name) => Array.Find(_shaders, shader => shader == name);
}
