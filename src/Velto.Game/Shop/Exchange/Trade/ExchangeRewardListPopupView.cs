using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>One row for each reward, after an exchange with all that came.</summary>
public class ExchangeRewardListPopupView : ExchangeRewardListPopupViewBase
{
    const float HeightAlone = 1165,
        HeightBelowText = 1006;

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<ExchangeResultCell> _cellTemplate;

    [Scene]
    Label _exchangeResultDescription,
        _presentsText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        var popup = ExchangeRewardListPopup!;
        var rewards = popup.ExchangeResult?.ExchangeData.RewardList ?? popup.RewardList ?? [];
        var times = popup.ExchangeResult?.Count ?? 1;
        _verticalList.Show(_cellTemplate, rewards, (cell, reward) => cell.SetupData(reward.Name, reward, times * reward.Quantity));
        var isResult = popup.Type == ExchangeRewardListType.EXCHANGE_RESULT;
        _verticalList.Object.Size = _verticalList.Object.Size with { Y = isResult ? HeightBelowText : HeightAlone };
        _exchangeResultDescription.SetActive(isResult);
        if (isResult)
            _exchangeResultDescription.Text = I18nHelper.Get("EXCHANGE_RESULT_DESCRIPTION", popup.ExchangeResult!.ExchangeData.Name);
        _presentsText.SetActive(popup.ExchangeResult is { IsPartlyAmongPresents: true });
        return base.CreatePopup(data);
    }
}
