namespace Velto.OutGame.Exchange;

/// <summary>An offer that has come in.</summary>
public class ExchangeNewArrivalListCell : TableCell
{
    [Scene]
    Label _title;

    [Scene]
    RewardThumbContainer _rewardContainer;

    public virtual void UpdateData(IUserExchangeData data)
    {
        _title.Text = data.Name;
        ExchangeRewards.ShowIn(_rewardContainer, data, RewardThumbSize.SIZE_210, null);
    }
}
