namespace Velto;

/// <summary>Asks for another tab of the item screen.</summary>
[Spare]
public class ItemSubContentChangeEvent
{
    public ItemSubContentChangeData? changeData;
}
