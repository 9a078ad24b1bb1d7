/*
 * Ties the shared list logic to the ITEM_OTHER tab: rows come from the Work's INSTANT items, and
 * updates go to the newest consumable page.
 */
namespace Velto;

/// <inheritdoc cref="ItemConsumableListViewModel"/>
public class ItemConsumableListController : ItemConsumableListControllerBase
{
    public ItemConsumableListViewModel? ItemConsumable => ItemConsumableListViewModelManager.Last;
    protected override ItemSubContentType Type => ItemSubContentType.ITEM_OTHER;
    protected override List<ItemListItemData> Items => Work.InstantItemList;
    protected override ItemListBaseViewModel? Page => ItemConsumable;
}
