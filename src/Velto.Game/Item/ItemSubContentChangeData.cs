namespace Velto;

/// <summary>Opens the item screen on a tab.</summary>
public class ItemSubContentChangeData : ISubContentChangeData
{
    public ItemSubContentType type;
}
