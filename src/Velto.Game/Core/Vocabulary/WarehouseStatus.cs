namespace Velto;

/// <summary>Whether the player may use a warehouse.</summary>
public enum WarehouseStatus
{
    UNAVAILABLE = 0,
    PURCHASED = 10,
    FREE = 20,
}
