namespace Velto;

/// <summary>Leads from an event to its offers.</summary>
public class ExchangeEventListController : ExchangeEventListControllerBase
{
    protected override void ClickExchangeEventCell(ExchangeEventListViewModel viewModel, string eventScheduleId) =>
        Publish(new ExchangeContentChangeEvent { type = ExchangeContentType.EVENT, eventScheduleId = eventScheduleId });
}
