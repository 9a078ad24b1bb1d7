namespace Velto;

/// <summary>The attribute of a recommended deck.</summary>
public class DeckAttributeToggleButton : SortToggleButton
{
    [Scene]
    SceneObject _attributeIconContainer;
    AttributeIcon? _attributeIcon;

    public Attribute Attribute { get; set; }

    public void Setup(Attribute attribute)
    {
        Attribute = attribute;
        if (attribute != Attribute.ALL)
            CreateAttributeIcon(attribute);
        SetActiveAttributeIcon(attribute != Attribute.ALL);
    }

    public void CreateAttributeIcon(Attribute attribute)
    {
        if (_attributeIcon.Live is null)
            _attributeIcon = CommonUIFactory.Instance.CreateAttributeIcon(attribute, AttributeIcon.Size.SCALE_50, _attributeIconContainer);
    }

    public void SetActiveAttributeIcon(bool active) => _attributeIconContainer.Active = active;
}
