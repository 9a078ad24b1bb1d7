namespace Velto;

/// <summary>The check box of an attribute was tapped.</summary>
public class WeaponAttributeRefineData
{
    public Attribute Attr { get; set; }
    public bool IsSelected { get; set; }
}
