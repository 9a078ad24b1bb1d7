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

    /// <summary>The button of the first mission, to which the guide points.</summary>
    public VeltoButtonBase? GetTutorialCellButton()
    {
        if (_tableView.CellAt(0) is not { } cell)
            Log.Error("Mission cell is null");
        else if (cell is not TrophyListCellContent mission)
            Log.Error($"Mission cell has no <{nameof(TrophyListCellContent)}>");
        else
            return mission.MissionReceiveButton;
        return null;
    }

    public void SetActiveScrollList(bool isActive) => _tableView.Vertical = isActive;

    public void SetTopPadding(bool hasTermContainer) =>
        _tableView.Padding = _tableView.Padding with { Top = EventTermFrame.TopPadding(hasTermContainer) };

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _cellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.Setup(_action);
        return cell.UpdateData(_list[index]);
    }
}
