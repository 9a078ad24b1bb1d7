namespace Velto;

/// <summary>A weapon in the inventory.</summary>
public class InventoryWeaponCellData
{
    public IUserWeaponData WeaponData { get; set; } = null!;
}
