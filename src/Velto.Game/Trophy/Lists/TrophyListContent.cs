namespace Velto;

/// <summary>Missions one below the other.</summary>
public class TrophyListContent : Component
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<TrophyListCellContent> _cellTemplate;

    ITrophyListCellAction _action = null!;

    public void Init(ITrophyListCellAction action)
    {
        _action = action;
        _tableView.RequestReloadData(); // there may be missions already
    }

    public void ChangeContent(List<TrophyCellData>? list)
    {
        list ??= [];
        _emptyView.Active = list.Count == 0;
        _tableView.Show(
            _cellTemplate,
            list,
            (cell, mission) =>
            {
                cell.Setup(_action);
                cell.UpdateData(mission);
            }
        );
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

    public void SetTopPadding(bool hasTermContainer) => EventTermFrame.MakeRoom(_tableView.Object, hasTermContainer);
}
