namespace Velto;

[ApiRecord]
public sealed partial class HappyBoxMasterResponseDto
{
    public HappyBoxMasterResponseData[] data;
    public string hash;
}

[ApiRecord]
public sealed partial class HappyBoxMasterResponseData
{
    public string happy_box_id;
    public string asset_id;
    public HappyBoxDailyRewardsMasterResponseData[] daily_rewards;
    public string title;
    public string description;
    public HappyBoxTermMasterResponseData term;
    public int receipt_limit_day;
    public int last_reward_day;
}

[ApiRecord]
public sealed partial class HappyBoxDailyRewardsMasterResponseData
{
    public int day;
    public HappyBoxRewardsMasterResponseData[] rewards;
}

[ApiRecord]
public sealed partial class HappyBoxRewardsMasterResponseData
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
public sealed partial class HappyBoxTermMasterResponseData
{
    public long start;
    public long end;
}
