namespace Velto;

/// <summary>What one step of the challenges brings.</summary>
public class HomeChallengeRewardCell : Component
{
    [Scene]
    Label title,
        num,
        description;

    [Scene]
    RewardThumbContainer rewardThumbContainer;

    public void Show(string caption, List<IReward> rewards, Color color)
    {
        title.Text = caption;
        title.Color = color;
        var isAlone = rewards.Count == 1;
        description.Text = isAlone
            ? rewards[0].Name
            : string.Join(", ", rewards.Select(static reward => RewardListItem.WithQuantity(reward.Name, reward.Quantity)));
        num.Text = isAlone ? I18nHelper.Get("CHALLENGE_MISSION_REWARD_NUM", rewards[0].Quantity) : "";
        rewardThumbContainer.UpdateData(
            rewards.FirstOrDefault(),
            RewardThumbSize.SIZE_90,
            ItemThumbData.ThumbType.SIMPLE,
            null,
            null,
            null
        );
    }
}
