namespace Velto;

/// <summary>A grid of items to use up, each with how many the player has.</summary>
public class ItemGridListView : Component
{
    [Scene]
    VeltoVerticalGridList _grid;

    [Scene]
    Label _noContentText;

    [Scene]
    Template<WeaponEnhanceMaterialItemCellView> _cellTemplate;

    readonly HashSet<WeaponEnhanceMaterialItemCellView> _cellList = [];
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
        itemList ??= [];
        _onCellUpdated = onCellUpdated;
        _noContentText.SetActive(itemList.Count == 0);
        _grid.Show(_cellTemplate, itemList, Fill);
    }

    void Fill(WeaponEnhanceMaterialItemCellView cell, IUserItemData item)
    {
        cell.UpdateCell((UserItemData)item, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.WITH_QUANTITY);
        cell.SetTappedDelegate(_onCellClicked, _onCellLongClicked);
        _onCellUpdated(cell);
        _cellList.Add(cell);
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
