namespace Velto;

/// <summary>One page of items: all that the player holds of a category.</summary>
[Family(Loader = "Item", Order = 6)]
public partial class ItemListBaseViewModel : SubContentViewModel
{
    public partial ItemSubContentType Type { get; set; }

    /// <summary>Each time it is set, the page shows what the list holds now.</summary>
    [Bound]
    public partial bool Refresh { get; set; }
    public partial ObservableList<ItemListItemData> UserItemData { get; }

    [Command]
    public partial void ExecuteShowItemPopup(ItemListItemData arg);
}
