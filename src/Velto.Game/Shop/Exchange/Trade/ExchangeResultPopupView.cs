using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>What was exchanged, and how often.</summary>
public class ExchangeResultPopupView : ExchangeResultPopupViewBase
{
    [Scene]
    Label _exchangeResultDescription,
        _presentsText;

    [Scene]
    ExchangeResultCell _exchangeCell;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupContent(ExchangeResultPopup?.ExchangeResult);
        return base.CreatePopup(data);
    }

    void SetupContent(ExchangeResultData? result)
    {
        if (result?.ExchangeData is not { } exchange)
            return;
        _exchangeResultDescription.Text = I18nHelper.Get("EXCHANGE_RESULT_DESCRIPTION", exchange.Name);
        _presentsText.SetActive(result.IsPartlyAmongPresents);
        if (exchange.RewardList is [var reward, ..])
            _exchangeCell.SetupData(exchange.Name, reward, result.Count * reward.Quantity);
    }
}
