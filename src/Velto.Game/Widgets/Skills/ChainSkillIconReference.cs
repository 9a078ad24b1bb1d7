namespace Velto;

/// <summary>The frame of a chain skill's icon for each attribute.</summary>
public sealed class ChainSkillIconReference : DataAsset
{
    public static readonly ChainSkillIconReference Default = new();

    public Sprite ResolveFrame(Attribute attr) => SkillIcon.FrameOf("chain", attr);
}
