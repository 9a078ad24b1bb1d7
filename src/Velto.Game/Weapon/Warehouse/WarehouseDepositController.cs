/*
 * Fills the deposit screen from the shared WarehouseWork and answers the screen's commands. The
 * choice itself lives in the Work: each tap changes it there, and the screen's SelectedWeapons is
 * then set again from it. Confirming leads through a question to the call that moves the weapons,
 * after which capacity, choice and lists are renewed in that order. The screen is looked up anew
 * through WarehouseDeposit, which may be null.
 */
namespace Velto;

/// <summary>Puts the chosen weapons on a shelf, once the player has agreed, and stays for more.</summary>
public class WarehouseDepositController : WarehouseDepositControllerBase
{
    static WarehouseWork Work => WorkManager.WarehouseWork;

    public WarehouseDepositViewModel? WarehouseDeposit => WarehouseDepositViewModelManager.Last;

    protected override Routine OnLoadContent()
    {
        if (WarehouseDeposit is { } screen)
        {
            screen.Enter(WarehouseContentType.DEPOSIT);
            // This is the room left on the chosen shelf, and the page uses it as the limit for
            // choosing.
            screen.CurrentWarehouseCapacity = Work.GetCurrentCapacityForWarehouse(screen.SelectWarehouseId);
            screen.WeaponBoxLimitNumber = Work.WeaponBoxLimitNumber;
            // Takes over whatever choice the Work already holds, so the page starts with the same
            // marks.
            ReloadSelectedWeapons();
        }
        return base.OnLoadContent();
    }

    void HeadReloadWeaponLists()
    {
        // The Work sorts its list anew before the screen reloads; the other way round the screen
        // would reload from the old order.
        Work.ReCreateSortWeaponList();
        WarehouseDeposit?.ReloadWeaponList();
    }

    void ReloadSelectedWeapons() => WarehouseDeposit?.SelectedWeapons = Work.DepositWeaponList;

    int GetWarehouseNumber() => WarehouseWays.NumberOf(WarehouseDeposit?.SelectWarehouseId);

    // ---- the choice

    protected override void SelectWeaponCell(WarehouseDepositViewModel viewModel, IUserWeaponData arg)
    {
        // The Work is changed first, because the reload only hands its list to the screen.
        Work.SetDepositWeaponList(arg.UserWeaponId);
        ReloadSelectedWeapons();
    }

    protected override void DeselectWeaponCell(WarehouseDepositViewModel viewModel, IUserWeaponData arg)
    {
        Work.RemoveDepositWeaponList(arg.UserWeaponId);
        ReloadSelectedWeapons();
    }

    protected override void OpenWeaponDetailPopup(WarehouseDepositViewModel viewModel, TableCell arg)
    {
        if (arg is WeaponCellView cell)
            this.ShowWeaponDetailPopup(cell.WeaponData, hasLockIcon: true, closeWithLock: HeadReloadWeaponLists);
    }

    protected override void OpenWeaponSortPopup(WarehouseDepositViewModel viewModel) =>
        this.SortShelf(viewModel, WeaponSortContentType.WAREHOUSE_DEPOSIT);

    // ---- putting away

    protected override void OpenConfirmPopup(WarehouseDepositViewModel viewModel)
    {
        // One installed weapon is enough for the other wording: with three chosen and one of them
        // installed, the equip text is used with the count 3.
        var key = IsEquipForSelectWeapon() ? "WAREHOUSE_CONFIRM_POPUP_EQUIP_TEXT" : "WAREHOUSE_CONFIRM_POPUP_TEXT";
        var question = I18nHelper.Get(key, viewModel.SelectedWeapons?.Count ?? 0, GetWarehouseNumber());
        this.AskOfShelf("WAREHOUSE_CONFIRM_POPUP_TITLE", question, () => StartRoutine(DepositConfirmed()));
    }

    bool IsEquipForSelectWeapon() => WarehouseDeposit?.SelectedWeapons?.Exists(static weapon => weapon.IsInstalled) == true;

    async Routine DepositConfirmed()
    {
        // An empty or missing choice is caught only here, after the player has agreed; it ends in
        // a message and no call is made.
        if (WarehouseDeposit is not { SelectedWeapons: { Count: > 0 } chosen } screen)
        {
            this.TellOfShelf(I18nHelper.Get("WAREHOUSE_DEPOSIT_NOT_SELECT_TEXT"));
            return;
        }
        // A list of its own, so the number told at the end still holds if the Work's list changes
        // during the call.
        var ids = chosen.ConvertAll(static weapon => weapon.UserWeaponId);
        var warehouse = Work.GetWarehouseData(screen.SelectWarehouseId);
        if (await Call((done, fail) => Work.ExecutePushContents(warehouse, ids, done, fail, OnMissionComplete)))
            ResultDeposit(ids.Count);
    }

    void ResultDeposit(int depositWeaponCount)
    {
        // The page has no change handler for this value and reads it when a list changes or a cell
        // is tapped, so it is set ahead of the reload.
        WarehouseDeposit?.CurrentWarehouseCapacity = Work.GetCurrentCapacityForWarehouse(WarehouseDeposit.SelectWarehouseId);
        ReloadSelectedWeapons(); // first: the lists mark what is chosen
        WarehouseDeposit?.ReloadWeaponList();
        this.TellOfShelf(I18nHelper.Get("WAREHOUSE_SUCCESS_POPUP_TEXT", depositWeaponCount, GetWarehouseNumber()));
    }

    // ---- leaving

    protected override void MoveToInventory(WarehouseDepositViewModel viewModel) => this.MoveToWeapons();

    protected override void ContentBack(ContentViewModel viewModel) => this.MoveToWeapons();
}
