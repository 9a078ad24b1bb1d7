namespace Velto;

/// <summary>The counters of what was found so far. They learn of a drop at once, and show it when its trail has arrived.</summary>
public class InGameReward : InGameViewModuleBase
{
    [Scene]
    RewardContent _content;

    public void RewardListChanged(IReward[]? rewards)
    {
        if (rewards is null or [])
            return;
        _content.SetCoin(RewardUtility.GetMergeCoin(rewards));
        foreach (var type in RewardContent.BoxTypes)
            _content.SetRewardBox(type, RewardUtility.GetMergeBox(rewards, type));
    }

    public void UpdateReward() => _content.UpdateReward();
}
