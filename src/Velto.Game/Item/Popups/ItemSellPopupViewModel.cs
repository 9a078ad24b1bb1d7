namespace Velto;

/// <summary>Asks how many of an item are to be sold.</summary>
[Family(Loader = "Item", Order = 8)]
public partial class ItemSellPopupViewModel : GenericPopupViewModel
{
    public partial IUserItemData? UserItemData { get; set; }
    public partial int SellQuantity { get; set; }
    public partial int CurrentGold { get; set; }

    [Command]
    public partial void ExecuteChangeSellQuantity(int arg);
}
