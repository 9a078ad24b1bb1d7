namespace Velto;

/// <summary>Opens the inventory at people or at weapons.</summary>
public class InventoryContentData : ISubContentChangeData
{
    public InventoryContentType contentType;
}
