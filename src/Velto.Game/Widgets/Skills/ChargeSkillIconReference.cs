namespace Velto;

/// <summary>The frame of a charge skill's icon for each attribute.</summary>
public sealed class ChargeSkillIconReference : DataAsset
{
    public static readonly ChargeSkillIconReference Default = new();

    public Sprite ResolveFrame(Attribute attr) => SkillIcon.FrameOf("charge", attr);
}
