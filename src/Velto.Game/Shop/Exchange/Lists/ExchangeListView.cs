using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>A list of offers.</summary>
public class ExchangeListView : ExchangeListViewBase, ICellSource
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<ExchangeListCell> _exchangeListCellTemplate;

    List<ExchangeCellData> _list = [];

    public VeltoFlick Flick => _flick;

    public void SetTopPadding(bool hasTermContainer) =>
        _verticalList.Padding = _verticalList.Padding with { Top = EventTermFrame.TopPadding(hasTermContainer) };

    protected override void ExchangesChanged(List<ExchangeCellData>? list)
    {
        _list = list ?? [];
        _emptyView.Active = _list.Count == 0;
        _verticalList.Setup(this);
        _verticalList.RequestReloadData();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _exchangeListCellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_exchangeListCellTemplate);
        var offer = _list[index];
        cell.UpdateData(offer, ExecuteShowExchangeDetailPopup, ExecuteShowConsumptionDetailPopup);
        cell.UpdateExchangeButtonEvent(() => ExecuteClickExchangeCell(offer));
        return cell;
    }
}
