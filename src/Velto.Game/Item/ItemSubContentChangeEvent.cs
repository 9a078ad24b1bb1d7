namespace Velto;

/// <summary>Asks for another tab of the item screen.</summary>
public class ItemSubContentChangeEvent
{
    public ItemSubContentChangeData? changeData;
}
