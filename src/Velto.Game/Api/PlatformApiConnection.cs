using QVX.DTO;

namespace Velto;

/// <summary>Login and purchases, which begin at the player's account on this machine.</summary>
public sealed class PlatformApiConnection : PlatformApiConnectionBase
{
    static VeltoNativePlatformManager Platform => ServiceContainer.VeltoNativePlatformManager;

    public void ExecuteLogin(Action? onSuccess, OnFail? onFail) =>
        Platform.ExecuteStartUp(
            operation =>
            {
                if (operation.Response is not null)
                {
                    onSuccess.SafeInvoke();
                    return;
                }
                // Only the whole login with a fresh token can be tried again, not this one call.
                var error = ErrorData.Of(operation);
                error.Retry = null;
                onFail.SafeInvoke(error);
            },
            error => onFail.SafeInvoke(new ErrorData { QVXError = error })
        );

    public void ExecutePurchase(Product purchaseProduct, Action<Purchase>? onSuccess, Action<Error?>? onFail)
    {
        // Given by the server for this one purchase.
        var tid = ServiceContainer.VeltoUserDataManager.UserData.shopAndroidRegister?.tid;
        Log.Info("[PlatformApiConnection] ExecutePurchase");
        Log.Info($"[PlatformApiConnection] tid:{tid}");
        Platform.ExecutePurchase(
            purchaseProduct.productId,
            purchaseProduct.description,
            tid,
            (purchase, error) =>
            {
                if (error is not null || purchase is null || IsPlatformApiErrorExist(null))
                {
                    Log.Error("[PlatformApiConnection] ExecutePurchase Error");
                    onFail.SafeInvoke(error);
                    return;
                }
                Log.Info("[PlatformApiConnection] ExecutePurchase Success");
                onSuccess.SafeInvoke(purchase);
            }
        );
    }

    public void ExecuteFinishServerSidePurchase(Purchase purchase, Action<bool>? onSuccess, Action<Error?>? onFail) =>
        Platform.ExecuteFinishServersidePurchase(
            purchase.productId,
            (success, error) =>
            {
                if (error is not null || IsPlatformApiErrorExist(null))
                    onFail.SafeInvoke(error);
                else
                    onSuccess.SafeInvoke(success);
            }
        );
}
