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
                    onSuccess?.Invoke();
                    return;
                }
                // Only the whole login with a fresh token can be tried again, not this one call.
                var error = ErrorData.Of(operation);
                error.Retry = null;
                onFail?.Invoke(error);
            },
            error => onFail?.Invoke(new ErrorData { QVXError = error })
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
                    onFail?.Invoke(error);
                    return;
                }
                Log.Info("[PlatformApiConnection] ExecutePurchase Success");
                onSuccess?.Invoke(purchase);
            }
        );
    }

    public void ExecuteFinishServerSidePurchase(Purchase purchase, Action<bool>? onSuccess, Action<Error?>? onFail) =>
        Platform.ExecuteFinishServersidePurchase(
            purchase.productId,
            (success, error) =>
            {
                if (error is not null || IsPlatformApiErrorExist(null))
                    onFail?.Invoke(error);
                else
                    onSuccess?.Invoke(success);
            }
        );
}
