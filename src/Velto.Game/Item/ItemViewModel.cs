namespace Velto;

/// <summary>The items that the player holds, on four pages.</summary>
[Family(Loader = "Item", Order = 1)]
public partial class ItemViewModel : ContentViewModel
{
    public partial ItemExchangableListViewModel? ExchangableList { get; set; }
    public partial ItemConsumableListViewModel? ConsumableList { get; set; }
    public partial ItemMaterialListViewModel? MaterialList { get; set; }
    public partial ItemFragmentListViewModel? FragmentList { get; set; }
}
