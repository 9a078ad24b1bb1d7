namespace Velto;

/// <summary>Rewards one below the other; a tap on one shows what it is.</summary>
public class RewardList : Component, ICellSource
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<RewardListItem> _cellTemplate;
    IReadOnlyList<IReward> _list = [];
    Action<IReward>? _onShowPresentDetailPopup;

    public Vector2 CellSizeVector => _cellTemplate.Size;

    public void Setup(IReadOnlyList<IReward> list, Action<IReward>? onShowPresentDetailPopup)
    {
        _list = list;
        _onShowPresentDetailPopup = onShowPresentDetailPopup;
        _verticalList.Setup(this);
        _verticalList.RequestReloadData();
    }

    public virtual int CellCount(TableView table) => _list.Count;

    public virtual Vector2 CellSize(TableView table, int index) => CellSizeVector;

    public virtual TableCell? CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        cell.Setup(_list[index], _onShowPresentDetailPopup);
        return cell;
    }
}
