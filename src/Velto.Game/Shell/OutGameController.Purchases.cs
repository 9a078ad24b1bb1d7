using QVX.DTO;

namespace Velto;

public partial class OutGameController
{
    /// <summary>Delivers what the store has been paid for, one after the other, before the first content shows.</summary>
    async Routine RecoverUnfinishedPurchase(Action<bool>? onFinished)
    {
        if (!InternetReachability.IsReachable)
        {
            OnApiError(new() { Retry = () => StartRoutine(RecoverUnfinishedPurchase(onFinished)) });
            return;
        }
        Log.Info("[OutGameController] RecoverUnfinishedPurchase Start");
        var isConfirmed = false;
        ShowMessage("RECOVERY_CONFIRM", PopupFooterButtonType.OK, () => isConfirmed = true);
        await Wait.Until(() => isConfirmed);

        var shopWork = WorkManager.ShopWork;
        var isGetProductsFinished = false;
        var isGetProductsSuccess = false;
        shopWork.GetProductsList(error =>
        {
            if (error is not null)
                OnQVXError(error);
            isGetProductsFinished = true;
            isGetProductsSuccess = error is null;
        });
        await Wait.Until(() => isGetProductsFinished);

        var products = shopWork.ProductList;
        var isRecoverySuccess = false;
        if (isGetProductsSuccess)
            await shopWork.StartRecoveryProcess(
                success => isRecoverySuccess = success,
                purchase => OnPurchaseDelivered(products, purchase),
                OnQVXError,
                OnApiError,
                OnMissionComplete
            );
        if (isRecoverySuccess)
        {
            var isCompleted = false;
            ShowMessage("RECOVERY_COMPLETE", PopupFooterButtonType.OK, () => isCompleted = true);
            await Wait.Until(() => isCompleted);
        }
        onFinished.SafeInvoke(isRecoverySuccess);
    }

    void OnPurchaseDelivered(List<ShopProductCellData>? products, Purchase purchase)
    {
        if (products?.Find(cell => cell.Product.productId == purchase.productId) is { } delivered)
        {
            Publish(new ShopPurchaseFinishEvent());
            SendEventPurchaseToAdTracking(delivered.Product, purchase.tid);
        }
        this.PublishConnectingEndEvent();
    }

    protected override void OnApiError(ErrorData? errorData)
    {
        if (errorData?.ErrorResponse?.code != "tovik.purchase.blank_receipt")
        {
            base.OnApiError(errorData);
            return;
        }
        this.PublishConnectingEndEvent();
        ShowPurchaseFailPopup();
    }
}
