namespace Velto;

/// <summary>Shows one choice of a recommendation, and opens the others.</summary>
public class DeckRecommendButton : VeltoButtonBase
{
    [Scene]
    SceneObject _attributeIconContainer;

    [Scene]
    Label _text;

    AttributeIcon? _attributeIcon;

    public void Setup(Attribute attribute)
    {
        if (_attributeIcon == null)
            _attributeIcon = CommonUIFactory.Instance.CreateAttributeIcon(attribute, AttributeIcon.Size.SCALE_50, _attributeIconContainer);
    }

    public void UpdateIcon(Attribute attribute) => _attributeIcon.Live?.UpdateIcon(attribute);

    public void SetLabel(string? label)
    {
        if (label is not null)
            _text.Text = label;
    }
}
