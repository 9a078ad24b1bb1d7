/*
 * Ties the shared list logic to the ITEM_MATERIAL tab, with rows from the Work's MATERIAL items
 * and updates for the newest material page.
 */
namespace Velto;

/// <inheritdoc cref="ItemMaterialListViewModel"/>
public class ItemMaterialListController : ItemMaterialListControllerBase
{
    public ItemMaterialListViewModel? ItemMaterial => ItemMaterialListViewModelManager.Last;
    protected override ItemSubContentType Type => ItemSubContentType.ITEM_MATERIAL;
    protected override List<ItemListItemData> Items => Work.MaterialItemList;
    protected override ItemListBaseViewModel? Page => ItemMaterial;
}
