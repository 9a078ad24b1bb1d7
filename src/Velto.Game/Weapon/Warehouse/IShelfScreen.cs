namespace Velto;

/// <summary>A screen that shows weapons in the player's order because of a shelf.</summary>
public interface IShelfScreen : IWeaponPositionLists<IUserWeaponData>
{
    ISubContentChangeData? InitSubContentData { get; }
    string? SelectWarehouseId { get; set; }
    WeaponFilter? WeaponListFilter { get; set; }
}
