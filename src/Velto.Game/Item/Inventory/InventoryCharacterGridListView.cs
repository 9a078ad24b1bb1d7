namespace Velto;

/// <summary>All characters of the player.</summary>
public class InventoryCharacterGridListView : Component, ICellSource
{
    [Scene]
    Template<InventoryCharacterCell> _cellTemplate;

    [Scene]
    VeltoVerticalGridList _gridList;

    [Scene]
    Label _noContentText;

    List<InventoryCharacterCellData> _dataList = [];
    IInventoryDelegate _inventoryDelegate = null!;
    Action<InventoryCharacterCell> _onCellTap = null!;

    public void Init(IInventoryDelegate inventoryDelegate)
    {
        _inventoryDelegate = inventoryDelegate;
        _onCellTap = inventoryDelegate.OnCellTap;
        _gridList.Setup(this);
        UpdateData(inventoryDelegate.GetCharacterDataList());
    }

    public void UpdateData(List<InventoryCharacterCellData>? list)
    {
        _dataList = list ?? [];
        _gridList.RequestReloadData();
        _noContentText.SetActive(_dataList.Count == 0);
    }

    public int CellCount(TableView table) => _dataList.Count;

    public Vector2 CellSize(TableView table, int index) => InventoryContentView.CELL_SIZE_VECTOR;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.UpdateData(_dataList[index], _inventoryDelegate.GetFilterSortKey(), _onCellTap);
        return cell;
    }
}
