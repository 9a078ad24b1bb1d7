namespace Velto;

/// <summary>An attribute was taken into the list or out of it.</summary>
public class PresentAttributeRefineChangeData
{
    public Attribute presentAttributeType;
    public bool IsSelected;
}
