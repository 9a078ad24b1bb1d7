namespace Velto;

/// <summary>The player's weapons of one position.</summary>
public class InventoryWeaponGridListView : WeaponGridListView
{
    List<InventoryWeaponCellData> _dataList = [];

    public void UpdateData(List<InventoryWeaponCellData> list, Sortkey sortkey)
    {
        _dataList = list;
        var weapons = list.ConvertAll(static data => data.WeaponData);
        SetupWeaponList(weapons, WeaponCellView.WeaponCellType.MULTI_SELECTABLE, sortkey, onCellUpdated: null);
    }

    protected override void BeforeUpdate(WeaponCellView cell, int index) => ((InventoryWeaponCell)cell).CellData = _dataList[index];
}
