namespace Velto;

/// <summary>What a sale of items has brought.</summary>
[Family(Loader = "Item", Order = 9)]
public partial class ItemSellCompletePopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? UserItemData { get; set; }
    public partial IItemSellResult? ItemSellResult { get; set; }
}
