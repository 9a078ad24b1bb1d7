namespace Velto;

/// <summary>One picture for each event, with the time that is left.</summary>
public class ExchangeEventListView : ExchangeEventListViewBase
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<EventCell> _exchangeEventListCellTemplate;

    public VeltoFlick Flick => _flick;

    protected override void ExchangeEventsChanged(List<ExchangeEventCellData>? list)
    {
        list ??= [];
        _emptyView.Active = list.Count == 0;
        _verticalList.Show(_exchangeEventListCellTemplate, list, Fill);
    }

    void Fill(EventCell cell, ExchangeEventCellData entry)
    {
        var schedule = entry.EventData;
        cell.Setup(() => ExecuteClickExchangeEventCell(schedule.EventScheduleId));
        cell.UpdateData(schedule);
        cell.SetTitle(schedule.Title);
        cell.SetRemainingTime(schedule.ReceiptTerm);
    }
}
