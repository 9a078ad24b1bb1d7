namespace Velto;

/// <summary>A grid of items with their numbers. A tap on one opens its details.</summary>
public class ItemListBaseView : ItemListBaseViewBase, ICellSource
{
    const float ITEM_CELL_HEIGHT = 260;

    [Scene]
    Template<ItemListItemCellView> _cellTemplate;

    [Scene]
    VeltoVerticalGridList _grid;

    [Scene]
    Label _noContentsText;

    public override async Routine OnLoadSubContent()
    {
        Refresh();
        await Wait.Frame;
    }

    protected override void RefreshChanged(bool value)
    {
        if (value)
            Refresh();
    }

    protected virtual void Refresh()
    {
        _grid.Setup(this);
        _noContentsText.SetActive(CellCount(_grid) == 0);
    }

    public int CellCount(TableView table) => ItemListBase!.UserItemData.Count;

    public Vector2 CellSize(TableView table, int index) => new(ITEM_CELL_HEIGHT);

    public TableCell? CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.UpdateCell(
            ItemListBase!.UserItemData[index],
            ItemThumbData.ThumbSize.Size210,
            ItemThumbData.ThumbType.WITH_QUANTITY,
            ExecuteShowItemPopup,
            ExecuteShowItemPopup
        );
        return cell;
    }
}
