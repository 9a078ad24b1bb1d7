namespace Velto;

[ApiRecord]
public sealed partial class LogincampaignOpenResponseDto
{
    public LogincampaignOpenListResponseData[] list;
}

[ApiRecord]
public sealed partial class LogincampaignOpenListResponseData
{
    public string login_campaign_id;
    public string asset_id;
    public int order;
    public string title;
    public string description;
    public int day;
    public List<RewardDto> rewards;
    public int final_rest_day;
    public List<RewardDto> final_rewards;
    public bool display_term;
}
