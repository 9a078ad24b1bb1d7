namespace Velto;

/// <summary>The frame of a chain skill's icon for each attribute.</summary>
public sealed class ChainSkillIconReference : DataAsset
{
    public static readonly ChainSkillIconReference Default = new();

    public Sprite ResolveFrame(Attribute attr) => Sprite.Named(attr is Attribute.ALL or Attribute.UNSET or Attribute.SELF or Attribute.NONE
        ? "chain_frame_null" : $"chain_frame_{attr.ToString().ToLowerInvariant()}");
}
