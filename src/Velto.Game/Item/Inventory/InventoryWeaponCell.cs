namespace Velto;

/// <summary>A weapon of the player, with marks when it is locked or carried.</summary>
public class InventoryWeaponCell : WeaponCellView
{
    public InventoryWeaponCellData CellData { get; set; } = null!;
}
