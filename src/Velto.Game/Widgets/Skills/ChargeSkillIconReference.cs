namespace Velto;

/// <summary>The frame of a charge skill's icon for each attribute.</summary>
public sealed class ChargeSkillIconReference : DataAsset
{
    public static readonly ChargeSkillIconReference Default = new();

    public Sprite ResolveFrame(Attribute attr) => Sprite.Named(attr is Attribute.ALL or Attribute.UNSET or Attribute.SELF or Attribute.NONE
        ? "charge_frame_null" : $"charge_frame_{attr.ToString().ToLowerInvariant()}");
}
