namespace Velto;

/// <summary>All that the board of a calendar shows today.</summary>
public class LogincampaignDisplayData
{
    public IUserLogincampaignData logincampaignData = null!;
    public IReward? nextReward;
    public IReward? finalReward;
    public bool isLastDay;
    public LogincampaignCharacterDisplayType characterDisplayType;
}
