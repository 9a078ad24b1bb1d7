namespace Velto;

/// <summary>One row for each open event.</summary>
public class EventListView : QuestSubContentBase
{
    [Scene]
    PageTitle _pageTitle;

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<EventCell> _eventListCellTemplate;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Label _emptyText;

    IEventCellDelegate _target = null!;

    /// <param name="kind">The page is called like the button that leads to it.</param>
    /// <param name="nextEventText">What comes next, for a list that is empty.</param>
    public EventListView Setup(List<EventTopData> eventTopDataList, IEventCellDelegate target, MapContentType kind, string nextEventText)
    {
        _target = target;
        _pageTitle.SetTitle(I18nHelper.Get($"QUESTSHORTCUT_{kind}"));
        _emptyView.Active = eventTopDataList.Count == 0;
        _emptyText.Text = $"{I18nHelper.Get("EVENT_LIST_EMPTY")}\n{nextEventText}";
        _verticalList.Show(_eventListCellTemplate, eventTopDataList, Fill);
        return this;
    }

    void Fill(EventCell cell, EventTopData data)
    {
        cell.Setup(_target);
        cell.UpdateData(data.EventScheduleData);
        cell.SetTitle(data.EventScheduleData.Title);
        cell.SetRemainingTime(data.IsVisibleTerm ? data.Term : null);
    }

    public override void Preload(Action? callback) => EndPreload(callback);

    public void SetActivePageTitle(bool active) => _pageTitle.Object.Active = active;

    public void RequestReloadData() => _verticalList.RequestReloadData();

    public void ReloadData() => _verticalList.ReloadData();
}
