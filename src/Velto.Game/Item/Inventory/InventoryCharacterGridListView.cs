namespace Velto;

/// <summary>All characters of the player.</summary>
public class InventoryCharacterGridListView : Component
{
    [Scene]
    Template<InventoryCharacterCell> _cellTemplate;

    [Scene]
    VeltoVerticalGridList _gridList;

    [Scene]
    Label _noContentText;

    IInventoryDelegate _inventoryDelegate = null!;
    Action<InventoryCharacterCell> _onCellTap = null!;

    public void Init(IInventoryDelegate inventoryDelegate)
    {
        _inventoryDelegate = inventoryDelegate;
        _onCellTap = inventoryDelegate.OnCellTap;
        UpdateData(inventoryDelegate.GetCharacterDataList());
    }

    public void UpdateData(List<InventoryCharacterCellData>? list)
    {
        list ??= [];
        _gridList.Show(
            _cellTemplate,
            list,
            (cell, character) => cell.UpdateData(character, _inventoryDelegate.GetFilterSortKey(), _onCellTap)
        );
        _noContentText.SetActive(list.Count == 0);
    }
}
