namespace Velto;

/// <summary>A grid of items to use up, each with how many the player has.</summary>
public class ItemGridListView : Component, ICellSource
{
    static readonly Vector2 CELL_SIZE = new(210, 270);

    [Scene]
    VeltoVerticalGridList _grid;

    [Scene]
    Label _noContentText;

    [Scene]
    Template<WeaponEnhanceMaterialItemCellView> _cellTemplate;

    readonly HashSet<WeaponEnhanceMaterialItemCellView> _cellList = [];
    List<IUserItemData> _itemList = [];
    Action<ItemCellView> _onCellUpdated = null!,
        _onCellClicked = null!,
        _onCellLongClicked = null!;

    public VeltoVerticalGridList Grid => _grid;

    public void SetupCellTappedDelegate(Action<ItemCellView> cellClickedDelegate, Action<ItemCellView> cellLongClickedDelegate)
    {
        _onCellClicked = cellClickedDelegate;
        _onCellLongClicked = cellLongClickedDelegate;
    }

    public void SetupItemList(List<IUserItemData>? itemList, Action<ItemCellView> onCellUpdated)
    {
        _itemList = itemList ?? [];
        _onCellUpdated = onCellUpdated;
        _noContentText.SetActive(_itemList.Count == 0);
        _grid.Setup(this);
    }

    public int CellCount(TableView table) => _itemList.Count;

    public Vector2 CellSize(TableView table, int index) => CELL_SIZE;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.UpdateCell((UserItemData)_itemList[index], ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.WITH_QUANTITY);
        cell.SetTappedDelegate(_onCellClicked, _onCellLongClicked);
        _onCellUpdated(cell);
        _cellList.Add(cell);
        return cell;
    }

    /// <summary>Marks all cells again, after the choice has changed.</summary>
    public void UpdateCells()
    {
        foreach (var cell in _cellList)
            _onCellUpdated(cell);
    }

    public void GrayoutCells(bool flg)
    {
        foreach (var cell in _cellList)
            cell.IsDisabled = flg && !cell.IsSelected;
    }

    public void DisableScroll() => _grid.Vertical = false;

    /// <summary>The polish that the lesson wants: the best a beginner has.</summary>
    public VeltoButtonBase? GetTutorialEnhanceMaterialThumb()
    {
        for (var index = 0; _grid.CellAt(index) is WeaponEnhanceMaterialItemCellView cell; index++)
            if (cell.ItemData?.Rarity == Rarity.SR)
                return cell.Thumb?.Button;
        Log.Error("ItemThumb is null");
        return null;
    }
}
