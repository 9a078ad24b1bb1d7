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
        Log.Info("[ShopWork] GetProductsList");
        ProductList = null;
        _workStatus = WorkStatus.EXECUTE_WAIT;
        _isInit = true;
        Platform.ExecuteGetProducts((error, products) => SetupProducts(error, products ?? [], onFinished));
    }

    void SetupProducts(Error? error, Product?[] products, Action<Error?>? onFinished)
    {
        if (error is not null)
        {
            Log.Error("[ShopWork] product set error!!");
            _workStatus = WorkStatus.EXECUTE_ERROR;
            onFinished?.Invoke(error);
            return;
        }
        if (products.Length == 0)
            Log.Error("[Shopwork] products is null or empty");
        else
            VeltoLogger.InfoFormat("products has {0} elements.", products.Length);
        ProductList = [.. products.Select(Offer).OfType<ShopProductCellData>().OrderBy(static cell => cell.ShopData!.Order)];
        if (ProductList.Count == 0)
            Log.Error("[Shopwork] ProductList is null");
        Finish(onSuccess: () => onFinished?.Invoke(null));
    }

    static ShopProductCellData? Offer(Product? product)
    {
        if (product is null)
        {
            Log.Info("[Shopwork] products == null");
            return null;
        }
        if (Works.ShopDataManager.GetShopDataByProductId(product.productId) is { } shopData)
            return new() { Product = product, ShopData = shopData };
        Log.Info("[Shopwork] shopData == null");
        return null;
    }

    public void ExecutePurchaseInit(Action<Error>? onFinished)
    {
        Log.Info("[ShopWork] ExecutePurchaseInit");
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
        Log.Info("[ShopWork] ExecutePurchaseCheck");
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
        Log.Info("[ShopWork] ShopCheckAfterTask");
        var check = User.shopCheck;
        Finish(onSuccess: () => afterCheckTask?.Invoke(check?.available ?? false, check?.monthly_alert ?? false));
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
        Log.Info("[ShopWork] ExecuteAndroidRegist");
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
        Log.Info("[ShopWork] ExecutePurchase");
        _workStatus = WorkStatus.EXECUTE_WAIT;
        Calls.PlatformApiConnection.ExecutePurchase(
            purchaseProduct,
            purchase =>
                PurchaseAfterProcess(purchase, shopItemId, () => onComplete?.Invoke(purchase), onQVXFail, onApiFail, onMissionComplete),
            error => Finish(onSuccess: () => onQVXFail?.Invoke(error ?? Unknown))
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
        Log.Info("[ShopWork] PurchaseAfterProcess");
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
                    Finish(onSuccess: () => onApiFail?.Invoke(error));
            },
            onMissionComplete
        );
    }

    /// <summary>The store may forget the purchase.</summary>
    void GameServerPurchaseAfterTask(Purchase purchase, Action? onComplete, Action<Error>? onQVXFail)
    {
        Log.Info("[ShopWork] GameServerPurchaseAfterTask");
        Calls.PlatformApiConnection.ExecuteFinishServerSidePurchase(
            purchase,
            success => FinishServersidePurchaseAfterTask(success, onComplete, onQVXFail),
            error => Finish(onSuccess: () => onQVXFail?.Invoke(error ?? Unknown))
        );
    }

    void FinishServersidePurchaseAfterTask(bool success, Action? onComplete, Action<Error>? onQVXFail)
    {
        Log.Info("[ShopWork] FinishServersidePurchaseAfterTask");
        if (success)
        {
            Finish(onSuccess: onComplete);
            return;
        }
        Log.Error("[ShopWork] FinishServerSidePurchase error!! Fail ");
        Finish(onSuccess: () => onQVXFail?.Invoke(Unknown));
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
            onFinished?.Invoke(true);
            return;
        }
        VeltoLogger.InfoFormat("[Shopwork] UnfinishedPurchases.Count = {0}", purchases.Length);
        foreach (var purchase in purchases)
        {
            var productId = purchase.productId;
            bool? success = null;
            Log.Info($"{TAG}:RecoveryStart]{Step.RecoveryStart(productId)}");
            PurchaseAfterProcess(
                purchase,
                Works.ShopDataManager.GetShopItemId(productId),
                () =>
                {
                    Log.Info($"{TAG}:onPurchaseComplete]{Step.RecoveryEnd(productId, null)}");
                    onPurchaseSuccess?.Invoke(purchase);
                    success = true;
                },
                error =>
                {
                    Log.Error($"{TAG}:onQVXFail]{Step.RecoveryEnd(productId, error)}");
                    onQVXFail?.Invoke(error);
                    success = false;
                },
                error =>
                {
                    Log.Error($"{TAG}:onApiFail]{Step.RecoveryEnd(productId, false, error.ErrorMessage)}");
                    onApiFail?.Invoke(error);
                    if (!error.WillRetry)
                        success = false;
                },
                onMissionComplete
            );
            await Wait.Until(() => success is not null);
            if (success is true)
                continue;
            onFinished?.Invoke(false);
            return;
        }
        Log.Info($"{TAG} Success]{Step.AllRecoveryEnd(purchases, [])}");
        onFinished?.Invoke(true);
    }

    public bool IsVerifiedBirthday() => Works.UserShopDataManager.IsBirthdayVerified();

    public void ExecuteSetBirthday(string birthday, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        Log.Info("[ShopWork] ExecuteSetBirthday");
        Calls.ShopUserApiConnection.ExecuteSetBirthday(birthday, () => Finish(onSuccess: onSuccess), Begin(onFail), onMissionComplete);
    }
}
