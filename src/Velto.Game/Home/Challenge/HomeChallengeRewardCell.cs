namespace Velto;

/// <summary>One reward of the challenges.</summary>
public class HomeChallengeRewardCell : Component
{
    [Scene]
    Label title,
        num,
        description;

    [Scene]
    RewardThumbContainer rewardThumbContainer;

    public void Show(string caption, IReward? reward, Color color)
    {
        title.Text = caption;
        title.Color = color;
        description.Text = reward?.Name ?? "";
        num.Text = reward is null ? "" : I18nHelper.Get("CHALLENGE_MISSION_REWARD_NUM", reward.Quantity);
        rewardThumbContainer.UpdateData(reward, RewardThumbSize.SIZE_90, ItemThumbData.ThumbType.SIMPLE, null, null, null);
    }
}
