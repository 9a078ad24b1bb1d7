/*
 * Draws the view model's UserItemData as a grid, once on loading and again when the bound Refresh
 * flag turns true. Fill binds each cell to its item, and a tap and a long tap both run the same
 * popup command.
 */
namespace Velto;

/// <summary>A grid of items with their numbers. A tap on one opens its details.</summary>
public class ItemListBaseView : ItemListBaseViewBase
{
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
        var items = ItemListBase!.UserItemData;
        _grid.Show(_cellTemplate, items, Fill);
        // The label for an empty page shows at a count of 0 and is hidden again once a refresh
        // finds items.
        _noContentsText.SetActive(items.Count == 0);
    }

    void Fill(ItemListItemCellView cell, ItemListItemData item) =>
        cell.UpdateCell(
            item,
            ItemThumbData.ThumbSize.Size210,
            ItemThumbData.ThumbType.WITH_QUANTITY,
            ExecuteShowItemPopup,
            ExecuteShowItemPopup
        );
}
