namespace Velto;

/// <summary>Sizes on the board.</summary>
public static class LogincampaignDefine
{
    public static readonly IReadOnlyDictionary<LogincampaignRewardIconType, float> LogincampaignRewardIconScaleRatio =
        new Dictionary<LogincampaignRewardIconType, float> { [LogincampaignRewardIconType.L] = 1f, [LogincampaignRewardIconType.S] = 0.74f };
}
