namespace Velto;

/// <summary>Hears each attribute that is tapped, and the old one again when the choice is cancelled.</summary>
public interface IDeckAttributePopupContentDelegate
{
    void SetAttribute(Attribute attribute);
}
