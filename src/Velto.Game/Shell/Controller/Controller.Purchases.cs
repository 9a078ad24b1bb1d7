using QVX.DTO;

namespace Velto;

public abstract partial class Controller
{
    /// <summary>Tells what went wrong at the store, unless it was the player's own wish.</summary>
    protected void OnQVXError(Error error)
    {
        this.PublishConnectingEndEvent();
        Log.Error($"QVXエラー domain:{error.domain}, code:{error.code}, msg:{error.message}");
        switch (error.message)
        {
            case "billing.response.result.user.canceled" or "iabhelper.user.canceled":
                break;
            // Paid, but not delivered: that happens on the way back from the title.
            case QVX.ErrorCode.Purchase.AlreadyOwned:
                ShowCommonErrorPopup();
                break;
            default:
                ShowPurchaseFailPopup();
                break;
        }
    }

    protected void ShowPurchaseFailPopup() =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.BodyText = I18nHelper.Get("PURCHASE_ERROR");
            },
            stashCurrentPopup: true
        );

    protected void SendEventPurchaseToAdTracking(Product product, string? tid)
    {
        Log.Info(
            $"[{GetType().Name}] {nameof(SendEventPurchaseToAdTracking)} "
                + $"orderId:{tid}, productId:{product.productId}, itemName:{product.title}, price:{product.priceJPY}"
        );
        VeltoAdTrackingManager.SendPurchaseLTV(WorkManager.ShopWork.GetMyUserId(), product.productId, $"{product.priceJPY}");
        VeltoAdTrackingManager.SendEventPurchase(tid, product.productId, product.title, product.priceJPY);
    }
}
