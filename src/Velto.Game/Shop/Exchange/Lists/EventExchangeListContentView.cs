namespace Velto;

/// <summary>An event's offers below its name, and until when they stand.</summary>
public class EventExchangeListContentView : EventExchangeListContentViewBase
{
    [Scene]
    EventTermFrame _frame;

    [Scene]
    SceneObject _eventExchangeListAnchor;

    [Scene]
    Template<ExchangeListView> _listTemplate;

    ExchangeListView? _eventlExchangeList;

    protected override void Bind()
    {
        if (EventExchangeListContent?.EventExchangeList is { } list)
        {
            _eventlExchangeList = Instantiate<ExchangeListView>(_listTemplate, list, _eventExchangeListAnchor);
            _eventlExchangeList.Object.Active = false;
        }
        base.Bind();
    }

    public void StartContent() => _eventlExchangeList?.Object.Active = true;

    protected override void ExchangeEventChanged(ExchangeEventCellData? data)
    {
        if (data?.EventData is not { } schedule)
            return;
        _frame.Show(schedule, ExecuteClickExchangeBackButton, ExecuteTransitionToEventTopFromExchange);
        _eventlExchangeList.Live?.SetTopPadding(_frame.HasTerm);
    }
}
