using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>A row for each new offer.</summary>
public class ExchangeNewArrivalPopupView : ExchangeNewArrivalPopupViewBase
{
    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<ExchangeNewArrivalListCell> _exchangeListCellTemplate;

    protected override void NewArrivalExchangesChanged(List<ExchangeNewArrivalCellData>? list) =>
        _verticalList.Show(_exchangeListCellTemplate, list ?? [], static (cell, offer) => cell.UpdateData(offer.ExchangeData));
}
