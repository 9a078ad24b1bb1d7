namespace Velto;

/// <summary>Which half of the inventory is shown.</summary>
public enum InventoryContentType
{
    CHARACTER,
    WEAPON,
}
