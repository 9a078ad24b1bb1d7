namespace Velto;

/// <summary>Takes the chosen weapons back from a shelf, once the player has agreed, and stays for more.</summary>
public class WarehouseTakeoutController : WarehouseTakeoutControllerBase
{
    static WarehouseWork Work => WorkManager.WarehouseWork;

    public WarehouseTakeoutViewModel? WarehouseTakeout => WarehouseTakeoutViewModelManager.Last;

    protected override Routine OnLoadContent()
    {
        if (WarehouseTakeout is { } screen)
        {
            screen.Enter(WarehouseContentType.TAKEOUT);
            screen.WarehouseCapacity = Work.warehouseCapacity;
            screen.UserWeaponCapacity = Work.GetCurrentCapacityForUserWeaponData();
            ReloadSelectedWeapons();
        }
        return base.OnLoadContent();
    }

    void HeadReloadWeaponLists()
    {
        Work.ReCreateSortWeaponListForWarehouseData(WarehouseTakeout?.SelectWarehouseId);
        WarehouseTakeout?.ReloadWeaponList();
    }

    void ReloadSelectedWeapons() => WarehouseTakeout?.SelectedWeapons = Work.TakeoutWeaponList;

    int GetWarehouseNumber() => WarehouseWays.NumberOf(WarehouseTakeout?.SelectWarehouseId);

    // ---- the choice

    protected override void SelectWeaponCellForTakeout(WarehouseTakeoutViewModel viewModel, IUserWeaponData arg)
    {
        Work.SetTakeoutWeaponList(arg.UserWeaponId);
        ReloadSelectedWeapons();
    }

    protected override void DeselectWeaponCellForTakeout(WarehouseTakeoutViewModel viewModel, IUserWeaponData arg)
    {
        Work.RemoveTakeoutWeaponList(arg.UserWeaponId);
        ReloadSelectedWeapons();
    }

    protected override void OpenWeaponDetailPopupForTakeout(WarehouseTakeoutViewModel viewModel, TableCell arg)
    {
        if (arg is WeaponCellView cell)
            this.ShowWeaponDetailPopup(cell.WeaponData, hasLockIcon: false, closeWithLock: HeadReloadWeaponLists, isWarehouse: true);
    }

    protected override void OpenWeaponSortPopup(WarehouseTakeoutViewModel viewModel) =>
        this.SortShelf(viewModel, WeaponSortContentType.WAREHOUSE_DEPOSIT);

    // ---- taking out

    protected override void OpenConfirmPopup(WarehouseTakeoutViewModel viewModel)
    {
        var question = I18nHelper.Get("WAREHOUSE_TAKEOUT_CONFIRM_POPUP_TEXT", viewModel.SelectedWeapons?.Count ?? 0);
        this.AskOfShelf("WAREHOUSE_TAKEOUT_CONFIRM_POPUP_TITLE", question, () => StartRoutine(TakeoutConfirmed()));
    }

    async Routine TakeoutConfirmed()
    {
        if (WarehouseTakeout is not { SelectedWeapons: { Count: > 0 } chosen } screen)
        {
            this.TellOfShelf(I18nHelper.Get("WAREHOUSE_TAKEOUT_NOT_SELECT_TEXT"));
            return;
        }
        var ids = chosen.ConvertAll(static weapon => weapon.UserWeaponId);
        var warehouse = Work.GetWarehouseData(screen.SelectWarehouseId);
        if (await Call((done, fail) => Work.ExecutePopContents(warehouse, ids, done, fail, OnMissionComplete)))
            ResultTakeout(ids.Count);
    }

    void ResultTakeout(int depositWeaponCount)
    {
        WarehouseTakeout?.UserWeaponCapacity = Work.GetCurrentCapacityForUserWeaponData();
        ReloadSelectedWeapons(); // first: the lists mark what is chosen
        WarehouseTakeout?.ReloadWeaponList();
        this.TellOfShelf(I18nHelper.Get("WAREHOUSE_TAKEOUT_SUCCESS_POPUP_TEXT", depositWeaponCount, GetWarehouseNumber()));
    }

    // ---- leaving

    protected override void MoveToWarehouseInventory(WarehouseTakeoutViewModel viewModel) => Leave(viewModel);

    protected override void ContentBack(ContentViewModel viewModel)
    {
        if (WarehouseTakeout is { } screen)
            Leave(screen);
    }

    void Leave(WarehouseTakeoutViewModel screen) => this.MoveToShelf(OutGameContentsType.WarehouseInventory, screen.SelectWarehouseId);
}
