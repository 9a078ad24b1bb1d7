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
        // The picture has no number of its own: after three exchanges it would still say "1" beside the true one.
        _rewardThumbContainer.UpdateData(reward, RewardThumbSize.SIZE_210, ItemThumbData.ThumbType.SIMPLE, null, null, null);
        _rewardNameText.Text = name;
        _rewardCountText.Text = $"{I18nHelper.Get("MULTIPLY")}{count:N0}";
    }
}
