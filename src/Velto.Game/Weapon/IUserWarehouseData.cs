namespace Velto;

/// <summary>A box of the weapon warehouse.</summary>
public interface IUserWarehouseData
{
    string WarehouseId { get; }
    WarehouseStatus Status { get; }
    List<IUserWeaponData> Weapons { get; }
}
