/*
 * Carries the state of the inventory screen between controller and view. The controller sets the
 * capacity on loading, and the view overrides a change handler for the filter and for each weapon
 * list.
 */
namespace Velto;

/// <summary>The screen that shows what lies on one shelf.</summary>
[Family(Loader = "Warehouse", Order = 3)]
public partial class WarehouseInventoryViewModel : ContentViewModel, IShelfScreen
{
    /// <summary>
    /// Also passed on to the takeout screen, and used to rebuild the shelf's order.
    /// </summary>
    public partial string? SelectWarehouseId { get; set; }
    public partial int WarehouseCapacity { get; set; }

    [Bound]
    public partial WeaponFilter? WeaponListFilter { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponAllDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponAttackDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponDefenseDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponAccessoryDataList { get; set; }

    [Bound]
    public partial List<IUserWeaponData>? WeaponBioDataList { get; set; }

    [Command]
    public partial void ExecuteOpenWeaponSortPopup();

    /// <summary>
    /// Takes any table cell, but the controller opens details only for a WeaponCellView.
    /// </summary>
    [Command]
    public partial void ExecuteOpenWeaponDetailPopupForInventory(TableCell arg);

    [Command]
    public partial void ExecuteMoveToInventory();

    /// <summary>
    /// Given by the page's back button; the controller's ContentBack leads to the same place.
    /// </summary>
    [Command]
    public partial void ExecuteMoveToWarehouseTop();

    [Command]
    public partial void ExecuteMoveToWarehouseTakeout();
}
