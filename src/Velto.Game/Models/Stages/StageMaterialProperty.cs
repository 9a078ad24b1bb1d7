namespace Velto;

/// <summary>One rule of a stage: for all materials whose name contains <see cref="materialName"/>, and for the mesh called <see cref="meshName"/>.</summary>
public class StageMaterialProperty
{
    public string meshName = "",
        materialName = "";
    public ShaderType stageShaderType;
    public TransparentRenderType transparentRenderType = TransparentRenderType.NONE;

    /// <summary>None for a mesh that stands still.</summary>
    public StageAnimationParam? animParam;
    public int renderQOffset;

    public int RenderQ =>
        stageShaderType is ShaderType.OPAQUE or ShaderType.OPAQUE_DOUBLESIDE
            ? ShaderDefine.QPAQUE_Q
            : (int)transparentRenderType + renderQOffset;
}
