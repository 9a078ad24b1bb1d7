namespace Velto;

/// <summary>What the store sells just now, below the stones that the player has.</summary>
[Family(Loader = "Shop", Order = 1)]
public partial class ShopPopupViewModel : GenericPopupViewModel
{
    public partial IUserStoneData? CurrentUserStone { get; set; }

    [Bound]
    public partial bool ShopProductsLoaded { get; set; }
    public partial ObservableList<ShopProductCellData> ProductCells { get; }

    [Command]
    public partial void ExecuteShopPopupCreated();

    [Command(Published = true)]
    public partial void ExecutePurchaseProduct(ShopProductCellData arg);

    [Command(Published = true)]
    public partial void ExecuteOpenShopHelp(ShopPopupView.ShopUrlCells arg);

    [Command(Published = true)]
    public partial void ExecuteOpenHappyBoxHelp(string arg);
}
