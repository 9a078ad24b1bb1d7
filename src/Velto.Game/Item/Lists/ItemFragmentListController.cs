/*
 * Ties the shared list logic to the ITEM_FRAGMENT tab, with rows from the Work's FRAGMENT items
 * and updates for the newest fragment page.
 */
namespace Velto;

/// <inheritdoc cref="ItemFragmentListViewModel"/>
public class ItemFragmentListController : ItemFragmentListControllerBase
{
    public ItemFragmentListViewModel? ItemFragment => ItemFragmentListViewModelManager.Last;
    protected override ItemSubContentType Type => ItemSubContentType.ITEM_FRAGMENT;
    protected override List<ItemListItemData> Items => Work.FragmentItemList;
    protected override ItemListBaseViewModel? Page => ItemFragment;
}
