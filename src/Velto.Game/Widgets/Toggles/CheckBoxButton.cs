namespace Velto;

/// <summary>A check box of a filter, standing for one value.</summary>
public class CheckBoxButton : VeltoButtonBase
{
    public enum ButtonType
    {
        NORMAL,
        ATTRIBUTE,
    }

    public enum ButtonWidth
    {
        WIDTH_920 = 920,
        WIDTH_450 = 450,
        WIDTH_294 = 294,
        WIDTH_212 = 212,
    }

    const float DEFAULT_BUTTON_HEIGHT = 80;

    [Scene]
    LabeledCheckBox _labeledCheckBox;

    [Scene]
    AttributeIcon _attributeIcon;

    public Attribute AttributeType { get; set; }
    public Enum? CheckBoxValueType { get; set; }
    public bool IsSelected => _labeledCheckBox.IsSelected();

    public CheckBoxButton Setup(ButtonType type, Attribute attribute, Enum? value)
    {
        AttributeType = attribute;
        CheckBoxValueType = value;
        ChangeView(type, attribute);
        ScaleRatio = 0;
        return this;
    }

    public void ChangeView(ButtonType type, Attribute attribute)
    {
        _attributeIcon.Object.Active = type == ButtonType.ATTRIBUTE;
        if (type == ButtonType.ATTRIBUTE)
            _attributeIcon.UpdateIcon(attribute);
    }

    public CheckBoxButton SetLabel(string? label)
    {
        if (label is not null)
            _labeledCheckBox.SetLabel(label);
        return this;
    }

    public CheckBoxButton SetWidth(ButtonWidth width) => SetWidth((int)width);

    public CheckBoxButton SetWidth(int width)
    {
        Object.Size = new(width, DEFAULT_BUTTON_HEIGHT);
        return this;
    }

    public CheckBoxButton SetCheckBox(bool initialState, Action<bool>? onSelectStateChanged)
    {
        _labeledCheckBox.Setup(initialState, onSelectStateChanged);
        return this;
    }

    public CheckBoxButton SetSelectStateHandler(Action<bool>? callback)
    {
        _labeledCheckBox.SetStateChangeHandler(callback);
        return this;
    }

    public override void EnableTap()
    {
        _labeledCheckBox.EnableTap();
        base.EnableTap();
    }

    public override void DisableTap()
    {
        _labeledCheckBox.DisableTap();
        base.DisableTap();
    }
}
