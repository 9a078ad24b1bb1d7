namespace Velto;

/// <summary>The hexagonal mark of an attribute.</summary>
public class AttributeIcon : VeltoIconBase
{
    public enum Size
    {
        SCALE_49,
        SCALE_50,
        SCALE_57_4,
        SCALE_73,
        SCALE_96,
    }

    public void UpdateIcon(Attribute attribute) => Show(_iconReference.ResolveAttributeIcon(attribute));

    public void SetSize(Size size) =>
        SetScale(
            size switch
            {
                Size.SCALE_49 => 0.49f,
                Size.SCALE_50 => 0.5f,
                Size.SCALE_57_4 => 0.574f,
                Size.SCALE_73 => 0.73f,
                Size.SCALE_96 => 0.96f,
                _ => Object.Scale.X,
            }
        );

    public void Show() => _iconImage.Enabled = true;

    public void Hide() => _iconImage.Enabled = false;
}
