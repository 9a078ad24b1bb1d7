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
public sealed partial class LoginCampaignDisplayRewardsMasterResponseData
{
    public string reward_type;
    public string set_id;
    public double probability;
    public string type;
    public int min;
    public int max;
    public int quantity;
    public string before_character_id;
    public string after_character_id;
    public string character_id;
    public int level;
    public int limit_break;
    public string passive_skill_id;
    public string special_attack_id;
    public string emblem_id;
    public string item_id;
    public string description;
    public string weapon_id;
    public string additional_character_id;
}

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
