namespace Velto;

/// <summary>Opens a shelf, or sells one more.</summary>
public class WarehouseTopController : WarehouseTopControllerBase
{
    static WarehouseWork Work => WorkManager.WarehouseWork;

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();

    protected override void MoveToInventory(WarehouseTopViewModel viewModel) => this.MoveToWeapons();

    protected override void MoveToWarehouseInventory(WarehouseTopViewModel viewModel, string arg) =>
        this.MoveToShelf(OutGameContentsType.WarehouseInventory, arg);

    // ---- one more shelf

    protected override void OpenWarehousePurchasePopup(WarehouseTopViewModel viewModel, string arg)
    {
        var stones = WorkManager.UserStoneDataManager.GetCurrentStone(StonePointType.ALL);
        if (stones < Work.warehousePrice)
            TellOfTooFewStones();
        else
            AskForPurchase(arg, stones);
    }

    void TellOfTooFewStones() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_TITLE;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.Title = I18nHelper.Get("WAREHOUSE_PURCHACE_TITLE");
                data.BodyText = I18nHelper.Get("WAREHOUSE_PURCHACE_CAUTION_TEXT");
            }
        );

    void AskForPurchase(string warehouseId, int stones) =>
        PopupRequests.PublishPopup<WarehousePurchasePopupViewModel>(
            Kernel,
            (popup, _) =>
            {
                popup.Id = "WarehousePurchasePopup";
                popup.PurchasePrice = Work.warehousePrice;
                popup.CurrentStone = stones;
            },
            onClose: (_, canceled) =>
            {
                if (!canceled)
                    StartRoutine(PurchaseConfirmd(warehouseId));
            }
        );

    async Routine PurchaseConfirmd(string warehouseId)
    {
        var warehouse = Work.GetWarehouseData(warehouseId);
        if (await Call((done, fail) => Work.ExecutePurchaseWarehouse(warehouse, done, fail, OnMissionComplete)))
            ResultPurchase();
    }

    void ResultPurchase() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.BodyText = I18nHelper.Get("WAREHOUSE_PURCHACE_RESULT_TEXT");
            },
            onClose: _ => this.DoPublish(OutGameContentsType.WarehouseTop)
        );
}
