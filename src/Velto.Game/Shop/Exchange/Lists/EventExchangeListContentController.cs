namespace Velto;

/// <summary>Leads from an event's offers to the usual ones, or to the event.</summary>
public class EventExchangeListContentController : EventExchangeListContentControllerBase
{
    protected override void ClickExchangeBackButton(EventExchangeListContentViewModel viewModel) =>
        Publish(new ExchangeContentChangeEvent { type = ExchangeContentType.MAIN });

    protected override void TransitionToEventTopFromExchange(EventExchangeListContentViewModel viewModel, string eventScheduleId) =>
        this.MoveToEvent(eventScheduleId);
}
