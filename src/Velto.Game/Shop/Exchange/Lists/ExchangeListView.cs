using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>A list of offers.</summary>
public class ExchangeListView : ExchangeListViewBase
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    SceneObject _emptyView;

    [Scene]
    Template<ExchangeListCell> _exchangeListCellTemplate;

    public VeltoFlick Flick => _flick;

    public void SetTopPadding(bool hasTermContainer) => EventTermFrame.MakeRoom(_verticalList.Object, hasTermContainer);

    protected override void ExchangesChanged(List<ExchangeCellData>? list)
    {
        list ??= [];
        _emptyView.Active = list.Count == 0;
        _verticalList.Show(_exchangeListCellTemplate, list, Fill);
    }

    void Fill(ExchangeListCell cell, ExchangeCellData offer)
    {
        cell.UpdateData(offer, ExecuteShowExchangeDetailPopup, ExecuteShowConsumptionDetailPopup);
        cell.UpdateExchangeButtonEvent(() => ExecuteClickExchangeCell(offer));
    }
}
