namespace Velto;

/// <summary>Measures of the calendar.</summary>
public static class LogincampaignDefine
{
    public static readonly IReadOnlyDictionary<LogincampaignRewardIconType, float> LogincampaignRewardIconScaleRatio = new Dictionary<
        LogincampaignRewardIconType,
        float
    >
    {
        [LogincampaignRewardIconType.L] = 1,
        [LogincampaignRewardIconType.S] = 0.74f,
    };
}
