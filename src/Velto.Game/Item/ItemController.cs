namespace Velto;

/// <summary>Opens an item's details for any screen, and takes the step that the player chooses there: sell, use, or look where it comes from.</summary>
public class ItemController : ItemControllerBase
{
    static ItemWork Work => WorkManager.ItemWork;
    ItemViewModel? Item => ItemViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ItemPopupEvent>().Subscribe(ItemPopupEventHandler);
    }

    protected override async Routine OnLoadContent()
    {
        if (!await Call(Work, fail => Work.Init(fail, OnMissionComplete)))
            return;
        Item!.ExchangableList = Kernel.Create<ItemExchangableListViewModel>();
        Item.MaterialList = Kernel.Create<ItemMaterialListViewModel>();
        Item.ConsumableList = Kernel.Create<ItemConsumableListViewModel>();
        Item.FragmentList = Kernel.Create<ItemFragmentListViewModel>();
        if (Work.ExpiredItems is { Count: > 0 } expired)
            ShowSimplePopup(I18nHelper.Get("ITEM_EXPIRED_TITLE"), Describe(expired), SimplePopupType.SIMPLE_TITLE);
        await Wait.Frame;
    }

    static string Describe(List<string> expired)
    {
        var gained = Work.ItemSellResult is { } sale ? sale.AfterGold - sale.BeforeGold : 0;
        return I18nHelper.Get("ITEM_EXPIRED", string.Join(", ", expired), gained);
    }

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();

    public static ItemSubContentType ConvertCategoryToSubContent(ItemCategory category) =>
        category switch
        {
            ItemCategory.MATERIAL => ItemSubContentType.ITEM_MATERIAL,
            ItemCategory.FRAGMENT => ItemSubContentType.ITEM_FRAGMENT,
            ItemCategory.INSTANT => ItemSubContentType.ITEM_OTHER,
            _ => ItemSubContentType.ITEM_EXHANGABLE,
        };

    void ItemPopupEventHandler(ItemPopupEvent request)
    {
        if (request.itemData is null)
            Log.Error("ItemData null");
        else
            OpenItemDetailPopup(request.itemData, request.DetailPopupType, request.OnCompleteSell, request.OnCompleteUse);
    }

    void OpenItemDetailPopup(IUserItemData data, ItemDetailPopupType detailPopupType, Action? onCompleteSell, Action? onCompleteUse) =>
        Ask<ItemDetailPopupViewModel>(
            "ITEM",
            PopupFooterButtonType.NONE,
            popup =>
            {
                popup.UserItemData = data;
                popup.ItemDetailPopupType = detailPopupType;
            },
            popup =>
            {
                if (popup.ItemPopupType == ItemPopupType.ITEM_SELL)
                    OpenItemSellPopup(data, onCompleteSell);
                else if (popup.ItemPopupType == ItemPopupType.ITEM_USE_CONFIRM)
                    this.CheckMaxStamina(0, () => OpenItemUseConfirmPopup(data, onCompleteUse));
                else
                    OpenItemDropQuestListPopup(data);
            }
        );

    void OpenItemDropQuestListPopup(IUserItemData data) =>
        Ask<ItemDropQuestListPopupViewModel>(
            "GO_TO_QUEST_TITLE",
            PopupFooterButtonType.CLOSE,
            popup =>
            {
                popup.Id = "ItemDropQuestListPopup";
                popup.ItemData = data;
                foreach (var quest in Work.GetItemDropQuests(data.QuestIdList))
                    popup.Quests.Add(quest);
                popup.CurrentListInfoType = QuestListInfoType.TitleAndLimitation;
            },
            goOn: null
        );

    // ---- selling

    void OpenItemSellPopup(IUserItemData data, Action? onCompleteSell) =>
        Ask<ItemSellPopupViewModel>(
            "CONFIRM_SELL",
            PopupFooterButtonType.CONFIRM_OK,
            popup =>
            {
                popup.UserItemData = data;
                popup.CurrentGold = Work.GetCurrentGold();
                popup.SellQuantity = 1;
            },
            popup => StartRoutine(SellAndOpenCompletePopup(data, popup.SellQuantity, onCompleteSell))
        );

    async Routine SellAndOpenCompletePopup(IUserItemData data, int sellQuantity, Action? onCompleteSell)
    {
        if (!await Call((done, fail) => Work.ExecuteItemSell(data.ItemId, sellQuantity, done, fail, OnMissionComplete)))
            return;
        onCompleteSell?.Invoke();
        Tell<ItemSellCompletePopupViewModel>(
            data,
            popup =>
            {
                popup.UserItemData = data;
                popup.ItemSellResult = Work.ItemSellResult;
            }
        );
    }

    // ---- using

    void OpenItemUseConfirmPopup(IUserItemData data, Action? onCompleteUse) =>
        Ask<ItemUseConfirmPopupViewModel>(
            "CONFIRM_STAMINA",
            PopupFooterButtonType.CONFIRM_OK,
            popup =>
            {
                popup.ItemData = data;
                popup.BeforeStamina = Work.CurrentStaminaValue;
                popup.AfterStamina = Work.GetExpectedAfterStamina(data);
                popup.MaxStamina = Work.StaminaPointData?.Max ?? 0;
            },
            _ => StartRoutine(UseAndOpenCompletePopup(data, onCompleteUse))
        );

    async Routine UseAndOpenCompletePopup(IUserItemData data, Action? onCompleteUse)
    {
        if (!await Call((done, fail) => Work.ExecuteItemUse(data.ItemId, done, fail, OnMissionComplete)))
            return;
        onCompleteUse?.Invoke();
        Tell<ItemUseCompletePopupViewModel>(
            data,
            popup =>
            {
                popup.Id = "ItemUseCompletePopup";
                popup.UserItemData = data;
                popup.ItemUseResult = Work.ItemUseResult;
            }
        );
    }

    // ---- the popups of the chain

    /// <summary>Who cancels returns to the step before, or to where the details were opened.</summary>
    void Ask<T>(string titleKey, PopupFooterButtonType buttons, Action<T> fill, Action<T>? goOn)
        where T : PopupViewModel =>
        PopupRequests.PublishPopup<T>(
            Kernel,
            (popup, frame) =>
            {
                frame.Title = I18nHelper.Get(titleKey);
                frame.ButtonType = buttons;
                popup.FollowsAnswer = true;
                fill(popup);
            },
            stashCurrentPopup: true,
            (popup, canceled) =>
            {
                if (!canceled)
                    goOn?.Invoke(popup);
            }
        );

    /// <summary>The lists hear that the item has changed, and the player sees how.</summary>
    void Tell<T>(IUserItemData changed, Action<T> fill)
        where T : PopupViewModel
    {
        Publish(new ItemUpdateEvent { type = ConvertCategoryToSubContent(changed.Category) });
        PopupRequests.PublishPopup<T>(Kernel, (popup, _) => fill(popup));
    }
}
