namespace Velto;

/// <summary>One row for each open event.</summary>
public class EventListView : QuestSubContentBase, ICellSource
{
    [Scene]
    PageTitle _pageTitle;

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<EventCell> _eventListCellTemplate;

    [Scene]
    SceneObject _emptyView;

    List<EventTopData> _eventTopDataList = [];
    IEventCellDelegate _target = null!;

    /// <param name="kind">The page is called like the button that leads to it.</param>
    public EventListView Setup(List<EventTopData> eventTopDataList, IEventCellDelegate target, MapContentType kind)
    {
        _eventTopDataList = eventTopDataList;
        _target = target;
        _pageTitle.SetTitle(I18nHelper.Get($"QUESTSHORTCUT_{kind}"));
        _emptyView.Active = eventTopDataList.Count == 0;
        _verticalList.Setup(this);
        return this;
    }

    public override void Preload(Action? callback) => EndPreload(callback);

    public void SetActivePageTitle(bool active) => _pageTitle.Object.Active = active;

    public void RequestReloadData() => _verticalList.RequestReloadData();

    public void ReloadData() => _verticalList.ReloadData();

    public int CellCount(TableView table) => _eventTopDataList.Count;

    public Vector2 CellSize(TableView table, int index) => _eventListCellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_eventListCellTemplate);
        var data = _eventTopDataList[index];
        cell.Setup(_target);
        cell.UpdateData(data.EventScheduleData);
        cell.SetTitle(data.EventScheduleData.Title);
        cell.SetActiveRemainingTime(data is { IsVisibleTerm: true, Term: not null });
        cell.SetRemainingTime(data.Term);
        return cell;
    }
}
