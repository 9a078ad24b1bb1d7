namespace Velto;

/// <summary>Keeps the offers on the screen up to date, and switches between the usual ones and those of an event.</summary>
public class ExchangeController : ExchangeControllerBase
{
    static ExchangeListWork Work => WorkManager.ExchangeListWork;
    ExchangeViewModel? Exchange => ExchangeViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ExchangeContentChangeEvent>().Subscribe(OnExchangeContentChangeEvent);
        OnEvent<ExchangeReloadDataEvent>().Subscribe(OnExchangeReloadDataEvent);
        OnEvent<ShopPurchaseFinishEvent>().Subscribe(_ => OnStoneChanged());
    }

    protected override async Routine OnLoadContent()
    {
        Publish(new ExchangeNotiEvent());
        VeltoUserDataStorageUtility.SaveStorage(VeltoUserDataStorageKey.EXCHANGE, Work.GetExchangeableMap());
        var main = Kernel.Create<MainExchangeListContentViewModel>()!;
        main.NormalExchangeList = Kernel.Create<ExchangeListViewModel>();
        main.ExchangeEventList = Kernel.Create<ExchangeEventListViewModel>();
        LoadMainExchangeListData(main);
        var ofEvent = Kernel.Create<EventExchangeListContentViewModel>()!;
        ofEvent.EventExchangeList = Kernel.Create<ExchangeListViewModel>();
        Exchange!.MainExchangeListContent = main;
        Exchange.EventExchangeListContent = ofEvent;
        if (Exchange.InitSubContentData is ExchangeContentData { contentChange: { } wanted })
            OnExchangeContentChangeEvent(wanted);
        await Wait.Frame;
    }

    protected override void ContentBack(ContentViewModel viewModel)
    {
        if (Exchange is { CurrentExchangeContentType: ExchangeContentType.EVENT } exchange)
            exchange.CurrentExchangeContentType = ExchangeContentType.MAIN;
        else
            BackToHome();
    }

    // ---- the offers

    static void LoadMainExchangeListData(MainExchangeListContentViewModel main)
    {
        main.NormalExchangeList!.Exchanges = Work.NormalExchangeList;
        main.NormalExchangeableCount = Work.NormalExchangeList.Count(static offer => offer.IsExchangeable);
        main.ExchangeEventList!.ExchangeEvents = Work.ExchangeEventList;
        main.EventExchangeableCount = Work.ExchangeEventList.Sum(static offers => offers.ExchangeableCount);
    }

    /// <summary>False when the event has none, or none any more.</summary>
    static bool LoadEventExchangeListData(EventExchangeListContentViewModel? content, string? eventScheduleId)
    {
        if (content is null || Work.GetExchangeEventDataByEventScheduleId(eventScheduleId) is not { } offers)
            return false;
        content.ExchangeEvent = offers;
        content.EventExchangeList!.Exchanges = offers.ExchangeCellList;
        return true;
    }

    void OnExchangeContentChangeEvent(ExchangeContentChangeEvent change)
    {
        if (Exchange is not { } exchange)
            return;
        var isEvent =
            change.type == ExchangeContentType.EVENT
            && LoadEventExchangeListData(exchange.EventExchangeListContent, change.eventScheduleId);
        exchange.CurrentExchangeContentType = isEvent ? ExchangeContentType.EVENT : ExchangeContentType.MAIN;
    }

    void OnExchangeReloadDataEvent(ExchangeReloadDataEvent _)
    {
        if (Exchange is not { MainExchangeListContent: { } main } exchange)
            return;
        LoadEventExchangeListData(exchange.EventExchangeListContent, ShownEvent(exchange));
        LoadMainExchangeListData(main);
    }

    static string? ShownEvent(ExchangeViewModel exchange) => exchange.EventExchangeListContent?.ExchangeEvent?.EventData.EventScheduleId;

    // All prices in stones have to be compared anew with what the player holds.
    void OnStoneChanged()
    {
        if (Exchange is not { } exchange)
            return;
        var change = new ContentChangeEvent { content = OutGameContentsType.Exchange };
        if (exchange.CurrentExchangeContentType == ExchangeContentType.EVENT && ShownEvent(exchange) is { Length: > 0 } eventId)
            change.nextSubContentData = new ExchangeContentData
            {
                contentChange = new() { type = ExchangeContentType.EVENT, eventScheduleId = eventId },
            };
        Publish(change);
    }

    // ---- what the view asks for

    protected override void ShowNewArrivalPopup(ExchangeViewModel viewModel)
    {
        if (Work.ExchangeNewArrivalList.Count > 0)
            ShowExchangeNewArrivalPopup(Work.ExchangeNewArrivalList);
    }

    void ShowExchangeNewArrivalPopup(List<ExchangeNewArrivalCellData> arrivals) =>
        PopupRequests.PublishPopup<ExchangeNewArrivalPopupViewModel>(
            Kernel,
            (popup, data) =>
            {
                data.Title = I18nHelper.Get("EXCHANGE_NEW_ITEM_INFO");
                data.ButtonType = PopupFooterButtonType.OK;
                popup.NewArrivalExchanges = arrivals;
                popup.Id = "ExchangeNewArrivalPopup";
            }
        );

    protected override void EnableViewTouch(ExchangeViewModel viewModel) => this.PublishConnectingEndEvent();

    protected override void DisableViewTouch(ExchangeViewModel viewModel) => this.PublishConnectingStartEvent();
}
