namespace Velto;

/// <summary>Asks whether another shelf is to be bought. The opener buys it.</summary>
[Family(Loader = "Warehouse", Order = 5)]
public partial class WarehousePurchasePopupViewModel : GenericPopupViewModel
{
    public partial int PurchasePrice { get; set; }
    public partial int CurrentStone { get; set; }

    [Command]
    public partial void ExecutePurchaseWarehouse();
}
