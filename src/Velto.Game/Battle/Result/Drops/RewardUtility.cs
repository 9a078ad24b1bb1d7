namespace Velto;

/// <summary>Adds up what the enemies have dropped.</summary>
public static class RewardUtility
{
    public static int GetMergeCoin(IReward[] rewards) =>
        rewards.Where(static reward => reward.PointType == PointType.GOLD).Sum(static reward => reward.Quantity);

    /// <summary>Boxes, whatever lies in them.</summary>
    public static int GetMergeBox(IReward[] rewards, RewardBoxType type) => GameState.Utility.GetRewardBoxNum(rewards, type);
}
