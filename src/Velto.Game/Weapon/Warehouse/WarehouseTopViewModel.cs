namespace Velto;

/// <summary>The list of the player's shelves.</summary>
[Family(Loader = "Warehouse", Order = 2)]
public partial class WarehouseTopViewModel : ContentViewModel
{
    [Command]
    public partial void ExecuteMoveToInventory();

    [Command]
    public partial void ExecuteMoveToWarehouseInventory(string arg);

    [Command]
    public partial void ExecuteOpenWarehousePurchasePopup(string arg);
}
