namespace Velto.OutGame.Exchange;

/// <summary>The offer on the popup that asks how often: its price follows the counter.</summary>
public class ExchangeConfirmCell : ExchangeListCell
{
    ExchangeConfirmData? _data;

    public override void UpdateData(
        IExchangeCellData data,
        Action<List<IReward>>? onRewardCellLongClick,
        Action<IItemData>? onConsumptionCellLongClick
    )
    {
        _data = data as ExchangeConfirmData;
        UpdateContents(data);
    }

    public void UpdateCount(int count)
    {
        if (_data is not null)
            UpdatePrice(_data, count);
    }
}
