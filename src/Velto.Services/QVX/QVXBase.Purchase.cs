using QVX.DTO;

namespace QVX;

public sealed partial class QVXBase
{
    /// <summary>True when the game's own server confirms each purchase before it is finished.</summary>
    public static bool IsServersidePurchase
    {
        get => Now.IsServersidePurchase;
        private set => Now.IsServersidePurchase = value;
    }

    public static void InitPurchase()
    {
        Log(DTO.Log.InitPaymentStart());
        IsServersidePurchase = false;
        bridge.InitPurchase();
    }

    /// <summary>Answers once for each purchase that an earlier run left unfinished, or once with an error; otherwise never.</summary>
    public static void InitServersidePurchase(Action<Purchase?>? callback, Action<Error>? errorCallback)
    {
        Log(DTO.Log.InitPaymentStart());
        IsServersidePurchase = true;
        bridge.InitServersidePurchase(
            CreateCallbackAction<Purchase, Error>(
                (purchase, error) =>
                {
                    Log(error is null ? DTO.Log.DetectRecovery(purchase) : DTO.Log.InitPaymentError(error));
                    CallbackResult(callback, purchase, errorCallback, error);
                }
            )
        );
    }

    public static void GetProducts(Action<Product[]?>? callback, Action<Error>? errorCallback)
    {
        var answer = CreateCallbackAction<Product[], Error>(
            (products, error) =>
            {
                Log(DTO.Log.GetProducts(error, products));
                CallbackResult(callback, products, errorCallback, error);
            }
        );
        if (IsServersidePurchase)
            bridge.GetServersideProducts(answer);
        else
            bridge.GetProducts(answer);
    }

    public static void Purchase(string productId, string description, Action<Purchase?>? callback, Action<PurchaseError>? errorCallback)
    {
        Log(DTO.Log.PurchaseStart(productId));
        var answer = CreatePurchaseCallbackAction(productId, callback, errorCallback);
        if (IsServersidePurchase)
            bridge.ServersidePurchase(productId, description, answer);
        else
            bridge.Purchase(productId, description, answer);
    }

    /// <summary>Buys under the transaction id that the game's server gave out. Does nothing unless <see cref="IsServersidePurchase"/>.</summary>
    public static void Purchase(
        string productId,
        string description,
        string tid,
        Action<Purchase?>? callback,
        Action<PurchaseError>? errorCallback
    )
    {
        if (!IsServersidePurchase)
            return;
        Log(DTO.Log.PurchaseStart(productId));
        bridge.ServersidePurchase(productId, description, tid, CreatePurchaseCallbackAction(productId, callback, errorCallback));
    }

    static BridgeCallback CreatePurchaseCallbackAction(
        string productId,
        Action<Purchase?>? callback,
        Action<PurchaseError>? errorCallback
    ) =>
        CreateCallbackAction<Purchase, PurchaseError>(
            (purchase, error) =>
            {
                purchase?.productId = productId;
                Log(DTO.Log.PurchaseEnd(error, productId));
                CallbackResult(callback, purchase, errorCallback, error);
            }
        );

    /// <summary>Paid purchases that still wait for delivery.</summary>
    public static Purchase[] GetUnfinishedPurchases()
    {
        if (!IsServersidePurchase)
            throw new NotSupportedException("You can't call GetUnfinishedPurchase if it is not server-side purchase");
        var purchases = bridge.GetUnfinishedServersidePurchases();
        if (purchases.Length > 0)
            Log(DTO.Log.AllRecoveryStart(purchases));
        return purchases;
    }

    /// <summary>Ends a purchase that the game's server delivered. Does nothing unless <see cref="IsServersidePurchase"/>.</summary>
    public static void FinishServersidePurchase(string productId, Action<bool>? callback, Action<Error>? errorCallback)
    {
        if (!IsServersidePurchase)
            return;
        Log(DTO.Log.ConsumeStart(productId));
        bridge.FinishServersidePurchase(
            productId,
            CreateCallbackAction<bool, Error>(
                (consumed, error) =>
                {
                    Log(DTO.Log.ConsumeEnd(error, productId));
                    CallbackResult(callback, consumed, errorCallback, error);
                },
                static result => bool.TryParse(result, out var consumed) && consumed
            )
        );
    }
}
