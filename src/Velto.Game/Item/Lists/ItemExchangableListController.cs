namespace Velto;

/// <inheritdoc cref="ItemExchangableListViewModel"/>
public class ItemExchangableListController : ItemExchangableListControllerBase
{
    protected override ItemSubContentType Type => ItemSubContentType.ITEM_EXHANGABLE;
    protected override List<ItemListItemData> Items => Work.ExchangeItemList;
    protected override ItemListBaseViewModel? Page => ItemExchangableListViewModelManager.Last;
}
