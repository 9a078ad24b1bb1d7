namespace Velto;

/// <summary>One picture for each event, with the time that is left.</summary>
public class ExchangeEventListView : ExchangeEventListViewBase, ICellSource
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<EventCell> _exchangeEventListCellTemplate;

    List<ExchangeEventCellData> _list = [];

    public VeltoFlick Flick => _flick;

    protected override void ExchangeEventsChanged(List<ExchangeEventCellData>? list)
    {
        _list = list ?? [];
        _emptyView.Active = _list.Count == 0;
        _verticalList.Setup(this);
        _verticalList.RequestReloadData();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _exchangeEventListCellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_exchangeEventListCellTemplate);
        var schedule = _list[index].EventData;
        cell.Setup(() => ExecuteClickExchangeEventCell(schedule.EventScheduleId));
        cell.UpdateData(schedule);
        cell.SetTitle(schedule.Title);
        cell.SetRemainingTime(schedule.ReceiptTerm);
        return cell;
    }
}
