namespace Velto;

/// <summary>The quests of one event, the newest on top; a group of them opens into a list of its own.</summary>
public class EventQuestListView : QuestSubContentBase, ICellSource
{
    [Scene]
    VeltoRawImage _headerImage;

    [Scene]
    Label _title,
        _description;

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<EventQuestCell> _cellTemplate;

    EventTopData _eventData = null!;
    IEventContentViewDelegate _target = null!;
    List<IQuestListCellData> _list = [];

    public EventQuestListView Setup(EventTopData eventData, IEventContentViewDelegate target)
    {
        (_eventData, _target, _list) = (eventData, target, eventData.QuestCellDataList);
        (_title.Text, _description.Text) = (eventData.EventScheduleData.Title, eventData.EventScheduleData.Description);
        _verticalList.Setup(this);
        return this;
    }

    public override void Preload(Action? callback) =>
        _headerImage.UpdateEventHeader(_eventData.EventScheduleData.AssetId, (_, _) => base.Preload(callback));

    /// <summary>False when a group was open: the way back then ends at all quests.</summary>
    public bool CanBack()
    {
        if (_list == _eventData.QuestCellDataList)
            return true;
        List(_eventData.QuestCellDataList);
        return false;
    }

    void List(List<IQuestListCellData> list)
    {
        _list = list;
        _verticalList.scrollY = 0;
        _verticalList.RequestReloadData();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _cellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var (cell, quest) = (
            table.Reuse(_cellTemplate),
            new EventQuestData { QuestCellData = _list[index], EventScheduleId = _eventData.EventScheduleId }
        );
        if (_list[index] is QuestListGroupCellData group)
            cell.Show(group, () => List(group.QuestDataList));
        else
            cell.Show(
                (QuestListItemData)_list[index],
                () => _target.OnTapQuestListItem(quest),
                () => _target.OnLongTapQuestListItem(quest)
            );
        return cell;
    }
}
