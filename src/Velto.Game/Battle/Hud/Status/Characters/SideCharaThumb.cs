namespace Velto;

/// <summary>The picture of an enemy whom the player doesn't fight just now.</summary>
public class SideCharaThumb : CharaThumbBase
{
    protected override void OnWake() => Crop(side: 320, offset: new(0, 16), cut: 36);

    public override void UpdateAttributeIcon(Attribute attribute)
    {
        base.UpdateAttributeIcon(attribute);
        _attributeIcon.SetSize(AttributeIcon.Size.SCALE_96);
    }
}
