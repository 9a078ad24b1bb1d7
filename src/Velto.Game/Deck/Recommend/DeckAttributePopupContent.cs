namespace Velto;

/// <summary>Chooses the attribute that a recommendation favours.</summary>
public class DeckAttributePopupContent : DeckPopupContent
{
    Attribute _initialAttribute,
        _attribute;
    IDeckAttributePopupContentDelegate? _target;

    public void Setup(Attribute attribute, IDeckAttributePopupContentDelegate? target)
    {
        _initialAttribute = _attribute = attribute;
        _target = target;
        Setup();
    }

    public override void Setup()
    {
        SetupButton();
        _toggleGroup.InitDeckAttributeGroup(_attribute, OnTappedToggle);
    }

    public void OnTappedToggle(bool isOn, Attribute attribute)
    {
        if (isOn)
            _attribute = attribute;
        _target?.SetAttribute(_attribute);
    }

    public override void OnCancel()
    {
        _target?.SetAttribute(_initialAttribute);
        base.OnCancel();
    }
}
