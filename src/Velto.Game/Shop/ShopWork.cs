using QVX.DTO;
using static Velto.GameState;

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
        ProductList = null;
        _workStatus = WorkStatus.EXECUTE_WAIT;
        _isInit = true;
        Platform.ExecuteGetProducts(
            (error, products) =>
            {
                if (error is null)
                    ProductList = Offers(products ?? []);
                _workStatus = error is null ? WorkStatus.IDLE : WorkStatus.EXECUTE_ERROR;
                onFinished.SafeInvoke(error);
            }
        );
    }

    static List<ShopProductCellData> Offers(Product[] products) =>
        [
            .. products
                .Select(static product => new ShopProductCellData
                {
                    Product = product,
                    ShopData = Works.ShopDataManager.GetShopDataByProductId(product.productId),
                })
                .Where(static cell => cell.ShopData is not null)
                .OrderBy(static cell => cell.ShopData!.Order),
        ];

    public void ExecutePurchaseInit(Action<Error>? onFinished) => Platform.ExecuteInitPurchase(onFinished);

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
        var (succeeded, failed) = Execute(
            null,
            () => afterCheckTask.SafeInvoke(User.shopCheck?.available ?? false, User.shopCheck?.monthly_alert ?? false),
            onFail
        );
        Calls.ShopUserApiConnection.ExecuteCheck(purchaseProduct, shopItemId, succeeded, failed, onMissionComplete);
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
        var (succeeded, failed) = Execute(null, afterTask, onFail);
        Calls.ShopUserApiConnection.ExecuteAndroidRegister(purchaseProduct, shopItemId, succeeded, failed, onMissionComplete);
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
        _workStatus = WorkStatus.EXECUTE_WAIT;
        Calls.PlatformApiConnection.ExecutePurchase(
            purchaseProduct,
            purchase =>
                PurchaseAfterProcess(purchase, shopItemId, () => onComplete.SafeInvoke(purchase), onQVXFail, onApiFail, onMissionComplete),
            error => End(() => onQVXFail.SafeInvoke(error ?? Unknown))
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
        _workStatus = WorkStatus.EXECUTE_WAIT;
        Calls.ShopUserApiConnection.ExecutePurchase(
            purchase,
            shopItemId,
            Finish,
            error =>
            {
                // The answer to an earlier try was lost: the player has the goods.
                if (error.ErrorResponse?.code == ALREADY_CREDITED)
                    Finish();
                else
                    End(() => onApiFail.SafeInvoke(error));
            },
            onMissionComplete
        );

        void Finish() =>
            Calls.PlatformApiConnection.ExecuteFinishServerSidePurchase(
                purchase,
                success =>
                    End(() =>
                    {
                        if (success)
                            onComplete.SafeInvoke();
                        else
                            onQVXFail.SafeInvoke(Unknown);
                    }),
                error => End(() => onQVXFail.SafeInvoke(error ?? Unknown))
            );
    }

    void End(Action report)
    {
        _workStatus = WorkStatus.IDLE;
        report();
    }

    /// <summary>What the last purchase brought; null when it failed.</summary>
    public ShopPurchaseResponseDto? GetPurchaseResponseData() => User.shopPurchase is { success: true } purchase ? purchase : null;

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
        foreach (var purchase in Platform.GetUnfinishedPurchase() ?? [])
        {
            bool? success = null;
            PurchaseAfterProcess(
                purchase,
                Works.ShopDataManager.GetShopItemId(purchase.productId),
                () =>
                {
                    success = true;
                    onPurchaseSuccess.SafeInvoke(purchase);
                },
                error =>
                {
                    success = false;
                    onQVXFail.SafeInvoke(error);
                },
                error =>
                {
                    success = false;
                    onApiFail.SafeInvoke(error);
                },
                onMissionComplete
            );
            await Wait.Until(() => success is not null);
            VeltoLogger.Info(
                $"[ShopWork] the unfinished purchase of '{purchase.productId}' {(success is true ? "is finished" : "failed again")}"
            );
            if (success is true)
                continue;
            onFinished.SafeInvoke(false);
            return;
        }
        onFinished.SafeInvoke(true);
    }

    public bool IsVerifiedBirthday() => Works.UserShopDataManager.IsBirthdayVerified();

    public void ExecuteSetBirthday(string birthday, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        var (succeeded, failed) = Execute(null, onSuccess, onFail);
        Calls.ShopUserApiConnection.ExecuteSetBirthday(birthday, succeeded, failed, onMissionComplete);
    }
}
