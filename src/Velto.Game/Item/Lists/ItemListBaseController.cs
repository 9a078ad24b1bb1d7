/*
 * Copies the Work's items into a page when the page is initialized, and again when an
 * ItemUpdateEvent names its tab. Heirs supply Type, Items and Page; with the defaults here a page
 * gets no rows and updates are ignored.
 */
namespace Velto;

/// <summary>Fills a page with the items of its category, again after each sale or use. Its heirs say which.</summary>
public class ItemListBaseController : ItemListBaseControllerBase
{
    protected static ItemWork Work => WorkManager.ItemWork;

    protected virtual ItemSubContentType Type => default;
    protected virtual List<ItemListItemData> Items => [];

    /// <summary>The newest page of this controller.</summary>
    protected virtual ItemListBaseViewModel? Page => null;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ItemUpdateEvent>().Subscribe(Update);
    }

    protected override void InitializeItemListBase(ItemListBaseViewModel viewModel)
    {
        base.InitializeItemListBase(viewModel);
        viewModel.Type = Type;
        Fill(viewModel);
    }

    protected virtual void Update(ItemUpdateEvent data)
    {
        // The event carries one tab, so a controller for another tab drops it. Without a page
        // there is nothing to refill.
        if (data.type != Type || Page is not { } page)
            return;
        // Fill only appends, so the old rows go first. Refresh is set last, when the list is
        // complete again.
        page.UserItemData.RemoveAll();
        Fill(page);
        page.Refresh = true;
    }

    void Fill(ItemListBaseViewModel page)
    {
        foreach (var item in Items)
            page.UserItemData.Add(item);
    }

    protected override void ShowItemPopup(ItemListBaseViewModel viewModel, ItemListItemData data)
    {
        if (data is null)
            Log.Error("itemdata is null");
        else
            this.ShowItemDetailPopup(data.Data, ItemDetailPopupType.OWNED);
    }

    /// <summary>
    /// Searches the Work's present items, not the page's rows; null when the item is not among
    /// them.
    /// </summary>
    public virtual IUserItemData? GetItemData(string itemId) => Items.Find(item => item.Data.ItemId == itemId)?.Data;
}
