namespace Velto;

/// <summary>Gives the pages of the inventory their lists, and hears their taps.</summary>
public interface IInventoryDelegate
{
    /// <param name="cell">Of a character or of a weapon.</param>
    void OnCellTap(TableCell cell);
    void OnOpenWarehouseSelectPopup();
    void OnOpenSortPopup();
    List<InventoryWeaponCellData> GetWeaponDataListByPosition(WeaponPosition position);
    List<InventoryCharacterCellData> GetCharacterDataList();
    InventoryContentType GetContentType();
    int GetWeaponBoxLimitNumber();
    Sortkey GetFilterSortKey();

    /// <summary>Characters or weapons, also those that the filter hides.</summary>
    int GetOwnedNumber();
}
