using Velto.OutGame.Exchange;

namespace Velto;

/// <summary>One row for each reward, after an exchange with all that came.</summary>
public class ExchangeRewardListPopupView : ExchangeRewardListPopupViewBase, ICellSource
{
    const float HeightAlone = 1165,
        HeightBelowText = 1006;

    [Scene]
    VeltoVerticalList _verticalList;

    [Scene]
    Template<ExchangeResultCell> _cellTemplate;

    [Scene]
    Label _exchangeResultDescription;

    List<IReward> _rewards = [];
    int _times = 1;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        var popup = ExchangeRewardListPopup!;
        _rewards = popup.ExchangeResult?.ExchangeData.RewardList ?? popup.RewardList ?? [];
        _times = popup.ExchangeResult?.Count ?? 1;
        _verticalList.Setup(this);
        var isResult = popup.Type == ExchangeRewardListType.EXCHANGE_RESULT;
        _verticalList.Object.Size = _verticalList.Object.Size with { Y = isResult ? HeightBelowText : HeightAlone };
        _exchangeResultDescription.SetActive(isResult);
        if (isResult)
            _exchangeResultDescription.Text = I18nHelper.Get("EXCHANGE_RESULT_DESCRIPTION", popup.ExchangeResult!.ExchangeData.Name);
        return base.CreatePopup(data);
    }

    public int CellCount(TableView table) => _rewards.Count;

    public Vector2 CellSize(TableView table, int index) => _cellTemplate.Size;

    public TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_cellTemplate);
        var reward = _rewards[index];
        cell.SetupData(reward.Name, reward, _times * reward.Quantity);
        return cell;
    }
}
