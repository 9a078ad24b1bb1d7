namespace Velto;

/// <summary>Opens a screen of the warehouse at one of its boxes.</summary>
public class WarehouseContentData : ISubContentChangeData
{
    public required string selectWarehouseId;
}
