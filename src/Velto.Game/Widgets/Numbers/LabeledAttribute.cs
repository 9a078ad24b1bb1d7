namespace Velto;

/// <summary>An attribute with its caption.</summary>
public class LabeledAttribute : LabeledNumberBase
{
    [Scene]
    AttributeIcon _attributeIcon;

    [Scene]
    Label _attributeText;

    public void Setup(string labelText, LabelType type) => SetLabel(labelText, type, null);

    public void SetAttribute(Attribute attr)
    {
        _attributeIcon.UpdateIcon(attr);
        _attributeText.Text = I18nHelper.Get($"{attr}");
    }

    public void SetAttributeTextColor(Color color) => _attributeText.Color = color;
}
