namespace Velto;

/// <summary>How large the days of a calendar are.</summary>
public enum LogincampaignRewardIconType
{
    L,
    S,
}
