namespace Velto;

/// <summary>Joins the lists of the inventory with the page that shows them.</summary>
public class InventoryView : InventoryViewBase, IInventoryDelegate
{
    [Scene]
    InventoryContentView _inventoryContentView;

    InventoryViewModel Model => Inventory!;

    protected override async Routine OnLoadContentView() => await _inventoryContentView.Init(this);

    // ---- what the page asks and tells

    public void OnCellTap(TableCell cell) => ExecuteOpenDetailPopup(cell);

    public void OnOpenWarehouseSelectPopup() => ExecuteOpenWarehouseSelectPopup();

    public void OnOpenSortPopup() => ExecuteOpenSortPopup();

    public List<InventoryWeaponCellData> GetWeaponDataListByPosition(WeaponPosition position) => Model.WeaponsAt(position);

    public List<InventoryCharacterCellData> GetCharacterDataList() => Model.CharacterCellDataList ?? [];

    public InventoryContentType GetContentType() => Model.ContentType;

    public int GetWeaponBoxLimitNumber() => Model.WeaponBoxLimitNumber;

    public Sortkey GetFilterSortKey() =>
        (Model.ContentType == InventoryContentType.CHARACTER ? Model.CharacterListFilter?.SortKey : Model.WeaponListFilter?.SortKey)
        ?? Sortkey.LEVEL;

    public int GetOwnedNumber() => ServiceContainer.WorkManager.InventoryWork.OwnedNumber;

    // ---- what has changed

    protected override void CharacterListFilterChanged(CharacterCommonFilter? value)
    {
        if (value is not null)
            _inventoryContentView.UpdateFilter();
    }

    protected override void WeaponListFilterChanged(WeaponFilter? value)
    {
        if (value is not null)
            _inventoryContentView.UpdateFilter();
    }

    protected override void CharacterCellDataListChanged(List<InventoryCharacterCellData>? value)
    {
        if (value is not null)
            _inventoryContentView.UpdateCharacterListView(value);
    }

    protected override void WeaponAllDataListChanged(List<InventoryWeaponCellData>? value) =>
        _inventoryContentView.UpdateWeaponListView(WeaponPosition.ALL);

    protected override void WeaponAttackDataListChanged(List<InventoryWeaponCellData>? value) =>
        _inventoryContentView.UpdateWeaponListView(WeaponPosition.ATTACK);

    protected override void WeaponDefenseDataListChanged(List<InventoryWeaponCellData>? value) =>
        _inventoryContentView.UpdateWeaponListView(WeaponPosition.DEFENSE);

    protected override void WeaponAccessoryDataListChanged(List<InventoryWeaponCellData>? value) =>
        _inventoryContentView.UpdateWeaponListView(WeaponPosition.ACCESSORY);

    protected override void WeaponBioDataListChanged(List<InventoryWeaponCellData>? value) =>
        _inventoryContentView.UpdateWeaponListView(WeaponPosition.BIO);
}
