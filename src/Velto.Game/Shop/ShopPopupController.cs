using QVX.DTO;

namespace Velto;

/// <summary>Fills the shop, and takes a purchase through its steps: check, registration, payment at the store, delivery by the server.</summary>
public class ShopPopupController : ShopPopupControllerBase
{
    static ShopWork Work => WorkManager.ShopWork;

    // ---- the list

    protected override void ShopPopupCreated(ShopPopupViewModel viewModel) => StartRoutine(SetupProductData(viewModel));

    async Routine SetupProductData(ShopPopupViewModel viewModel)
    {
        Log.Info("[ShopPopupController] SetupProductData");
        var error = await this.WaitConnecting<Error?>(Work.GetProductsList);
        if (error is null)
        {
            Log.Info("[ShopPopupController] After SetupProductData success");
            OnSuccessSetupData(viewModel);
            return;
        }
        Log.Info("[ShopPopupController] After SetupProductData has error");
        OnQVXError(error);
    }

    void OnSuccessSetupData(ShopPopupViewModel viewModel)
    {
        Log.Info("[ShopPopupController] OnSuccessSetupData");
        foreach (var cell in FilterDisplayProducts(Work.ProductList ?? []))
            viewModel.ProductCells.Add(cell);
        viewModel.CurrentUserStone = Work.GetCurrentStoneData();
        viewModel.ShopProductsLoaded = true;
    }

    /// <summary>A daily box is on offer only while the player has none that still fills.</summary>
    static List<ShopProductCellData> FilterDisplayProducts(List<ShopProductCellData> products)
    {
        var isBoxOnOffer = IsHappyBoxItemDisplay();
        return products.FindAll(cell =>
        {
            var isShown = isBoxOnOffer || cell.ShopData?.ItemType != ShopItemType.HAPPY_BOX;
            if (!isShown)
                Log.Info($"[ShopPopupController] {cell.ShopData?.ShopItemId} is HappyBoxItem. This item is Hided. ");
            return isShown;
        });
    }

    static bool IsHappyBoxItemDisplay() =>
        WorkManager.UserHappyBoxDataManager.GetUserHappyBoxData() is not { } box || HappyBoxUtils.IsExpired(box);

    // ---- pages to read

    protected override void OpenShopHelp(ShopPopupViewModel viewModel, ShopPopupView.ShopUrlCells arg) =>
        ShowHelp(
            arg switch
            {
                ShopPopupView.ShopUrlCells.DECLARE_OF_FUND_SETTLEMENT => VeltoConfig.DECLARE_OF_FUND_SETTLEMENT_URL,
                ShopPopupView.ShopUrlCells.DECLARE_OF_SPECIFIED_COMMERCIAL_TRANSACTIONS_LAW =>
                    VeltoConfig.DECLARE_OF_SPECIFIED_COMMERCIAL_TRANSACTIONS_LAW_URL,
                _ => VeltoConfig.TERM_OF_APP_CURRENCY_SERVICE_URL,
            }
        );

    protected override void OpenHappyBoxHelp(ShopPopupViewModel viewModel, string url) => ShowHelp(VeltoConfig.HAPPY_BOX_HELP_GROUP_URL);

    void ShowHelp(string groupId) => this.ShowHelp(groupId, "", I18nHelper.Get("DESCRIPTION_CAUTION"), stashCurrentPopup: true);

    // ---- a purchase

    protected override void PurchaseProduct(ShopPopupViewModel viewModel, ShopProductCellData cell)
    {
        Log.Info("[ShopPopupController] PurchaseProduct");
        StartRoutine(Purchase(cell));
    }

    // Each step keeps the connecting sign up, also the payment after a warning: a second tap must not buy again.
    async Routine Purchase(ShopProductCellData cell)
    {
        if (cell is not { Product: { } product, ShopData: { ShopItemId: { Length: > 0 } shopItemId } shopData })
        {
            Log.Error("[ShopPopupController] Product or ShopItemId is not found");
            ShowCommonErrorPopup();
            return;
        }
        var isAvailable = false;
        var isMonthlyAlert = false;
        var isChecked = await Call(
            (done, fail) =>
                Work.ExecutePurchaseCheck(
                    product,
                    shopItemId,
                    (available, alert) =>
                    {
                        isAvailable = available;
                        isMonthlyAlert = alert;
                        done();
                    },
                    fail,
                    OnMissionComplete
                )
        );
        if (!isChecked)
            return;
        if (!isAvailable)
        {
            ShowAgeRestrictionPopup();
            return;
        }
        if (isMonthlyAlert && !await Answer.Of<bool>(ShowPurchaseOverPopup))
            return;
        if (!await Call((done, fail) => Work.ExecuteAndroidRegist(product, shopItemId, done, fail, OnMissionComplete)))
            return;

        Purchase? purchase = null;
        var isBought = await Call(
            (done, fail) =>
                Work.ExecutePurchase(
                    product,
                    shopItemId,
                    paid =>
                    {
                        purchase = paid;
                        done();
                    },
                    error => fail(new() { QVXError = error }),
                    fail,
                    OnMissionComplete
                ),
            OnPurchaseFail
        );
        if (isBought)
            OnComplete(product, shopData, purchase!);
    }

    void OnComplete(Product product, IShopData shopData, Purchase purchase)
    {
        Log.Info("[ShopPopupController] ExecutePurchase OnComplete");
        ClearStashedPopup(); // the shop stays open until something is bought
        Publish(new ShopPurchaseFinishEvent());
        SendEventPurchaseToAdTracking(product, purchase.tid);
        if (shopData.ItemType != ShopItemType.HAPPY_BOX)
            return;
        if (Work.GetPurchaseResponseData() is not { } response)
        {
            Log.Error("[ShopPopupController] ShopPurchaseResponseDto is null for happybox");
            return;
        }
        Publish(
            new ShowHappyBoxEvent
            {
                IsRecieveRewards = false,
                PaidAmmount = response.paid_amount,
                Complete = () => GetViewModel<HomeViewModel>()?.UserHappyBoxData = WorkManager.HomeWork.UserHappyBoxData,
            }
        );
    }

    // ---- limits

    void ShowAgeRestrictionPopup()
    {
        Log.Info("[ShopPopupController] ShowAgeRestrictionPopup");
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_CAUTION;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.Title = I18nHelper.Get("AGE_RESTRICT");
                data.BodyText = I18nHelper.Get("AGE_RESTRICT_DESC");
            },
            stashCurrentPopup: true
        );
    }

    void ShowPurchaseOverPopup(Action<bool> answered)
    {
        Log.Info("[ShopPopupController] ShowPurchaseOverPopup");
        PublishSimplePopup(
            static (_, data) =>
            {
                data.SimplePopupType = SimplePopupType.SIMPLE_CAUTION;
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                data.Title = I18nHelper.Get("PURCHASE_CONFIRM");
                data.BodyText = I18nHelper.Get("PURCHASE_CAUTION");
            },
            stashCurrentPopup: true,
            canceled => answered(!canceled)
        );
    }

    // ---- failures

    void OnPurchaseFail(ErrorData error)
    {
        if (error.QVXError is { } storeError)
            OnQVXError(storeError);
        else
            OnApiError(error);
    }
}
