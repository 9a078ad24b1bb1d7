namespace Velto;

[ApiRecord]
public sealed partial class LoginCampaignMasterResponseDto
{
    public LoginCampaignMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class LoginCampaignMasterResponseData
{
    public string login_campaign_id;
    public string asset_id;
    public string condition_set_id;
    public bool display_final_day;
    public int order;
    public LoginCampaignDailyRewardsMasterResponseData[] daily_rewards;
    public string description;
    public string title;
    public LoginCampaignTermMasterResponseData term;
    public LoginCampaignReceiptTermMasterResponseData receipt_term;
    public LoginCampaignAbsentDayMasterResponseData absent_day;
    public string character_id;
}

[ApiRecord]
public sealed partial class LoginCampaignDailyRewardsMasterResponseData
{
    public int day;
    public LoginCampaignDisplayRewardsMasterResponseData[] display_rewards;
    public string phrase_before;
    public string phrase_after;
}

[ApiRecord]
public sealed partial class LoginCampaignDisplayRewardsMasterResponseData : RewardDto;

[ApiRecord]
public sealed partial class LoginCampaignTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class LoginCampaignReceiptTermMasterResponseData
{
    public long start;
    public long end;
}

[ApiRecord]
public sealed partial class LoginCampaignAbsentDayMasterResponseData
{
    public int min;
    public int max;
}
