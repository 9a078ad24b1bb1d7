namespace Velto;

/// <summary>Which gifts the guide may still promise.</summary>
public static class LogincampaignUtils
{
    public static bool IsExpired(IUserLogincampaignData data, long now) => DateUtils.ToUnixTime(data.ReceiptTerm) < now;

    public static bool IsExpired(IUserLogincampaignData data, DateTime now) => IsExpired(data, DateUtils.ToUnixTime(now));

    /// <summary>Null when the term ends before this time tomorrow.</summary>
    public static IReward? GetNextReward(IUserLogincampaignData data, DateTime now) =>
        IsExpired(data, now.AddDays(1)) ? null : data.DailyRewardList.GetSafeValue(data.CurrentDay)?.RewardList.GetSafeValue(0);

    /// <summary>Null when the last day can't be reached any more, or has been.</summary>
    public static IReward? GetFinalReward(IUserLogincampaignData data, DateTime now) =>
        GetFinalRewardRemaingDays(data) is not 0 and var days && !IsExpired(data, now.AddDays(days))
            ? data.DailyRewardList[^1].RewardList.GetSafeValue(0)
            : null;

    public static int GetFinalRewardRemaingDays(IUserLogincampaignData data) => data.DailyRewardList.Count - data.CurrentDay;
}
