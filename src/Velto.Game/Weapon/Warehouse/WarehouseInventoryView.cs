/*
 * Connects the page that shows a shelf with its view model. Init hands this object to the page as
 * its delegate; from then on the page draws its lists and numbers from here and sends its taps
 * here, where they become commands for the controller. Changes of the model's filter and lists
 * come back through the overrides at the end, one for each weapon position.
 */
namespace Velto;

/// <summary>Joins the weapons of a shelf with the page that shows them.</summary>
public class WarehouseInventoryView : WarehouseInventoryViewBase, IWarehouseInventoryDelegate
{
    [Scene]
    WarehouseInventoryContentView _warehouseInventoryContentView;

    /// <summary>
    /// Needs the screen to exist, as null is not checked.
    /// </summary>
    WarehouseInventoryViewModel Model => WarehouseInventory!;

    protected override async Routine OnLoadContentView() => await _warehouseInventoryContentView.Init(this);

    // ---- what the page asks and tells

    public void OnWeaponCellTap(WeaponCellView cell) => ExecuteOpenWeaponDetailPopupForInventory(cell);

    /// <summary>
    /// Does the same as a short tap, since nothing can be chosen on this page.
    /// </summary>
    public void OnWeaponCellLongTap(WeaponCellView cell) => ExecuteOpenWeaponDetailPopupForInventory(cell);

    public void OnOpenWeaponSortPopup() => ExecuteOpenWeaponSortPopup();

    /// <summary>
    /// The main button takes nothing off the shelf; it only leads to the screen where that is done.
    /// </summary>
    public void OnMainButtonTap() => ExecuteMoveToWarehouseTakeout();

    public void OnBackButtonTap() => ExecuteMoveToWarehouseTop();

    public void OnInductionButtonTap() => ExecuteMoveToInventory();

    public int GetSelectWarehouseNumber() => WarehouseWays.NumberOf(Model.SelectWarehouseId);

    /// <summary>
    /// Nothing is chosen here, so this is the shelf's full capacity, shown as the upper figure of
    /// the count.
    /// </summary>
    public int GetSelectCapacityNumber() => Model.WarehouseCapacity;

    public List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position) => Model.WeaponsAt(position);

    /// <summary>
    /// LEVEL stands in while no filter is set.
    /// </summary>
    public Sortkey GetFilterSortKey() => Model.WeaponListFilter?.SortKey ?? Sortkey.LEVEL;

    /// <summary>
    /// Comes from the Work and not from the lists above, so the page can tell an empty shelf from
    /// one whose weapons are filtered out.
    /// </summary>
    public int GetWeaponNumber() => ServiceContainer.WorkManager.WarehouseWork.WeaponNumber;

    // ---- what has changed

    protected override void WeaponListFilterChanged(WeaponFilter? value) => _warehouseInventoryContentView.UpdateSortButtonText();

    /// <summary>
    /// The page drops this before Init, or while another position is shown; that position's list is
    /// read when it is next drawn.
    /// </summary>
    protected override void WeaponAllDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseInventoryContentView.UpdateWeaponListView(WeaponPosition.ALL);

    protected override void WeaponAttackDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseInventoryContentView.UpdateWeaponListView(WeaponPosition.ATTACK);

    protected override void WeaponDefenseDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseInventoryContentView.UpdateWeaponListView(WeaponPosition.DEFENSE);

    protected override void WeaponAccessoryDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseInventoryContentView.UpdateWeaponListView(WeaponPosition.ACCESSORY);

    protected override void WeaponBioDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseInventoryContentView.UpdateWeaponListView(WeaponPosition.BIO);
}
