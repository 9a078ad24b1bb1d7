namespace Velto;

/// <summary>Missions one below the other.</summary>
public class TrophyListContent : Component, ICellSource
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<TrophyListCellContent> _cellTemplate;

    List<TrophyCellData> _list = [];
    ITrophyListCellAction _action = null!;

    public void Init(ITrophyListCellAction action)
    {
        _action = action;
        _tableView.Setup(this);
    }

    public void ChangeContent(List<TrophyCellData>? list)
    {
        _list = list ?? [];
        _emptyView.Active = _list.Count == 0;
        _tableView.RequestReloadData();
    }

    public VeltoButtonBase? GetTutorialCellButton() => (_tableView.CellAt(0) as TrophyListCellContent)?.MissionReceiveButton;

    public void SetActiveScrollList(bool isActive) => _tableView.Vertical = isActive;

    public void SetTopPadding(bool hasTermContainer) =>
        _tableView.Padding = _tableView.Padding with { Top = EventTermFrame.TopPadding(hasTermContainer) };

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _cellTemplate.Size;

    public TableCell CellAt(TableView table, int index) => table.Reuse(_cellTemplate).UpdateData(_list[index], _action);
}
