namespace Velto;

/// <summary>What the box gives on one day.</summary>
public interface IHappyBoxDailyRewardData
{
    int Day { get; }
    List<IReward> RewardList { get; }
}
