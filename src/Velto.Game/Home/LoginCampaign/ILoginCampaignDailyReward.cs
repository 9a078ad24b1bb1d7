namespace Velto;

/// <summary>The gifts of one day and what the guide says to them.</summary>
public interface ILoginCampaignDailyReward
{
    List<IReward> RewardList { get; }
    string Message1 { get; }
    string Message2 { get; }
    int Day { get; }
}
