namespace Velto;

/// <summary>The picture of an enemy whom the player doesn't fight just now.</summary>
public class SideCharaThumb : CharaThumbBase
{
    protected override void OnWake() => Crop(side: 352, offset: new(0, -6), cut: 36);

    public override void UpdateAttributeIcon(Attribute attribute)
    {
        base.UpdateAttributeIcon(attribute);
        _attributeIcon.SetSize(AttributeIcon.Size.SCALE_96);
    }
}
