namespace Velto;

/// <summary>Joins the weapons of a shelf with the page on which some are chosen to be taken back.</summary>
public class WarehouseTakeoutView : WarehouseTakeoutViewBase, IWarehouseTakeoutDelegate
{
    [Scene]
    WarehouseTakeoutContentView _warehouseTakeoutContentView;

    WarehouseTakeoutViewModel Model => WarehouseTakeout!;

    protected override async Routine OnLoadContentView() => await _warehouseTakeoutContentView.Init(this);

    // ---- what the page asks and tells

    public void OnWeaponCellTap(WeaponCellView cell) =>
        _warehouseTakeoutContentView.Toggle(cell, ExecuteSelectWeaponCellForTakeout, ExecuteDeselectWeaponCellForTakeout);

    public void OnWeaponCellLongTap(WeaponCellView cell) => ExecuteOpenWeaponDetailPopupForTakeout(cell);

    public void OnOpenWeaponSortPopup() => ExecuteOpenWeaponSortPopup();

    public void OnMainButtonTap() => ExecuteOpenConfirmPopup();

    public void OnBackButtonTap() => ExecuteMoveToWarehouseInventory();

    public int GetSelectWarehouseNumber() => WarehouseWays.NumberOf(Model.SelectWarehouseId);

    public int GetSelectCapacityNumber() => Model.UserWeaponCapacity;

    public List<IUserWeaponData> GetWeaponDataListByPosition(WeaponPosition position) => Model.WeaponsAt(position);

    public Sortkey GetFilterSortKey() => Model.WeaponListFilter?.SortKey ?? Sortkey.LEVEL;

    public int GetWeaponNumber() => ServiceContainer.WorkManager.WarehouseWork.WeaponNumber;

    public List<IUserWeaponData> GetSelectedWeaponList() => Model.SelectedWeapons ?? [];

    // Below 0 it tells how many he must part with first.
    public string GetSelectNumberText() => $"[<color=#ff9c00>{Model.SelectedWeapons?.Count ?? 0}</color>/{Model.UserWeaponCapacity}]";

    public int GetWarehouseCapacityNumber() => Model.WarehouseCapacity;

    // ---- what has changed

    protected override void WeaponListFilterChanged(WeaponFilter? value) => _warehouseTakeoutContentView.UpdateSortButtonText();

    protected override void WeaponAllDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseTakeoutContentView.UpdateWeaponListView(WeaponPosition.ALL);

    protected override void WeaponAttackDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseTakeoutContentView.UpdateWeaponListView(WeaponPosition.ATTACK);

    protected override void WeaponDefenseDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseTakeoutContentView.UpdateWeaponListView(WeaponPosition.DEFENSE);

    protected override void WeaponAccessoryDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseTakeoutContentView.UpdateWeaponListView(WeaponPosition.ACCESSORY);

    protected override void WeaponBioDataListChanged(List<IUserWeaponData>? value) =>
        _warehouseTakeoutContentView.UpdateWeaponListView(WeaponPosition.BIO);
}
