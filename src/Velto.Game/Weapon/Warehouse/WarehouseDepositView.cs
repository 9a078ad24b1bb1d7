/*
 * Stands between the deposit page and its view model. The page gets this object as its delegate in
 * Init, asks it for lists and numbers, and reports taps, which are passed on as Execute commands.
 * In the other direction, changes of the filter or of a weapon list arrive in the overrides at the
 * end, which make the page renew the part concerned. No weapon data is kept here; answers are read
 * from the model or the Work when asked for.
 */
namespace Velto;

/// <summary>Joins the player's weapons with the page on which some are chosen for a shelf.</summary>
public class WarehouseDepositView : WarehouseDepositViewBase, IWarehouseDepositDelegate
{
    [Scene]
    WarehouseDepositContentView _warehouseDepositContentView;

    /// <summary>
    /// Null is not checked, so the members that use it need the screen to exist.
    /// </summary>
    WarehouseDepositViewModel Model => WarehouseDeposit!;

    protected override async Routine OnLoadContentView() => await _warehouseDepositContentView.Init(this);

    // ---- what the page asks and tells

    public void OnWeaponCellTap(WeaponCellView cell) =>
        _warehouseDepositContentView.Toggle(cell, ExecuteSelectWeaponCell, ExecuteDeselectWeaponCell);

    /// <summary>
    /// A long tap only opens the details and leaves the choice as it is, while a short tap chooses
    /// or releases.
    /// </summary>
    public void OnWeaponCellLongTap(WeaponCellView cell) => ExecuteOpenWeaponDetailPopup(cell);

    public void OnOpenWeaponSortPopup() => ExecuteOpenWeaponSortPopup();

    public void OnMainButtonTap() => ExecuteOpenConfirmPopup();

    public void OnBackButtonTap() => ExecuteMoveToInventory();

    public int GetSelectWarehouseNumber() => WarehouseWays.NumberOf(Model.SelectWarehouseId);

    /// <summary>
    /// The limit for choosing is the room left: with 5 places free, 5 weapons can be chosen, and
    /// with 0 the page explains why nothing can be moved.
    /// </summary>
    public int GetSelectCapacityNumber() => Model.CurrentWarehouseCapacity;

    public List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position) => Model.WeaponsAt(position);

    /// <summary>
    /// Without a filter the weapons count as sorted by level, so the footer and the cells have a
    /// key to show.
    /// </summary>
    public Sortkey GetFilterSortKey() => Model.WeaponListFilter?.SortKey ?? Sortkey.LEVEL;

    public int GetWeaponNumber() => ServiceContainer.WorkManager.WarehouseWork.WeaponNumber;

    /// <summary>
    /// Before a choice has been set the page gets an empty list, so it need not deal with null.
    /// </summary>
    public List<IUserWeaponData> GetSelectedWeaponList() => Model.SelectedWeapons ?? [];

    /// <summary>
    /// With 2 chosen and room for 5 this reads "[2/5]", the 2 in colour; a missing choice counts as
    /// 0.
    /// </summary>
    public string GetSelectNumberText() => $"[<color=#ff9c00>{Model.SelectedWeapons?.Count ?? 0}</color>/{Model.CurrentWarehouseCapacity}]";

    public int GetWeaponBoxLimitNumber() => Model.WeaponBoxLimitNumber;

    // ---- what has changed

    protected override void WeaponListFilterChanged(WeaponFilter? value) => _warehouseDepositContentView.UpdateSortButtonText();

    /// <summary>
    /// The page ignores this until Init has run. After that each list change renews the choice and
    /// the numbers, but the grid only if its position is the one shown.
    /// </summary>
    protected override void WeaponAllDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseDepositContentView.UpdateWeaponListView(WeaponPosition.ALL);

    protected override void WeaponAttackDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseDepositContentView.UpdateWeaponListView(WeaponPosition.ATTACK);

    protected override void WeaponDefenseDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseDepositContentView.UpdateWeaponListView(WeaponPosition.DEFENSE);

    protected override void WeaponAccessoryDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseDepositContentView.UpdateWeaponListView(WeaponPosition.ACCESSORY);

    protected override void WeaponBioDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseDepositContentView.UpdateWeaponListView(WeaponPosition.BIO);
}
