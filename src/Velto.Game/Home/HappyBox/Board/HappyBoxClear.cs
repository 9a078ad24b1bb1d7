namespace Velto;

/// <summary>The stamp of the daily box.</summary>
public class HappyBoxClear : LogincampaignClear;
