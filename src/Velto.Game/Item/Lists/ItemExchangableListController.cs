/*
 * Ties the shared list logic to the ITEM_EXHANGABLE tab: rows come from the Work's EXCHANGE items,
 * and updates go to the newest exchange page.
 */
namespace Velto;

/// <inheritdoc cref="ItemExchangableListViewModel"/>
public class ItemExchangableListController : ItemExchangableListControllerBase
{
    public ItemExchangableListViewModel? ItemExchange => ItemExchangableListViewModelManager.Last;
    protected override ItemSubContentType Type => ItemSubContentType.ITEM_EXHANGABLE;
    protected override List<ItemListItemData> Items => Work.ExchangeItemList;
    protected override ItemListBaseViewModel? Page => ItemExchange;
}
