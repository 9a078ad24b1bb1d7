namespace Velto;

/// <summary>A list of battles, story scenes and groups of them.</summary>
public class QuestListView : QuestListViewBase, ICellSource
{
    [Scene]
    QuestCellTemplateList _questCellTemplateList;

    [Scene]
    SceneObject _emptyView;

    List<IQuestListCellData> _questCellDataList = [];
    IQuestListViewDelegate? _target;
    Action<IQuestListCellData>? _onTap,
        _onLongTap;

    /// <summary>Only battles have another side: what they drop.</summary>
    public bool HasDrops => _questCellDataList.Exists(static entry => entry.CellType == QuestListCellType.Battle);

    public virtual void Setup(List<IQuestListCellData>? list, IQuestListViewDelegate? target)
    {
        _questCellDataList = list ?? [];
        _target = target;
        _emptyView.Active = _questCellDataList.Count == 0;
        _verticalList.Setup(this);
    }

    /// <summary>Scrolls to the quest, unless a new one above it would be missed.</summary>
    public void ShowQuestListCell(string? questId)
    {
        if (string.IsNullOrEmpty(questId))
            return;
        ReloadData();
        if (_verticalList.Visible.End - _verticalList.Visible.First >= _questCellDataList.Count)
            return;
        for (var row = 0; row < _questCellDataList.Count; row++)
        {
            if (_questCellDataList[row] is not QuestListItemData { QuestData: { } quest })
                continue;
            if (!quest.IsChallenged)
                return;
            if (quest.QuestId != questId)
                continue;
            _verticalList.scrollY = Math.Min(_verticalList.GetScrollYForRow(row, above: true), _verticalList.Reach.Y);
            return;
        }
    }

    public override void Preload(Action? callback) => EndPreload(callback);

    public int CellCount(TableView table) => _questCellDataList.Count;

    public Vector2 CellSize(TableView table, int index) =>
        _questCellTemplateList.GetQuestCellSizeByType(_questCellDataList[index].CellType);

    public TableCell? CellAt(TableView table, int index)
    {
        if (
            _questCellDataList.GetSafeValue(index) is not { } entry
            || _questCellTemplateList.GetQuestCellTemplateByType(entry.CellType) is not { } template
        )
            return null;
        var cell = table.Reuse(template);
        cell.Setup(entry, _onTap ??= OnTapQuestListItem, _onLongTap ??= OnLongTapQuestListItem);
        cell.ChangeInfoType(_infoType);
        return cell;
    }

    public void OnTapQuestListItem(IQuestListCellData data) => _target?.OnTapQuestListItem(data);

    public void OnLongTapQuestListItem(IQuestListCellData data) => _target?.OnLongTapQuestListItem(data);

    public void OnGotoQuestListView(EventTopData data) => _target?.OnGotoEventGachaView(data);
}
