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
        await Answer.To(closed => ShowMessage("RECOVERY_CONFIRM", PopupFooterButtonType.OK, closed));

        var shopWork = WorkManager.ShopWork;
        var isRecoverySuccess = false;
        Log.Info("[OutGameController] GetProductsList");
        var error = await Answer.Of<Error?>(shopWork.GetProductsList);
        Log.Info("[OutGameController] After GetProductsList");
        if (error is not null)
        {
            Log.Error("[OutGameController] After GetProductsList has error");
            OnQVXError(error);
        }
        else
        {
            Log.Info("[OutGameController] After GetProductsList success");
            Log.Info("[OutGameController] StartRecoveryProcess");
            await shopWork.StartRecoveryProcess(
                success => isRecoverySuccess = success,
                purchase => OnPurchaseDelivered(shopWork.ProductList, purchase),
                OnQVXError,
                OnApiError,
                OnMissionComplete
            );
        }
        if (isRecoverySuccess)
            await Answer.To(closed =>
            {
                ShowMessage("RECOVERY_COMPLETE", PopupFooterButtonType.OK, closed);
                Log.Info("[OutGameController] Recovery CompletedEnd");
            });
        onFinished?.Invoke(isRecoverySuccess);
    }

    void OnPurchaseDelivered(List<ShopProductCellData>? products, Purchase purchase)
    {
        Log.Info("[OutGameController] ExecutePurchase OnComplete");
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
