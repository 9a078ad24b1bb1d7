namespace Velto;

/// <summary>The events that have missions, each with the number of rewards that wait.</summary>
public class TrophyTermListContent : Component, ICellSource
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<EventCell> _cellTemplate;

    List<TrophyTermListCellData> _list = [];
    ITrophyTermCellAction _action = null!;

    public void Init(ITrophyTermCellAction action)
    {
        _action = action;
        _tableView.Setup(this);
    }

    public void ChangeContent(List<TrophyTermListCellData>? list)
    {
        _list = list ?? [];
        _emptyView.Active = _list.Count == 0;
        _tableView.RequestReloadData();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _cellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        var term = _list[index];
        cell.Setup(() => _action.TransitionEvent(term));
        cell.UpdateData(term.EventData);
        cell.SetTitle(term.EventData.Title);
        cell.SetNoti(term.NotiCount);
        cell.SetRemainingTime(term.EventData.ReceiptTerm);
        return cell;
    }
}
