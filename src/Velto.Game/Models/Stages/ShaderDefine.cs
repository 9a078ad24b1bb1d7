namespace Velto;

/// <summary>The names by which the engine knows the shaders of stages.</summary>
public static class ShaderDefine
{
    public const int QPAQUE_Q = 2000;

    public static string GetShaderName(ShaderType type)
    {
        switch (type)
        {
            case ShaderType.OPAQUE:
                return "Velto/Common/Opaque";
            case ShaderType.OPAQUE_DOUBLESIDE:
                return "Velto/Common/OpaqueCullOff";
            case ShaderType.TRANSPARENT:
                return "Velto/Common/Transparent";
            case ShaderType.TRANSPARENT_DOUBLESIDE:
                return "Velto/Common/TransparentCullOff";
            case ShaderType.FACE_CHANGE:
                return "Velto/Chara/FaceChange";
            default:
                Log.Error($"Invalid ShaderFind : {type}");
                return GetShaderName(ShaderType.OPAQUE);
        }
    }
}
