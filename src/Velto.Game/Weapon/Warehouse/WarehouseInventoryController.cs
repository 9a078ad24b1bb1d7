/*
 * Prepares the inventory screen and carries out its commands, which open details, sort the shelf
 * or lead to another screen. It changes no shelf contents itself. After the detail popup's lock
 * callback, the Work's order for this shelf is rebuilt and the screen reloaded.
 */
namespace Velto;

/// <summary>Shows what lies on a shelf, in the order that the player wants.</summary>
public class WarehouseInventoryController : WarehouseInventoryControllerBase
{
    static WarehouseWork Work => WorkManager.WarehouseWork;

    public WarehouseInventoryViewModel? WarehouseInventory => WarehouseInventoryViewModelManager.Last;

    protected override Routine OnLoadContent()
    {
        if (WarehouseInventory is { } screen)
        {
            screen.Enter(WarehouseContentType.INVENTORY);
            // This is the full size of a shelf, whereas the deposit screen is given the room that
            // is left.
            screen.WarehouseCapacity = Work.warehouseCapacity;
        }
        return base.OnLoadContent();
    }

    void HeadReloadWeaponLists()
    {
        // Needs the shelf's id, unlike the deposit screen's reload, which sorts the player's own
        // weapons; it must come before the screen reloads.
        Work.ReCreateSortWeaponListForWarehouseData(WarehouseInventory?.SelectWarehouseId);
        WarehouseInventory?.ReloadWeaponList();
    }

    protected override void OpenWeaponDetailPopupForInventory(WarehouseInventoryViewModel viewModel, TableCell arg)
    {
        // Cells of another type are ignored.
        if (arg is WeaponCellView cell)
            this.ShowWeaponDetailPopup(cell.WeaponData, hasLockIcon: false, closeWithLock: HeadReloadWeaponLists, isWarehouse: true);
    }

    protected override void OpenWeaponSortPopup(WarehouseInventoryViewModel viewModel) =>
        this.SortShelf(viewModel, WeaponSortContentType.WAREHOUSE_INVENTORY);

    /// <summary>
    /// Reached by the button on an empty shelf; it leads to the player's weapons.
    /// </summary>
    protected override void MoveToInventory(WarehouseInventoryViewModel viewModel) => this.MoveToWeapons();

    protected override void MoveToWarehouseTop(WarehouseInventoryViewModel viewModel) => this.DoPublish(OutGameContentsType.WarehouseTop);

    /// <summary>
    /// Hands the shelf's id on, so that the takeout screen opens for the same shelf.
    /// </summary>
    protected override void MoveToWarehouseTakeout(WarehouseInventoryViewModel viewModel) =>
        this.MoveToShelf(OutGameContentsType.WarehouseTakeout, viewModel.SelectWarehouseId);

    protected override void ContentBack(ContentViewModel viewModel) => this.DoPublish(OutGameContentsType.WarehouseTop);
}
