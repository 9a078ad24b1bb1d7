namespace Velto;

/// <summary>A tap on an element in the sort popup.</summary>
public class CharacterAttributeRefineData
{
    public Attribute Attr { get; set; }
    public bool IsSelected { get; set; }
}
