namespace Velto.OutGame.Exchange;

/// <summary>A reward with its name and how many of it.</summary>
public class ExchangeResultCell : TableCell
{
    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    [Scene]
    Label _rewardNameText,
        _rewardCountText;

    public void SetupData(string name, IReward? reward, int count)
    {
        if (reward is null)
            return;
        _rewardThumbContainer.UpdateData(reward, RewardThumbSize.SIZE_210, ItemThumbData.ThumbType.WITH_USEQUANTITY, null, null, null);
        _rewardNameText.Text = name;
        _rewardCountText.Text = $"{I18nHelper.Get("MULTIPLY")}{count:N0}";
    }
}
