namespace Velto;

/// <summary>What the use of an item has brought.</summary>
[Family(Loader = "Item", Order = 10)]
public partial class ItemUseCompletePopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? UserItemData { get; set; }
    public partial IItemUseResult? ItemUseResult { get; set; }
}
