namespace Velto;

/// <summary>Leads on to the shelf that was chosen.</summary>
public class WarehouseSelectPopupController : WarehouseSelectPopupControllerBase
{
    protected override void MoveToWarehouseDeposit(WarehouseSelectPopupViewModel viewModel, string arg) =>
        this.MoveToShelf(OutGameContentsType.WarehouseDeposit, arg);
}
