namespace Velto;

/// <inheritdoc cref="ILoginCampaignDailyReward"/>
public class LoginCampaignDailyReward : ILoginCampaignDailyReward
{
    public List<IReward> RewardList { get; set; } = [];
    public string Message1 { get; set; } = "";
    public string Message2 { get; set; } = "";
    public int Day { get; set; }
}
