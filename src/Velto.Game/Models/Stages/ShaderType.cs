namespace Velto;

/// <summary>How a material of a stage is drawn.</summary>
public enum ShaderType
{
    OPAQUE,
    OPAQUE_DOUBLESIDE,
    TRANSPARENT,
    TRANSPARENT_DOUBLESIDE,
    FACE_CHANGE,
}
