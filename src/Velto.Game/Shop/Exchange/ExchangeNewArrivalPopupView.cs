using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>A row for each new offer.</summary>
public class ExchangeNewArrivalPopupView : ExchangeNewArrivalPopupViewBase, ICellSource
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<ExchangeNewArrivalListCell> _exchangeListCellTemplate;

    List<ExchangeNewArrivalCellData> _list = [];

    protected override void NewArrivalExchangesChanged(List<ExchangeNewArrivalCellData>? list)
    {
        _list = list ?? [];
        _verticalList.Setup(this);
        _verticalList.RequestReloadData();
    }

    public int CellCount(TableView table) => _list.Count;

    public Vector2 CellSize(TableView table, int index) => _exchangeListCellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_exchangeListCellTemplate);
        cell.UpdateData(_list[index].ExchangeData);
        return cell;
    }
}
