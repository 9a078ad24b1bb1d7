namespace Velto;

/// <summary>Size of a day's picture.</summary>
public enum LogincampaignRewardIconType { L, S }
