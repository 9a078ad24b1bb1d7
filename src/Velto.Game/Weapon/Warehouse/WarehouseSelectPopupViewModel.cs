namespace Velto;

/// <summary>Asks on which shelf weapons are to be put.</summary>
[Family(Loader = "Inventory", Order = 2)]
public partial class WarehouseSelectPopupViewModel : GenericPopupViewModel
{
    [Command]
    public partial void ExecuteMoveToWarehouseDeposit(string arg);
}
