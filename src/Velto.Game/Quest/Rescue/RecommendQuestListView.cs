namespace Velto;

/// <summary>One row for each battle that asks for help.</summary>
public class RecommendQuestListView : QuestListViewBase, ICellSource
{
    [Scene]
    Template<RecommendQuestListCell> _recommendQuestListCellTemplate;

    [Scene]
    SceneObject _emptyView;

    readonly Vector2 _cellSize = new(1020, 465);
    List<RecommendQuestCellData> _questCellDataList = [];
    IQuestListViewDelegate? _target;

    public virtual void Setup(List<IQuestListCellData>? list) => Setup([.. (list ?? []).OfType<RecommendQuestCellData>()], null);

    public virtual void Setup(List<RecommendQuestCellData>? list, IQuestListViewDelegate? target)
    {
        _questCellDataList = list ?? [];
        _target = target;
        _emptyView.Active = _questCellDataList.Count == 0;
        _verticalList.Setup(this);
    }

    public int CellCount(TableView table) => _questCellDataList.Count;

    public Vector2 CellSize(TableView table, int index) => _cellSize;

    public TableCell? CellAt(TableView table, int index)
    {
        if (_questCellDataList.GetSafeValue(index) is not { } entry)
            return null;
        var cell = table.Reuse(_recommendQuestListCellTemplate);
        cell.UpdateRescuePanel(entry);
        cell.ChangeInfoType(_infoType);
        cell.SetTapAction(() => _target?.OnTapQuestListItem(entry));
        return cell;
    }
}
