namespace Velto;

/// <summary>What the player's special tickets are good for.</summary>
public class GachaSpecialTicketList : Component, ICellSource
{
    static readonly Vector2 CELL_SIZE = new(502, 572);

    [Scene]
    VeltoVerticalGridList _gridList;

    [Scene]
    Template<GachaSpecialTicketCell> _specialTicketCellTemplate;

    [Scene]
    SceneObject _emptyView;

    GachaDetailData? _data;
    Action<GachaDisplayData>? _onClickEcecute;
    Action<string>? _onClickRatio;

    public VeltoVerticalGridList GridList => _gridList;

    public void Setup(GachaDetailData data, Action<GachaDisplayData> onClickEcecute, Action<string> onClickRatio)
    {
        _data = data;
        _onClickEcecute = onClickEcecute;
        _onClickRatio = onClickRatio;
        _emptyView.Active = CellCount(_gridList) == 0;
        _gridList.Setup(this);
        _gridList.RequestReloadData();
    }

    public int CellCount(TableView table) => _data?.displayDataList?.Count ?? 0;

    public Vector2 CellSize(TableView table, int index) => CELL_SIZE;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_specialTicketCellTemplate);
        cell.Setup(_data!.displayDataList[index]);
        cell.ExecuteButton.OnClickHandler = () => OnClickExecuteButton(cell);
        cell.RatioButton.OnClickHandler = () => _onClickRatio.SafeInvoke(cell.GachaDisplayData!.GachaSetId);
        return cell;
    }

    public void OnClickExecuteButton(GachaSpecialTicketCell cell) => _onClickEcecute.SafeInvoke(cell.GachaDisplayData!);
}
