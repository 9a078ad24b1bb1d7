namespace Velto;

/// <summary>The events that have missions, each with the number of rewards that wait.</summary>
public class TrophyTermListContent : Component
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<EventCell> _cellTemplate;

    ITrophyTermCellAction _action = null!;

    public void Init(ITrophyTermCellAction action) => _action = action;

    public void ChangeContent(List<TrophyTermListCellData>? list)
    {
        list ??= [];
        _emptyView.Active = list.Count == 0;
        _tableView.Show(_cellTemplate, list, Fill);
    }

    void Fill(EventCell cell, TrophyTermListCellData term)
    {
        cell.Setup(() => _action.TransitionEvent(term));
        cell.UpdateData(term.EventData);
        cell.SetTitle(term.EventData.Title);
        cell.SetNoti(term.NotiCount);
        cell.SetRemainingTime(term.EventData.ReceiptTerm);
    }
}
