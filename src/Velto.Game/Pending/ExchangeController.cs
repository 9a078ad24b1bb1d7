namespace Velto;

public partial class ExchangeController : ExchangeControllerBase
{
    ExchangeViewModel? Exchange => ExchangeViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<ExchangeContentChangeEvent>().Subscribe(change => Show(change.eventScheduleId));
    }

    protected override async Routine OnLoadContent()
    {
        Publish(new ExchangeNotiEvent());
        WorkManager.ExchangeListWork.Init();
        Show((Exchange?.InitSubContentData as ExchangeContentData)?.contentChange?.eventScheduleId);
        await Wait.Frame;
    }

    void Show(string? eventScheduleId)
    {
        EventExchangeListContentViewModel? content = null;
        if (WorkManager.ExchangeListWork.GetExchangeEventDataByEventScheduleId(eventScheduleId) is { } offers)
        {
            content = Kernel.Create<EventExchangeListContentViewModel>()!;
            (content.ExchangeEvent, content.EventExchangeList) = (offers, Kernel.Create<ExchangeListViewModel>());
            content.EventExchangeList?.Exchanges = offers.ExchangeCellList;
        }
        Exchange?.EventExchangeListContent = content;
    }

    protected override void ContentBack(ContentViewModel viewModel) => BackToHome();
}
