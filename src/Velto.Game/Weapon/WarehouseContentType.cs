namespace Velto;

/// <summary>Which screen of the warehouse is open.</summary>
public enum WarehouseContentType
{
    DEPOSIT,
    INVENTORY,
    TAKEOUT,
}
