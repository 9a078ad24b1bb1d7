using QVX.DTO;

namespace Velto;

/// <summary>The server's side of the shop. A purchase is checked, registered, paid at the store, and then told here.</summary>
public sealed class ShopUserApiConnection : UserApiConnectionBase
{
    public void ExecuteShopRecoverStamina(Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Execute(
            "ExecuteShopRecoverStamina",
            [new ShopRecoverStaminaRequestDto(0), new UserGetPointRequestDto(1), new UserGetStoneRequestDto(1)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteCheck(
        Product purchaseProduct,
        string shopItemId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) => Execute("ExecuteCheck", [new ShopCheckRequestDto(purchaseProduct.priceJPY, 0)], onSuccess, onFail, onMissionComplete);

    public void ExecuteAndroidRegister(
        Product purchaseProduct,
        string shopItemId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Execute(
            "ExecuteAndroidRegister",
            [new ShopAndroidRegisterRequestDto(purchaseProduct.productId, shopItemId, 0)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecutePurchase(
        Purchase purchase,
        string shopItemId,
        Action? onSuccess,
        OnFail? onFail,
        OnMissionComplete? onMissionComplete
    ) =>
        Execute(
            $"ExecutePurchase ProductId:{purchase.productId}, ShopItemId:{shopItemId}",
            [
                new ShopPurchaseRequestDto(
                    purchase.productId,
                    null,
                    shopItemId,
                    purchase.tid,
                    purchase.purchaseData,
                    purchase.signature,
                    0
                ),
                new UserGetStoneRequestDto(1),
                new UserGetHappyBoxRequestDto(1),
            ],
            onSuccess,
            onFail,
            onMissionComplete
        );

    public void ExecuteSetBirthday(string birthday, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete) =>
        Execute(
            "ExecuteSetBirthday", // the log goes out with mails to the support, so the date stays out of it
            [new UserSetBirthdayRequestDto(birthday, 0), new UserGetBaseRequestDto(1)],
            onSuccess,
            onFail,
            onMissionComplete
        );

    void Execute(string what, List<UserDataRequestDto> requests, Action? onSuccess, OnFail? onFail, OnMissionComplete? onMissionComplete)
    {
        Log.Info("[ShopUserApiConnection] " + what);
        ExecuteUserApi(requests, onSuccess, onFail, onMissionComplete);
    }
}
