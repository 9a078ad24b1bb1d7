namespace Velto;

/// <inheritdoc cref="IHappyBoxDailyRewardData"/>
public class HappyBoxDailyRewardData : IHappyBoxDailyRewardData
{
    public int Day { get; set; }
    public List<IReward> RewardList { get; set; } = [];

    public HappyBoxDailyRewardData() { }

    public HappyBoxDailyRewardData(IHappyBoxDailyRewardData? source)
    {
        if (source is null)
            return;
        Day = source.Day;
        RewardList = source.RewardList;
    }

    public override string ToString() => $"[HappyBoxDailyReward: RewardSetId={RewardList}, Day={Day}]";
}
