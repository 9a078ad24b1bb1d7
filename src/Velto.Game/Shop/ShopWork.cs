using QVX.DTO;
using static Velto.GameState;
using Step = QVX.DTO.Log;

namespace Velto;

/// <summary>Sells stones and happy boxes, and finishes purchases that were cut short.</summary>
public class ShopWork : BaseWork
{
    const string ALREADY_CREDITED = "tovik.purchase.duplicate_receipt";
    static Error Unknown => new(0, "The store did not say why it failed.");
    static VeltoNativePlatformManager Platform => ServiceContainer.VeltoNativePlatformManager;

    /// <summary>What is on offer; null before the first load.</summary>
    public List<ShopProductCellData>? ProductList { get; private set; }

    public void GetProductsList(Action<Error?>? onFinished)
    {
        VeltoLogger.Info("[ShopWork] GetProductsList");
        ProductList = null;
        _workStatus = WorkStatus.EXECUTE_WAIT;
        _isInit = true;
        Platform.ExecuteGetProducts((error, products) => SetupProducts(error, products ?? [], onFinished));
    }

    void SetupProducts(Error? error, Product?[] products, Action<Error?>? onFinished)
    {
        if (error is not null)
        {
            VeltoLogger.Error("[ShopWork] product set error!!");
            _workStatus = WorkStatus.EXECUTE_ERROR;
            onFinished.SafeInvoke(error);
            return;
        }
        if (products.Length == 0)
            VeltoLogger.Error("[Shopwork] products is null or empty");
        else
            VeltoLogger.InfoFormat("products has {0} elements.", products.Length);
        ProductList = [.. products.Select(Offer).OfType<ShopProductCellData>().OrderBy(static cell => cell.ShopData!.Order)];
        if (ProductList.Count == 0)
            VeltoLogger.Error("[Shopwork] ProductList is null");
        Finish(onSuccess: () => onFinished.SafeInvoke(null));
    }

    static ShopProductCellData? Offer(Product? product)
    {
        if (product is null)
        {
            VeltoLogger.Info("[Shopwork] products == null");
            return null;
        }
        if (Works.ShopDataManager.GetShopDataByProductId(product.productId) is { } shopData)
            return new() { Product = product, ShopData = shopData };
        VeltoLogger.Info("[Shopwork] shopData == null");
        return null;
    }

    public void ExecutePurchaseInit(Action<Error>? onFinished)
    {
        VeltoLogger.Info("[ShopWork] ExecutePurchaseInit");
        Platform.ExecuteInitPurchase(onFinished);
    }

    public IUserStoneData GetCurrentStoneData() => Works.UserStoneDataManager.GetUserStone();

    // ---- a purchase, step by step: the shop asks between them

    /// <param name="afterCheckTask">Whether the player may buy it at his age, and whether he should be warned of what he has spent this month.</param>
    public void ExecutePurchaseCheck(
        Product purchaseProduct,
        string shopItemId,
        Action<bool, bool>? afterCheckTask,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        VeltoLogger.Info("[ShopWork] ExecutePurchaseCheck");
        Calls.ShopUserApiConnection.ExecuteCheck(
            purchaseProduct,
            shopItemId,
            () => ShopCheckAfterTask(afterCheckTask),
            Begin(onFail),
            onMissionComplete
        );
    }

    void ShopCheckAfterTask(Action<bool, bool>? afterCheckTask)
    {
        VeltoLogger.Info("[ShopWork] ShopCheckAfterTask");
        var check = User.shopCheck;
        Finish(onSuccess: () => afterCheckTask.SafeInvoke(check?.available ?? false, check?.monthly_alert ?? false));
    }

    /// <summary>The server gives out the number of the purchase.</summary>
    public void ExecuteAndroidRegist(
        Product purchaseProduct,
        string shopItemId,
        Action? afterTask,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    )
    {
        VeltoLogger.Info("[ShopWork] ExecuteAndroidRegist");
        Calls.ShopUserApiConnection.ExecuteAndroidRegister(
            purchaseProduct,
            shopItemId,
            () => Finish(onSuccess: afterTask),
            Begin(onFail),
            onMissionComplete
        );
    }

    /// <summary>The player pays, and gets what he has paid for.</summary>
    public void ExecutePurchase(
        Product purchaseProduct,
        string shopItemId,
        Action<Purchase>? onComplete,
        Action<Error>? onQVXFail,
        OnFail? onApiFail,
        OnMissionComplete? onMissionComplete
    )
    {
        VeltoLogger.Info("[ShopWork] ExecutePurchase");
        _workStatus = WorkStatus.EXECUTE_WAIT;
        Calls.PlatformApiConnection.ExecutePurchase(
            purchaseProduct,
            purchase =>
                PurchaseAfterProcess(purchase, shopItemId, () => onComplete.SafeInvoke(purchase), onQVXFail, onApiFail, onMissionComplete),
            error => Finish(onSuccess: () => onQVXFail.SafeInvoke(error ?? Unknown))
        );
    }

    /// <summary>From the payment on.</summary>
    public void PurchaseAfterProcess(
        Purchase purchase,
        string shopItemId,
        Action? onComplete,
        Action<Error>? onQVXFail,
        OnFail? onApiFail,
        OnMissionComplete? onMissionComplete
    )
    {
        VeltoLogger.Info("[ShopWork] PurchaseAfterProcess");
        _workStatus = WorkStatus.EXECUTE_WAIT;
        Calls.ShopUserApiConnection.ExecutePurchase(
            purchase,
            shopItemId,
            () => GameServerPurchaseAfterTask(purchase, onComplete, onQVXFail),
            error =>
            {
                if (error.ErrorResponse is { } refusal)
                    VeltoLogger.InfoFormat("[ShopWork] code:{0} msg:{1}", refusal.code, refusal.message);
                // The answer to an earlier try was lost: the player has the goods.
                if (error.ErrorResponse?.code == ALREADY_CREDITED)
                    GameServerPurchaseAfterTask(purchase, onComplete, onQVXFail);
                else
                    Finish(onSuccess: () => onApiFail.SafeInvoke(error));
            },
            onMissionComplete
        );
    }

    /// <summary>The store may forget the purchase.</summary>
    void GameServerPurchaseAfterTask(Purchase purchase, Action? onComplete, Action<Error>? onQVXFail)
    {
        VeltoLogger.Info("[ShopWork] GameServerPurchaseAfterTask");
        Calls.PlatformApiConnection.ExecuteFinishServerSidePurchase(
            purchase,
            success => FinishServersidePurchaseAfterTask(success, onComplete, onQVXFail),
            error => Finish(onSuccess: () => onQVXFail.SafeInvoke(error ?? Unknown))
        );
    }

    void FinishServersidePurchaseAfterTask(bool success, Action? onComplete, Action<Error>? onQVXFail)
    {
        VeltoLogger.Info("[ShopWork] FinishServersidePurchaseAfterTask");
        if (success)
        {
            Finish(onSuccess: onComplete);
            return;
        }
        VeltoLogger.Error("[ShopWork] FinishServerSidePurchase error!! Fail ");
        Finish(onSuccess: () => onQVXFail.SafeInvoke(Unknown));
    }

    /// <summary>What the last purchase brought; null when it failed.</summary>
    public ShopPurchaseResponseDto? GetPurchaseResponseData()
    {
        if (User.shopPurchase is not { } purchase)
        {
            Log.Error("purchaseResponseData is null");
            return null;
        }
        if (!purchase.success)
            return null;
        VeltoLogger.InfoFormat(
            "[ShopWork] ShopPurchaseResponseDto success:{0}, paid:{1}, earned:{2} ",
            purchase.success,
            purchase.paid_amount,
            purchase.earned_amount
        );
        return purchase;
    }

    // ---- purchases that were paid, but not finished

    public bool HasUnfinishedPurchase() => Platform.GetUnfinishedPurchase() is { Length: > 0 };

    /// <param name="onFinished">Told whether all could be finished. After a failure the others wait for the next start.</param>
    public async Routine StartRecoveryProcess(
        Action<bool>? onFinished,
        Action<Purchase>? onPurchaseSuccess,
        Action<Error>? onQVXFail,
        OnFail? onApiFail,
        OnMissionComplete? onMissionComplete
    )
    {
        const string TAG = "[Shopwork][StartRecoveryProcess";
        var purchases = Platform.GetUnfinishedPurchase();
        if (purchases.Length == 0)
        {
            onFinished.SafeInvoke(true);
            return;
        }
        VeltoLogger.InfoFormat("[Shopwork] UnfinishedPurchases.Count = {0}", purchases.Length);
        foreach (var purchase in purchases)
        {
            var productId = purchase.productId;
            bool? success = null;
            VeltoLogger.Info($"{TAG}:RecoveryStart]{Step.RecoveryStart(productId)}");
            PurchaseAfterProcess(
                purchase,
                Works.ShopDataManager.GetShopItemId(productId),
                () =>
                {
                    VeltoLogger.Info($"{TAG}:onPurchaseComplete]{Step.RecoveryEnd(productId, null)}");
                    onPurchaseSuccess.SafeInvoke(purchase);
                    success = true;
                },
                error =>
                {
                    VeltoLogger.Error($"{TAG}:onQVXFail]{Step.RecoveryEnd(productId, error)}");
                    onQVXFail.SafeInvoke(error);
                    success = false;
                },
                error =>
                {
                    VeltoLogger.Error($"{TAG}:onApiFail]{Step.RecoveryEnd(productId, false, error.ErrorMessage)}");
                    onApiFail.SafeInvoke(error);
                    if (!error.WillRetry)
                        success = false;
                },
                onMissionComplete
            );
            await Wait.Until(() => success is not null);
            if (success is true)
                continue;
            onFinished.SafeInvoke(false);
            return;
        }
        VeltoLogger.Info($"{TAG} Success]{Step.AllRecoveryEnd(purchases, [])}");
        onFinished.SafeInvoke(true);
    }

    public bool IsVerifiedBirthday() => Works.UserShopDataManager.IsBirthdayVerified();

    public void ExecuteSetBirthday(string birthday, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        VeltoLogger.Info("[ShopWork] ExecuteSetBirthday");
        Calls.ShopUserApiConnection.ExecuteSetBirthday(birthday, () => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);
    }
}
